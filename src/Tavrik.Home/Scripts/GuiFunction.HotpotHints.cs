using Tavrik;

namespace TavrikScripts.Functions;

// A finger that stays on a hotpot until the script takes it back.
public static partial class GuiFunction
{
    const float HintHeight = 1;

    // The fingers of the scene in which the hint was given: it ends with them.
    static readonly ProcessValue<FingerTipsComponent> _hint = new();

    static bool IsHinting => _hint.Value is { } fingers && fingers == View<FingerTipsComponent>();

    /// <summary>Points at the first stored hotpot, while nothing cooks.</summary>
    public static void HotpotSlotHint(FunctionContext? ctx, bool hint)
    {
        if (!hint && IsHinting) EndHint();
        else if (hint && !IsHinting && View<Gui_Group_CookingSlotBehavior>() is { HasAnyHotpotSlot: false })
            Hint(View<Gui_Group_HotpotSlotBehavior>()?.GetFirstReadyHotpotSlot());
    }

    /// <summary>Points at a hotpot on a stove, and tells <see cref="GuiTypes.HotpotCanChest"/> if it is done.</summary>
    public static void CookedHotpotSlotHint(FunctionContext? ctx, string key, bool hint)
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
