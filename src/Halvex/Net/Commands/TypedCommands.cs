/*
 * Turns the untyped calls of a command into typed ones. The sealed overrides cast the body of the
 * message to the request type and pass it to a virtual overload, which a concrete command
 * overrides. Calls with a target go to ExecuteTarget, which drops the target and ends in Execute
 * unless it is overridden too. The three bases differ in what comes back: null, the reply itself,
 * or a future for it.
 */
namespace Halvex.Networking;

/// <summary>A command for requests without a reply.</summary>
public abstract class NetworkCommand<TRequest> : NetworkCommand where TRequest : class
{
    public override string Key => RequestKey<TRequest>();
    public override bool IsAsync => false;
    public override Type RequestType => typeof(TRequest);
    public override Type? ResultType => null;

    protected sealed override object? Execute(NetworkSession session, INetworkInfo requestInfo)
    {
        // The cast selects the typed overload. A null body stays null, so commands must expect a
        // null request, while a body of another type throws InvalidCastException.
        Execute(session, requestInfo, (TRequest?)requestInfo.Body);
        return null;
    }

    protected sealed override object? ExecuteTarget<TTarget>(NetworkSession session, INetworkInfo requestInfo, TTarget target)
    {
        ExecuteTarget(session, requestInfo, target, (TRequest?)requestInfo.Body);
        return null;
    }

    /// <summary>
    /// Virtual rather than abstract, so that a command can override only ExecuteTarget. If it
    /// overrides neither, the first call throws.
    /// </summary>
    protected virtual void Execute(NetworkSession session, INetworkInfo requestInfo, TRequest? request) =>
        throw new NotImplementedException();

    protected virtual void ExecuteTarget<TTarget>(NetworkSession session, INetworkInfo requestInfo, TTarget target, TRequest? request) =>
        Execute(session, requestInfo, request);
}

/// <summary>A command that replies immediately.</summary>
public abstract class NetworkCommand<TRequest, TResult> : NetworkCommand where TRequest : class where TResult : class
{
    public override string Key => RequestKey<TRequest>();
    public override bool IsAsync => false;
    public override Type RequestType => typeof(TRequest);
    public override Type? ResultType => typeof(TResult);

    protected sealed override object? Execute(NetworkSession session, INetworkInfo requestInfo) =>
        Execute(session, requestInfo, (TRequest?)requestInfo.Body);

    protected sealed override object? ExecuteTarget<TTarget>(NetworkSession session, INetworkInfo requestInfo, TTarget target) =>
        ExecuteTarget(session, requestInfo, target, (TRequest?)requestInfo.Body);

    protected virtual TResult? Execute(NetworkSession session, INetworkInfo requestInfo, TRequest? request) =>
        throw new NotImplementedException();

    /// <summary>
    /// Override this only if the reply depends on the target.
    /// </summary>
    protected virtual TResult? ExecuteTarget<TTarget>(
        NetworkSession session, INetworkInfo requestInfo, TTarget target, TRequest? request) => Execute(session, requestInfo, request);
}

/// <summary>A command that replies later, with a future.</summary>
public abstract class FutureNetworkCommand<TRequest, TResult> : NetworkCommand where TRequest : class where TResult : class
{
    public override string Key => RequestKey<TRequest>();
    /// <summary>
    /// Tells the caller that the returned object is a future, not the reply, although ResultType
    /// still names the type of the reply.
    /// </summary>
    public override bool IsAsync => true;
    public override Type RequestType => typeof(TRequest);
    public override Type? ResultType => typeof(TResult);

    protected sealed override object? Execute(NetworkSession session, INetworkInfo requestInfo) =>
        Execute(session, requestInfo, (TRequest?)requestInfo.Body);

    protected sealed override object? ExecuteTarget<TTarget>(NetworkSession session, INetworkInfo requestInfo, TTarget target) =>
        ExecuteTarget(session, requestInfo, target, (TRequest?)requestInfo.Body);

    /// <summary>
    /// The future passes through the sealed overrides unchanged, and nothing here waits for it.
    /// </summary>
    protected virtual IFuture<TResult>? Execute(NetworkSession session, INetworkInfo requestInfo, TRequest? request) =>
        throw new NotImplementedException();

    protected virtual IFuture<TResult>? ExecuteTarget<TTarget>(
        NetworkSession session, INetworkInfo requestInfo, TTarget target, TRequest? request) => Execute(session, requestInfo, request);
}
