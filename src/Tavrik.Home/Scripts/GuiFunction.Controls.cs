using Tavrik;

namespace TavrikScripts.Functions;

// Controls what the player can press. Ids and classes can be given with or without their prefix.
partial class GuiFunction
{
    const string IdPrefix = "VuzId.", ClassPrefix = "VuzClass.";
    const float LockedAlpha = 0.5f;

    public static string TrimPrefix(string str, string prefix) =>
        str.StartsWith(prefix, StringComparison.Ordinal) ? str[prefix.Length..] : str;

    /// <summary>Whether the current event is a click on this button. Its name is "VuzId." followed by the id.</summary>
    public static bool IsButtonClicked(FunctionContext? ctx, string? button) => ctx?.Value as string == button;

    /// <summary>Whether the player can press an object now. It has to be visible, enabled and not covered.</summary>
    public static bool CanPress(FunctionContext? ctx, string name)
    {
        if (Find(name) is not { } target || target.FindButton() is { Interactable: false }) return false;
        // The navigation bar leaves the page while the map is open.
        var place = target.GetBounds().Center;
        if (!Camera.View.Contains(place)) return false;
        var hit = Theatre.Current.Pointer.HitTest(place)?.Object;
        while (hit != null && hit != target) hit = hit.Parent;
        return hit != null;
    }

    /// <summary>Whether the player is pressing something at the moment.</summary>
    public static bool IsPressing(FunctionContext? ctx) => Theatre.Current.Pointer.IsHeld;

    /// <summary>Presses a button as the player would.</summary>
    public static void DoButtonClick(FunctionContext? ctx, string btn) => Find(btn)?.FindButton()?.Click();

    public static void LockButton(FunctionContext? ctx, string targetButton) => SetLocked(targetButton, true);
    public static void UnLockButton(FunctionContext? ctx, string targetButton) => SetLocked(targetButton, false);

    public static void SetAllButtonEnabled(FunctionContext? ctx, bool enabled)
    {
        foreach (var button in VuzComponent.GetAllButtons()) ButtonHelper.SetEnabledWithEffect(button, enabled);
    }

    /// <summary>Shows or hides the objects with an id. This overrides the setting for their classes.</summary>
    public static void SetActiveById(FunctionContext? ctx, string id, bool enabled) =>
        VuzComponent.SetActiveById(TrimPrefix(id, IdPrefix), enabled);

    /// <summary>Lets the setting for their classes decide again whether the objects are visible.</summary>
    public static void UnsetActiveById(FunctionContext? ctx, string id) => VuzComponent.UnsetActiveById(TrimPrefix(id, IdPrefix));

    public static void SetActiveByClass(FunctionContext? ctx, string className, bool enabled) =>
        VuzComponent.SetActiveByClass(TrimPrefix(className, ClassPrefix), enabled);

    /// <summary>Enables or disables the buttons with an id. This overrides the setting for their classes.</summary>
    public static void SetEnabledById(FunctionContext? ctx, string id, bool enabled) =>
        VuzComponent.SetEnableById(TrimPrefix(id, IdPrefix), enabled);

    public static void UnsetEnabledById(FunctionContext? ctx, string id) => VuzComponent.UnsetEnableById(TrimPrefix(id, IdPrefix));

    public static void SetEnabledByClass(FunctionContext? ctx, string className, bool enabled) =>
        VuzComponent.SetEnableByClass(TrimPrefix(className, ClassPrefix), enabled);

    /// <summary>Does nothing, like the next function. They only exist so that scripts can still call them.</summary>
    public static void SaveButtonStateByClass(FunctionContext? ctx, string className) { }

    public static void RestoreButtonStateByClass1(FunctionContext? ctx, string className) { }

    /// <summary>Whether the player can press anything at all. This is switched on again when the gate opens.</summary>
    public static void SetInputEnable(FunctionContext? ctx, bool enable) => Rexes.GuiInputEnabledCustom.Value = enable;

    /// <summary>Whether the player can choose in the settings to cast skills by hand.</summary>
    public static void SetManualSkilkSettingEnabled(FunctionContext? ctx, bool enabled) => Rexes.ManualSkillSettingEnabled.Value = enabled;

    public static void EnableYesNoDialogCancel(FunctionContext? ctx, bool enable) =>
        QueuedAction.Do(() => Rexes.YesNoDialog_EnableCancel.Value = enable);

    static void SetLocked(string name, bool isLocked)
    {
        Logs.LogDebug(isLocked ? "lock" : "unlock");
        if (Find(name) is not { } target || target.FindButton() is not { } button) return;
        button.Enabled = !isLocked;
        if (((button as Button)?.Face ?? target.Get<Image>()) is { } image)
            image.Color = Color.White with { A = isLocked ? LockedAlpha : 1 };
    }
}
