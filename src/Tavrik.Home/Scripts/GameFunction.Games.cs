using Tavrik;

namespace TavrikScripts.Functions;

// Questions about the current or the last game, chance and sounds.
partial class GameFunction
{
    /// <summary>Returns the key of the current level, or of the last one after the game.</summary>
    public static string? GetPlayingLevelKey(FunctionContext? ctx) => GamePlays.Setup?.PlayingLevelKey;

    /// <summary>Whether the player is still learning the game.</summary>
    public static bool IsInTutorial(FunctionContext? ctx) => DataCache.HasTutorialLevel();

    /// <summary>Whether the current game is a cook-off.</summary>
    public static bool IsInBattle(FunctionContext? ctx) => Board != null && GamePlays.Setup is GameSetupChallenge;

    /// <summary>Whether the current game is a cook-off, or a battle for a treasure island or in a guild adventure.</summary>
    public static bool IsInAnyBattle(FunctionContext? ctx) => Board != null && GamePlays.IsAnyBattle;

    public static bool IsInMainLevel(FunctionContext? ctx) => Board != null && GamePlays.Setup is GameSetupLevel;
    public static bool IsInPractice(FunctionContext? ctx) => IsInMainLevel(ctx);

    /// <summary>Whether one of the opponent's pieces is attacking now, such as a cannon. This is false for pets.</summary>
    public static bool IsPieceAttacking(FunctionContext? ctx) => Board is { ActionState: BoardActionStates.DefenderPieceAttack };

    /// <summary>Whether the last game was a cook-off. This is false during a game.</summary>
    public static bool IsInBattleLastLevel(FunctionContext? ctx) => Board == null && GamePlays.Setup is GameSetupChallenge;
    public static bool IsInPracticeLastLevel(FunctionContext? ctx) => Board == null && GamePlays.Setup is GameSetupLevel;

    /// <summary>Whether the player's last game was this level.</summary>
    public static bool LastEnterLevelIs(FunctionContext? ctx, [Key<LevelInfo>] string? levelInfo) => GamePlays.LastEnterLevel == levelInfo;

    /// <summary>Returns true with this probability, from 0 to 1. Replays of the game get the same results.</summary>
    public static bool RollRandom0_1(FunctionContext? ctx, float rate) => Board?.Random.NextFloat() < rate;

    public static void PlaySound(FunctionContext? ctx, string soundKey) => Rexes.PlaySound.Invoke(soundKey);

    /// <summary>Does nothing. It only exists so that scripts can still call it.</summary>
    public static void FirstBattleIntro(FunctionContext? ctx) { }
}
