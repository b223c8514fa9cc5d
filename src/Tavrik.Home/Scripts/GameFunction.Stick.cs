namespace TavrikScripts.Functions;

// The player's skewer: the pieces on it, and the actions that are possible with it.
partial class GameFunction
{
    static QuorlStick? Stick => Board?.StickMain;

    public static bool IsStickFull(FunctionContext? ctx) => Stick?.IsFull == true;
    public static int GetStickFoodCount(FunctionContext? ctx) => Stick?.PieceCount ?? 0;

    /// <summary>Returns how many pieces the player has skewered in this step, since the last pop.</summary>
    public static int GetStickFoodCountStep(FunctionContext? ctx) => Stick?.PieceCountStep ?? 0;

    /// <summary>Pops the matches on the skewer, as if the player had tapped it.</summary>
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

    /// <summary>Changes how many equal pieces in a row pop. Usually, this is three.</summary>
    public static void SetStickPopCountMin(FunctionContext? ctx, int min) => Stick?.TutorialStickPopCountMin = min;
    public static void UnsetStickPopCount(FunctionContext? ctx) => SetStickPopCountMin(ctx, 0);

    /// <summary>Whether the player can tap cells on the board.</summary>
    public static void SetStickPierceEnabled(FunctionContext? ctx, bool enable) => Config?.StickPierceDisabled = !enable;

    /// <summary>Whether matches on the skewer pop, both automatically and after a tap.</summary>
    public static void SetStickPopEnabled(FunctionContext? ctx, bool enable) => Config?.StickPopDisabled = !enable;

    /// <summary>Whether the skewer hits obstacles.</summary>
    public static void SetStickTouchEnabled(FunctionContext? ctx, bool enable) => Config?.StickTouchDisabled = !enable;

    /// <summary>Whether a match at the tip of the skewer hits the cells around it.</summary>
    public static void SetCanStickSiblingPop(FunctionContext? ctx, bool enable) => Config?.DisableStickSiblingPop = !enable;

    /// <summary>Whether a tap on the skewer pops its matches or ends the step.</summary>
    public static void SetPopButtonEnabled(FunctionContext? ctx, bool enable) => Config?.PopButtonDisabled = !enable;

    /// <summary>Whether the player can end the step with a tap on the skewer.</summary>
    public static void SetFinishStepEnabled(FunctionContext? ctx, bool enable) => Config?.FinishStepDisabled = !enable;

    /// <summary>Shows that a tap on the skewer ends the step.</summary>
    public static void ShowFinishStep(FunctionContext? ctx) => Board?.BoardView.ShowClickToMoveDown();

    /// <summary>Whether the game suggests which foods to skewer.</summary>
    public static void SetStickHintEnabled(FunctionContext? ctx, bool enabled) => Board?.SetStickHintEnabled(enabled);

    /// <summary>Whether there is a run that fits on the skewer.</summary>
    public static bool HasStickHint(FunctionContext? ctx) => Board?.StickHints.FoodHints.Count > 0;

    /// <summary>Whether the skewer can hit an obstacle, maybe after taking some foods on its way.</summary>
    public static bool CanStickTouch(FunctionContext? ctx) => GamePlays.Setup?.StickTouch == true && Board?.StickHints.CanTouch() == true;

    /// <summary>Whether the skewer can reach enough foods to be full.</summary>
    public static bool CanFillStick(FunctionContext? ctx) => Board?.StickHints.CanFillStick() == true;

    public static void SetUndoEnabled(FunctionContext? ctx, bool enable) => Config?.UndoDisabled = !enable;

    public static void ShowUndo(FunctionContext? ctx)
    {
        if (Board is { Config.UndoDisabled: false } board) board.BoardView.Indicator.ShowUndo();
    }
}
