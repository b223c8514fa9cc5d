namespace TavrikScripts.Functions;

// The player's steps, and the floors of levels that have several.
partial class GameFunction
{
    /// <summary>Whether the player can move now: nothing on the board is moving, and no window is open.</summary>
    public static bool CanMove(FunctionContext? ctx) => Board is { BoardView.IsSkillPanelOpened: false } board && board.CanUserMove();

    public static bool IsStepZero(FunctionContext? ctx) => Board is { StepRest: < 1 };
    public static int GetStepRest(FunctionContext? ctx) => Board?.StepRest ?? 0;
    public static int GetStepUsed(FunctionContext? ctx) => Board?.StepUsed ?? 0;
    public static int GetStepTotal(FunctionContext? ctx) => Board?.StepTotal ?? 0;
    public static int GetStepShield(FunctionContext? ctx) => Board?.StepShield ?? 0;

    /// <summary>Returns how many of the remaining steps have already become dishes after a win.</summary>
    public static int GetStepBonus(FunctionContext? ctx) => Board?.StepBonus ?? 0;

    /// <summary>Adds steps and shield, but never more than the game started with. Negative numbers take some away.</summary>
    public static void AddStep(FunctionContext? ctx, int step, int stepShield) => Board?.AddStep(step, stepShield);

    public static void SetStep(FunctionContext? ctx, int step, int stepShield) => Board?.SetStep(step, stepShield);

    /// <summary>Whether the last step is never used up.</summary>
    public static void SetPreventZeroStep(FunctionContext? ctx, bool enable) => Config?.PreventZeroStep = enable;

    /// <summary>Whether the clocks of a battle run. In a guild adventure, only the clock of the step stops.</summary>
    public static void SetClocksEnabled(FunctionContext? ctx, bool enabled) => Config?.ClocksDisabled = !enabled;

    /// <summary>Whether the last steps are announced and shown in red.</summary>
    public static void SetStepRedTextEnabled(FunctionContext? ctx, bool enabled) => Config?.StepRedTextDisabled = !enabled;

    /// <summary>Whether a banner shows whose turn it is.</summary>
    public static void SetCanShowTurnDialog(FunctionContext? ctx, bool canShow) => Config?.DisableTurnDialog = !canShow;

    /// <summary>Returns the number of completed floors.</summary>
    public static int GetFloor(FunctionContext? ctx) => Board?.StatsLevel.Floor ?? 0;

    public static void AddFloor(FunctionContext? ctx)
    {
        if (Board is { } board) board.StatsLevel.Floor++;
    }

    /// <summary>Announces the next floor.</summary>
    public static void ShowNoticeFloorStart(FunctionContext? ctx) => ShowFloor(ClientText.GetGame_Notice_FloorStart);

    /// <summary>Announces that the current floor is completed. Call this before <see cref="AddFloor"/>.</summary>
    public static void ShowNoticeFloorEnd(FunctionContext? ctx) => ShowFloor(ClientText.GetGame_Notice_FloorEnd);

    static void ShowFloor(ClientTextInfo text) => ShowBigMessage(null, text.GetTextFormat(GetFloor(null) + 1));
}
