namespace Tavrik.Server;

/// <summary>The commands that answer one protocol: all classes that are one for its messages.</summary>
sealed class ServerCommands : NetworkCommandFamily
{
    readonly Dictionary<Type, NetworkCommand> _byRequest = [];

    /// <param name="protocol">The namespace of the messages.</param>
    public ServerCommands(string protocol, World world) : base(protocol)
    {
        foreach (var type in typeof(ServerCommands).Assembly.GetTypes())
        {
            if (type.IsAbstract || !type.IsAssignableTo(typeof(IServerCommand))) continue;
            var command = (NetworkCommand)Activator.CreateInstance(type)!;
            if (command.RequestType.Namespace != protocol) continue;
            ((IServerCommand)command).World = world;
            _byRequest.Add(command.RequestType, command);
            RegisterCommand(command);
        }
    }

    /// <summary>None when the request has no answer.</summary>
    public NetworkCommand? Find(object? request) => request == null ? null : _byRequest.GetValueOrDefault(request.GetType());
}
