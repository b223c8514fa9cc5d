/*
 * Builds a page of sheets, one for each kind of layout, and then starts two endless animations on
 * it. Show keeps references to the parts that move: the sheet with the pinned chips, three cat
 * pictures and a progress bar. Chip, Food and Filled build the small parts that the sheets repeat.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>Shows rows, columns, grids, pinned edges, grey pictures and partly filled ones.</summary>
static class Layouts
{
    public static void Show()
    {
        var wave = SamplePage.Sheet("Pinned to the edges", 470, 170,
            Chip("left").Left(24), Chip("centre").Center(down: -8), Chip("right").Right(24), Chip("below").Bottom(26));
        var (bar, clock, rising) = (Filled(FillFrom.Left), Filled(FillFrom.Round), Filled(FillFrom.Bottom));
        var progress = Image("Ui/ProgressFill").Fill(5, 5, 5, 6);
        SamplePage.Show("Layout",
            wave.Top(92),
            SamplePage.Sheet("Row", 228, 120, Row(10, Food("Corn"), Food("Fish"), Food("Pepper")).Center(down: 12)).At(15, 274),
            SamplePage.Sheet("Column", 228, 250, Column(6, Food("Tomato"), Food("Shrimp"), Food("Mushroom")).Center(down: 12)).At(257, 274),
            SamplePage.Sheet("Grid", 228, 230,
                Grid(3, 8, [.. Enumerable.Range(0, 9).Select(i => Food(i % 2 == 0 ? "Tomato" : "Corn"))]).Center(down: 12)).At(15, 404),
            SamplePage.Sheet("Grey", 228, 100,
                Row(10, Food("Fish"), Food("Fish").Set(i => i.Grey = 0.5f), Food("Fish").Set(i => i.Grey = 1))
                .Center(down: 12)).At(257, 534),
            SamplePage.Sheet("Filled by an amount", 470, 190, Row(30, bar, clock, rising).Center(down: -4),
                Box(414, 32, Image("Ui/ProgressTrack").Fill(), progress).Bottom(18)).Top(646));

        // The width of the panel changes, and everything in it follows.
        wave.Animate(470, 330, 2, w => wave.Width = w, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        // The animation belongs to bar, but its callback sets the other pictures and the progress
        // bar too, so that one value keeps them in step.
        bar.Animate(0, 1, 2.5f, a =>
        {
            bar.Amount = clock.Amount = rising.Amount = a;
            // The bar is stretched instead of cut off. At a = 0 the last argument is 0.1, which
            // leaves a short piece; at a = 0.5 the arguments are 5, 2.5, 0 and 0.55; at a = 1 they
            // span the whole track with insets of 5, as Fill did above.
            progress.Object.PinX = Pin.Stretch(5, 5 * a, 0, 0.1f + 0.9f * a);
        }, Ease.Linear).Loop(repeat: Repeat.BackAndForth);
    }

    static SceneObject Chip(string text) => Box(92, 40, Image("Ui/Pill").Fill(), Label(text, 20, Palette.Paper).Center());

    static Image Food(string name) => Image($"Pieces/{name}", 54, 54);

    static Image Filled(FillFrom from)
    {
        var image = Image("Pets/Cat", 90, 90);
        image.FillFrom = from;
        return image;
    }
}
