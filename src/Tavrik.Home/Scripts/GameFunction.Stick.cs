namespace TavrikScripts.Functions;

// The player's skewer: what is on it, and what he may do with it.
public static partial class GameFunction
{
    static QuorlStick? Stick => Board?.StickMain;

    public static bool IsStickFull(FunctionContext? ctx) => Stick?.IsFull == true;
    public static int GetStickFoodCount(FunctionContext? ctx) => Stick?.PieceCount ?? 0;

    /// <summary>How many pieces this step has added.</summary>
    public static int GetStickFoodCountStep(FunctionContext? ctx) => Stick?.PieceCountStep ?? 0;

    /// <summary>Fires the skewer for the player.</summary>
    public static void MatchPop(FunctionContext? ctx, bool finishStep) => Stick?.MatchPop(finishStep);

    public static void ClearStick(FunctionContext? ctx) => Stick?.ClearStick();

    /// <summary>Gives the player another skewer.</summary>
    public static void SetupStick(FunctionContext? ctx, [Key<StickInfo>] string? stick, bool animate)
    {
        if (Stick is not { } held) return;
        if (DataStorage.GetObject<StickInfo>(stick) is { } info) held.SetupStick(null, info, animate);
        else Logs.LogError("Stick not found : " + stick);
    }

    public static void DisableStick(FunctionContext? ctx) => Stick?.DisableStick(false);

    /// <summary>The shortest run that pops, instead of three.</summary>
    public static void SetStickPopCountMin(FunctionContext? ctx, int min) => Stick?.TutorialStickPopCountMin = min;
    public static void UnsetStickPopCount(FunctionContext? ctx) => SetStickPopCountMin(ctx, 0);

    /// <summary>Whether taps on the board do anything.</summary>
    public static void SetStickPierceEnabled(FunctionContext? ctx, bool enable) => Config?.StickPierceDisabled = !enable;

    /// <summary>Whether matches pop, by themselves or by a tap on the skewer.</summary>
    public static void SetStickPopEnabled(FunctionContext? ctx, bool enable) => Config?.StickPopDisabled = !enable;

    /// <summary>Whether the skewer hits obstacles.</summary>
    public static void SetStickTouchEnabled(FunctionContext? ctx, bool enable) => Config?.StickTouchDisabled = !enable;

    /// <summary>Whether a match at the tip of the skewer hits what lies around it.</summary>
    public static void SetCanStickSiblingPop(FunctionContext? ctx, bool enable) => Config?.DisableStickSiblingPop = !enable;

    /// <summary>Whether a tap on the skewer fires it.</summary>
    public static void SetPopButtonEnabled(FunctionContext? ctx, bool enable) => Config?.PopButtonDisabled = !enable;

    /// <summary>Whether firing can end the step.</summary>
    public static void SetFinishStepEnabled(FunctionContext? ctx, bool enable) => Config?.FinishStepDisabled = !enable;

    /// <summary>Shows that a tap on the skewer ends the step.</summary>
    public static void ShowFinishStep(FunctionContext? ctx) => Board?.BoardView.ShowClickToMoveDown();

    /// <summary>Whether the game suggests what to skewer.</summary>
    public static void SetStickHintEnabled(FunctionContext? ctx, bool enabled) => Board?.SetStickHintEnabled(enabled);

    public static void SetUndoEnabled(FunctionContext? ctx, bool enable) => Config?.UndoDisabled = !enable;

    public static void ShowUndo(FunctionContext? ctx)
    {
        if (Board is { Config.UndoDisabled: false } board) board.BoardView.Indicator.ShowUndo();
    }
}
