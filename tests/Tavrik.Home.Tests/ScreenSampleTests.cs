using Halvex.Extensions.Engine;
using Tavrik.Data;
using Tavrik.Samples;

namespace Tavrik.Tests;

public class ScreenSampleTests() : StageTest(hasServices: true)
{
    public static TheoryData<string> Languages => new("en_us", "zh_cn", "zh_tw");

    /// <summary>Each screen opens for each kind of player, and runs for two seconds without an error.</summary>
    [Theory, MemberData(nameof(Languages))]
    public void EveryScreenOpensForEverybody(string language)
    {
        GameContent.LoadSources(Content.Folder("content"), language);
        Content.LoadBoard();
        Theatre.IsWatched = true;
        LocalizationManager.Language = language;
        foreach (var sample in ScreenSample.All)
            Theatre.Scenes.Add(sample.Name, sample.Show);
        foreach (var player in SamplePlayers.Names)
        {
            SamplePlayers.LogIn(player);
            foreach (var sample in ScreenSample.All)
            {
                Theatre.Scenes.Load(sample.Name);
                Theatre.Step(120);
                Assert.Equal(sample.Name, Theatre.Scenes.Current);
            }
        }
    }

    /// <summary>Nothing that the player hasn't asked for covers the page, even while no server answers.</summary>
    [Theory, InlineData("main"), InlineData("shop"), InlineData("cards")]
    public void PagesOpenWithoutADialog(string page)
    {
        GameContent.LoadSources(Content.Folder("content"), "en_us");
        Content.LoadBoard();
        Theatre.Scenes.Add(page, ScreenSample.All.Single(sample => sample.Name == page).Show);
        SamplePlayers.LogIn("new");
        Theatre.Scenes.Load(page);
        Theatre.Step(120);
        Assert.False(Theatre.Find<WindowManagerComponent>()!.IsAnyWindowPopped);
    }
}
