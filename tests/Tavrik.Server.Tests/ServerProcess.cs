using System.Diagnostics;
using System.Net;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

/// <summary>Servers in their own process, which can be killed at any moment. The process runs this test assembly.</summary>
sealed class ServerProcess : IDisposable
{
    readonly Process _process;

    public ServerProcess(string folder)
    {
        _process = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(ServerProcess).Assembly.Location, folder]) { RedirectStandardOutput = true })!;
        EndPoint = new(IPAddress.Loopback, int.Parse(_process.StandardOutput.ReadLine()!));
    }

    public IPEndPoint EndPoint { get; }

    /// <summary>Ends the process immediately, without letting it finish anything.</summary>
    public void Kill()
    {
        _process.Kill();
        _process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        _process.Dispose();
    }

    public static void Main(string[] args)
    {
        Content.LoadWorld();
        using var servers = new GameServers(new() { Folder = args[0] });
        Console.WriteLine(servers.EndPoint.Port);
        while (true)
        {
            servers.Update();
            Thread.Yield();
        }
    }
}
