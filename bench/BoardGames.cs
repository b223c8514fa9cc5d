using System.Diagnostics;
using Halvex;
using Tavrik;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.Tests;

/// <summary>
/// Measures the speed of the board without a window, on a single core. Random games are played on all levels, with
/// three pets on each side.
/// </summary>
static class BoardGames
{
    const int Games = 240;

    static readonly LevelPetSetupInfo _pets = new()
    {
        MyCards = Deal("Pet_Rabbit", "Pet_Fox", "Pet_Panda"),
        DefendCards = Deal("Pet_Cat", "Pet_Penguin", "Pet_Bear"),
    };

    static string[] _levels = [];

    public static void Print()
    {
        var game = Content.Game;
        _levels = [.. LevelInfoManager.Global.ToArray().Select(static level => level.Key).Order(StringComparer.Ordinal)];
        for (var seed = 0; seed < 24; seed++) Play(game, seed, null);
        var (begin, watch) = (game.Theatre.Time, Stopwatch.StartNew());
        for (var seed = 0; seed < Games; seed++) Play(game, seed, null);
        var seconds = watch.Elapsed.TotalSeconds;
        Console.WriteLine($"{Games / seconds:0.0} games a second, {(game.Theatre.Time - begin) / seconds:0} times real time");
        PrintCostliestSteps(game);

        // Without the level's script, the measured steps are those of a board that waits for the player.
        DataStorage.GetObject<LevelBasicInfo>(_levels[0])!.Controller = "";
        game.Start(TrialGame.Create(_levels[0]).CreateSetup(1));
        game.RunUntil(() => game.Board.CanUserMove());
        game.Theatre.Run(10);
        const int Steps = 3600;
        var allocating = 0;
        watch.Restart();
        for (var i = 0; i < Steps; i++)
        {
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            game.Theatre.Step();
            if (GC.GetAllocatedBytesForCurrentThread() > bytes) allocating++;
        }
        Console.WriteLine($"idle step {watch.Elapsed.TotalMicroseconds / Steps:0.0} µs; {allocating} of {Steps} allocate");
    }

    /// <summary>
    /// Prints the slowest steps. Each game is played three times, and the best time of each step counts. This leaves
    /// out delays by other programs.
    /// </summary>
    static void PrintCostliestSteps(HeadlessGame game)
    {
        var costliest = new List<(double Milliseconds, string Where)>();
        for (var seed = 0; seed < Games; seed++)
        {
            var steps = new List<(double Milliseconds, string Where)>();
            Play(game, seed, steps);
            for (var again = 0; again < 2; again++)
            {
                var others = new List<(double Milliseconds, string Where)>();
                Play(game, seed, others);
                for (var i = 0; i < Math.Min(steps.Count, others.Count); i++)
                    if (others[i].Milliseconds < steps[i].Milliseconds) steps[i] = others[i];
            }
            costliest.Add(steps.Max());
        }
        foreach (var (milliseconds, where) in costliest.OrderDescending().Take(3))
            Console.WriteLine($"costly step {milliseconds:0.00} ms: {where}");
    }

    static void Play(HeadlessGame game, int seed, List<(double Milliseconds, string Where)>? costs)
    {
        var level = _levels[seed % _levels.Length];
        game.Start((TrialGame.Create(level) with { Pets = _pets }).CreateSetup(seed));
        var player = new RandomPlayer(game, seed);
        while (game.EndReason == null)
        {
            player.Act();
            var state = game.Board.ActionState;
            var start = Stopwatch.GetTimestamp();
            game.Theatre.Step();
            if (costs == null) continue;
            var milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            costs.Add((milliseconds, milliseconds > 0.05 ? $"{level}, seed {seed}, {state}, step {game.Board.StepUsed}" : ""));
        }
    }

    static List<PlayerPetItem> Deal(params string[] pets) => [.. pets.Select(static pet => new PlayerPetItem { Pet = pet, Level = 5 })];
}
