using Halvex.EngineVuz;
using Stage;
using Tavrik;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Quorl.Desktop;

/// <summary>Levels that are played straight from the command line, by a player who has everything that this takes.</summary>
static class Trials
{
    static bool isReady;

    /// <summary>The level that the next game plays.</summary>
    public static string Level { get; set; } = "Level_1_01";
    public static int? Seed { get; set; }

    /// <summary>Plays this game again instead.</summary>
    public static TrialGame? Recorded { get; set; }

    public static void AddTo(Theatre theatre) => theatre.Scenes.Add(BattleScene.Name, () =>
    {
        Prepare(theatre);
        GamePlays.SetupLevel((Recorded ?? TrialGame.Of(Level)).CreateSetup(Seed));
        Make<BattleScene>();
    });

    static void Prepare(Theatre theatre)
    {
        if (isReady) return;
        isReady = true;
        _ = new AudioSubSystem(theatre);
        EngineVuzApplication.Initialize(new StageHost(theatre));
        var content = Path.GetDirectoryName(Folders.Find("content/board"))!;
        GameContent.LoadSources(content, "en_us");
        BoardConfiguration.Load(BoardSources.ReadFolder(Path.Combine(content, "board")));
        Rexes.CloseDoorToMainScene.AddActionListener(_ => theatre.Scenes.Load(Gallery.Exhibits.Entrance));
    }
}
