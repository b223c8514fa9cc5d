using Halvex;
using Halvex.Extensions.Engine;
using Stage;
using Tavrik.Data;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Samples;

namespace Tavrik.Tests;

public class ScreenSampleTests() : StageTest(hasServices: true)
{
    public static TheoryData<string> Languages => new(ContentSources.Languages(Content.Folder("content")));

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
                CheckControls();
                if (language != "en_us") CheckNames();
            }
        }
    }

    /// <summary>Everything that reacts to presses must have something that catches the pointer.</summary>
    void CheckControls()
    {
        var pressable = Theatre.FindAll<Graphic>().Where(static graphic => graphic.CatchesPointer)
            .Select(static graphic => graphic.Object.FindAbove<Control>()).ToHashSet();
        // Some tips are switched off.
        foreach (var control in Theatre.FindAll<Control>().Where(static control => control.Object.Get<TooltipTrigger>() == null))
            Assert.True(pressable.Contains(control),
                $"{Theatre.Scenes.Current}: {control.Object} in {control.Object.Parent} ignores presses");
    }

    /// <summary>The records have the English names of the neighbours and their guilds, which no other language may show.</summary>
    void CheckNames()
    {
        string[] names = [.. DataStorage.GetObjects<PlayerBattleData>().Select(static neighbour => neighbour.PlayerName),
            .. DataStorage.GetObjects<GuildData>().Select(static guild => guild.Name)];
        foreach (var label in Theatre.FindAll<Label>())
            Assert.False(names.Any(label.Text.Contains), $"{Theatre.Scenes.Current}: {label.Text}");
    }

    [Fact]
    public void TheNewsOfAnAbilityOutlivesALostConnection()
    {
        GameContent.LoadSources(Content.Folder("content"), "en_us");
        Content.LoadBoard();
        Theatre.Scenes.Add("news", ScreenSample.All.Single(static sample => sample.Name == "window-new-ability").Show);
        SamplePlayers.Load("rich");
        Theatre.Scenes.Load("news");
        Theatre.Step(120);
        Rexes.GameLoggedInAgain.Invoke();
        Assert.Contains(Theatre.FindAll<Label>(), static label => label.Text == ClientText.Title_NewAbility);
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
