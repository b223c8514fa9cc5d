/*
 * Drives four pages side by side with a simulated finger and checks where they stop. The
 * constructor builds the pager and a window manager with one settings window, and the tests start
 * from the home page. Movement comes from Swipe, from single presses and moves, or from
 * GuiMoveToPage, often interrupted after six steps while the pages are still between two places.
 * AssertRestsOn then lets time pass and compares index, position and visible page.
 */
using Stage;
using Stage.Hosting;
using Tavrik.Functions;
using Tavrik.Helpers;
using static Stage.Widgets;

namespace Tavrik.Tests;

/// <summary>Tests that the main screen always comes to rest on a whole page, whatever the finger does.</summary>
public class PagerTests : StageTest
{
    /// <summary>
    /// Expected pages are counted from here. The tests go one page to either side, so home can't be
    /// the first or last of the four.
    /// </summary>
    static readonly int _home = PageIdHelper.GetPageIndex(PageId.Home);

    readonly ScreenDragComponent _pager;
    readonly WindowManagerComponent _windows;

    public PagerTests()
    {
        _pager = Make<ScreenDragComponent>();
        _windows = Make<WindowManagerComponent>().Add(Make<SettingComponent>());
        _pager.SetPages([.. Enumerable.Range(0, 4).Select(static i => ScreenDragPageComponent.Create(Box(PageWidth, 2000).Named($"{i}")))]);
        Page("Pages", _pager.Fill());
        Theatre.Step();
    }

    [Theory]
    [InlineData("tap", 0)]
    [InlineData("slow drag back", 0)]
    [InlineData("fling to the shop", 1)]
    [InlineData("fling to the pets", -1)]
    [InlineData("long drag to the pets", -1)]
    public void AGestureLeadsTo(string gesture, int pages)
    {
        // Distance and number of moves together set the speed: a fling covers 3 in 6 moves, or 0.5
        // each, while the slow drag covers 2 in 120, about 0.017 each. The long drag is nearly as
        // slow, but its distance of 6 is enough to change the page.
        var (way, steps) = gesture switch
        {
            "tap" => (0f, 2),
            "slow drag back" => (2f, 120),
            "fling to the shop" => (3f, 6),
            "fling to the pets" => (-3f, 6),
            _ => (-6f, 240),
        };
        Swipe(way, steps);
        AssertRestsOn(_home + pages);
    }

    [Fact]
    public void AFlingBeyondTheLastPageStaysThere()
    {
        // Five flings are more than the way to index 3 can need, so the last ones push against the
        // end.
        for (var i = 0; i < 5; i++)
        {
            Swipe(3, 6);
            Theatre.Step(60);
        }
        AssertRestsOn(3);
    }

    [Fact]
    public void AQuickClickDuringAMoveSendsThePagesOn()
    {
        Rexes.GuiMoveToPage.Invoke(0);
        Theatre.Step(6);
        Theatre.ClickAt(default);
        AssertRestsOn(0);
    }

    /// <summary>
    /// The press stops the pages between two places, and the finger then moves only up. The
    /// expected index is read right after the release, before AssertRestsOn lets time pass, so the
    /// pages must settle on the page that is current at that moment.
    /// </summary>
    [Fact]
    public void PagesThatWereStoppedHalfWayArentScrolled()
    {
        Rexes.GuiMoveToPage.Invoke(0);
        Theatre.Step(6);
        Theatre.PressAt(default);
        for (var i = 1; i < 10; i++) Theatre.MoveTo(new(0, 0.1f * i));
        Theatre.ReleaseAt(new(0, 1));
        AssertRestsOn(_pager.PageIndex);
    }

    [Fact]
    public void AWindowThatOpensOverStoppedPagesSendsThemOn()
    {
        Rexes.GuiMoveToPage.Invoke(0);
        Theatre.Step(6);
        // The finger is never lifted, so only the opening window can set the pages moving again.
        Theatre.PressAt(default);
        _windows.GetWindowComponent<SettingComponent>()!.PopUp();
        AssertRestsOn(0);
    }

    [Fact]
    public void AWindowThatOpensDuringADragLeavesNoHalfPage()
    {
        Theatre.PressAt(default);
        for (var i = 1; i < 30; i++) Theatre.MoveTo(new(0.1f * i, 0));
        _windows.GetWindowComponent<SettingComponent>()!.PopUp();
        Theatre.Step(60);
        Assert.Equal(_pager.GetPageX(_pager.PageIndex), _pager.Object.X, 0.01f);
    }

    [Fact]
    public void ALongPageScrollsAndIsBackAtItsTopWhenOneReturns()
    {
        Theatre.PressAt(default);
        for (var i = 1; i < 30; i++) Theatre.MoveTo(new(0, 0.1f * i));
        Theatre.ReleaseAt(new(0, 3));
        Theatre.Step(120);
        Assert.InRange(_pager.Pages[_home].Offset, 100, _pager.Pages[_home].MaxY);
        Rexes.GuiMoveToPage.Invoke(0);
        Theatre.Step(60);
        // Checked while page 0 is showing, so the offset is reset on leaving and not just on the
        // return.
        Assert.Equal(0, _pager.Pages[_home].Offset);
    }

    [Fact]
    public void APressOnThePlaceWhereOneIsLeadsBackToTheTop()
    {
        _pager.Object.With(Make<Gui_NaviBarBehavior>());
        _pager.MovePageVertTo(300, 0, 0, null);
        Theatre.Step();
        Assert.Equal(300, _pager.Pages[_home].Offset);
        VuzComponent.GetObjectsById("NaviBar_Home").Single().Get<Control>()!.Click();
        AssertRestsOn(_home);
        Assert.Equal(0, _pager.Pages[_home].Offset);
    }

    [Fact]
    public void NoPageMovesWhileTheFingersAreOpen()
    {
        var fingers = Make<FingerTipsComponent>();
        _windows.Object.With(fingers);
        fingers.IsOpen = true;
        Swipe(3, 6);
        AssertRestsOn(_home);
        fingers.Close();
        // The same swipe now works, which shows that the open fingers held the page before.
        Swipe(3, 6);
        AssertRestsOn(_home + 1);
    }

    void Swipe(float way, int steps)
    {
        Theatre.PressAt(default);
        // The product is a float before the division, so no fraction is lost: with 3 and 6, the
        // second move is at 1. The last move already reaches the point of release.
        for (var i = 1; i <= steps; i++) Theatre.MoveTo(new(way * i / steps, 0));
        Theatre.ReleaseAt(new(way, 0));
    }

    void AssertRestsOn(int page)
    {
        Theatre.Step(60);
        Assert.Equal(page, _pager.PageIndex);
        Assert.Equal(_pager.GetPageX(page), _pager.Object.X, 0.01f);
        // The neighbours must be switched off too, not merely out of view.
        Assert.Equal([page], Enumerable.Range(0, 4).Where(i => _pager.Pages[i].Active));
    }
}
