using System.Collections.Concurrent;

namespace Tavrik.Server;

/// <summary>
/// Runs slow calculations on another thread, one after the other, so that they don't block the game. Requests that wait
/// for them are answered in the next step. The newest calculation comes first. Otherwise, 1,000 wrong passwords would
/// keep everyone else waiting for a minute.
/// </summary>
sealed class BackgroundWork
{
    readonly ActionQueue _finished = new();
    readonly ConcurrentStack<Action> _waiting = new();
    Task _last = Task.CompletedTask;

    /// <param name="work">Runs on another thread, so it must not use the state of the game.</param>
    /// <param name="then">Runs on the game's thread and creates the reply, like a command.</param>
    public IFuture<TReply> Do<T, TReply>(Func<T> work, Func<T, TReply> then)
    {
        var reply = new Future<TReply>();
        _waiting.Push(() =>
        {
            // If the work fails, the task keeps the exception and throws it below, where the request is answered.
            var result = new Task<T>(work);
            result.RunSynchronously();
            _finished.QueueAction(() => Answer(reply, () => then(result.GetAwaiter().GetResult())));
        });
        _last = _last.ContinueWith(_ =>
        {
            if (_waiting.TryPop(out var newest)) newest();
        }, TaskScheduler.Default);
        return reply;
    }

    public void Update() => _finished.Update();

    static void Answer<TReply>(Future<TReply> reply, Func<TReply> answer)
    {
        TReply result;
        try
        {
            result = answer();
        }
        catch (ExecuteException e)
        {
            reply.SetError(new ErrorResult(e.StatusCode));
            return;
        }
        catch (Exception e)
        {
            e.LogError();
            reply.SetError(new ErrorResult(StatusCodes.ServerInternalError));
            return;
        }
        reply.SetResult(result);
    }
}
