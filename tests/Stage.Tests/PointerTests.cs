/*
 * Checks which object lies under the pointer and which presses and releases count as clicks.
 * Square builds controls that write their names to _log when clicked, and Hit asks the hit test
 * directly without any input. Most tests send input through the helpers of TestTheatre, which
 * convert world positions to screen positions and run one step per event. Layouts are given in
 * page units from the upper left corner; 50 of them make one world unit, and the world's y axis
 * points up.
 */
using Stage.Hosting;

namespace Stage.Tests;

public class PointerTests
{
    /// <summary>
    /// The theatre has to run before a test builds its page. Like the log, it is new for each test.
    /// </summary>
    readonly Theatre _theatre = TestTheatre.Start();
    readonly List<string> _log = [];

    /// <summary>
    /// Adds a clickable square at the top of its parent. A later square lies above the earlier
    /// ones, which the tests use to stack them.
    /// </summary>
    Control Square(string name, SceneObject parent, float left, float size = 100)
    {
        var image = Fill(Color.White, size, size).At(left, 0).Named(name);
        image.CatchesPointer = true;
        parent.With(image);
        var control = image.Object.Add<Control>();
        control.Clicked += () => _log.Add(name);
        return control;
    }

    /// <summary>Returns the name of the object at a position on the page, measured from its upper left corner.</summary>
    string Hit(float left, float top) =>
        _theatre.Pointer.HitTest(new(left / 50 - PageWidth / 100, PageHeight / 100 - top / 50))?.Object.Name ?? "";

    [Fact]
    public void TheTopmostCatcherIsHit()
    {
        var page = Page("Page");
        var low = Square("low", page, 0);
        Square("high", page, 50).Object.Z = 5; // the depth makes no difference within a page
        // "low" covers 0 to 100 and "high" 50 to 150, so 40 belongs to "low" alone while both
        // contain 60.
        Assert.Equal("low", Hit(40, 50));
        Assert.Equal("high", Hit(60, 50));
        low.Object.ToFront();
        Assert.Equal("low", Hit(60, 50));
        // An image that doesn't catch the pointer lets it through to what lies below.
        low.Object.Get<Image>()!.CatchesPointer = false;
        Assert.Equal("high", Hit(60, 50));
    }

    [Fact]
    public void MasksAndScaledParentsCountForHits()
    {
        var wide = Box(200, 200).At(0, 0);
        wide.Scale = new(0.5f); // shrinks around its middle and now covers 50 to 150
        wide.ClipsChildren = true;
        Page("Page", wide);
        Square("inner", wide, 150);
        // The square begins at 150 in its parent. Halved, it covers 125 to 175 across and 50 to
        // 100 down, and the mask cuts it off at 150. So 130 hits, 160 is masked, and 120 is left
        // of the square.
        Assert.Equal("inner", Hit(130, 60));
        Assert.Equal("", Hit(160, 60)); // this part of the square is outside the mask
        Assert.Equal("", Hit(120, 60));
    }

    [Fact]
    public void ThePagesAndTheBoardAreSortedByNumberThenDepth()
    {
        Square("page", Page("Page"), 0, 500);
        var near = new SceneObject("near") { Position = new(-4, 8, -1) };
        var far = new SceneObject("far") { Position = new(-2, 8, 1) };
        foreach (var piece in new[] { near, far })
            piece.Add(new Sprite { Picture = new("Piece", new(50, 50)), CatchesPointer = true });
        // With equal numbers the depth decides: "near" at -1 lies before the page, "far" at 1
        // behind it.
        Assert.Equal("near", Hit(50, 45));
        Assert.Equal("page", Hit(150, 45));
        // A higher number outweighs the depth, so "far" now comes before the page.
        far.Get<Sprite>()!.Order = 1;
        Assert.Equal("far", Hit(150, 45));
    }

    [Fact]
    public void AClickNeedsPressAndReleaseOnTheSameControlWithNothingLaidOver()
    {
        var page = Page("Page");
        var (a, b) = (Square("a", page, 0), Square("b", page, 200));
        _theatre.ClickOn(a);
        Assert.Equal(["a"], _log);

        // Pressing on one control and releasing on another clicks neither.
        _theatre.PressAt(a.Object.GetBounds().Center);
        _theatre.ReleaseAt(b.Object.GetBounds().Center);
        Assert.Equal(["a"], _log);

        _theatre.PressAt(a.Object.GetBounds().Center);
        var cover = PageCover();
        page.With(cover);
        // The theatre must run a step while the cover is there to notice it. The cover is gone
        // again before the release, yet the click stays cancelled.
        _theatre.Step();
        cover.Object.Destroy();
        _theatre.ReleaseAt(a.Object.GetBounds().Center);
        Assert.Equal(["a"], _log);
    }

    [Fact]
    public void QuickClicksAllArriveAndEachIsNewInOneStep()
    {
        var place = _theatre.Camera.ToScreen(Square("a", Page("Page"), 0).Object.GetBounds().Center);
        // All 120 events are queued before a single step has run.
        for (var i = 0; i < 60; i++)
        {
            _theatre.Input.PointerPressed(place.X, place.Y);
            _theatre.Input.PointerReleased(place.X, place.Y);
        }
        var (pressed, released) = (0, 0);
        _theatre.Stepped += () =>
        {
            pressed += _theatre.Pointer.WasPressed ? 1 : 0;
            released += _theatre.Pointer.WasReleased ? 1 : 0;
            // A press that was released within the same step would be new but no longer held. The
            // equality shows that every press lasts exactly one step.
            Assert.Equal(_theatre.Pointer.WasPressed, _theatre.Pointer.IsHeld);
        };
        // With one event per step the queue takes 120 steps, so 130 leave some to spare.
        _theatre.Step(130);
        Assert.Equal((60, 60, 60), (pressed, released, _log.Count));
    }

