namespace Halvex.Networking;

/// <summary>The ways over which a transport may talk.</summary>
public enum SocketTypes { Tcp, Udp }
