using Halvex.NodeQuery;

namespace Halvex.Networking;

/// <summary>
/// Answers one type of request. Exceptions are turned into an <see cref="ErrorResult"/>, so that the client always gets
/// a reply. Several sessions can use the same command at the same time.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.ConcurrentSecure)]
public abstract partial class NetworkCommand : Object, IInfoNode
{
    /// <summary>Whether replies contain the text of unexpected exceptions.</summary>
    public static bool ReturnExceptionMessage { get; set; }

    public static bool OperationLog_SingleQuote { get; set; } = true;

    int _counter;
    int _errorCounter;

    /// <summary>How often the command was called.</summary>
    public int Counter => _counter;

    /// <summary>How often the command has failed.</summary>
    public int ErrorCounter => _errorCounter;

    /// <summary>The key of the command's description in the data store.</summary>
    public abstract string Key { get; }

    public virtual string? Path => null;
    public virtual string Description => DataStorage.GetObject<TypeInfoDescriptor>(Key)?.Description ?? "";

    /// <summary>Whether the command can be used before the login.</summary>
    public virtual bool IsPublicCommand => false;

    /// <summary>Whether only other servers can use the command.</summary>
    public virtual bool IsNetworkGroupCommand => false;

    /// <summary>The claim that the user needs, or null if all logged-in users can use the command.</summary>
    public virtual string? Claim => null;

    public virtual string? Method => null;

    /// <summary>The level in the operation log, or -1 if the command isn't logged there.</summary>
    public virtual int OperationLogLevel => -1;
    public virtual string? OperationLogCategory => null;

    /// <summary>Whether the command returns a future.</summary>
    public abstract bool IsAsync { get; }
    public abstract Type RequestType { get; }

    /// <summary>The type of the reply, or null if no reply is expected.</summary>
    public abstract Type? ResultType { get; }

    public override string? GetName() => RequestType?.FullName ?? Key;

    public virtual void WriteInfo(INodeWriter writer)
    {
        var icon = IsPublicCommand ? "*CoreIcon|Login" : string.IsNullOrEmpty(Claim) ? "*CoreIcon|Command" : "*CoreIcon|Role";
        writer.WriteInfo("NetworkCommand", Name, GetType().Name, $"Counter:{_counter}", icon: icon);
    }

    protected virtual void OnPreExecute(NetworkSession session, INetworkInfo requestInfo) { }
    protected virtual void OnPostExecute(NetworkSession session, INetworkInfo requestInfo, object result) { }
    protected virtual void OnError(NetworkSession session, INetworkInfo requestInfo, ErrorResult error) { }

    protected virtual object? Execute(NetworkSession session, INetworkInfo requestInfo) => throw new NotImplementedException();

    protected virtual object? ExecuteTarget<TTarget>(NetworkSession session, INetworkInfo requestInfo, TTarget target) =>
        Execute(session, requestInfo);

    private protected static string RequestKey<TRequest>() => ObjectType.GetTypeInfo(typeof(TRequest))?.Key ?? typeof(TRequest).FullName!;
}
