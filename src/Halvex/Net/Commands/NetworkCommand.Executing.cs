namespace Halvex.Networking;

partial class NetworkCommand
{
    /// <summary>
    /// Executes the command and returns the reply: a message, a future, an <see cref="ErrorResult"/>, or null if no
    /// reply is expected.
    /// </summary>
    public object? ExecuteCommand(NetworkSession session, INetworkInfo requestInfo) =>
        Run(session, requestInfo, () => Execute(session, requestInfo));

    /// <summary>Executes the command for a target that the caller has already looked up.</summary>
    public object? ExecuteCommandTarget<TTarget>(NetworkSession session, INetworkInfo requestInfo, TTarget target) =>
        Run(session, requestInfo, () => ExecuteTarget(session, requestInfo, target));

    object? Run(NetworkSession session, INetworkInfo requestInfo, Func<object?> execute)
    {
        Interlocked.Increment(ref _counter);
        // The type must match exactly, because a derived type is another request.
        if (requestInfo.Body?.GetType() != RequestType) return HandleUnknownRequest(session, requestInfo);
        try
        {
            if (CheckAuthentication(session, requestInfo) is { } refusal) return HandleErrorResult(session, requestInfo, refusal);
            OnPreExecute(session, requestInfo);
            var result = execute();
            if (result == null) return ResultType == null ? null : HandleServerNoResponse(session, requestInfo);
            if (result is IFuture future) ReplyWhenDone(session, requestInfo, future);
            else Succeed(session, requestInfo, result);
            return result;
        }
        catch (ExecuteException e)
        {
            return HandleExecuteException(session, requestInfo, e);
        }
        catch (CommandNotImplementedException)
        {
            return HandleCommandNotImplementedException(session, requestInfo);
        }
        catch (Exception e)
        {
            return HandleException(session, requestInfo, e);
        }
    }

    // Whether an asynchronous command has succeeded is only known when its future completes.
    void ReplyWhenDone(NetworkSession session, INetworkInfo requestInfo, IFuture future) => future
        .OnResult(result => Succeed(session, requestInfo, result!))
        .OnError(error => HandleErrorResult(session, requestInfo, error));

    void Succeed(NetworkSession session, INetworkInfo requestInfo, object result)
    {
        OnPostExecute(session, requestInfo, result);
        if (OperationLogLevel >= 0) AddOperationLog(session, requestInfo.Body, true, OperationLogLevel, OperationLogCategory);
    }

    /// <summary>Returns the reason why the session can't use the command, or null if it can.</summary>
    public ErrorResult? CheckAuthentication(NetworkSession session, INetworkInfo requestInfo)
    {
        ArgumentNullException.ThrowIfNull(session);
        var isGroup = session.User == NetworkGroupUser.Default;
        if (IsNetworkGroupCommand && !isGroup)
            return Error(nameof(StatusCodes.NetworkGroupUserOnly), $"{session.RemoteEndPoint.Address} is not in network group.");
        if (isGroup) return null;
        if (!IsPublicCommand && session.User == null) return Error(nameof(StatusCodes.NotLoggedIn));
        return Claim == null || session.User?.Claims.Contains(Claim) == true ? null : Error(nameof(StatusCodes.NoPermission));
    }

    protected virtual bool AddOperationLog(NetworkSession session, object? requestObj, bool success, int level, string? category)
    {
        if (requestObj == null || session.User == NetworkGroupUser.Default) return false;
        Environment.Device.AddOperationLog(level, category, session.User?.UserId, session.RemoteEndPoint.ToString(), requestObj, success);
        return true;
    }
}
