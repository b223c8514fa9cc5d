using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using Halvex.Extensions.Engine;
using Halvex.Json;
using Stage;
using Tavrik;
using Tavrik.Data;
using Tavrik.Helpers;
using Tavrik.LoginModel;
using Tavrik.Server;
using Tavrik.SubSystems;

namespace Quorl.Desktop;

/// <summary>The login server and the game server that the program runs for its own player, or for other games on this machine.</summary>
static class LocalServers
{
    // Whether the player has logged in on this machine. All preferences contain this, because some of them may be lost
    // together with the saved game.
    const string HasSave = "HasSave";

    static GameServers? _servers;

    /// <summary>
    /// Returns the address where the player logs in. The first call starts the servers, which then work in each step of the game.
    /// </summary>
    /// <param name="folder">The folder for the servers' data, or null to keep everything in memory.</param>
    public static IPEndPoint StartOnce(Theatre theatre, string? folder, bool isDeveloper)
    {
        if (_servers != null) return _servers.EndPoint;
        _servers = OpenSave(theatre, folder, isDeveloper);
        theatre.Stepped += _servers.Update;
        if (folder == null) return _servers.EndPoint;
        theatre.Stepped += new NeighbourProcess(_servers.NeighbourBattles).Update;
        Rexes.GameLoggedIn.AddActionListener(() => SetHasSave(theatre, 1));
        if (IsPlayerLost(theatre, _servers))
            throw new LostSaveException(folder, () => BeginAnew(theatre, () => _servers.RemoveAccount(AppPrefs.Account)));
        return _servers.EndPoint;
    }

    public static void Stop() => _servers?.Dispose();

    /// <summary>Runs only the servers, until the program is asked to end.</summary>
    public static int Run(Options options)
    {
        var end = new CancellationTokenSource();
        Console.CancelKeyPress += (_, e) =>
        {
            e.Cancel = true;
            end.Cancel();
        };
        AppDomain.CurrentDomain.ProcessExit += (_, _) => end.Cancel();
        Halvex.Environment.InitializeDevice(new ConsoleDevice());
        GameContent.LoadSources(Folders.Content, "en_us");
        using var servers = Start(options);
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

    static GameServers Start(Options options)
    {
        // Without this check, games would only report an error after their downloads.
        if (options.Resources is { } resources && !File.Exists(Path.Combine(resources, GameContent.Tables)))
            throw new InvalidDataException($"{resources} contains no packed content. `tools/content pack FOLDER` creates it.");
        try
        {
            return new(new()
            {
                Folder = Folders.Data, Port = options.Serve!.Value, Developer = options.IsDeveloper, ResourceFolder = options.Resources,
                PromptBeforeDownloads = options.AsksBeforeDownloads, Versions = ReadVersions(options.Versions),
            });
        }
        catch (SocketException e)
        {
            throw new IOException($"The servers can't use port {options.Serve}: {e.Message}", e);
        }
    }

    static LoginServerConfig? ReadVersions(string? file)
    {
        if (file == null) return null;
        try
        {
            return LoginServerConfig.Formatter.Read(JsonDataReader.Create(File.ReadAllText(file)));
        }
        // JSON with half of a surrogate pair throws an InvalidOperationException.
        catch (Exception e) when (e is JsonException or FormatException or InvalidCastException or InvalidOperationException
            or OverflowException)
        {
            throw new InvalidDataException($"{file} can't be read: {e.Message}", e);
        }
    }

    static GameServers OpenSave(Theatre theatre, string? folder, bool isDeveloper) =>
        UseSave(theatre, folder, () => new GameServers(new() { Folder = folder, Developer = isDeveloper }));

    /// <summary>If the saved game can't be used, throws an exception with a text for the player.</summary>
    static T UseSave<T>(Theatre theatre, string? folder, Func<T> use)
    {
        try
        {
            return use();
        }
        catch (StorageException e)
        {
            // Otherwise, this program would overwrite the login data that the running game has stored in the meantime.
            if (e.Problem == StorageProblems.InUse) theatre.DetachPreferences();
            throw e.Problem switch
            {
                StorageProblems.InUse => new IOException(InternalLocalization.Save_InUse, e),
                StorageProblems.Newer => new IOException(InternalLocalization.GetNewerSave(folder!), e),
                StorageProblems.Damaged => new LostSaveException(folder!, () => BeginAnew(theatre, () => SetAside(theatre, folder!))),
                _ => new IOException(InternalLocalization.GetNotWritable(folder!), e),
            };
        }
    }

    // The player may have started the game twice and begun anew in the other window.
    static void SetAside(Theatre theatre, string folder) => UseSave(theatre, folder, () =>
    {
        GameServers.SetAside(folder);
        return true;
    });

    /// <summary>Whether the player has played on this machine, but can't log in any more.</summary>
    static bool IsPlayerLost(Theatre theatre, GameServers servers)
    {
        var isFirstStart = AllPreferences(theatre).All(file => file.GetInt(HasSave) == 0) && !servers.HasAccounts;
        if (isFirstStart || IsKnown()) return false;
        // A single wrong letter in the login data is enough, but the backup may have the right one.
        var language = LocalizationManager.Language;
        var undo = theatre.Preferences.Restore() + theatre.Secrets.Restore();
        LocalizationManager.Language = language;
        if (IsKnown()) return false;
        // The player may be able to repair the old login data, but not after it has been overwritten.
        undo();
        return true;

        bool IsKnown() => servers.CanLogIn(AppPrefs.Account, AppPrefs.MachineCode);
    }

    static Preferences[] AllPreferences(Theatre theatre) => [theatre.Preferences, theatre.Secrets, theatre.Backup];

    static void SetHasSave(Theatre theatre, int value)
    {
        foreach (var file in AllPreferences(theatre)) file.Set(HasSave, value);
    }

    static void BeginAnew(Theatre theatre, Action giveUpSave)
    {
        giveUpSave();
        SetHasSave(theatre, 0);
        theatre.Scenes.Load(AppSubSystem.BeginScene);
    }
}
