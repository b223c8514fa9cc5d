using Tavrik.Functions;
using Tavrik.SubSystems;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Scripts;

public class GuiFunctionTests : GameTest
{
    [Fact]
    public void AScriptLeadsThePlayerThroughTheGame()
    {
        LogIn();
        Assert.True(GuiFunction.CheckPageId(null, PageId.Home));
        GuiFunction.TweenToPage(null, PageId.Card);
        Until(static () => GuiFunction.CheckPageId(null, PageId.Card));
        GuiFunction.TweenToPage(null, PageId.Level);
        Until(static () => GuiFunction.CheckPageId(null, PageId.Level));

        GuiFunction.StartCustomLevel(null, "Level_1_01");
        Until(() => Theatre.Scenes.Current == AppSubSystem.GameScene && Rexes.GuiInputEnabledCustom.Value);
        GuiFunction.StartMainUI(null);
        Until(() => Theatre.Scenes.Current == AppSubSystem.MainScene);
        LogIn();
        Assert.True(GuiFunction.CheckPageId(null, PageId.Home));
    }
}
