using Halvex.NodeQuery;

namespace Halvex.Networking;

/// <summary>
/// Answers one kind of request for any session. Whatever goes wrong becomes an <see cref="ErrorResult"/>, so that
/// there is always a reply. One command may run for several sessions at once.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.ConcurrentSecure)]
public abstract partial class NetworkCommand : Object, IInfoNode
{
    /// <summary>Whether callers are told what an unexpected exception says.</summary>
    public static bool ReturnExceptionMessage { get; set; }

    public static bool OperationLog_SingleQuote { get; set; } = true;

    int _counter;
    int _errorCounter;

    /// <summary>How often it has begun.</summary>
    public int Counter => _counter;

    /// <summary>How often it has ended in an error.</summary>
    public int ErrorCounter => _errorCounter;

    /// <summary>Under which the data store describes it.</summary>
    public abstract string Key { get; }

    public virtual string? Path => null;
    public virtual string Description => DataStorage.GetObject<TypeInfoDescriptor>(Key)?.Description ?? "";

    /// <summary>Whether it answers before the login.</summary>
    public virtual bool IsPublicCommand => false;

    /// <summary>Whether only other servers may call it.</summary>
    public virtual bool IsNetworkGroupCommand => false;

    /// <summary>The right that it asks for; none for everybody who is logged in.</summary>
    public virtual string? Claim => null;

    public virtual string? Method => null;

    /// <summary>How important it is to the operation log; -1 keeps it out.</summary>
    public virtual int OperationLogLevel => -1;
    public virtual string? OperationLogCategory => null;

    /// <summary>Whether the result is a future.</summary>
    public abstract bool IsAsync { get; }
    public abstract Type RequestType { get; }

    /// <summary>None when nobody expects a reply.</summary>
    public abstract Type? ResultType { get; }

    public override string? GetName() => RequestType?.FullName ?? Key;

    public virtual void WriteInfo(INodeWriter writer)
    {
        var icon = IsPublicCommand ? "*CoreIcon|Login" : string.IsNullOrEmpty(Claim) ? "*CoreIcon|Command" : "*CoreIcon|Role";
        writer.WriteInfo("NetworkCommand", Name, GetType().Name, FormattableString.Invariant($"Counter:{_counter}"), icon: icon);
    }

    protected virtual void OnPreExecute(NetworkSession session, INetworkInfo requestInfo) { }
    protected virtual void OnPostExecute(NetworkSession session, INetworkInfo requestInfo, object result) { }
    protected virtual void OnError(NetworkSession session, INetworkInfo requestInfo, ErrorResult error) { }

    protected virtual object? Execute(NetworkSession session, INetworkInfo requestInfo) => throw new NotImplementedException();

    protected virtual object? ExecuteTarget<TTarget>(NetworkSession session, INetworkInfo requestInfo, TTarget target) =>
        Execute(session, requestInfo);

    private protected static string RequestKey<TRequest>() => ObjectType.GetTypeInfo(typeof(TRequest))?.Key ?? typeof(TRequest).FullName!;
}
