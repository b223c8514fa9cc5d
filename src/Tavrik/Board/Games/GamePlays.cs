namespace Tavrik.Game;

/// <summary>The current game, with its set-up and the combined effect of both sides' pets and buffs.</summary>
public static partial class GamePlays
{
    public const int Option_MatchDishCount_InStick = 4, Option_MatchCrossDishCount_InStick = 5, Option_MatchRainbowCount_InStick = 6;
    public const int Option_MatchDishCount_InBoard = 4, Option_MatchCrossDishCount_InBoard = 4, Option_MatchRainbowCount_InBoard = 5;
    public const int Option_OverflowGarbage = 3;
    public const bool Option_MatchRainbowInBoard = true, Option_BlastRainbowInMatch = true,
        Option_BlastRainbowInStick = true, Option_EnableDefend = true;
    public const bool Option_DebugKey = true, Option_UseDishUnDownPrimary = false, Option_StickMove = false,
        Option_ClearEmptyPositionFromMainLayer = false, Option_AttackSkill = false;

    static readonly ResettableValue<QuorlGameSetup> _setup = new();
    static readonly ResettableValue<GamePlayAbility> _ability = new();
    static readonly ResettableValue<string> _lastEnterLevel = new();

    // Both are null until the first game is set up.
    public static QuorlGameSetup Setup => _setup.Value!;
    public static GamePlayAbility Ability => _ability.Value!;

    /// <summary>The level of the story that the player has started last, or null if a battle or an adventure came after it.</summary>
    public static string? LastEnterLevel => _lastEnterLevel.Value;

    public static bool IsAnyBattle =>
        Setup?.GameMode is GameModeEnum.ChallengeBattle or GameModeEnum.ResourceIsland or GameModeEnum.GuildAdventure;
    public static bool IsReplaying => Setup?.Replay != null;
    public static bool IsPlayingLevel => Setup?.PlayingLevel != null;

    public static void SetupLevel(QuorlGameSetup gameMode)
    {
        ArgumentNullException.ThrowIfNull(gameMode);
        _setup.Value = gameMode;
        _ability.Value = new(gameMode);
    }

    /// <summary>
    /// Called before the defence editor opens after a game. The editor keeps the game's set-up, so this only checks
    /// that there is one.
    /// </summary>
    public static void SetupDefenseLanding()
    {
        if (Setup == null) throw new InvalidOperationException("There is no game before this one.");
    }

    /// <summary>Stops the level's script. Call this when the player leaves the board.</summary>
    public static void UnsetLevel() => Rexes.LevelController.Value = null;
}
