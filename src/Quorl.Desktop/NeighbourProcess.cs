using System.ComponentModel;
using System.Diagnostics;
using Halvex.Json;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Server;
using Tavrik.Simulation;
using Environment = System.Environment;

namespace Quorl.Desktop;

/// <summary>
/// Plays the battles of neighbours in the background. A process can only contain one game, so the program starts itself
/// again for each battle, without a window and with the lowest priority. A battle that fails is cancelled. After several
/// failures in a row, all battles are cancelled until the next start.
/// </summary>
sealed class NeighbourProcess(NeighbourBattles battles)
{
    /// <summary>The only argument of the program that plays a battle.</summary>
    public const string Argument = "--neighbour";

    const int MaxFailures = 3;
    static readonly TimeSpan _longestGame = TimeSpan.FromMinutes(10);
    static readonly FinishLevelInfo _cancelled = new() { Cancelled = true };

    Task<FinishLevelInfo>? _game;
    BattleNotifyItem? _battle;
    int _failures;

    /// <summary>Takes the result of a finished battle and starts the next one. Called in each step.</summary>
    public void Update()
    {
        if (_game is { IsCompleted: true } game)
        {
            _game = null;
            battles.Finish(_battle!, game.IsCompletedSuccessfully ? game.Result : _cancelled);
            // The replay of a player's win doesn't count, because clients can send records that fail or take too long.
            if (_battle!.Replay.Record == null) _failures = game.IsCompletedSuccessfully ? 0 : _failures + 1;
            if (_failures == MaxFailures)
            {
                battles.CanBePlayed = false;
                Stage.Log.Warning($"Neighbours stay at home: {game.Exception!.GetBaseException().Message}");
            }
        }
        if (_game != null || battles.Next is not { } next) return;
        if (_failures >= MaxFailures)
        {
            battles.Finish(next, _cancelled);
            return;
        }
        _battle = next;
        // The battle is converted to text here, because the servers may change it in the meantime.
        var text = Write(json => BattleNotifyItem.Formatter.Write(json, next));
        _game = Task.Run(() => Play(text));
    }

    /// <summary>Runs in the other process: reads a battle from the console, plays it and prints the result.</summary>
    public static int Play()
    {
        // Without any input, the player's game has ended before it could send the battle.
        if (Console.In.ReadLine() is not { } text) return 1;
        var battle = BattleNotifyItem.Formatter.Read(JsonDataReader.Create(text))!;
        // The player's game keeps this input open. When the game ends, the input ends and this process exits, too.
        var watch = new Thread(static () =>
        {
            Console.In.Read();
            Environment.Exit(1);
        });
        watch.IsBackground = true;
        watch.Start();
        GameContent.LoadSources(Folders.Content, "en_us");
        var result = NeighbourGame.PlayForServers(battle);
        Console.WriteLine(Write(json => FinishLevelInfo.Formatter.Write(json, result)));
        return 0;
    }

    static FinishLevelInfo Play(string battle)
    {
        var program = new ProcessStartInfo(Environment.ProcessPath!)
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, CreateNoWindow = true,
        };
        if (Path.GetFileNameWithoutExtension(program.FileName) == "dotnet")
            program.ArgumentList.Add(typeof(NeighbourProcess).Assembly.Location);
        program.ArgumentList.Add(Argument);
        using var process = Process.Start(program)!;
        LowerPriority(process);
        using var clock = new Timer(_ => process.Kill(), null, _longestGame, Timeout.InfiniteTimeSpan);
        process.StandardInput.WriteLine(battle);
        process.StandardInput.Flush();
        var result = process.StandardOutput.ReadToEnd();
        return FinishLevelInfo.Formatter.Read(JsonDataReader.Create(result))!;
    }

    static void LowerPriority(Process process)
    {
        try
        {
            process.PriorityClass = ProcessPriorityClass.Idle;
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            Stage.Log.Warning($"The priority of a neighbour's battle can't be lowered: {e.Message}");
        }
    }

    static string Write(Action<JsonDataWriter> write)
    {
        var json = new JsonDataWriter();
        write(json);
        return json.ToString()!;
    }
}
