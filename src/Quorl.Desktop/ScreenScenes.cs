using Stage;
using Tavrik.Samples;

namespace Quorl.Desktop;

/// <summary>
/// The game's screens and windows, each a scene of its own with a sample player: for pictures, and while one builds them.
/// </summary>
static class ScreenScenes
{
    public static void AddTo(Theatre theatre, string player)
    {
        foreach (var sample in ScreenSample.All)
            theatre.Scenes.Add(sample.Name, () =>
            {
                Trials.Prepare(theatre);
                SamplePlayers.LogIn(player);
                sample.Show();
            });
    }
}
