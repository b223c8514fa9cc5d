/*
 * Tells TCP from UDP. An unset value is Tcp, 0.
 */
namespace Halvex.Networking;

public enum SocketTypes { Tcp, Udp }
