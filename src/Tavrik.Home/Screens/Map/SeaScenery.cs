/*
 * Places the scenery of a chart and starts animations that keep themselves going. Show removes the
 * old children, adds each picture, lets Enliven choose a motion by its name, and then starts the
 * sparkles. Leap and Twinkle start themselves again when they end, so no update method is needed.
 */
using static Stage.Widgets;

namespace Tavrik;

/// <summary>What lies between the islands: rocks stand still, rafts bob, and now and then a dolphin leaps.</summary>
sealed class SeaScenery : Component
{
    const int SparkleCount = 14;

    public void Show(SeaChart chart)
    {
        foreach (var old in Object.Children) old.Destroy();
        foreach (var (picture, x, y) in chart.Scenery)
        {
            var thing = Image(picture);
            thing.Object.Position = new(x, y, 0);
            Object.With(thing);
            Enliven(thing, picture);
        }
        for (var i = 0; i < SparkleCount; i++) Sparkle();
    }

    static void Enliven(Image thing, string picture)
    {
        switch (picture)
        {
            case "Map/Dolphin":
                // The leap begins after a delay, and the dolphin mustn't be seen lying on the
                // water until then.
                thing.Object.Alpha = 0;
                Leap(thing);
                break;
            case "Map/Koi": thing.MoveBy(-70, 12, 7, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth); break;
            case "Map/Raft" or "Map/Lilies" or "Map/Buoy": thing.MoveBy(0, 4, 1.9f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth); break;
        }
    }

    static void Leap(Image dolphin)
    {
        var (x, y) = (dolphin.Object.X, dolphin.Object.Y);
        dolphin.Animate(0, 1, 1.3f, t =>
        {
            dolphin.Object.Position = new(x + 90 * t, y + 60 * MathF.Sin(t * MathF.PI), 0);
            dolphin.Object.Turn = 34 - 68 * t;
            // Fades in over the first sixth of the leap and out over the last: t = 0.1 gives 0.6,
            // t = 0.5 gives 1.
            dolphin.Object.Alpha = MathF.Min(1, 6 * MathF.Min(t, 1 - t));
        }, Ease.Linear).Delay(2 + 4 * dolphin.Theatre.Random.NextSingle()).Then(() =>
        {
            // The next Leap reads its start from the current position. Without this step, each
            // leap would begin 90 further to the right.
            dolphin.Object.Position = new(x, y, 0);
            Leap(dolphin);
        });
    }

    /// <summary>A gleam on the water, each time somewhere else.</summary>
    void Sparkle()
    {
        var random = Theatre.Random;
        var spark = Image("Effects/Spark", 15, 15);
        Object.With(spark);
        spark.Object.Alpha = 0;
        Twinkle();

        void Twinkle()
        {
            spark.Object.Position = new(random.NextSingle() * PageWidth, random.NextSingle() * 1500, 0);
            // Two passes back and forth end at alpha 0, so Twinkle can move the spark unseen. The
            // random wait of up to 3 s keeps the sparks out of step.
            spark.FadeTo(0.6f, 0.9f, Ease.InOutQuad).Delay(random.NextSingle() * 3).Loop(2, Repeat.BackAndForth).Then(Twinkle);
        }
    }
}
