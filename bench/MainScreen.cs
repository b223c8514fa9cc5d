using System.Diagnostics;
using System.Globalization;
using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
using Tavrik;
using Tavrik.Data;
using Tavrik.Samples;

/// <summary>How long a big player waits for the main screen, and what a step and a frame of it cost while nothing changes.</summary>
static class MainScreen
{
    const int Rounds = 20, Steps = 5_000;

    public static void Print(string content)
    {
        var theatre = new Theatre(new() { Pictures = PictureIndex.Scan(Path.Combine(content, "art")) });
        QuorlStartup.Initialize(theatre);
        GameContent.LoadSources(content, "en_us");
        VuzModule.DataReloadedAction.Invoke();
        SamplePlayers.LogIn("rich");
        theatre.Scenes.Add("main", static () => Widgets.Make<Gui_MainUIBehavior>().PerformDisplay(TavrikClientGlobal.DataCache.Data));
        var openings = Enumerable.Range(0, Rounds).Select(_ => Time(() =>
        {
            theatre.Scenes.Load("main");
            theatre.Step(2);
        })).ToList();
        Say($"opens in {openings[0]:0} ms at first, then in {openings.Skip(1).Order().ElementAt(Rounds / 2):0.0} ms");

        var quads = new QuadList();
        theatre.Step(2000);
        Say($"a step takes {Measure(() => theatre.Step())}, a frame {Measure(() => theatre.Draw(quads))}");
    }

    static double Time(Action action)
    {
        var watch = Stopwatch.StartNew();
        action();
        return watch.Elapsed.TotalMilliseconds;
    }

    static string Measure(Action action)
    {
        for (var i = 0; i < Steps; i++) action();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var time = Time(() =>
        {
            for (var i = 0; i < Steps; i++) action();
        });
        return string.Create(CultureInfo.InvariantCulture,
            $"{time * 1000 / Steps:0} µs and {(double)(GC.GetAllocatedBytesForCurrentThread() - bytes) / Steps:0.0} bytes");
    }

    static void Say(FormattableString text) => Console.WriteLine(FormattableString.Invariant(text));
}
