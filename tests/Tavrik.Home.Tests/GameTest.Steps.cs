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

// The clock of the tests, and everything that they can do with the game.
partial class GameTest
{
    /// <summary>The time limit for events that are expected to happen. Only a very busy machine comes near it.</summary>
    static readonly TimeSpan _timeout = TimeSpan.FromSeconds(60);

    static readonly DateTime _begin = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    readonly long _started = Stopwatch.GetTimestamp();
    readonly ConcurrentQueue<string> _log = [];
    TimeSpan _passed;

    /// <summary>
    /// The clock of game and servers. It starts at a fixed noon and runs at normal speed. <see cref="AdvanceClock"/> moves it forward.
    /// </summary>
    protected DateTime Now => _begin + Stopwatch.GetElapsedTime(_started) + _passed;

    /// <summary>Everything that the game has logged since its start.</summary>
    protected IReadOnlyCollection<string> Log => _log;

    protected IEnumerable<string> Errors => _log.Where(static entry => entry.StartsWith("Error", StringComparison.Ordinal));

    /// <summary>Whether the player is on the main screen and can use it.</summary>
    protected bool IsLoggedIn => Theatre.Scenes.Current == AppSubSystem.MainScene && Rexes.GuiInputEnabledCustom.Value;

    /// <summary>Waits until the player is on the main screen. New players enter their name on the way.</summary>
    protected void LogIn() => Until(() =>
    {
        SayName();
        return IsLoggedIn;
    });

    /// <summary>
    /// Enters the player's name if the game is asking for it. The game asks again if the server didn't reply the first time.
    /// </summary>
    protected void SayName()
    {
        if (!CanPress("UserNameInput_Submit") || TavrikClientGlobal.GameClient?.IsChannelBusy(1) != false) return;
        Theatre.Find<UserNameInput>()!.Object.FindBelow<TextField>()!.Text = "Momo";
        Theatre.ClickOn(FindButton("UserNameInput_Submit")!);
    }

    /// <summary>Runs game and servers until the condition is true.</summary>
    protected void Until(Func<bool> condition)
    {
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start) > _timeout)
                Assert.Fail($"Still waiting. On the screen:\n{Texts}\nThe last that was logged:\n{string.Join('\n', _log.TakeLast(30))}");
            Theatre.Step();
            Thread.Yield();
        }
    }

    /// <summary>Asserts that client and server have the same data of the player. Messages may take a moment to arrive.</summary>
    protected void AssertSameData()
    {
        for (var i = 0; i < 600 && CacheState.Difference(Client, Player) != null; i++)
        {
            Theatre.Step();
            Thread.Sleep(1);
        }
        Assert.Null(CacheState.Difference(Client, Player));
    }

    /// <summary>Waits until the button with this id can be pressed, and presses it.</summary>
    protected void Press(string id)
    {
        Until(() => FindButton(id) != null);
        Theatre.ClickOn(FindButton(id)!);
    }

    /// <summary>Whether the button with this id is visible and nothing covers it.</summary>
    protected bool CanPress(string id) => FindButton(id) != null;

    /// <summary>All visible texts, each on its own line.</summary>
    protected string Texts => string.Join('\n', Theatre.FindAll<Label>().Select(static label => label.Text));

    /// <summary>
    /// Moves the clock forward and runs two steps. It waits for all replies first, because they would time out and the
    /// connection would be lost.
    /// </summary>
    protected void AdvanceClock(TimeSpan time)
    {
        if (_servers != null) Until(static () => Requests.AreAnswered);
        _passed += time;
        Theatre.Step(2);
    }

    /// <summary>Changes the player on the server, as a request does, and notifies the client.</summary>
    private protected void Change(Action<Player> change)
    {
        change(Player);
        Ask(static () => TavrikClientGlobal.Sender.SendHeartBeat(new()));
    }

    /// <summary>Sends a request and waits for the reply. It tries again if the game's own requests keep the channel busy.</summary>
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

    /// <summary>Breaks the game's connection, like a bad network. The game reconnects automatically.</summary>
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
