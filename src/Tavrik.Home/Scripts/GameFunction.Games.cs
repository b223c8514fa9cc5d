using Tavrik;

namespace TavrikScripts.Functions;

// Which game is played, or was last.
public static partial class GameFunction
{
    /// <summary>The key of the level, also after the game.</summary>
    public static string? GetPlayingLevelKey(FunctionContext? ctx) => GamePlays.Setup?.PlayingLevelKey;

    /// <summary>Whether the player is still learning the game.</summary>
    public static bool IsInTutorial(FunctionContext? ctx) => TavrikClientGlobal.DataCache.HasTutorialLevel();

    /// <summary>Whether a cook-off is played.</summary>
    public static bool IsInBattle(FunctionContext? ctx) => Board != null && GamePlays.Setup is GameSetupChallenge;
    public static bool IsInMainLevel(FunctionContext? ctx) => Board != null && GamePlays.Setup is GameSetupLevel;
    public static bool IsInPractice(FunctionContext? ctx) => IsInMainLevel(ctx);

    /// <summary>After a game: whether it was a cook-off.</summary>
    public static bool IsInBattleLastLevel(FunctionContext? ctx) => Board == null && GamePlays.Setup is GameSetupChallenge;
    public static bool IsInPracticeLastLevel(FunctionContext? ctx) => Board == null && GamePlays.Setup is GameSetupLevel;

    /// <summary>Whether this is the level that the player has entered last.</summary>
    public static bool LastEnterLevelIs(FunctionContext? ctx, [Key<LevelInfo>] string? levelInfo) => GamePlays.LastEnterLevel == levelInfo;

    /// <summary>True in so many of all cases, from 0 to 1. The same game draws the same.</summary>
    public static bool RollRandom0_1(FunctionContext? ctx, float rate) => Board?.Random.NextFloat() < rate;

    public static void PlaySound(FunctionContext? ctx, string soundKey) => Rexes.PlaySound.Invoke(soundKey);

    /// <summary>Nothing; scripts that call it still run.</summary>
    public static void FirstBattleIntro(FunctionContext? ctx) { }
}
