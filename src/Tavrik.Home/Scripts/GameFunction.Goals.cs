namespace TavrikScripts.Functions;

// The goal of the game, and its end.
partial class GameFunction
{
    static ILevelGoal? Goal => Board?.LevelGoal;

    /// <summary>Whether the goal is reached, even if the game continues.</summary>
    public static bool GetIsLevelGoalClear(FunctionContext? ctx) => Goal?.CalculateLevelClear() == true;

    /// <summary>Returns the number of targets that are left.</summary>
    public static int GetRestTargetCount(FunctionContext? ctx) => Goal?.RestTargetCount ?? 0;

    /// <summary>Whether the time of a cook-off has run out.</summary>
    public static bool GetIsLevelTimeUp(FunctionContext? ctx) => Goal != null && Board!.IsTimeUp();

    /// <summary>Whether the game continues when the player has no steps left.</summary>
    public static void SetCustomGameLose(FunctionContext? ctx, bool enable)
    {
        Config?.CustomGameLose = enable;
        Logs.LogInfo($"SetCustomGameLose : {enable}");
    }

    /// <summary>Whether the game continues when its goal is reached. Then only <see cref="SetCustomLevelClear"/> can win it.</summary>
    public static void SetCustomGameWin(FunctionContext? ctx, bool enable)
    {
        Config?.CustomGameWin = enable;
        Logs.LogInfo($"SetCustomGameWin : {enable}");
    }

    /// <summary>Ends the game immediately. The player wins.</summary>
    public static void SetCustomLevelClear(FunctionContext? ctx)
    {
        if (Goal != null) Board!.HandleWinFinal();
    }

    /// <summary>Changes the goal: the player has to defeat this number of the given pieces.</summary>
    public static void SetLevelGoal_Boss(FunctionContext? ctx, string[]? pieces, int count)
    {
        Board?.ChangeLevelGoal(new LevelWinCondition_DefeatBoss { Pieces = pieces ?? [], Count = Math.Max(count, 0) });
        Logs.LogInfo("SetLevelGoal_Boss");
    }
}
