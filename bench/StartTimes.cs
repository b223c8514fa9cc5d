/*
 * Launches the program repeatedly as a child process and reads its standard error until the login
 * message appears, then kills it. All runs share one temporary data folder, which is deleted even
 * if a run fails.
 */
using System.Diagnostics;

/// <summary>Measures how long players wait after starting the program, first for the loading screen and then for the login.</summary>
static class StartTimes
{
    const int Runs = 7;

    public static void Print(string program)
    {
        var folder = Directory.CreateTempSubdirectory("start").FullName;
        try
        {
            // The first run creates the player.
            _ = Start(program, folder);
            // ToList runs the program now; without it, each Median would start all the runs again.
            var runs = Enumerable.Range(0, Runs).Select(_ => Start(program, folder)).ToList();
            Console.WriteLine($"""
                loading screen after {Median(runs.Select(run => run.Loading)):0.00} s
                logged in after      {Median(runs.Select(run => run.LoggedIn)):0.00} s
                """);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static (double Loading, double LoggedIn) Start(string program, string folder)
    {
        var start = Stopwatch.GetTimestamp();
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "--developer"])
        {
            RedirectStandardError = true, Environment = { ["QUORL_DATA"] = folder },
        })!;
        // Stays zero if the login message comes without a loading message before it.
        var loading = 0.0;
        while (game.StandardError.ReadLine() is { } line)
        {
            if (line.Contains("StartLoading", StringComparison.Ordinal)) loading = Stopwatch.GetElapsedTime(start).TotalSeconds;
            if (!line.Contains("Game logged in", StringComparison.Ordinal)) continue;
            game.Kill();
            // The process must be gone before the next run uses the folder or Print deletes it.
            game.WaitForExit();
            return (loading, Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        // Standard error has closed before a login.
        throw new InvalidOperationException($"{program} has ended.");
    }

    /// <summary>
    /// Expects exactly Runs values; of seven, it takes the fourth smallest.
    /// </summary>
    static double Median(IEnumerable<double> times) => times.Order().ElementAt(Runs / 2);
}
