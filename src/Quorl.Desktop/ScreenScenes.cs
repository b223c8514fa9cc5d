using Stage;
using Tavrik.Samples;

namespace Quorl.Desktop;

/// <summary>
/// Adds a scene for each screen and window of the game, which shows it with a sample player. Use them for screenshots
/// and during development.
/// </summary>
static class ScreenScenes
{
    public static void AddTo(Theatre theatre, string player)
    {
        foreach (var sample in ScreenSample.All)
            theatre.Scenes.Add(sample.Name, () =>
            {
                Trials.Prepare(theatre);
                SamplePlayers.Load(player);
                sample.Show();
            });
    }
}
