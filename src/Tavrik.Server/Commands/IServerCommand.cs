namespace Tavrik.Server;

/// <summary>A command of these servers. Every class that is one answers its request; nothing lists them.</summary>
interface IServerCommand
{
    World World { get; set; }
}
