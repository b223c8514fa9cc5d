namespace TavrikScripts.Functions;

// What the player must reach, and how the game ends.
public static partial class GameFunction
{
    static ILevelGoal? Goal => Board?.LevelGoal;

    /// <summary>Whether the goal is reached, even if the game goes on.</summary>
    public static bool GetIsLevelGoalClear(FunctionContext? ctx) => Goal?.CalculateLevelClear() == true;

    /// <summary>How many targets are left.</summary>
    public static int GetRestTargetCount(FunctionContext? ctx) => Goal?.RestTargetCount ?? 0;

    /// <summary>Whether the time of a cook-off has run out.</summary>
    public static bool GetIsLevelTimeUp(FunctionContext? ctx) => Goal != null && Board!.IsTimeUp();

    /// <summary>The game isn't lost when the steps have run out.</summary>
    public static void SetCustomGameLose(FunctionContext? ctx, bool enable)
    {
        Config?.CustomGameLose = enable;
        Logs.LogInfo($"SetCustomGameLose : {enable}");
    }

    /// <summary>The game isn't won when its goal is reached, only by <see cref="SetCustomLevelClear"/>.</summary>
    public static void SetCustomGameWin(FunctionContext? ctx, bool enable)
    {
        Config?.CustomGameWin = enable;
        Logs.LogInfo($"SetCustomGameWin : {enable}");
    }

    /// <summary>The player wins at once.</summary>
    public static void SetCustomLevelClear(FunctionContext? ctx)
    {
        if (Goal != null) Board!.HandleWinFinal();
    }

    /// <summary>Changes the goal: defeat so many of these pieces.</summary>
    public static void SetLevelGoal_Boss(FunctionContext? ctx, string[]? pieces, int count)
    {
        Board?.ChangeLevelGoal(new LevelWinCondition_DefeatBoss { Pieces = pieces ?? [], Count = Math.Max(count, 0) });
        Logs.LogInfo("SetLevelGoal_Boss");
    }
}
