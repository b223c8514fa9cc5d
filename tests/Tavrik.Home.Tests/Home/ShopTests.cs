using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Samples;
using Tavrik.SubSystems;
using Tavrik.Tests.Services;
using static Stage.Widgets;

namespace Tavrik.Tests;

public class ShopTests : StageTest
{
    [Theory]
    [InlineData("Pet_Owl", true)]
    [InlineData("Pet_Rabbit", false)]
    public void OnlyAPetThatThePlayerHasNotHadIsCelebrated(string pet, bool isNew)
    {
        Content.LoadWorld();
        _ = new SupportSubSystem();
        VuzModule.StartAction.Invoke();
        SamplePlayers.Load("new");
        var player = TavrikClientGlobal.DataCache.Data!;
        (player.Gold, player.ShopCardItems) = (100_000, [new() { Card = pet }]);
        TavrikClientGlobal.Sender.SetRequester(new FakeServer { Answer = static _ => new ShopBuyCardResult() });
        var window = Make<BuyingWindowComponent>();
        Make<WindowManagerComponent>().Add(window);
        window.Handle(new BuyingCardVo { Card = player.ShopCardItems[0] });
        Theatre.Step(60);
        Assert.Empty(Signs());
        Theatre.ClickOn(window.Object.FindAll<VuzComponent>().Single(static button => button.Id == "BuyCard_One"));
        Theatre.Step(60);
        Assert.Equal(isNew ? 1 : 0, Signs().Count());

        IEnumerable<Label> Signs() => window.Object.FindAll<Label>().Where(static label => label.Text == ClientText.New);
    }
}
