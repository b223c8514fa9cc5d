namespace TavrikScripts.Functions;

// What stands around the board.
public static partial class GameFunction
{
    static BoardUIComponent? Page => Board == null ? null : VuzMapper.Global.Get<BoardUIComponent>();
    static IndicatorComponent? Indicator => Board?.BoardView.Indicator;

    /// <summary>Shows a sentence across the board for a moment.</summary>
    public static void ShowBigMessage(FunctionContext? ctx, string? message) => Indicator?.ShowBigNotifyText(message ?? "");

    /// <summary>Lets a frame blink; its middle is so far right of the page's middle and above it. A cell is 50 wide.</summary>
    public static void HighlightMoveAera(FunctionContext? ctx, float x, float y, float width, float height, bool enable) =>
        Page?.HighlightMoveArea(enable ? new(x, y, width, height) : null);

    public static void SetSettingButtonVisible(FunctionContext? ctx, bool visible) => Page?.SetSettingButtonVisible(visible);

    /// <summary>Nothing: this game has no magic items.</summary>
    public static void SetMagicItemVisible(FunctionContext? ctx, bool visible) { }

    public static void SetStepIndicatorVisible(FunctionContext? ctx, bool visible) => Indicator?.SetStepIndicatorVisible(visible);

    /// <summary>Shows or hides how full the skewer is.</summary>
    public static void SetStickIndicatorVisible(FunctionContext? ctx, bool visible) => Indicator?.UpdateStickNumVisible(visible);
}
