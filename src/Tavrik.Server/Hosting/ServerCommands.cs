namespace Tavrik.Server;

/// <summary>
/// All commands of one protocol: every class in this assembly that implements <see cref="IServerCommand"/> for one of its requests.
/// </summary>
sealed class ServerCommands : NetworkCommandFamily
{
    readonly Dictionary<Type, NetworkCommand> _byRequest = [];

    /// <param name="protocol">The namespace of the protocol's messages.</param>
    public ServerCommands(string protocol, ServerContext context) : base(protocol)
    {
        foreach (var type in typeof(ServerCommands).Assembly.GetTypes())
        {
            if (type.IsAbstract || !type.IsAssignableTo(typeof(IServerCommand))) continue;
            var command = (NetworkCommand)Activator.CreateInstance(type)!;
            if (command.RequestType.Namespace != protocol) continue;
            ((IServerCommand)command).Context = context;
            _byRequest.Add(command.RequestType, command);
            RegisterCommand(command);
        }
    }

    /// <summary>Returns the command for a request, or null if there is none.</summary>
    public NetworkCommand? Find(object? request) => request == null ? null : _byRequest.GetValueOrDefault(request.GetType());
}
