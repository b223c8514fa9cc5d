using Tavrik;

namespace TavrikScripts.Functions;

// The stored hotpots and those on the stoves. Each function takes the key of a hotpot.
partial class GuiFunction
{
    static readonly ResettableValue<string> _listenedHotpot = new();

    internal static string? ListenedHotpot => _listenedHotpot.Value;

    /// <summary>Raises <see cref="GuiTypes.HotpotCanChest"/> when this hotpot is ready.</summary>
    public static void ListenHotpotCanChest(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) =>
        _listenedHotpot.Value = hotpot;

    public static void FingerTipsHotpot(FunctionContext? ctx, FingerDir dir, [Key<HotpotInfo>] string targetName,
        float offsetX, float offsetY) =>
        PointAt(Stored(targetName), offsetX, offsetY);

    public static void FingerTipsCookingHotpot(FunctionContext? ctx, FingerDir dir, [Key<HotpotInfo>] string targetName,
        float offsetX, float offsetY) =>
        PointAt(Cooking(targetName), offsetX, offsetY);

    /// <summary>Puts a stored hotpot on a stove.</summary>
    public static void HotpotCookPressed(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot)
    {
        if (Stored(hotpot)?.HotpotItem is { } item) Rexes.GuiCookHotpot.Invoke(item.Index);
    }

    /// <summary>Opens the menu of a stored hotpot.</summary>
    public static void HotpotSlotPressed(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot)
    {
        if (Stored(hotpot)?.HotpotItem is not { } item) return;
        item.SetMenuShow(true);
        Rexes.DoControllerEvent.Invoke(GuiTypes.ButtonClick);
    }

    /// <summary>Opens the menu of a hotpot on a stove.</summary>
    public static void PressCookingHotpot(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) =>
        Cooking(hotpot)?.HotpotItem?.SetMenuShow(true);

    public static void PressMenuProtectHotpot(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) =>
        PressInMenu(hotpot, static item => item.ProtectBtn);
    public static void PressMenuDiamonOpenHotpot(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) =>
        PressInMenu(hotpot, static item => item.DiamondOpenBtn);

    /// <summary>Takes a hotpot from its stove. If it isn't ready, this costs diamonds, and the player isn't asked.</summary>
    public static void PressOpenHotpot(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) =>
        Cooking(hotpot)?.PressOpenHotpotAction?.Invoke();

    /// <summary>Whether the player can open the menu of a hotpot on a stove. In spite of the function's name, true allows it.</summary>
    public static void DisableCookingHotpotMenu(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot, bool enable)
    {
        if (Cooking(hotpot)?.HotpotItem is { } item) item.SelectBtn.Interactable = enable;
    }

    public static bool CheckHotpotSlot(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) => Stored(hotpot) != null;
    public static bool CheckCookingHotpotSlot(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) => Cooking(hotpot) != null;
    public static bool CheckHotpotCooked(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) =>
        Cooking(hotpot)?.CanOpenHotpot == true;
    public static bool CheckCookingFinish(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) =>
        CheckHotpotCooked(ctx, hotpot);

    public static bool CheckProtectingHotpotSlot(FunctionContext? ctx, [Key<HotpotInfo>] string hotpot) =>
        Cooking(hotpot)?.DisplayedData is { ProtectionDuration: > 0 };

    /// <summary>Shows the house of another level. Without an id, shows the player's own again.</summary>
    public static void SetCustomCastle(FunctionContext? ctx, string? id) => Rexes.CustomCastle.Value = id;

    static Gui_Slot_HotpotBehavior? Stored(string? hotpot) =>
        string.IsNullOrEmpty(hotpot) ? null : View<Gui_Group_HotpotSlotBehavior>()?.GetSlot(hotpot);

    static Gui_Slot_CookingBehavior? Cooking(string? hotpot) =>
        string.IsNullOrEmpty(hotpot) ? null : View<Gui_Group_CookingSlotBehavior>()?.GetSlot(hotpot);

    static void PressInMenu(string hotpot, Func<Gui_Item_HotpotBehavior, Control> choose)
    {
        if (Cooking(hotpot)?.HotpotItem is not { } item) return;
        item.SetMenuShow(true);
        choose(item).Click();
    }
}
