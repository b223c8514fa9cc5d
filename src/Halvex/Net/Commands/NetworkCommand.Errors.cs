namespace Halvex.Networking;

// Turns each kind of failure into a reply and a log entry.
partial class NetworkCommand
{
    static ErrorResult Error(string code, string? message = null) => new(code, message ?? code, Environment.Location);

    protected ErrorResult HandleUnknownRequest(NetworkSession session, INetworkInfo requestInfo) =>
        new(StatusCodes.UnknownRequest, null, Environment.Location);

    protected ErrorResult HandleServerNoResponse(NetworkSession session, INetworkInfo requestInfo) =>
        HandleErrorResult(session, requestInfo, Error(nameof(StatusCodes.ServerNoResponse), "Result is empty."));

    protected ErrorResult HandleExecuteException(NetworkSession session, INetworkInfo requestInfo, ExecuteException e) =>
        HandleErrorResult(session, requestInfo, Error(e.StatusCode, e.Message), e);

    protected ErrorResult HandleCommandNotImplementedException(NetworkSession session, INetworkInfo requestInfo)
    {
        Logs.LogWarning($"Network command is not implemented : {GetType().FullName} ({GetType().Assembly.FullName})");
        return HandleErrorResult(session, requestInfo,
            Error(nameof(StatusCodes.ServerNotImplemented), "Network command is not implemented."));
    }

    protected ErrorResult HandleException(NetworkSession session, INetworkInfo requestInfo, Exception e)
    {
        e.LogError();
        const string Code = nameof(StatusCodes.ServerInternalError);
        return HandleErrorResult(session, requestInfo, Error(Code, ReturnExceptionMessage ? e.Message : Code), e);
    }

    protected ErrorResult HandleErrorResult(
        NetworkSession session, INetworkInfo requestInfo, ErrorResult error, Exception? exception = null)
    {
        Interlocked.Increment(ref _errorCounter);
        OnError(session, requestInfo, error);
        Logs.AddNetworkLog(LogMessageType.Warning, NetworkDirection.None, session?.SessionId, GetType().Name,
            exception ?? (object?)error.Message);
        if (OperationLogLevel >= 0 && session != null)
            AddOperationLog(session, requestInfo.Body, false, OperationLogLevel, OperationLogCategory);
        return error;
    }
}
