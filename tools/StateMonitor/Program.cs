/*
 * Prints what games send to the loopback address. The main thread keeps updating the server, while
 * status messages go to standard error, so redirected output holds only entries.
 */
using System.Net;
using System.Net.Sockets;
using StateMonitoring;

const int Port = 44772;

var monitor = new MonitorServer(new(IPAddress.Loopback, Port), Console.Out)
{
    MaxLineLength = Console.IsOutputRedirected ? int.MaxValue : 1000,
};
try
{
    monitor.Start();
}
catch (SocketException e)
{
    Console.Error.WriteLine($"Port {Port} can't be used, perhaps by another monitor: {e.Message}");
    return 1;
}
Console.Error.WriteLine("Waiting for ./play --developer. Enter shows the whole state, Ctrl+C ends.");
// ReadLine blocks, so it must not run on the updating thread.
var input = new Thread(() =>
{
    while (Console.ReadLine() != null) monitor.RequestState();
});
input.IsBackground = true;
input.Start();
while (true)
{
    monitor.Update();
    Thread.Sleep(5);
}
