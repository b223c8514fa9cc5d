namespace Tavrik.Server;

/// <summary>
/// Runs slow calculations on another thread, one after the other, so that they don't block the game. Requests that wait
/// for them are answered in the next step. Each client can only wait for one calculation at a time. Otherwise, a few
/// clients that guess passwords would keep everyone else waiting for minutes.
/// </summary>
sealed class BackgroundWork
{
    readonly ActionQueue _finished = new();
    readonly HashSet<NetworkSession> _waiting = [];
    Task _last = Task.CompletedTask;

    /// <param name="work">Runs on another thread, so it must not use the state of the game.</param>
    /// <param name="then">Runs on the game's thread and creates the reply, like a command.</param>
    /// <exception cref="ExecuteException">The client is still waiting for its previous calculation.</exception>
    public IFuture<TReply> Do<T, TReply>(NetworkSession client, Func<T> work, Func<T, TReply> then)
    {
        if (!_waiting.Add(client)) throw new ExecuteException(StatusCodes.ServiceUnavailable);
        var reply = new Future<TReply>();
        _last = _last.ContinueWith(_ =>
        {
            // If the work fails, the task keeps the exception and throws it below, where the request is answered.
            var result = new Task<T>(work);
            // Clients that have left no longer need a reply.
            if (client.Connected) result.RunSynchronously();
            _finished.QueueAction(() =>
            {
                _waiting.Remove(client);
                if (result.IsCompleted) Answer(reply, () => then(result.GetAwaiter().GetResult()));
            });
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
