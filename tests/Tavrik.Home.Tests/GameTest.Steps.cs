using System.Collections.Concurrent;
using System.Diagnostics;
using Halvex;
using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
using Tavrik.Server;
using Tavrik.SubSystems;
using Tavrik.Tests.Mirroring;

namespace Tavrik.Tests;

// What tests do with the game, and its clock.
partial class GameTest
{
    /// <summary>How long a busy machine may take for something that will come.</summary>
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(60);

    static readonly DateTime _begin = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    readonly long _started = Stopwatch.GetTimestamp();
    readonly ConcurrentQueue<string> _log = [];
    TimeSpan _passed;

    /// <summary>The clock of game and servers. It runs as clocks do, from a certain noon; <see cref="Pass"/> puts it forward.</summary>
    protected DateTime Now => _begin + Stopwatch.GetElapsedTime(_started) + _passed;

    /// <summary>All that this game has logged.</summary>
    protected IReadOnlyCollection<string> Log => _log;

    /// <summary>Whether the player is on the main screen and can use it.</summary>
    protected bool IsLoggedIn => Theatre.Scenes.Current == AppSubSystem.MainScene && Rexes.GuiInputEnabledCustom.Value;

    /// <summary>Waits until the game has brought the player to the main screen. A new one says his name on the way.</summary>
    protected void LogIn() => Until(() =>
    {
        SayName();
        return IsLoggedIn;
    });

    /// <summary>Answers the question for the player's name, if it is asked now. The server may have been away the last time.</summary>
    protected void SayName()
    {
        if (!CanPress("UserNameInput_Submit") || TavrikClientGlobal.GameClient?.IsChannelBusy(1) != false) return;
        Theatre.Find<UserNameInput>()!.Object.FindBelow<TextField>()!.Text = "Momo";
        Theatre.ClickOn(FindButton("UserNameInput_Submit")!);
    }

    /// <summary>Lets game and servers work until something has happened.</summary>
    protected void Until(Func<bool> condition)
    {
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start) > _patience)
                Assert.Fail($"Still waiting. On the screen:\n{Texts}\nThe last that was logged:\n{string.Join('\n', _log.TakeLast(30))}");
            Theatre.Step();
            Thread.Yield();
        }
    }

    /// <summary>What the client knows is what the server knows, once nothing is on its way any more.</summary>
    protected void AssertSameData()
    {
        for (var i = 0; i < 600 && CacheState.Difference(Client, Player) != null; i++)
        {
            Theatre.Step();
            Thread.Sleep(1);
        }
        Assert.Null(CacheState.Difference(Client, Player));
    }

    /// <summary>Presses the button with an id, as soon as it can be reached.</summary>
    protected void Press(string id)
    {
        Until(() => FindButton(id) != null);
        Theatre.ClickOn(FindButton(id)!);
    }

    /// <summary>Whether the button with an id can be pressed now: it is seen, and nothing covers it.</summary>
    protected bool CanPress(string id) => FindButton(id) != null;

    /// <summary>All texts that are shown now, a line each.</summary>
    protected string Texts => string.Join('\n', Theatre.FindAll<Label>().Select(static label => label.Text));

    /// <summary>
    /// Puts the clock forward, and lets the game notice. What is on its way arrives first: it would seem lost, and with it the connection.
    /// </summary>
    protected void Pass(TimeSpan time)
    {
        if (_servers != null) Until(static () => Requests.AreAnswered);
        _passed += time;
        Theatre.Step(2);
    }

    /// <summary>Changes the player on the server as a request would, and tells his client.</summary>
    private protected void Change(Action<Player> change)
    {
        change(Player);
        Ask(static () => TavrikClientGlobal.Sender.SendHeartBeat(new()));
    }

    /// <summary>Sends a request until it is answered: another one of the game may be on its way.</summary>
    protected T Ask<T>(Func<IFuture<T>> send) where T : class
    {
        T? answer = null;
        var isAsked = false;
        Until(() =>
        {
            if (isAsked) return answer != null;
            isAsked = true;
            send().OnResult(result => answer = result).OnError(_ => isAsked = false);
            return false;
        });
        return answer!;
    }

    /// <summary>Ends the game's connection, as a bad network does. It comes back by itself.</summary>
    protected void Cut() => Servers.Disconnect();

    SceneObject? FindButton(string id)
    {
        Theatre.Arrange();
        return VuzComponent.GetObjectsById(id).FirstOrDefault(button => button.ActiveInTree && IsOnTop(button));
    }

    bool IsOnTop(SceneObject button)
    {
        for (var hit = Theatre.Pointer.HitTest(button.GetBounds().Center)?.Object; hit != null; hit = hit.Parent)
            if (hit == button) return true;
        return false;
    }

    float IVuzHost.Time => (float)Theatre.Time;
    DateTime? IVuzHost.UtcNow => Now;
    object? IVuzHost.FindObject(Type type) => new StageHost(Theatre).FindObject(type);
    void IVuzHost.WriteLog(LogMessageType type, object? message) => _log.Enqueue($"{type}: {message}");
}
