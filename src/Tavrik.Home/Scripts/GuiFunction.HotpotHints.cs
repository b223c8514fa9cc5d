using Tavrik;

namespace TavrikScripts.Functions;

// A finger that points at a hotpot until the script removes it.
partial class GuiFunction
{
    const float HintHeight = 1;

    // The fingers of the scene in which the hint was shown. If the scene changes, the hint is gone.
    static readonly ResettableValue<FingerTipsComponent> _hint = new();

    static bool IsHinting => _hint.Value is { } fingers && fingers == View<FingerTipsComponent>();

    /// <summary>Points at the first stored hotpot if all stoves are empty, or removes the finger.</summary>
    public static void HotpotSlotHint(FunctionContext? ctx, bool hint)
    {
        if (!hint && IsHinting) EndHint();
        else if (hint && !IsHinting && View<Gui_Group_CookingSlotBehavior>() is { HasAnyHotpotSlot: false })
            Hint(View<Gui_Group_HotpotSlotBehavior>()?.GetFirstReadyHotpotSlot());
    }

    /// <summary>
    /// Points at a hotpot on a stove, or removes the finger. Also raises <see cref="GuiTypes.HotpotCanChest"/> if the
    /// hotpot is ready.
    /// </summary>
    public static void CookedHotpotSlotHint(FunctionContext? ctx, [Key<HotpotInfo>] string key, bool hint)
    {
        if (Cooking(key) is not { } stove) return;
        if (stove.CanOpenHotpot) Rexes.DoControllerEvent.Invoke(GuiTypes.HotpotCanChest);
        if (!hint) EndHint();
        else if (!IsHinting) Hint(stove.Alive());
    }

    static void Hint(INode? target)
    {
        if (PointAt(target, 0, HintHeight) != null) _hint.Value = View<FingerTipsComponent>();
    }

    static void EndHint()
    {
        _hint.Value = null;
        View<FingerTipsComponent>()?.Close();
    }
}
