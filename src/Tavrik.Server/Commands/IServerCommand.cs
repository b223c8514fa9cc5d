namespace Tavrik.Server;

/// <summary>
/// A command of the login server or the game server. <see cref="ServerCommands"/> finds all implementations, so they
/// needn't be registered.
/// </summary>
interface IServerCommand
{
    ServerContext Context { get; set; }
}
