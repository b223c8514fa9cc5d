using Halvex.Json;

namespace Tavrik;

/// <summary>
/// One level with a stand-in player: from the command line, in tests and in benchmarks. Its file keeps the recorded actions together
/// with what the game was set up with, so that it plays the same when the level's steps or scores have changed.
/// </summary>
public sealed record TrialGame(string Level, int Steps, int TargetScore, ReplayInfo? Recorded = null)
{
    /// <summary>The player is a cook, whose stick touches what it can't take and makes dishes and rainbows.</summary>
    public const CardProfession Profession = CardProfession.Cooking;

    public static TrialGame Of(string level)
    {
        var info = LevelInfoManager.Global.GetInfo(level, true)!;
        return new(info.Key, info.UserStepLimit, info.WinStarThree);
    }

    /// <summary>The set-up of this game; without a seed or a recorded game each is another one.</summary>
    public GameSetupDebug CreateSetup(int? seed = null)
    {
        var settings = new LevelTestComponent
        {
            DebugLevel = Level,
            StepLimit = Steps,
            TargetScore = TargetScore,
            MyProfession = Profession,
        };
        return new TrialSetup(settings) { FixedSeed = seed, Recorded = Recorded };
    }

    public string Write()
    {
        var json = new JsonDataWriter();
        json.Node(nameof(Level)).WriteString(Level);
        json.Node(nameof(Steps)).WriteInt32(Steps);
        json.Node(nameof(TargetScore)).WriteInt32(TargetScore);
        if (Recorded != null) ReplayInfo.Formatter.Write(json.Node(nameof(Recorded)), Recorded);
        return json.ToString(true)!;
    }

    public static TrialGame Read(string text)
    {
        var json = JsonDataReader.Create(text);
        return new(json.Node(nameof(Level)).ReadString() ?? "", json.Node(nameof(Steps)).ReadInt32(),
            json.Node(nameof(TargetScore)).ReadInt32(),
            ReplayInfo.Formatter.Read(json.Node(nameof(Recorded))));
    }

    sealed class TrialSetup(LevelTestComponent settings) : GameSetupDebug(settings)
    {
        // It ends with the windows of a real game.
        public override bool IsDebuging => false;
        public override bool ShowDisplayName(PlayerSides side) => false;

        // Nobody attacks the steps.
        public override bool StepShieldEnabled => false;
    }
}
