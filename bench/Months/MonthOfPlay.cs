using Halvex;
using Halvex.EngineVuz;
using Tavrik.Data;

namespace Bench.Months;

/// <summary>
/// Simulates a month of players with different habits on the real servers. For each day, prints their progress, what they
/// have earned and spent, and everything that they have met for the first time.
/// </summary>
static class MonthOfPlay
{
    static readonly PlayHabits[] _players =
    [
        new("casual", Visits: 2, Games: 3, LevelsWon: 0.75, BattlesWon: 0.6),
        new("eager", Visits: 4, Games: 6, LevelsWon: 0.92, BattlesWon: 0.75),
        new("evening", Visits: 1, Games: 22, LevelsWon: 0.85, BattlesWon: 0.7),
    ];

    /// <param name="name">The only player to simulate, or null for all.</param>
    public static void Print(string content, string? name, int days = 30)
    {
        EngineVuzApplication.Initialize(new QuietHost());
        GameContent.LoadSources(content, "en_us");
        foreach (var habits in _players.Where(habits => name == null || habits.Name == name)) Print(habits, days);
    }

    static void Print(PlayHabits habits, int days)
    {
        using var player = new SimulatedPlayer(habits);
        var discoveries = new Discoveries();
        Console.WriteLine($"{habits.Name}: {habits.Visits} visits a day with {habits.Games} games each; "
            + $"wins {habits.LevelsWon:P0} of the levels and {habits.BattlesWon:P0} of the battles");
        Console.WriteLine("Cards wait if only gold or rings are missing for a pet's next level. Pets: the average level of the best four.");
        Console.WriteLine("In some games, the player had too little vitality for the game of their choice (tired), or no room for hotpots (full).");
        Console.WriteLine("day  chef  rank  season  levels  gold: in    out   left  rings  cards waiting  pets  tired  full  new");
        for (var day = 1; day <= days; day++)
        {
            for (var visit = 0; visit < habits.Visits; visit++) player.Visit();
            var (data, totals) = (SimulatedPlayer.Data, player.TakeTotals());
            var best = data.Pets.Select(static pet => pet.Level).OrderDescending().Take(4).Average();
            var waiting = data.Pets.Where(static pet => pet.CanLevelup()).Sum(static pet => pet.CardNum);
            Console.WriteLine($"{day,3}  {data.CharacterLevel,4}  {SimulatedPlayer.Cache.GetRankLevel(),4}  "
                + $"{data.SeasonData.Level,6}  {SimulatedPlayer.ClearedLevels,6}  {totals.Earned,8}  {totals.Spent,5}  {data.Gold,5}  {data.Ring,5}  "
                + $"{waiting,13}  {best,4:N1}  {totals.Tired,5}  {totals.Full,4}  {string.Join(", ", discoveries.TakeNew())}");
        }
        Console.WriteLine();
    }

    // Only writes warnings and errors. Otherwise, the entries about each change of the player's data would hide the table.
    sealed class QuietHost : IVuzHost
    {
        readonly ConsoleHost _console = new();

        public float Time => _console.Time;
        public object? FindObject(Type type) => null;

        public void WriteLog(LogMessageType type, object? message)
        {
            if (type is LogMessageType.Warning or LogMessageType.Error) _console.WriteLog(type, message);
        }
    }
}
