using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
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
        var panel = Make<KeyEventPanel>();

        List<string> texts = [];
        for (var second = 0; second < 16; second++)
        {
            Assert.Null(Theatre.Pointer.HitTest(default));
            if (panel.IsShown && panel.Object.FindAll<Label>().First().Text is var text && texts.LastOrDefault() != text)
                texts.Add(text);
            Theatre.Step(60);
        }
        Assert.Equal(["Unlocked: Gold cat!", "New profession: Warrior", "Unlocked: Old harbor!"], texts);
        Assert.Equal(3, sounds);
        Assert.False(panel.IsShown);
    }

    [Theory]
    [InlineData(-3, 0)]
    [InlineData(-8, 1)]
    [InlineData(-19, 2)]
    [InlineData(9, 0)]
    public void PagesFollowThePointerAndTheNearestSnapsIntoPlace(float way, int page)
    {
        var row = Fill(Color.White, 30, 5).Set(static image => image.CatchesPointer = true).Object;
        var drag = Box(30, 5, row).Add(new UIDragComponent { MainObject = row, Pages = [0, -10, -20] });
        Theatre.PressAt(default);
        Theatre.MoveTo(new(way, 0));
        Theatre.Step(30);
        Assert.Equal(way, row.X, 0.01f);
        Theatre.ReleaseAt(new(way, 0));
        Theatre.Step(60);
        Assert.Equal(drag.Pages[page], row.X, 0.01f);
    }
}
