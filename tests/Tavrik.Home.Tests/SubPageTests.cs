/*
 * Shows the main screen and opens each sub page in turn, with the shop as the page before it. An
 * open page must hide the home page and move the navigation bar, and Escape must lead home, not
 * back to the shop.
 */
using Stage;
using Tavrik.Functions;
using Tavrik.Helpers;
using Tavrik.Samples;

namespace Tavrik.Tests;

public class SubPageTests() : StageTest(hasServices: true)
{
    [Fact]
    public void EachSubPageOpensFromAnyPageAndEscapeLeadsHome()
    {
        Content.LoadWorld();
        Content.LoadBoard();
        SamplePlayers.Load("rich");
        new MainSample().Show();
        Theatre.Step(60);
        var main = Theatre.Find<Gui_MainUIBehavior>()!;
        // These are the positions at rest. They are compared after each page, so a small drift
        // would show.
        var (header, bar) = (main.Header.Object.Y, main.NaviBar.Object.Y);
        foreach (var page in Theatre.FindAll<SubPage>(alsoInactive: true))
        {
            Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Shop));
            page.Open();
            Theatre.Step(60);
            Assert.Equal((true, false), (page.Active, main.HomePage.Active));
            Assert.NotEqual(bar, main.NaviBar.Object.Y);

            Theatre.Input.KeyPressed(Key.Escape);
            Theatre.Step();
            Theatre.Input.KeyReleased(Key.Escape);
            Theatre.Step(60);
            Assert.Equal((false, true), (page.Active, main.HomePage.Active));
            Assert.Equal((header, bar), (main.Header.Object.Y, main.NaviBar.Object.Y));
        }
    }
}
