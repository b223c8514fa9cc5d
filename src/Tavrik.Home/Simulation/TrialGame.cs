using System.Text.Json;
using Halvex.Json;

namespace Tavrik;

/// <summary>
/// A level with a test player, for the command line, tests and benchmarks. The file of a recorded game also contains
/// the game's settings, so that it plays the same if the level's steps or scores change later.
/// </summary>
/// <param name="Pets">The cards of both sides, or null for a game without pets.</param>
public sealed record TrialGame(string Level, int Steps, int TargetScore, LevelPetSetupInfo? Pets = null, ReplayInfo? Recorded = null)
{
    /// <summary>The player has the profession Cook, whose stick hits obstacles and makes dishes and rainbows.</summary>
    public const CardProfession Profession = CardProfession.Cooking;

    // Each step that is left after a win becomes a dish, so more would take hours.
    const int MaxSteps = 1000;

    public static TrialGame Create(string level)
    {
        var info = LevelInfoManager.Global.GetInfo(level, true)!;
        return new(info.Key, info.UserStepLimit, info.WinStarThree, ChoosePets(info.Key));
    }

    /// <summary>
    /// Returns the cards of both sides. The player's are those of the level, if it has any, otherwise those of the
    /// current deck or of a new player.
    /// </summary>
    static LevelPetSetupInfo ChoosePets(string level)
    {
        PlayerPetItem[] deck = [.. DataCache.GetAttackPets()];
        if (deck.Length == 0) deck = [.. DataStorage.GetObject<GameData>("NewPlayer")?.Pets ?? []];
        var setup = DataStorage.GetObject<LevelPetSetupInfo>(level);
        if (setup is { MyCardOverride: true }) deck = [.. setup.MyCards ?? []];
        return new()
        {
            MyCards = [.. deck],
            DefendCards = setup?.DefendCards ?? [],
            DefenderProfession = setup?.DefenderProfession ?? CardProfession.Neutral,
        };
    }

    /// <summary>Creates the setup of this game. The seed is random, unless it is given or the game was recorded.</summary>
    public GameSetupDebug CreateSetup(int? seed = null)
    {
        var settings = new LevelTestComponent
        {
            DebugLevel = Level,
            StepLimit = Steps,
            TargetScore = TargetScore,
            MyProfession = Profession,
            DefenderProfession = Pets?.DefenderProfession ?? CardProfession.Neutral,
        };
        return new TrialSetup(settings, Pets) { FixedSeed = seed, Recorded = Recorded };
    }

    public string Write()
    {
        var json = new JsonDataWriter();
        json.Node(nameof(Level)).WriteString(Level);
        json.Node(nameof(Steps)).WriteInt32(Steps);
        json.Node(nameof(TargetScore)).WriteInt32(TargetScore);
        if (Pets != null) LevelPetSetupInfo.Formatter.Write(json.Node(nameof(Pets)), Pets);
        if (Recorded != null) ReplayInfo.Formatter.Write(json.Node(nameof(Recorded)), Recorded);
        return json.ToString(true)!;
    }

    /// <summary>
    /// Reads a game that <see cref="Write"/> has written. Throws an <see cref="InvalidDataException"/> if the text is anything else.
    /// </summary>
    public static TrialGame Read(string text)
    {
        const string Damaged = "It is no recorded game, or a damaged one.";
        try
        {
            var json = JsonDataReader.Create(text);
            var game = new TrialGame(json.Node(nameof(Level)).ReadString() ?? "", json.Node(nameof(Steps)).ReadInt32(),
                json.Node(nameof(TargetScore)).ReadInt32(), LevelPetSetupInfo.Formatter.Read(json.Node(nameof(Pets))),
                ReplayInfo.Formatter.Read(json.Node(nameof(Recorded))));
            return game.Steps is > 0 and <= MaxSteps ? game : throw new InvalidDataException(Damaged);
        }
        // JSON with half of a surrogate pair throws an InvalidOperationException.
        catch (Exception e) when (e is JsonException or FormatException or InvalidCastException or InvalidOperationException
            or OverflowException)
        {
            throw new InvalidDataException(Damaged, e);
        }
    }

    sealed class TrialSetup(LevelTestComponent settings, LevelPetSetupInfo? pets) : GameSetupDebug(settings)
    {
        public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) =>
            (side == PlayerSides.MySide ? pets?.MyCards : pets?.DefendCards) ?? [];

        // Ends with the same windows as a real game.
        public override bool IsDebuging => false;
        public override bool ShowDisplayName(PlayerSides side) => false;

        // As in a level, defenders only get energy if there are targets to defend, and their attacks hit a shield before they take steps.
        public override int DefenderEnergyBallEachStep => PlayingLevel?.WinCondition is LevelWinCondition_PopPiece ? 0 : 1;
        public override bool StepShieldEnabled => pets?.DefendCards.Count > 0;
        public override int StepShield => PlayerConfig.Default?.GetPlayerGameStepShield(GetCharacterLevel(PlayerSides.MySide)) ?? 0;
    }
}
