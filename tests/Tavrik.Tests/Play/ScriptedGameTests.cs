using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Simulation;

namespace Tavrik.Tests.Play;

/// <summary>Tests that scripts can call functions at any moment, even while pieces pop or a new step begins.</summary>
public class ScriptedGameTests
{
    /// <summary>The number of games. To test more of them, run <c>GAMES=2000 ./test ScriptedGame</c>.</summary>
    static readonly int _games = int.Parse(System.Environment.GetEnvironmentVariable("GAMES") ?? "60");

    static HeadlessGame Game => Content.Game;

    [Fact]
    public void WhateverAScriptDoesTheBoardComesToRest() => PlayAll(static (trial, seed) =>
    {
        using (var script = new WildScript(rarity: 2, static _ => true))
            if (Play(trial.CreateSetup(seed), script, new(Game, seed)) is { } problem) return problem;
        return Game.RunUntil(IsAtRest, 900) ? Game.Errors.FirstOrDefault()
            : $"the board stays in {Game.Board.ActionState}, {Game.Board.ActionPhase}";
    });

    /// <summary>
    /// The script only reacts to events of the board here, because the record doesn't contain everything that the player does.
    /// </summary>
    [Fact]
    public void WhateverAScriptDoesTheGameReplays() => PlayAll(static (trial, seed) =>
    {
        QuorlBoard.RecorderExInfoEnabled = true;
        using var script = new WildScript(rarity: 6, IsOfTheBoard);
        var (first, second) = (new List<string>(), new List<string>());
        using (Mark(first))
        {
            if (Play(trial.CreateSetup(seed), script, new(Game, seed)) is { } problem) return problem;
            // The record also contains everything that follows from the last action.
            Game.RunUntil(IsAtRest, 900);
            // If the script has stopped the final show, nothing waits for flying pieces, but they still land. Otherwise, the show goes on.
            while (Game.Board.ActionState == BoardActionStates.Win_CheckFinal)
            {
                Game.Theatre.Run(3);
                if (Game.Board.ActionState == BoardActionStates.Win_CheckFinal) break;
                Game.RunUntil(IsAtRest, 900);
            }
        }
        var record = TrialGame.Read((trial with { Recorded = Game.Board.GetRecordInfo() }).Write());
        using (Mark(second))
            if (Play(record.CreateSetup(), script, null) is { } problem) return "replay: " + problem;
        if (Game.Board.Replayer!.BreakMessage is { } message) return $"the replay broke after {second.Count} steps: {message}";
        return second.Zip(first).FirstOrDefault(static marks => marks.First != marks.Second) is { First: not null } difference
            ? $"the replay differs: {difference}" : null;
    });

    static void PlayAll(Func<TrialGame, int, string?> play)
    {
        Game.Leave();
        var complaints = new List<string>();
        var levels = LevelInfoManager.Global.ToArray().Select(static level => level.Key).Order(StringComparer.Ordinal).ToArray();
        for (var seed = 0; seed < _games; seed++)
            if (play(TrialGame.Create(levels[seed % levels.Length]), seed) is { } problem)
                complaints.Add($"{levels[seed % levels.Length]} seed {seed}: {problem}");
        Assert.True(complaints.Count == 0, $"{complaints.Count} of {_games}\n{string.Join("\n\n", complaints)}");
    }

    /// <summary>Plays for a minute, or until the game is over.</summary>
    static string? Play(QuorlGameSetup setup, WildScript script, RandomPlayer? player)
    {
        Game.Start(setup);
        for (var steps = 0; steps < 60 * 60 && !Game.IsOver; steps++)
        {
            player?.Act();
            Game.Theatre.Step();
            if (script.Complaints.Count > 0) return script.Complaints[0];
            Game.Errors.RemoveAll(static error => error.StartsWith("Stick not found", StringComparison.Ordinal));
            if (Game.Errors.Count > 0) return $"after {script.LastCall}: {Game.Errors[0]}";
        }
        return null;
    }

    // The other events depend on how the player moves the stick and what they see of it, which is different in a replay.
    static bool IsOfTheBoard(string key) => !key.EndsWith("Indicator", StringComparison.Ordinal) && key is not (GuiTypes.StickPierce
        or GuiTypes.StickMatched or GuiTypes.AutoStickFinished or GuiTypes.StickHintClicked or GuiTypes.UndoPressed
        or GuiTypes.SkillPanelOpened or GuiTypes.SkillPanelClosed);

    static IDisposable Mark(List<string> marks) => Rexes.DoControllerEvent.AddActionListener(key =>
    {
        if (key == GuiTypes.LevelNewStep)
            marks.Add($"{Game.Board.StepUsed} {Game.Board.GetChecksum():x} {Game.Board.TotalScore} {Game.Board.LastRandomValue}");
    });

    static bool IsAtRest() => Game.IsOver || Game.Board switch
    {
        { ActionState: BoardActionStates.Idle, IsGoalReached: false } board => !board.IsAnythingUnderWay
            && !board.StickMain.IsAutomationWorking,
        // The script has taken over the end of the game.
        { ActionState: BoardActionStates.Win_CheckFinal } board => board.Config.CustomGameWin || board.Config.CustomGameLose,
        _ => false,
    };
}