    /// <summary>
    /// Many people double-click buttons. If the first click closes a window, the others mustn't press what was behind it. Somebody who
    /// keeps clicking means it.
    /// </summary>
    [Theory]
    [InlineData("behind")]
    [InlineData("far away")]
    [InlineData("nothing")]
    public void ADoubleClickDoesNotPressWhatItHasUncovered(string uncovered)
    {
        var page = Page("Page");
        // The other square lies under the front one, lies elsewhere and moves there later, or is
        // inactive and never appears.
        var other = Square("other", page, uncovered == "behind" ? 0 : 300);
        other.Active = uncovered != "nothing";
        var front = Square("front", page, 0);
        // The window needs a moment to close.
        front.Clicked += () => front.After(0.2f, () =>
        {
            front.Active = false;
            other.At(0, 0);
        });
        var pressed = 0;
        // Counts the steps in which the pointer is down. A click that is let through adds one, and
        // a swallowed click must add none.
        _theatre.Stepped += () => pressed += _theatre.Pointer.WasPressed || _theatre.Pointer.IsHeld ? 1 : 0;
        var place = front.Object.GetBounds().Center;
        for (var click = 0; click < 3; click++)
        {
            _theatre.ClickAt(place);
            _theatre.Run(0.35);
        }
        // The front square has closed after 0.2 seconds, so the second and third clicks meet what
        // it uncovered and are both swallowed.
        Assert.Equal((1, "front"), (pressed, string.Join(' ', _log)));
        // The fourth click in a row is taken as intended. If nothing was uncovered, it still
        // counts as a press but reaches no control.
        _theatre.ClickAt(place);
        Assert.Equal((2, other.Active ? "front other" : "front"), (pressed, string.Join(' ', _log)));
    }

    [Fact]
    public void QuickClicksPressWhatHasAppearedAndWhatThePointerHasMovedTo()
    {
        var page = Page("Page");
        var (behind, next, first) = (Square("behind", page, 0), Square("next", page, 0), Square("first", page, 0));
        next.Active = false;
        // "next" only appears through this click, so the quick second click may press it. "behind"
        // was there all along and is merely uncovered.
        first.Clicked += () => (first.Active, next.Active) = (false, true);
        next.Clicked += () => next.Active = false;
        var place = behind.Object.GetBounds().Center;
        _theatre.ClickAt(place);
        _theatre.ClickAt(place);
        // Moving away and back makes the third click a deliberate one; without this it would be
        // swallowed as part of a double-click.
        _theatre.MoveTo(default);
        _theatre.ClickAt(place);
        Assert.Equal(["first", "next", "behind"], _log);
    }

    [Fact]
    public void QuickClicksBesideWindowsCloseAllOfThemButPressNothingElse()
    {
        var page = Page("Page");
        var place = Square("button", page, 0).Object.GetBounds().Center;
        // The window added last lies on top, so "first window" is created second.
        foreach (var name in new[] { "second window", "first window" })
        {
            var cover = Square(name, page, 0);
            cover.IsCover = true;
            cover.Clicked += () => cover.Active = false;
        }
        // The first two clicks close one window each. The third finds the button uncovered and
        // must not press it.
        for (var click = 0; click < 3; click++) _theatre.ClickAt(place);
        Assert.Equal(["first window", "second window"], _log);
    }

    [Fact]
    public void ControlsOnlyReactToTheLeftButton()
    {
        var place = _theatre.Camera.ToScreen(Square("a", Page("Page"), 0).Object.GetBounds().Center);
        foreach (var button in new[] { 1, 2 })
        {
            _theatre.Input.PointerPressed(place.X, place.Y, button);
            _theatre.Step();
            // IsHeld speaks of the left button alone, so it stays false while another one is down.
            Assert.Equal((true, true, false), (_theatre.Pointer.WasButtonPressed(button), _theatre.Pointer.IsButtonHeld(button),
                _theatre.Pointer.IsHeld));
            _theatre.Input.PointerReleased(place.X, place.Y, button);
            _theatre.Step();
            Assert.Equal((true, false), (_theatre.Pointer.WasButtonReleased(button), _theatre.Pointer.IsButtonHeld(button)));
        }
        Assert.Empty(_log);
    }

    [Fact]
    public void ListsAreDraggedByWhatStandsInThem()
    {
        var rows = Column(0);
        var list = Scroll(100, 100, rows).At(0, 0);
        Page("Page", list);
        for (var i = 0; i < 10; i++)
            Square($"row {i}", rows, 0, 50);
        _theatre.Step();
        var place = list.Object.GetBounds().Center;
        _theatre.PressAt(place);
        _theatre.MoveTo(place + new Vector2(0, 1));
        _theatre.MoveTo(place + new Vector2(0, 2));
        _theatre.ReleaseAt(place + new Vector2(0, 2));
        Assert.Empty(_log);
        // The pointer moves up by two world units, which are 100 page units. The rows have
        // controls of their own, but the drag takes the click away from them.
        Assert.InRange(list.Offset, 50, 150);
        // Gives the list time to come to rest before the offset is set.
        _theatre.Run(3);
        list.Offset = 1000;
        // Ten rows of 50 are 500 high and the window shows 100, so the offset ends at 400.
        Assert.Equal(400, list.Offset);
        // Half a world unit below the middle is 75 from the top of the list. With the offset of
        // 400 that is 475, inside the last row, which covers 450 to 500.
        _theatre.ClickAt(place - new Vector2(0, 0.5f));
        Assert.Equal(["row 9"], _log);
    }
}
