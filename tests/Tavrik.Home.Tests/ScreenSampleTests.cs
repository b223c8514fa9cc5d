using Halvex.EngineVuz;
using Halvex.Extensions.Engine;
using Halvex.Tests;
using Stage;
using Stage.Hosting;
using Tavrik.Samples;

namespace Tavrik.Tests;

public class ScreenSampleTests : FreshProcess
{
    public static TheoryData<string> Languages => new("en_us", "zh_cn", "zh_tw");

    /// <summary>Each screen opens for each kind of player, and runs for two seconds without an error.</summary>
    [Theory, MemberData(nameof(Languages))]
    public void EveryScreenOpensForEverybody(string language)
    {
        GameContent.LoadSources(Content.Folder("content"), language);
        Content.LoadBoard();
        var theatre = TestTheatre.Start();
        theatre.IsWatched = true;
        theatre.Pictures.OnMissing = static _ => { };
        LocalizationManager.Language = language;
        EngineVuzApplication.Initialize(new StageHost(theatre));
        foreach (var sample in ScreenSample.All)
            theatre.Scenes.Add(sample.Name, sample.Show);
        foreach (var player in SamplePlayers.Names)
        {
            SamplePlayers.LogIn(player);
            foreach (var sample in ScreenSample.All)
            {
                theatre.Scenes.Load(sample.Name);
                theatre.Step(120);
                Assert.Equal(sample.Name, theatre.Scenes.Current);
            }
        }
    }
}
