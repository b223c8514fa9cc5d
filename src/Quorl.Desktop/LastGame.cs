using Tavrik;
using Tavrik.Functions;
using Tavrik.Game;

namespace Quorl.Desktop;

/// <summary>
/// Saves the current game, so that it can be replayed, above all after an error.
/// </summary>
static class LastGame
{
    static string File => Path.Combine(Folders.Data, "last-game.json");

    /// <summary>Reads a recorded game; <c>last</c> is the most recent one.</summary>
    public static TrialGame Read(string file) => TrialGame.Read(System.IO.File.ReadAllText(file == "last" ? File : file));

    /// <summary>Saves all games from now on.</summary>
    public static void Keep(Func<TrialGame> game, Func<QuorlBoard?> board) => Rexes.DoControllerEvent.AddActionListener(key =>
    {
        if (key is not (GuiTypes.LevelNewStep or GuiTypes.LevelCleared or GuiTypes.LevelFailed)
            || board()?.GetRecordInfo() is not { } record) return;
        try
        {
            Directory.CreateDirectory(Folders.Data);
            System.IO.File.WriteAllText(File, (game() with { Recorded = record }).Write());
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The game can't be kept: {e.Message}");
        }
    });
}
