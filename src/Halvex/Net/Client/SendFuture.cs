namespace Halvex.Networking;

/// <summary>A request that waits for its reply, whatever type that has.</summary>
interface ISendFuture
{
    object Request { get; }
    DateTime SendTime { get; }
    TimeSpan Age { get; }
    void SetSendResult(object? result);
    void SetSendError(ErrorResult error);
}

sealed class SendFuture<T>(object request) : ISendFuture
{
    public Future<T> Reply { get; } = new();
    public object Request { get; } = request;
    public DateTime SendTime { get; } = LocalTime.UtcNow;

    /// <summary>How long it has waited. When the clock was set back it counts as old, so that it never waits for ever.</summary>
    public TimeSpan Age => (LocalTime.UtcNow - SendTime).Duration();

    public void SetSendResult(object? result)
    {
        if (result is T reply) Reply.SetResult(reply);
        else Reply.SetError(new ErrorResult(StatusCodes.InvalidCast));
    }

    public void SetSendError(ErrorResult error) => Reply.SetError(error);
}
