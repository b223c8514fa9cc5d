/*
 * Checks the small widgets: digits made of pictures, the progress bar, the tooltip and the indexed
 * image. The tests build a widget in code, let the theatre run for a step or a stretch of time,
 * and compare positions, amounts and visibility. Where time matters, Theatre.Run advances it, so
 * the bar is examined in the middle of its way as well as at its end.
 */
namespace Halvex.Views.Tests;

public class WidgetTests : ViewTest
{
    /// <summary>
    /// Each digit is 10 wide, so "12" takes 20: it starts at 0, ends at 0 or lies around 0. The
    /// letter has no picture but keeps its place, which puts the 2 at 20.
    /// </summary>
    [Theory]
    [InlineData("12", DigiImageGroup.AlignModes.Left, "0 10")]
    [InlineData("12", DigiImageGroup.AlignModes.Right, "-20 -10")]
    [InlineData("12", DigiImageGroup.AlignModes.Center, "-10 0")]
    [InlineData("1a2", DigiImageGroup.AlignModes.Left, "0 none 20")]
    [InlineData("", DigiImageGroup.AlignModes.Left, "")]
    public void DigitsStandInLine(string text, DigiImageGroup.AlignModes align, string places)
    {
        foreach (var digit in "0123456789") Theatre.Pictures.Add(new($"Digits/White_{digit}", new(10, 10)));
        // Starts with three digits so that the new text has to get rid of the surplus. A hidden
        // leftover would show up as "none".
        var group = new SceneObject().Add(new DigiImageGroup { AlignMode = align, Text = "345" });
        Theatre.Step();
        group.Text = text;
        Assert.Equal(places, string.Join(" ", group.Object.FindAll<Image>(alsoInactive: true)
            .OrderBy(i => i.Object.X).Select(i => i.Active ? $"{i.Object.X}" : "none")));
    }

    [Fact]
    public void BoardNumberEndsLeftOfItsPlace()
    {
        var number = new SceneObject().Add<DigiSprite>();
        number.UpdateDigi(305);
        // A negative number must leave the three digits of 305 standing, half a unit apart.
        number.UpdateDigi(-1);
        Assert.Equal([-2.5f, -2, -1.5f], number.AllDigi.Select(d => d.Object.X));
        number.ClearArtFont();
        number.UpdateDigi(305);
        // Three and not six: clearing has to remove the old digits before new ones are made.
        Assert.Equal(3, number.Object.ChildCount);
    }

    [Theory]
    [InlineData(0.2f, 0.7f, 0.2)]
    [InlineData(0.7f, 0.2f, 0.2)]
    public void BarMovesAsLongAsItsWayIs(float from, float to, double seconds)
    {
        var bar = ProgressBarComponent.Build(200);
        bar.UpdateProgress(from, to);
        Theatre.Run(seconds / 2);
        // Both ways are 0.5 long and take 0.2 seconds. Halfway the amount is 0.45 either way, with
        // some room because time advances in steps.
        Assert.Equal((from + to) / 2, bar.Slider.Amount, 0.03);
        Theatre.Run(seconds / 2);
        Assert.Equal(to, bar.Slider.Amount, 0.001);
    }

    [Fact]
    public void FullBarShowsItselfAtOnceAndEndsWithItsProgress()
    {
        var bar = ProgressBarComponent.Build(200);
        var place = bar.Arrow!.Position;
        bar.UpdateProgress(0.5f, 1, hasArrow: true);
        Assert.True(bar.FullSlider.Active && bar.Arrow.Active && !bar.Slider.Active);
        Theatre.Run(0.1);
        // Comes while the first movement is still under way and must not disturb the arrow, which
        // by then has risen a little above its place.
        bar.UpdateProgress(1, hasArrow: true);
        Theatre.Run(0.2);
        Assert.InRange(bar.Arrow.Y - place.Y, 1, 6);

        bar.UpdateProgress(0.3f, 0.9f);
        // Interrupts a movement. The second that follows would reveal one that goes on, and the
        // arrow must be back exactly where it was built.
        bar.Reset();
        Theatre.Run(1);
        Assert.Equal((0f, false, false), (bar.Slider.Amount, bar.FullSlider.Active, bar.Arrow.Active));
        Assert.Equal(place, bar.Arrow.Position);
    }

    [Fact]
    public void TooltipOpensWithOnePressAndGoesWithTheNext()
    {
        var info = Button("Info");
        info.Object.Add(new TooltipTrigger { BindKey = "Hint" });
        // Turns the key of the trigger into the text to show; null means that there is none.
        TooltipTrigger.FindText = key => key == "Hint" ? "Skewer three of a kind" : null;
        var tip = Make<ToolTipComponent>();
        Page("Page", info.Center(), tip);
        Theatre.Step();
        Assert.False(tip.IsActive);

        Press(new(0, 0));
        Theatre.Step();
        Assert.True(tip.IsActive);
        Assert.Equal("Skewer three of a kind", tip.TooltipText.Text);
        Press(new(0, 5));
        Assert.False(tip.IsActive);

        // Outranks the trigger: the same press that opened the tooltip before now leaves it
        // closed.
        tip.ForceHide = true;
        Press(new(0, 0));
        Assert.False(tip.IsActive);

        void Press(Vector2 world)
        {
            // The input expects places on the screen, not in the world. A step follows both the
            // press and the release so that each is handled on its own.
            var place = Theatre.Camera.ToScreen(world);
            Theatre.Input.PointerPressed(place.X, place.Y);
            Theatre.Step();
            Theatre.Input.PointerReleased(place.X, place.Y);
            Theatre.Step();
        }
    }

    /// <summary>
    /// The trigger's own text comes first. A key without a text is shown in brackets, and
    /// [NoBindKey] stands in when there is no key either.
    /// </summary>
    [Theory]
    [InlineData("", "", "[NoBindKey]")]
    [InlineData("", "Lost", "[Lost]")]
    [InlineData("Own", "Lost", "Own")]
    public void TooltipIsNeverEmpty(string text, string key, string shown) =>
        Assert.Equal(shown, new TooltipTrigger { Text = text, BindKey = key }.GetText());

    [Theory]
    [InlineData(7, 2)]
    [InlineData(1, 1)]
    public void IndexedImageStaysWithinItsDrawings(int index, int shown)
    {
        var image = Image();
        var indexed = image.Object.Add(new IndexedImage { Sprites = ["Icons/A", "Icons/B", "Icons/C"] });
        Theatre.Step();
        // Only the range is checked, because the image that it starts with isn't fixed.
        Assert.InRange(indexed.CurrentSprite, 0, 2);
        // An index beyond the end stops at the last drawing: 7 becomes 2, and doesn't wrap round
        // to 1.
        indexed.UpdateIndex(index);
        Assert.Equal(shown, indexed.CurrentSprite);
        Assert.False(indexed.UpdateName("D"));
        // The name is compared with the last part of the path, so "A" finds "Icons/A".
        Assert.True(indexed.UpdateName("A"));
        Assert.Equal(0, indexed.CurrentSprite);
    }
}
