namespace Tavrik.Game;

/// <summary>
/// Settings of a game: its level, steps and both sides' cards. The board knows its game mode only through this class.
/// </summary>
public abstract partial class QuorlGameSetup
{
    public abstract GameModeEnum GameMode { get; }
    public abstract LevelInfo? PlayingLevel { get; }
    public abstract int StepCount { get; }
    public abstract int StepShield { get; }
    public abstract int GetStarScore(int star);
    public abstract string GetDisplayName(PlayerSides side);
    public abstract int GetCharacterLevel(PlayerSides side);
    public abstract CardProfession GetCardDeckProfession(PlayerSides side);
    public abstract IEnumerable<PlayerPetItem> GetPets(PlayerSides side);

    public virtual PlayerPetItem? GetPet(PlayerSides side, int index) => GetPets(side).ElementAtOrDefault(index);
    public virtual BattleMatchInfo? BattleMatch => null;
    public virtual ResourceIslandBattleData? ResourceIsland => null;
    public virtual GuildAdventureInfo? GuildAdventure => null;

    /// <summary>The recorded game to replay, or null if the player plays.</summary>
    public virtual ReplayInfo? Replay => null;

    /// <summary>Whether this is a test game.</summary>
    public virtual bool IsDebuging => false;
    public virtual bool RequireAssessment => false;
    public virtual bool SupportGameMode(GameModeConditions gameMode) => false;

    /// <summary>Whether a lost game can be continued after watching an ad.</summary>
    public virtual bool SupportAdRespawn => false;
    public virtual int LevelNumber => 0;

    /// <summary>A new seed for each call, unless the game mode fixes it.</summary>
    public virtual int Seed => RandomHelper.Unseeded.Next();

    /// <summary>The number of the background, counted from 1. With 0, a random one is shown.</summary>
    public virtual int SceneId => 0;
    public virtual IEnumerable<PlayerDefenseTowerItem> DefenseTowers => [];
    public virtual int DefenseTowerCount => 0;
    public virtual int DefenseTowerStackMax => 4;
    public virtual bool StepShieldEnabled => true;
    public virtual MonsterConfigInfo? MonsterConfig => null;
    public virtual int MonsterLevelIndex => 0;
    public virtual bool ShowDisplayName(PlayerSides side) => false;
    public virtual int DefenderEnergyBallEachStep => 0;
    public virtual int GetMyDefendScore() => 0;
    public virtual bool ShuffleCards => true;
    public virtual bool ShowDefenderCards => GameConfigInfo.Default.ShowDefenderCards;
    public virtual bool IsDefenseSetup => false;
    public virtual bool IsDefenseLanding => false;
    public virtual void SetDefenseCardDeck(CardDeckTypes? cardDeckType) { }
    public virtual bool RequireStepTime => false;
    public virtual TimeSpan BattleTimeSpan => TimeSpan.Zero;
    public virtual bool CanProlongBattleTime => false;
    public virtual void OnGameStart() { }
    public virtual void OnGameFinish(bool win) { }

    public string? PlayingLevelKey => PlayingLevel?.Key;

    /// <summary>
    /// Returns the number of stars for a score. The score has to be higher than a star's limit; the same number of
    /// points isn't enough.
    /// </summary>
    public int GetStarByScore(int score) => score > GetStarScore(3) ? 3 : score > GetStarScore(2) ? 2 : score > GetStarScore(1) ? 1 : 0;

    public LevelBasicInfo? GetLevelBasicInfo() => DataStorage.GetObject<LevelBasicInfo>(PlayingLevelKey);
    public LevelChallengeInfo? GetLevelChallengeInfo() => DataStorage.GetObject<LevelChallengeInfo>(PlayingLevelKey);
}
