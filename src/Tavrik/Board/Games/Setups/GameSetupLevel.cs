/*
 * Combines a level's LevelBasicInfo, which must exist, with an optional LevelPetSetupInfo and the
 * player's cache. Without a pet set-up, players use their own cards and profession against a
 * neutral defender without cards. Professions and unlocked abilities are fixed in the constructor,
 * whereas rank and step limits are read on each call. IsReported decides the game mode, the
 * supported conditions and whether statistics are sent.
 */
namespace Tavrik.Game;

/// <summary>A level of the story.</summary>
public class GameSetupLevel : PlayerGameSetup
{
    readonly string _levelKey;
    readonly LevelHeroMode _heroMode;
    readonly LevelBasicInfo _basic;
    readonly LevelPetSetupInfo? _petSetup;
    readonly CardProfession _myProfession, _defenderProfession;
    /// <summary>
    /// Filled once in the constructor, so an ability unlocked later doesn't count in this game. It
    /// stays empty if the player's abilities are missing or disabled.
    /// </summary>
    readonly HashSet<CharacterAbilities> _unlocked = [];

    public GameSetupLevel(string levelKey, LevelHeroMode heroMode, int levelNumber)
    {
        if (string.IsNullOrEmpty(levelKey)) throw new ArgumentNullException(nameof(levelKey));
        PlayingLevel = GetLevel(levelKey);
        (_levelKey, _heroMode, LevelNumber) = (levelKey, heroMode, levelNumber);
        _basic = Require(DataStorage.GetObject<LevelBasicInfo>(levelKey), levelKey);
        _petSetup = DataStorage.GetObject<LevelPetSetupInfo>(levelKey);
        if (Player.Data?.CharacterAbility is { Enabled: true, Abilities: { } abilities }) _unlocked.UnionWith(abilities);
        // This is the same test that PetSetup.GetPets makes for the cards, so the profession and
        // the deck come from the same source. With MyCardOverride set but MyCards null, both are
        // the player's own. Change the two tests together.
        _myProfession = _petSetup is { MyCardOverride: true, MyCards: not null } ? _petSetup.MyProfession : Player.GetAttackProfession();
        _defenderProfession = _petSetup?.DefenderProfession ?? CardProfession.Neutral;
    }

    /// <summary>Whether the servers know of this game. Otherwise, nothing that happens in it counts.</summary>
    public bool IsReported { get; init; } = true;

    public override GameModeEnum GameMode => IsReported ? GameModeEnum.Level : GameModeEnum.None;
    public override LevelInfo PlayingLevel { get; }
    public override int LevelNumber { get; }
    /// <summary>
    /// A level fixes its seed with a value of 1 or more; zero and negative values leave the choice
    /// to base.Seed.
    /// </summary>
    public override int Seed => _basic.FixedSeed >= 1 ? _basic.FixedSeed : base.Seed;
    public override int SceneId => PlayingLevel.SceneId;
    public override bool SupportAdRespawn => true;
    public override bool StepShieldEnabled => !_basic.StepShieldDisabled;
    /// <summary>
    /// False also without a pet set-up, because the pattern doesn't match null.
    /// </summary>
    public override bool ShowDefenderCards => _petSetup is { HideDefenseCards: false };
    public override MonsterConfigInfo? MonsterConfig => _basic.GetMonsterConfigObject();
    /// <summary>
    /// An unreported game matches no condition, not even Any, since IsReported applies to both
    /// values of the pattern.
    /// </summary>
    public override bool SupportGameMode(GameModeConditions gameMode) =>
        IsReported && gameMode is GameModeConditions.Any or GameModeConditions.Level;

    /// <summary>The defender gets no energy if the goal is to pop pieces, because then there is nothing to defend.</summary>
    public override int DefenderEnergyBallEachStep =>
        _petSetup?.DefenderEnergyBallDisabled == true || PlayingLevel.WinCondition is LevelWinCondition_PopPiece ? 0 : 1;

    /// <summary>
    /// The switch binds tighter than the plus, so its result is added to the level's own index.
    /// With an index of 3 and a player of rank 7, Hero gives 3 + 7 + 5 = 15, and a mode not listed
    /// gives 3.
    /// </summary>
    public override int MonsterLevelIndex => _basic.MonsterLevelIndex + _heroMode switch
    {
        LevelHeroMode.Warrior => Player.GetRankLevel(),
        LevelHeroMode.Hero => Player.GetRankLevel() + 5,
        LevelHeroMode.Master => Player.GetRankLevel() + 10,
        LevelHeroMode.God => Player.GetRankLevel() + 15,
        _ => 0,
    };

    public override int GetStarScore(int star) => StarScores.Get(star, _basic.ScoreStar3, 1);
    public override CardProfession GetCardDeckProfession(PlayerSides side) =>
        side == PlayerSides.MySide ? _myProfession : _defenderProfession;
    public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) => PetSetup.GetPets(_petSetup, side);

    /// <summary>Returns an ability of the player's profession, or null if the player hasn't unlocked it. The defender has none.</summary>
    public override ProfessionAbilityInfo? GetProfessionAbility(CharacterAbilities ability, PlayerSides side) =>
        side == PlayerSides.MySide && _unlocked.Contains(ability) ? base.GetProfessionAbility(ability, side) : null;

    /// <summary>
    /// Without enabled abilities, or before player data is loaded, the stick comes from the game
    /// config, and is null if there is no config either.
    /// </summary>
    public override StickInfo? GetDefaultStick() =>
        Player.Data?.CharacterAbility?.Enabled == true ? base.GetDefaultStick() : QuorlGameConfig.Default?.GetLv0BranchStickObject();

    public override void OnGameStart() => AddStat("LevelStart", new() { ["Key"] = _levelKey });
    public override void OnGameFinish(bool win) => AddStat("LevelFinish", new() { ["Key"] = _levelKey, ["Win"] = win });

    void AddStat(string name, Dictionary<string, object> details)
    {
        if (IsReported) Rexes.AddStat.Invoke(name, details);
    }
}
