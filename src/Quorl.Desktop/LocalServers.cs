using Halvex;
using Halvex.Extensions.Engine;
using Stage;
using Tavrik;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Helpers;
using Tavrik.Server;

namespace Quorl.Desktop;

/// <summary>The servers that the program hosts for its player, or for games beside it.</summary>
static class LocalServers
{
    /// <summary>Starts them, to be at work in each step of the game. Null and a message if the player's data can't be used.</summary>
    /// <param name="folder">Null keeps everything in memory.</param>
    public static GameServers? Start(string? folder, bool isDeveloper, out string complaint, int port = 0)
    {
        complaint = "";
        try
        {
            var servers = new GameServers(new() { Folder = folder, Port = port, Developer = isDeveloper });
            if (servers.DamagedFile is { } file) Console.Error.WriteLine(InternalLocalization.GetDataSetAside(file));
            return servers;
        }
        catch (StorageException e)
        {
            complaint = e.Problem == StorageProblems.InUse
                ? "The game is running already." : $"{folder} was written by a newer version of the game. Please start that one.";
            return null;
        }
    }

    /// <summary>Lets the servers work with the game, and tells the player if his data was damaged.</summary>
    public static void WorkIn(Theatre theatre, GameServers servers)
    {
        theatre.Stepped += servers.Update;
        if (servers.DamagedFile is not { } file) return;
        IDisposable? listener = null;
        listener = Rexes.MainSceneEntered.AddActionListener(() =>
        {
            listener!.Dispose();
            Halvex.Vuz.Mapping.VuzMapper.Global.Handle(new OkDialogVo { Message = InternalLocalization.GetDataSetAside(file) });
        });
    }

    /// <summary>Runs the servers alone, until the program is told to end.</summary>
    public static int Run(int port, bool isDeveloper)
    {
        using var end = new CancellationTokenSource();
        Console.CancelKeyPress += (_, e) =>
        {
            e.Cancel = true;
            end.Cancel();
        };
        AppDomain.CurrentDomain.ProcessExit += (_, _) => end.Cancel();
        GameContent.LoadSources(Folders.Content, "en_us");
        using var servers = Start(Folders.Data, isDeveloper, out var complaint, port);
        if (servers == null)
        {
            Console.Error.WriteLine(complaint);
            return 1;
        }
        Console.WriteLine($"./play --server {servers.EndPoint} logs in here.");
        while (!end.IsCancellationRequested)
        {
            servers.Update();
            Thread.Sleep(1);
        }
        return 0;
    }
}
