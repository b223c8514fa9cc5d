using Halvex.Extensions.Engine;
using Tavrik.Data;
using Tavrik.Samples;

namespace Tavrik.Tests;

public class ScreenSampleTests() : StageTest(hasServices: true)
{
    public static TheoryData<string> Languages => new("en_us", "zh_cn", "zh_tw");

    /// <summary>Opens each screen for each sample player, and runs it for two seconds. There must be no errors.</summary>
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
            SamplePlayers.Load(player);
            foreach (var sample in ScreenSample.All)
            {
                Theatre.Scenes.Load(sample.Name);
                Theatre.Step(120);
                Assert.Equal(sample.Name, Theatre.Scenes.Current);
            }
        }
    }

    /// <summary>Pages must not open any window that the player hasn't asked for, even if the server doesn't reply.</summary>
    [Theory, InlineData("main"), InlineData("shop"), InlineData("cards")]
    public void PagesOpenWithoutADialog(string page)
    {
        GameContent.LoadSources(Content.Folder("content"), "en_us");
        Content.LoadBoard();
        Theatre.Scenes.Add(page, ScreenSample.All.Single(sample => sample.Name == page).Show);
        SamplePlayers.Load("new");
        Theatre.Scenes.Load(page);
        Theatre.Step(120);
        Assert.False(Theatre.Find<WindowManagerComponent>()!.IsAnyWindowPopped);
    }
}
