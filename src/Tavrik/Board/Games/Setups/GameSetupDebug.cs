/*
 * Runs a game from the values of a LevelTestComponent instead of player data. The constructor
 * looks up the level and copies the pets, so later changes to the component's pets have no effect.
 * Steps, target score, character levels and professions are read from the component on each call
 * and do follow such changes. GameMode stays None.
 */
namespace Tavrik.Game;

/// <summary>A test game with settings from a scene or from the command line.</summary>
public class GameSetupDebug : QuorlGameSetup
{
    readonly LevelTestComponent _test;
    readonly PlayerPetItem[] _myPets, _defenderPets;

    public GameSetupDebug(LevelTestComponent test)
    {
        ArgumentNullException.ThrowIfNull(test);
        // A component without a level is refused with the same exception as a missing component.
        if (string.IsNullOrEmpty(test.DebugLevel)) throw new ArgumentNullException(nameof(test));
        _test = test;
        PlayingLevel = LevelInfoManager.Global.GetInfo(test.DebugLevel, true);
        // A disabled side gets an empty array, whatever pets are entered for it.
        _myPets = test.MyPetEnabled
            ? GetPets((test.MyPet1, test.MyPet1Level), (test.MyPet2, test.MyPet2Level), (test.MyPet3, test.MyPet3Level),
                (test.MyPet4, test.MyPet4Level), (test.MyPet5, test.MyPet5Level), (test.MyPet6, test.MyPet6Level))
            : [];
        _defenderPets = test.DefenderPetEnabled
            ? GetPets((test.DefenderPet1, test.DefenderPet1Level), (test.DefenderPet2, test.DefenderPet2Level),
                (test.DefenderPet3, test.DefenderPet3Level),
                (test.DefenderPet4, test.DefenderPet4Level), (test.DefenderPet5, test.DefenderPet5Level),
                    (test.DefenderPet6, test.DefenderPet6Level))
            : [];
    }

    /// <summary>The seed of all games, or null for a new seed in each game.</summary>
    public int? FixedSeed { get; init; }

    /// <summary>The recorded game to replay instead of starting a new one.</summary>
    public ReplayInfo? Recorded { get; init; }

    public override GameModeEnum GameMode => GameModeEnum.None;
    public override LevelInfo? PlayingLevel { get; }
    public override int StepCount => _test.StepLimit;
    public override int StepShield => _test.StepLimit;
    public override bool IsDebuging => true;
    /// <summary>
    /// A recording comes first, because its moves belong to its own seed. With a recorded seed of 5
    /// and a FixedSeed of 9 the result is 5. A FixedSeed of 0 is used as it is, since null alone
    /// leads to base.Seed.
    /// </summary>
    public override int Seed => Recorded?.Seed ?? FixedSeed ?? base.Seed;
    public override ReplayInfo? Replay => Recorded;
    public override int SceneId => PlayingLevel?.SceneId ?? 0;
    public override bool ShowDefenderCards => true;
    public override int DefenderEnergyBallEachStep => 1;

    public override int GetStarScore(int star) => StarScores.Get(star, _test.TargetScore, 1);
    public override bool ShowDisplayName(PlayerSides side) => side == PlayerSides.DefenderSide;
    public override string GetDisplayName(PlayerSides side) => "Debug";
    public override int GetCharacterLevel(PlayerSides side) =>
        side == PlayerSides.MySide ? _test.MyCharacterLevel : _test.DefenderCharacterLevel;
    public override CardProfession GetCardDeckProfession(PlayerSides side) =>
        side == PlayerSides.MySide ? _test.MyProfession : _test.DefenderProfession;
    public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) => side == PlayerSides.MySide ? _myPets : _defenderPets;

    /// <summary>
    /// Empty slots are skipped, so later pets move up: the keys "A", "" and "C" give two items,
    /// with "C" at index 1. Don't use an index in the result as a slot number.
    /// </summary>
    static PlayerPetItem[] GetPets(params ReadOnlySpan<(string Key, int Level)> pets)
    {
        var items = new List<PlayerPetItem>();
        foreach (var (key, level) in pets)
            if (!string.IsNullOrEmpty(key)) items.Add(new() { Pet = key, Level = level });
        return [.. items];
    }
}
