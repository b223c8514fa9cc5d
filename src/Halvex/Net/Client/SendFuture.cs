namespace Halvex.Networking;

/// <summary>A pending request, independent of the type of its reply.</summary>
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

    /// <summary>
    /// How long the request has been waiting. The value is never negative, so that the request times out even if the
    /// clock was set back.
    /// </summary>
    public TimeSpan Age => (LocalTime.UtcNow - SendTime).Duration();

    public void SetSendResult(object? result)
    {
        if (result is T reply) Reply.SetResult(reply);
        else Reply.SetError(new ErrorResult(StatusCodes.InvalidCast));
    }

    public void SetSendError(ErrorResult error) => Reply.SetError(error);
}
