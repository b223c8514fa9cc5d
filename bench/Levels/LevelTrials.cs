/*
 * Plays games with simulated players and prints how they went, and serves as the entry point and
 * the common game loop for the other trials of this namespace. Print without a subject starts one
 * child process per level and joins their output; with a subject, it runs that trial or level in
 * the current process. Play drives one game to its end and collects a Trial, while its local Watch
 * function observes each step of the theatre. The private methods turn these trials into one table
 * row per play style.
 */
using System.Diagnostics;
using Tavrik;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.Tests;

namespace Bench.Levels;

/// <summary>Measures how often players win each level: those who only tap the skewer, random ones, beginners, casual and skilled ones.</summary>
static class LevelTrials
{
    /// <summary>
    /// StepsLeft is the last count seen before the result was decided. WaitingTimes has one entry
    /// in seconds per step used. Missing maps piece kinds to the number still required at the end,
    /// and is empty for levels with another kind of goal.
    /// </summary>
    public sealed record Trial(bool IsWon, int StepsLeft, float Score, int Stars, bool IsEarlyBlast, double[] WaitingTimes, int Casts,
        Dictionary<string, int> Missing);

    const string Header = "level        player     won  steps left   score: median  for three stars  1/2/3 stars  "
        + "early blast  longest wait: median  worst  above 10 s  missing when lost";

    /// <summary>Each level runs in its own process, because there can only be one game in a process.</summary>
    public static void Print(int games, string? level)
    {
        var game = Content.Game;
        if (level != null)
        {
            // The exact names come before the prefix checks, and whatever matches none of them is
            // taken as the key of a level. Some subjects lead back here: "raids" starts a child
            // process for "raids-1", "raids-2" and so on, and each child ends up in the case for a
            // single rank.
            switch (level)
            {
                case PetTrials.All: PetTrials.Print(games); break;
                case NeighbourTrials.All: NeighbourTrials.Print(games); break;
                case RecordingTrials.All: RecordingTrials.Print(games); break;
                case ActivityTrials.All: ActivityTrials.Print(games); break;
                case GuildTrials.All: GuildTrials.Print(games); break;
                case IslandAndRaidTrials.Islands or IslandAndRaidTrials.Raids: IslandAndRaidTrials.PrintAll(level, games); break;
                case var rank when IslandAndRaidTrials.IsSubject(rank): IslandAndRaidTrials.Print(rank, games); break;
                case var rank when NeighbourTrials.IsSubject(rank): NeighbourTrials.Print(rank, games); break;
                case var pet when PetTrials.IsSubject(pet): PetTrials.Print(game, pet, games); break;
                default: Print(game, level, games); break;
            }
            return;
        }
        Console.WriteLine(Header);
        var levels = LevelInfoManager.Global.ToArray().Select(static info => info.Key).Order(StringComparer.Ordinal).ToArray();
        // The rows appear in the order of the level keys although the processes finish in any
        // order. Without buffering, a row is printed as soon as those before it are done.
        var parts = levels.AsParallel().AsOrdered().WithDegreeOfParallelism(Environment.ProcessorCount)
            .WithMergeOptions(ParallelMergeOptions.NotBuffered);
        // Each child prints the header too, so it is removed here. The text has to match exactly,
        // which is why both sides use the same constant.
        foreach (var lines in parts.Select(key => RunAlone(key, games)))
            Console.Write(lines.Replace(Header + Environment.NewLine, ""));
    }

