namespace Tavrik.Server;

/// <summary>
/// Runs slow calculations on another thread, one after the other, so that they don't block the game. Requests that wait
/// for them are answered in the next step. The newest calculation comes first. Otherwise, 1,000 wrong passwords would
/// keep everyone else waiting for a minute. If too many are waiting, the oldest one is refused.
/// </summary>
sealed class BackgroundWork
{
    sealed record Calculation(Action Run, Action Refuse);

    const int MaxWaiting = 100;

    readonly ActionQueue _finished = new();
    readonly List<Calculation> _waiting = [];
    Task _last = Task.CompletedTask;

    /// <param name="work">Runs on another thread, so it must not use the state of the game.</param>
    /// <param name="then">Runs on the game's thread and creates the reply, like a command.</param>
    public IFuture<TReply> Do<T, TReply>(Func<T> work, Func<T, TReply> then)
    {
        var reply = new Future<TReply>();
        Add(new(() =>
        {
            // If the work fails, the task keeps the exception and throws it below, where the request is answered.
            var result = new Task<T>(work);
            result.RunSynchronously();
            _finished.QueueAction(() => Answer(reply, () => then(result.GetAwaiter().GetResult())));
        }, () => _finished.QueueAction(() => reply.SetError(new ErrorResult(StatusCodes.ServiceUnavailable)))));
        _last = _last.ContinueWith(_ => TakeNewest()?.Run(), TaskScheduler.Default);
        return reply;
    }

    public void Update() => _finished.Update();

    void Add(Calculation calculation)
    {
        lock (_waiting)
        {
            _waiting.Add(calculation);
            if (_waiting.Count <= MaxWaiting) return;
            _waiting[0].Refuse();
            _waiting.RemoveAt(0);
        }
    }

    Calculation? TakeNewest()
    {
        lock (_waiting)
        {
            if (_waiting.Count == 0) return null;
            var newest = _waiting[^1];
            _waiting.RemoveAt(_waiting.Count - 1);
            return newest;
        }
    }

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
