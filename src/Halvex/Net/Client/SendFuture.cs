namespace Halvex.Networking;

/// <summary>A request that waits for its reply, whatever type that has.</summary>
interface ISendFuture
{
    object Request { get; }
    TimeSpan Age { get; }
    void SetSendResult(object? result);
    void SetSendError(ErrorResult error);
}

sealed class SendFuture<T>(object request) : ISendFuture
{
    readonly DateTime _sendTime = LocalTime.UtcNow;

    public Future<T> Reply { get; } = new();
    public object Request { get; } = request;

    /// <summary>How long it has waited. When the clock was set back it counts as old, so that it never waits for ever.</summary>
    public TimeSpan Age => (LocalTime.UtcNow - _sendTime).Duration();

    public void SetSendResult(object? result)
    {
        if (result is T reply) Reply.SetResult(reply);
        else Reply.SetError(new ErrorResult(StatusCodes.InvalidCast));
    }

    public void SetSendError(ErrorResult error) => Reply.SetError(error);
}
