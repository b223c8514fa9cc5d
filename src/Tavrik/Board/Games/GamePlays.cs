namespace Tavrik.Game;

/// <summary>The game being played: its set-up and the abilities of both sides.</summary>
public static partial class GamePlays
{
    public const int Option_MatchDishCount_InStick = 4, Option_MatchCrossDishCount_InStick = 5, Option_MatchRainbowCount_InStick = 6;
    public const int Option_MatchDishCount_InBoard = 4, Option_MatchCrossDishCount_InBoard = 4, Option_MatchRainbowCount_InBoard = 5;
    public const int Option_OverflowGarbage = 3;
    public const bool Option_MatchRainbowInBoard = true, Option_BlastRainbowInMatch = true, Option_BlastRainbowInStick = true, Option_EnableDefend = true;
    public static QuorlGameSetup Setup { get; private set; } = null!;
    public static GamePlayAbility Ability { get; private set; } = null!;
    public static bool IsAnyBattle => throw new NotImplementedException();
    public static bool IsReplaying => throw new NotImplementedException();
    public static bool IsPlayingLevel => throw new NotImplementedException();
    public static void SetupLevel(QuorlGameSetup? setup) => throw new NotImplementedException();
    public static void UnsetLevel() => throw new NotImplementedException();
}
