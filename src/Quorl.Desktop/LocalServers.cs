using System.Net;
using System.Net.Sockets;
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Helpers;
using Tavrik.Server;

namespace Quorl.Desktop;

/// <summary>The login server and the game server that the program runs for its own player, or for other games on this machine.</summary>
static class LocalServers
{
    static GameServers? _servers;

    /// <summary>
    /// Returns the address where the player logs in. The first call starts the servers, which then work in each step of the game.
    /// </summary>
    /// <param name="folder">The folder for the servers' data, or null to keep everything in memory.</param>
    public static IPEndPoint StartOnce(Theatre theatre, string? folder, bool isDeveloper)
    {
        if (_servers is not null) return _servers.EndPoint;
        _servers = Start(folder, isDeveloper);
        theatre.Stepped += _servers.Update;
        if (folder is not null) theatre.Stepped += new NeighbourProcess(_servers.NeighbourBattles).Update;
        if (_servers.DamagedFile is { } file) WarnAboutDamage(file);
        return _servers.EndPoint;
    }

    public static void Stop() => _servers?.Dispose();

    /// <summary>Runs only the servers, until the program is asked to end.</summary>
    public static int Run(int port, bool isDeveloper)
    {
        var end = new CancellationTokenSource();
        Console.CancelKeyPress += (_, e) =>
        {
            e.Cancel = true;
            end.Cancel();
        };
        AppDomain.CurrentDomain.ProcessExit += (_, _) => end.Cancel();
        GameContent.LoadSources(Folders.Content, "en_us");
        using var servers = Start(Folders.CreateData(), isDeveloper, port);
        if (servers.DamagedFile is { } file) Console.Error.WriteLine(InternalLocalization.GetDataSetAside(file));
        Console.WriteLine($"./play --server {servers.EndPoint} logs in here.");
        var neighbours = new NeighbourProcess(servers.NeighbourBattles);
        while (!end.IsCancellationRequested)
        {
            servers.Update();
            neighbours.Update();
            Thread.Sleep(1);
        }
        return 0;
    }

    static GameServers Start(string? folder, bool isDeveloper, int port = 0)
    {
        try
        {
            return new(new() { Folder = folder, Port = port, Developer = isDeveloper });
        }
        catch (StorageException e)
        {
            throw new IOException(e.Problem == StorageProblems.InUse
                ? "The game is running already." : $"{folder} was written by a newer version of the game. Please start that one.", e);
        }
        catch (SocketException e)
        {
            throw new IOException($"The servers can't use port {port}: {e.Message}", e);
        }
    }

    static void WarnAboutDamage(string file)
    {
        IDisposable? listener = null;
        listener = Rexes.MainSceneEntered.AddActionListener(() =>
        {
            listener!.Dispose();
            VuzMapper.Global.Handle(new OkDialogVo { Message = InternalLocalization.GetDataSetAside(file) });
        });
    }
}
