/*
 * Plays random games to their end, spoils the JSON text of their records and replays it. Record
 * supplies the text, Damage alters it, and Replay turns the outcome into one string: an end
 * reason, an error, or a short description of what went wrong. Record and Replay share the game in
 * _game, so the board keeps the state of the last game started, and the tests read it before they
 * start another.
 */
using System.Text.Json.Nodes;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Simulation;

namespace Tavrik.Tests.Play;

/// <summary>Tests that the replay of a damaged record ends with a message. It must neither throw an exception nor get stuck.</summary>
public class DamagedRecordTests
{
    /// <summary>The number of records. To test more of them, run <c>RECORDS=5000 ./test DamagedRecord</c>.</summary>
    static readonly int _records = int.Parse(System.Environment.GetEnvironmentVariable("RECORDS") ?? "100");

    readonly HeadlessGame _game = Content.Game;

    [Fact]
    public void EveryDamagedRecordEndsWithAMessage()
    {
        var complaints = new List<string>();
        var endings = new Dictionary<string, int>();
        var record = "";
        for (var seed = 0; seed < _records; seed++)
        {
            // One played game serves 20 seeds: 0 to 19 damage record 0, 20 to 39 record 1. Damage
            // parses the text anew, so the changes do not add up over the seeds.
            if (seed % 20 == 0) record = Record(seed / 20);
            var damaged = Damage(record, new Random(seed));
            var ending = Replay(damaged);
            // An unreadable text starts no game, so the board would still show the replay before
            // it. That case is therefore ruled out first.
            if (ending != "unreadable" && ending == _game.Board.Replayer?.BreakMessage) ending = "broken";
            endings[ending] = endings.GetValueOrDefault(ending) + 1;
            if (ending is not ("unreadable" or "broken") && ending != ClientText.ReplayEnded)
                complaints.Add($"seed {seed}: {ending}");
        }
        Assert.True(complaints.Count == 0, string.Join("\n", complaints));
        // Without complaints, just three endings are possible, so each must have occurred. A very
        // small RECORDS can miss one.
        Assert.Equal(3, endings.Count);
    }

    [Fact]
    public void HalfOfASurrogatePairIsUnreadable() => Assert.Equal("unreadable", Replay("""{"Level":"\ud83c"}"""));

    [Fact]
    public void AReplayOfAnAbandonedGameEndsWhenNothingFliesAnyMore()
    {
        var trial = TrialGame.Read(Record(1));
        trial.Recorded!.Steps.RemoveRange(5, trial.Recorded.Steps.Count - 5);
        Assert.Equal(ClientText.ReplayEnded, Replay(trial.Write()));
        Assert.Equal(GameResults.None, _game.Board.GameResult);
        Assert.False(_game.View.IsCollecting);
    }

    string Record(int seed)
    {
        var levels = LevelInfoManager.Global.ToArray();
        var trial = TrialGame.Create(levels[seed % levels.Length].Key);
        QuorlBoard.RecorderExInfoEnabled = seed % 2 == 0;
        _game.Start(trial.CreateSetup(seed));
        var player = new RandomPlayer(_game, seed);
        while (_game.EndReason == null)
        {
            player.Act();
            _game.Theatre.Step();
        }
        return (trial with { Recorded = _game.Board.GetRecordInfo() }).Write();
    }

    string Replay(string text)
    {
        TrialGame trial;
        try
        {
            trial = TrialGame.Read(text);
        }
        catch (InvalidDataException)
        {
            return "unreadable";
        }
        // A changed level name can still be read, so the level is looked up before the start.
        if (LevelInfoManager.Global.GetInfo(trial.Level) == null) return "unreadable";
        _game.Start(trial.CreateSetup());
        var ended = _game.RunUntil(() => _game.EndReason != null || _game.Errors.Count > 0, seconds: 1800);
        // An error outranks an end reason. Without either, the 1800 seconds have run out, and the
        // board's state tells where.
        return _game.Errors.FirstOrDefault() ?? (ended ? _game.EndReason! : $"stands still in {_game.Board.ActionState}");
    }

    /// <summary>Changes a few random values, moves or removes steps, or cuts off the end of the record.</summary>
    static string Damage(string text, Random random)
    {
        var root = JsonNode.Parse(text)!;
        for (var changes = random.Next(1, 4); changes > 0; changes--)
        {
            var steps = (root["Recorded"] as JsonObject)?["Steps"] as JsonArray;
            if (steps is { Count: > 1 } && random.Next(3) == 0)
            {
                var at = random.Next(steps.Count);
                var step = steps[at];
                steps.RemoveAt(at);
                // Half of the removed steps return at a random place, a quarter stay away, and a
                // quarter take all later steps with them: with at = 3, steps 0 to 2 remain. Insert
                // needs the node detached, which RemoveAt has done.
                if (random.Next(2) == 0) steps.Insert(random.Next(steps.Count + 1), step);
                else if (random.Next(2) == 0) while (steps.Count > at) steps.RemoveAt(at);
                continue;
            }
            var parent = root;
            // Walks down from the root to a random value. Nine times out of ten it enters an
            // object or array, otherwise it replaces it whole. An empty one ends the walk without
            // a change.
            while (true)
            {
                JsonNode? child;
                Action<JsonNode?> replace;
                if (parent is JsonObject { Count: > 0 } record)
                {
                    var name = record.ElementAt(random.Next(record.Count)).Key;
                    (child, replace) = (record[name], value => record[name] = value);
                }
                else if (parent is JsonArray { Count: > 0 } list)
                {
                    var at = random.Next(list.Count);
                    (child, replace) = (list[at], value => list[at] = value);
                }
                else break;
                if (child is JsonObject or JsonArray && random.Next(10) > 0)
                {
                    parent = child;
                    continue;
                }
                replace(Value(random));
                break;
            }
        }
        return root.ToJsonString();
    }

    static JsonNode? Value(Random random) => random.Next(8) switch
    {
        0 => null,
        1 => random.Next(),
        2 => -random.Next(1000),
        3 => "Piece_Tomato",
        4 => true,
        5 => new JsonArray(),
        _ => random.Next(30),
    };
}
