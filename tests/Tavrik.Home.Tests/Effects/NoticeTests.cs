/*
 * Checks the announcements of newly unlocked things, from the events of the data cache to the
 * texts on KeyEventPanel. News collects while no panel exists, is then shown one at a time, and
 * belongs to the player for whom it was collected.
 */
using Halvex.EngineVuz;
using Stage;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Tavrik.Tests.Effects;

public class NoticeTests : StageTest
{
    [Fact]
    public void NewsFromTheBoardIsShownAtHomeOneAfterTheOther()
    {
        Content.LoadWorld();
        _ = new SupportSubSystem();
        VuzModule.StartAction.Invoke();
        var sounds = 0;
        Rexes.PlaySound.AddActionListener(_ => sounds++);
        var cache = TavrikClientGlobal.DataCache;
        cache.OpenGameSystemUpdated.Invoke(new() { GameSystem = GameSystemEnum.GoldCat });
        cache.OpenGameSystemUpdated.Invoke(new() { GameSystem = GameSystemEnum.ResourceIsland });
        cache.ProfessionUnlocked.Invoke(new() { Profession = CardProfession.Warrior });
        cache.SiteAdded.Invoke(new() { Site = "Site_Harbour" });
        // The player chooses another language before the first announcement.
        GameContent.LoadSources(Content.Folder("content"), "zh_cn");
        // The panel is made after the events and after the change of language, so the news has to
        // be kept until then and put into words when it is shown.
        var panel = Make<KeyEventPanel>();

        List<string> texts = [];
        for (var second = 0; second < 16; second++)
        {
            // The announcement must not catch the pointer at this point.
            Assert.Null(Theatre.Pointer.HitTest(default));
            // One announcement can span several samples, so a text counts when it differs from the
            // last.
            if (panel.IsShown && panel.Object.FindAll<Label>().First().Text is var text && texts.LastOrDefault() != text)
                texts.Add(text);
            Theatre.Step(60);
        }
        // Four events give three texts, as ResourceIsland isn't announced.
        Assert.Equal(["解锁了金币猫！", "解锁职业：战士", "解锁了老码头！"], texts);
        Assert.Equal(3, sounds);
        Assert.False(panel.IsShown);
    }

    [Fact]
    public void AnotherPlayerDoesntSeeTheNews()
    {
        Content.LoadWorld();
        var cache = TavrikClientGlobal.DataCache;
        cache.SetData(new() { Id = 7 });
        var news = new UnlockNews(cache);
        cache.ProfessionUnlocked.Invoke(new() { Profession = CardProfession.Warrior });
        Assert.True(news.HasAny);
        cache.SetData(new() { Id = 8 });
        Assert.False(news.HasAny);
    }
}
