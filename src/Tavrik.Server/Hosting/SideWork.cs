namespace Tavrik.Server;

/// <summary>Work that would hold up the game runs beside it, one after the other; what follows from it waits for the next step.</summary>
sealed class SideWork
{
    readonly ActionQueue _finished = new();
    Task _last = Task.CompletedTask;

    /// <param name="work">Touches nothing that belongs to the game.</param>
    /// <param name="then">Answers the request, as a command would.</param>
    public IFuture<TReply> Do<T, TReply>(Func<T> work, Func<T, TReply> then)
    {
        var reply = new Future<TReply>();
        _last = _last.ContinueWith(_ =>
        {
            // A failure is thrown where the request is answered.
            var result = new Task<T>(work);
            result.RunSynchronously();
            _finished.QueueAction(() => Answer(reply, () => then(result.GetAwaiter().GetResult())));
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
