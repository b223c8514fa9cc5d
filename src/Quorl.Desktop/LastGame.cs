using Stage;
using Tavrik;
using Tavrik.Game;

namespace Quorl.Desktop;

/// <summary>Saves a trial game before each action is carried out, so that the game can be replayed even after a crash.</summary>
static class LastGame
{
    static string File => Path.Combine(Folders.Data, "last-game.json");

    /// <summary>Reads a recorded game; <c>last</c> is the most recent one.</summary>
    public static TrialGame Read(string file) => TrialGame.Read(System.IO.File.ReadAllText(file == "last" ? File : file));

    /// <summary>Saves all trial games from now on.</summary>
    public static void SaveGames(Theatre theatre) => Rexes.SceneEntered.AddActionListener(() =>
    {
        if (theatre.Scenes.Current != BattleScene.Name || theatre.Find<BoardComponent>()?.BoardMain.Record is not { } recorder)
            return;
        Save();
        recorder.Recorded += Save;

        void Save() => Write(Trials.Game with { Recorded = recorder.Info });
    });

    static void Write(TrialGame game)
    {
        try
        {
            Directory.CreateDirectory(Folders.Data);
            // If the program crashes while it writes the file, the earlier game is still there.
            System.IO.File.WriteAllText(File + ".new", game.Write());
            System.IO.File.Move(File + ".new", File, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The game can't be saved: {e.Message}");
        }
    }
}
