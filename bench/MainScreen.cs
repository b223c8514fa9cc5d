/*
 * Times a Theatre in three situations: opening the main screen, letting it rest, and scrolling
 * through an album of cards. AddTo prepares the game and a sample player and registers the scene
 * under Name, which has to happen before that scene is loaded. The player's data is in the global
 * DataCache, from which both scenes read when they are built. Time measures a single run, while
 * Measure gives averages over many.
 */
using System.Diagnostics;
using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
using Tavrik;
using Tavrik.Data;
using Tavrik.Samples;

/// <summary>
/// Measures how long the main screen takes to open for an advanced player, and how long steps and frames take while it
/// is still or scrolling.
/// </summary>
static class MainScreen
{
    /// <summary>The scene with the main screen.</summary>
    public const string Name = "main";

    const int Rounds = 20, Steps = 5_000, Cards = 60;

    public static void AddTo(Theatre theatre, string content)
    {
        QuorlStartup.Initialize(theatre);
        GameContent.LoadSources(content, "en_us");
        VuzModule.DataReloadedAction.Invoke();
        SamplePlayers.Load("rich");
        theatre.Scenes.Add(Name, static () => Widgets.Make<Gui_MainUIBehavior>().PerformDisplay(TavrikClientGlobal.DataCache.Data));
    }

    public static void Print(string content)
    {
        var theatre = new Theatre(new() { Pictures = PictureIndex.Scan(Path.Combine(content, "art")) });
        AddTo(theatre, content);
        // An opening includes the first two steps after loading, not just the loading itself.
        var openings = Enumerable.Range(0, Rounds).Select(_ => Time(() =>
        {
            theatre.Scenes.Load(Name);
            theatre.Step(2);
        })).ToList();
        // The first opening is shown alone, because it includes work that is done only once. Of
        // the other 19, sorted by time, this takes the one at index 10.
        Console.WriteLine($"opens in {openings[0]:0} ms at first, then in {openings.Skip(1).Order().ElementAt(Rounds / 2):0.0} ms");

        var quads = new QuadList();
        // Lets the screen settle first, because the next figures are for a screen at rest.
        theatre.Step(2000);
        Console.WriteLine($"a step takes {Measure(() => theatre.Step())}, a frame {Measure(() => theatre.Draw(quads))}");

        theatre.Scenes.Add("cards", ShowCards);
        theatre.Scenes.Load("cards");
        theatre.Step(200);
        var (page, speed) = (theatre.Find<ScreenDragPageComponent>()!, 7f);
        // The direction changes only at the ends of the page. In between, the captured speed keeps
        // its value from one call to the next, so the page goes back and forth for as long as the
        // measurement runs.
        Console.WriteLine($"a step in which {Cards} cards scroll takes {Measure(() =>
        {
            if (page.Offset <= 0 || page.Offset >= page.MaxY) speed = page.Offset <= 0 ? 7 : -7;
            page.Offset += speed;
            theatre.Step();
        })}");
    }

    /// <summary>Shows an album with more cards than there are pets.</summary>
    static void ShowCards()
    {
        // Pets repeat when there are fewer than cards. The player needs at least one, because the
        // remainder by a count of 0 would throw.
        var pets = TavrikClientGlobal.DataCache.Data!.Pets;
        var album = Widgets.Grid(4, 12);
        for (var i = 0; i < Cards; i++)
        {
            var card = Widgets.Make<Gui_CardItemBehavior>();
            card.PerformDisplay(pets[i % pets.Count]);
            album.With(card);
        }
        Widgets.Page("Cards", ScreenDragPageComponent.Create(album));
    }

    static double Time(Action action)
    {
        var watch = Stopwatch.StartNew();
        action();
        return watch.Elapsed.TotalMilliseconds;
    }

    static string Measure(Action action)
    {
        // Runs the action as often as the measured loop does, so that compilation and first-time
        // allocations stay out of the result.
        for (var i = 0; i < Steps; i++) action();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var time = Time(() =>
        {
            for (var i = 0; i < Steps; i++) action();
        });
        // Milliseconds for all steps become microseconds for one: 50 ms over 5,000 steps are 10
        // µs. Only allocations on this thread are counted, including the few that Time makes
        // itself, which hardly matter after the division.
        return $"{time * 1000 / Steps:0} µs and {(double)(GC.GetAllocatedBytesForCurrentThread() - bytes) / Steps:0.0} bytes";
    }
}
