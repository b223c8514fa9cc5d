/*
 * Takes one small view through its life: Make creates it, a page shows it, a click starts its
 * farewell and it destroys itself once the movement ends. GiftRow keeps references to its own
 * label and button, so that Show and OnTake can reach them later.
 */
using Stage.Hosting;

namespace Stage.Tests;

/// <summary>A view as the game has them, with fields, a layout and behaviour.</summary>
sealed class GiftRow : Component
{
    /// <summary>
    /// Build assigns both fields, so Show and OnTake depend on it having run.
    /// </summary>
    Label _title = null!;
    Button _take = null!;

    public int Taken { get; private set; }

    protected override void Build() => Frame(430, 90, Skin.Row,
        _title = Label(size: 26).At(80, 12),
        _take = Button("Take", OnTake, Skin.Confirm, width: 120).Right(16));

    public void Show(string name) => _title.Text = name;

    void OnTake()
    {
        Taken++;
        // The row outlives the click by the 0.2 seconds of the movement, and only then is
        // destroyed.
        _take.MoveTo(0, 0, 0.2f).Then(() => Object.Destroy());
    }
}

public class ViewTests
{
    [Fact]
    public void AViewIsBuiltShownPressedAndGone()
    {
        var theatre = TestTheatre.Start();
        var row = Make<GiftRow>();
        Page("Page", row.Center());
        row.Show("Soup");
        theatre.ClickOn(row.Object.FindBelow<Button>()!);
        Assert.Equal(1, row.Taken);
        // The label stands 80 from the left edge, and the row's origin is its centre, 430 / 2 =
        // 215 further right.
        Assert.Equal(80 - 215, row.Object.FindBelow<Label>()!.Object.GetBounds(row.Object).Left, 0.01);
        // Half a second is more than the 0.2 seconds that the button moves.
        theatre.Run(0.5);
        Assert.False(row.Exists());
    }
}
