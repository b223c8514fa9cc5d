/*
 * Builds a theatre without a window, fills it with a board and a head-up display, and times
 * stepping and drawing separately, first at rest and then with balls in flight. A last round times
 * steps after long lists of labels have changed. All timings go through Measure, which returns
 * averages for one call. The builders take no theatre as an argument, so callers construct the
 * theatre first. WindowFrames uses the same builders for its window.
 */
using System.Diagnostics;
using Stage;
using Stage.Hosting;
using static Stage.Widgets;

/// <summary>Measures steps and frames of a full board without a window, and steps in which all texts of a list change.</summary>
static class StageSteps
{
    public static void Print(string? art)
    {
        var watch = Stopwatch.StartNew();
        var pictures = art == null ? new() : PictureIndex.Scan(art);
        Console.WriteLine($"{pictures.All.Count} drawings indexed in {watch.Elapsed.TotalMilliseconds:0} ms");
        var theatre = new Theatre(new() { Pictures = pictures });
        // Without an art folder the index is empty, so reports of missing pictures are ignored
        // here.
        theatre.Pictures.OnMissing = _ => { };
        var board = BuildBoard();
        BuildHeadUpDisplay();
        theatre.Input.PointerMoved(270, 480);
        var quads = new QuadList();

        theatre.Step(2000);
        var still = Measure(() => theatre.Step(), 20_000);
        var stillFrame = Measure(() => theatre.Draw(quads), 5_000);
        var flying = Measure(() =>
        {
            // New balls come every 60 steps, so the average spreads the cost of creating 40 of
            // them over those steps.
            if (theatre.StepCount % 60 == 0) StartFlights(board);
            theatre.Step();
        }, 20_000);
        theatre.Step();
        StartFlights(board);
        // Only drawing follows, without steps, so each measured frame shows the balls at the same
        // point, ten steps into their flights.
        theatre.Step(10);
        var flyingFrame = Measure(() => theatre.Draw(quads), 5_000);

        Say("still board", still, stillFrame);
        Say("with 40 flights", flying, flyingFrame);
        Console.WriteLine($"{quads.Count} quads a frame");
        foreach (var texts in (int[])[500, 1000, 2000])
            MeasureTexts(theatre, texts);
    }

    /// <summary>Measures a step in which each text of a column with two columns inside changes its size.</summary>
    static void MeasureTexts(Theatre theatre, int count)
    {
        var labels = Enumerable.Range(0, count).Select(static _ => Label(size: 20)).ToArray();
        var list = Column(4, Column(4, labels[..(count / 2)]), Column(4, labels[(count / 2)..]));
        var step = Measure(() =>
        {
            // The parity of the step count changes with each step, so no label gets the text it
            // already has.
            var text = theatre.StepCount % 2 == 0 ? "even" : "odd";
            foreach (var label in labels)
                label.Text = text;
            theatre.Step();
        }, 200);
        // Otherwise, this list would add to the times of the next, longer one.
        list.Destroy();
        Console.WriteLine($"{count,4} changed texts  step {step.Microseconds / 1000,6:0.0} ms");
    }

    static void Say(string what, (double Microseconds, double Bytes) step, (double Microseconds, double Bytes) frame) =>
        Console.WriteLine($"{what,-16} step {step.Microseconds,6:0.0} µs, {step.Bytes,6:0.0} bytes   "
            + $"drawing {frame.Microseconds,6:0.0} µs, {frame.Bytes,6:0.0} bytes");

    /// <summary>
    /// Runs the action a quarter as often first, unmeasured, so that one-time costs such as
    /// compilation stay out of the averages. Only allocations of the current thread count.
    /// </summary>
    static (double Microseconds, double Bytes) Measure(Action action, int times)
    {
        for (var i = 0; i < times / 4; i++)
            action();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < times; i++)
            action();
        return (watch.Elapsed.TotalMicroseconds / times, (double)(GC.GetAllocatedBytesForCurrentThread() - bytes) / times);
    }

    sealed class Piece : Component
    {
        int _age;

        protected override void OnUpdate() => _age++;
    }

    public static SceneObject BuildBoard()
    {
        string[] foods = ["Tomato", "Shrimp", "Corn", "Pepper", "Mushroom", "Fish"];
        var board = new SceneObject("Board") { Position = new(-3.5f, 5, 0) };
        for (var i = 0; i < 64; i++)
        {
            // The row is an integer division that rounds towards zero, but the depth is a
            // fraction. Piece 9 gets x 1, y -1 and z -0.3375.
            var piece = new SceneObject($"Piece {i}", board) { Position = new(i % 8, -i / 8, -0.3f * i / 8) };
            piece.Add<Piece>();
            new SceneObject("Cell", piece) { Z = 1 }.Add(new Sprite("Board/Cell"));
            new SceneObject("Shape", piece).Add(new Sprite("Pieces/" + foods[i % foods.Length]));
        }
        return board;
    }

    public static void StartFlights(SceneObject board)
    {
        for (var i = 0; i < 40; i++)
        {
            var ball = new SceneObject("Ball", board) { Position = new(i % 8, -i / 8, -5) };
            ball.Add(new Sprite("Effects/Spark", order: 99));
            // Ball 0 flies from the first piece's cell to the last piece, child 63. This relies on
            // the pieces being the board's first 64 children. Each ball destroys itself on
            // arrival, so repeated calls don't pile them up.
            ball.FlyTo(board.Child(63 - i)!, 0.9f).Then(ball.Destroy);
        }
    }

    public static void BuildHeadUpDisplay()
    {
        var page = Page("HeadUpDisplay", 1,
            Panel(280, 116, Skin.Paper, Row(10, Goal("Tomato", 12), Goal("Shrimp", 8), Goal("Stone", 2)).Center()).Top(14),
            IconButton("Ui/ButtonPause").At(14, 14), IconButton("Ui/ButtonUndo").At(270, 780),
            Label("24", 44).Outlined().At(400, 40), Label("Steps", 24).Outlined().At(390, 84));
        for (var i = 0; i < 4; i++)
            page.With(Panel(100, 110, new("Ui/Card"),
                Image(i % 2 == 0 ? "Pets/Cat" : "Pets/Frog", 80, 80).Center(),
                Image("Ui/EnergyFill").Bottom(8)).At(i % 2 * 390 + 5, i / 2 * 150 + 610));
        // Two rows of five: label 7 reads 70% and is at 230, 690.
        for (var i = 0; i < 10; i++)
            page.With(Label($"{i * 10}%", 20).At(130 + i % 5 * 50, 650 + i / 5 * 40));
    }

    static SceneObject Goal(string food, int count) =>
        Column(2, Image("Pieces/" + food), Label(count.ToString(), 24));
}