    /// <summary>Runs <c>bench levels</c> for a single level or pet and returns its output.</summary>
    public static string RunAlone(string subject, int games)
    {
        var arguments = new[] { "levels", games.ToString(), subject };
        // Starts the running executable again, so this works only if that is the bench itself.
        // Reading to the end blocks until the child closes its output, which keeps one worker busy
        // per child.
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, arguments) { RedirectStandardOutput = true })!;
        return process.StandardOutput.ReadToEnd();
    }

    static void Print(HeadlessGame game, string level, int games)
    {
        Console.WriteLine(Header);
        var setUp = PlayerProgress.SetUp(level);
        foreach (var style in (ReadOnlySpan<PlayStyle>)[PlayStyle.Button, PlayStyle.Random, PlayStyle.Beginner, PlayStyle.Casual, PlayStyle.Skilled])
            Print(level, style.Name, [.. Enumerable.Range(0, games).Select(seed => Play(game, setUp(seed), seed, style))]);
    }

    static void Print(string level, string player, Trial[] trials)
    {
        var won = trials.Where(static trial => trial.IsWon).ToArray();
        // Star shares refer to the won games, whereas the win rate below refers to all trials.
        var stars = string.Join('/', Enumerable.Range(1, 3).Select(star => Percent(won.Count(trial => trial.Stars == star), won.Length)));
        var waits = trials.SelectMany(static trial => trial.WaitingTimes).ToArray();
        Console.WriteLine($"{level,-12} {player,-8} {Percent(won.Length, trials.Length),3} %  "
            + $"{At(won, 0.5, static trial => trial.StepsLeft),10}  {At(won, 0.5, static trial => trial.Score),14:0}  "
            + $"{At(won, 0.5, ScoreForThreeStars),15:0}  {stars,11}  "
            + $"{Percent(trials.Count(static trial => trial.IsEarlyBlast), trials.Length),9} %  "
            + $"{At(trials, 0.5, static trial => trial.WaitingTimes.DefaultIfEmpty().Max()),18:0.0} s "
            + $"{waits.Max(),4:0} s  {Percent(waits.Count(static wait => wait > 10), waits.Length),8} %  {ListMissing(trials)}");
    }

    // How many pieces of each kind the players lacked on average, such as "Corn 8, Stone1 2".
    static string ListMissing(Trial[] trials) => string.Join(", ",
        from missing in trials.Where(static trial => !trial.IsWon).SelectMany(static trial => trial.Missing)
        group missing.Value by missing.Key into kind
        where kind.Max() > 0
        orderby kind.Average() descending
        select $"{kind.Key["Piece_".Length..]} {kind.Average():0.#}");

    // The steps that are left bring a share of the score for three stars, so this score is a little higher or lower than the game's own.
    static double ScoreForThreeStars(Trial trial)
    {
        // Finds the score X at which this game would just have earned three stars, if its step
        // bonus were share * X. With a score of 11000, a current three-star score of 10000 and a
        // share of 0.2, the play itself brought 9000, and 9000 / 0.8 gives 11250; a bonus of 0.2 *
        // 11250 = 2250 leads exactly there. The share has to stay below 1. The current score comes
        // from the setup in GamePlays, not from the trial, so the trials must belong to the same
        // level.
        var share = trial.StepsLeft * BattleConfig.Default!.StepBonusScoreRate;
        return (trial.Score - share * GamePlays.Setup.GetStarScore(3)) / (1 - share);
    }

    /// <summary>
    /// Halves are rounded to the even number: 1 of 8 is 12.5 and gives 12.
    /// </summary>
    static int Percent(int part, int all) => all == 0 ? 0 : (int)Math.Round(100.0 * part / all);
    /// <summary>
    /// Returns the value at a fraction of the sorted list, so 0.5 takes the sixth of ten. An empty
    /// list gives 0, which is what the medians show when no game was won.
    /// </summary>
    static double At(Trial[] trials, double part, Func<Trial, double> value) =>
        trials.Select(value).Order().ElementAtOrDefault((int)(trials.Length * part));

    public static Trial Play(HeadlessGame game, TrialGame trial, int seed, PlayStyle style) =>
        Play(game, trial.CreateSetup(seed), seed, style);

    public static Trial Play(HeadlessGame game, QuorlGameSetup setup, int seed, PlayStyle style)
    {
        game.Start(setup);
        var board = game.Board;
        var (stepsLeft, early) = (0, false);
        // The seconds after each step in which the player has to wait for the board.
        var waits = new double[board.StepRest + 1];
        // The handler must be removed after the loop, because the game is reused and an old one
        // would go on counting in later games.
        game.Theatre.Stepped += Watch;
        var player = new ThinkingPlayer(game, style, seed);
        while (game.EndReason == null)
            if (board.CanUserMove()) player.PlayStep();
            else game.Theatre.Step();
        game.Theatre.Stepped -= Watch;
        if (game.Errors.Count > 0) Console.WriteLine($"{setup.PlayingLevelKey} seed {seed}: {game.Errors[0]}");
        // Counts the star scores that were reached, so a score between the second and third gives
        // 2. Lost games get stars as well; callers have to check IsWon.
        var stars = Enumerable.Range(1, 3).Count(star => board.TotalScore >= GamePlays.Setup.GetStarScore(star));
        var missing = board.LevelGoal is LevelGoalPopPieceComponent goal
            ? goal.GetTargets().ToDictionary(static kind => kind, goal.GetTargetRest) : [];
        // Entry 0 is dropped because Watch fills only the steps from 1 on, and entries beyond the
        // last used step are cut off. With 12 steps used, 12 times remain.
        return new(board.GameResult == GameResults.Win, stepsLeft, board.TotalScore, stars, early, waits[1..(board.StepUsed + 1)],
            board.StatsLevel.MySkillCasted + board.StatsLevel.OpponentSkillCasted, missing);

        void Watch()
        {
            // Once the result is decided, nothing more is recorded. This keeps the steps left as
            // they were before the end of the game, and leaves the closing show out of the waiting
            // times.
            if (board.GameResult != GameResults.None) return;
            stepsLeft = board.StepRest;
            if (board.StepUsed > 0 && board.ActionState != BoardActionStates.Idle)
                waits[board.StepUsed] += Stage.Theatre.StepTime;
            var stats = board.StatsLevel;
            // Stays true once a line, cross or rainbow blast has happened by the third step. The
            // statistics are totals, so later blasts must not be looked at.
            early |= board.StepUsed <= 3 && stats.LineDishBlast + stats.CrossDishBlast + stats.RainbowBlast > 0;
        }
    }
}
