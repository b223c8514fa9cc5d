namespace TavrikScripts.Functions;

// Everything around the board.
partial class GameFunction
{
    static BoardUIComponent? Page => Board == null ? null : VuzMapper.Global.Get<BoardUIComponent>();
    static IndicatorComponent? Indicator => Board?.BoardView.Indicator;

    /// <summary>Shows a large message on the board for a moment.</summary>
    public static void ShowBigMessage(FunctionContext? ctx, string? message) => Indicator?.ShowBigNotifyText(message ?? "");

    /// <summary>
    /// Shows or hides a blinking frame. The position of its centre is relative to the middle of the page, with y
    /// counting upwards. A cell is 50 units wide.
    /// </summary>
    public static void HighlightMoveAera(FunctionContext? ctx, float x, float y, float width, float height, bool enable) =>
        Page?.HighlightMoveArea(enable ? new(x, y, width, height) : null);

    public static void SetSettingButtonVisible(FunctionContext? ctx, bool visible) => Page?.SetSettingButtonVisible(visible);

    /// <summary>Shows or hides the row of magic items on the right of the skewer.</summary>
    public static void SetMagicItemVisible(FunctionContext? ctx, bool visible) => Page?.SetMagicItemGroupVisible(visible);

    public static void SetStepIndicatorVisible(FunctionContext? ctx, bool visible) => Indicator?.SetStepIndicatorVisible(visible);

    /// <summary>Shows or hides the number of pieces on the skewer.</summary>
    public static void SetStickIndicatorVisible(FunctionContext? ctx, bool visible) => Indicator?.UpdateStickNumVisible(visible);
}
