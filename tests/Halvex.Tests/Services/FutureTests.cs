/*
 * Checks the callback contract of the futures: one outcome per future, late listeners, queued
 * delivery and refused casts. Listen attaches the three kinds of callback and writes what they
 * receive to _heard, so one list shows both content and order. Queued callbacks run when a test
 * calls Device.Queue.Update, which makes the test's own thread the main thread.
 */
namespace Halvex.Tests.Services;

public class FutureTests : StaticStateTest
{
    readonly List<string> _heard = [];

    void Listen(IFuture<string> future, string name = "") => future
        .OnResult(r => _heard.Add($"{name}result {r}"))
        .OnError(e => _heard.Add($"{name}error {e.StatusCode}"))
        .OnProgress(p => _heard.Add($"{name}progress {p}"));

    [Fact]
    public void FirstOutcomeWinsForEarlyAndLateListeners()
    {
        var future = new Future<string>();
        Listen(future, "early ");
        future.SetProgress(1);
        future.SetResult("a");
        // The result "a" has settled the future, so this error, the result "b" and the progress 2
        // are dropped without an exception. The late listener then hears the result but no replay
        // of progress 1.
        future.SetError(StatusCodes.TimeOut, null, null);
        future.SetResult("b");
        future.SetProgress(2);
        Listen(future, "late ");

        Assert.Equal(["early progress 1", "early result a", "late result a"], _heard);
    }

    [Fact]
    public void SettledFuturesAnswerAtOnce()
    {
        Listen(new ResultFuture<string>("a"));
        Listen(new ErrorFuture<string>(StatusCodes.TimeOut));
        // An empty future has no outcome to report, so it adds nothing to the expected list.
        Listen(EmptyFuture<string>.Empty);
        ((IFuture)new ResultFuture<int>(5)).OnResult(r => _heard.Add($"untyped {r}"));

        Assert.Equal(["result a", "error TimeOut", "untyped 5"], _heard);
    }

    [Fact]
    public void CallbackThatThrowsTakesNoneAlong()
    {
        var future = new Future<string>();
        future.OnResult(_ => throw new InvalidOperationException("broken"));
        Listen(future);
        future.SetResult("a");

        Assert.Equal(["result a"], _heard);
        // The exception goes to the device's log and does not leave SetResult, so the listener
        // registered after the broken callback still hears the result.
        Assert.Equal(["broken"], Device.Errors);
    }

    [Fact]
    public void QueuedCallbacksWaitForTheMainThread()
    {
        var future = new Future<string>();
        Listen(future);
        future.SetError("Custom", "message", null, queued: true);
        Assert.Empty(_heard);

        Device.Queue.Update();
        Assert.Equal(["error Custom"], _heard);
    }

    [Fact]
    public void NoCallbackIsLostToACompleterOnAnotherThread()
    {
        var futures = Enumerable.Range(0, 5000).Select(_ => new Future<string>()).ToArray();
        // The barrier releases both threads together for each future, so that registration and
        // completion collide as closely as possible. Both must walk the same array, because a
        // thread with an extra round would wait forever.
        using var together = new Barrier(2);
        var completer = new Thread(() => InStep(future => future.SetResult("a", queued: true)));
        completer.Start();
        var count = 0;
        // The plain += needs no lock as long as callbacks stay on the test's thread; queued: true
        // keeps them off the completer's. Each "a" adds 1, so the sum equals the number of
        // futures.
        InStep(future => future.OnResult(result => count += result.Length));
        completer.Join();
        Device.Queue.Update();

        Assert.Empty(Device.Errors);
        Assert.Equal(futures.Length, count);

        void InStep(Action<Future<string>> action)
        {
            foreach (var future in futures)
            {
                together.SignalAndWait();
                action(future);
            }
        }
    }

    [Fact]
    public void WrappedFutureRefusesAnotherType()
    {
        var errors = new List<string>();
        // The string passes, while 5 and null both end as InvalidCast, although a string variable
        // could hold null.
        foreach (var result in new object?[] { "a", 5, null })
        {
            var future = new WrappedFuture<string>(new ResultFuture<object?>(result));
            future.OnError(e => errors.Add(e.ToString())).OnResult(_heard.Add);
        }

        Assert.Equal(["a"], _heard);
        Assert.Equal([
            "Status:InvalidCast Message:Can not cast Int32 to String. Location:",
            "Status:InvalidCast Message:Can not cast null to String. Location:"], errors);
    }
}
