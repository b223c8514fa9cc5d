using Halvex;
using Halvex.EngineVuz;
using Halvex.Extensions.Engine;
using Halvex.Vuz;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;
using Stage;
using Stage.Hosting;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Server;
using Tavrik.SubSystems;

namespace Tavrik.Tests;

/// <summary>
/// The base class of tests with the whole game: the client on a stage without a window, and the real servers with a folder
/// of their own. The game is at its very start; call <see cref="LogIn"/> to get to the main screen. See the README.
/// </summary>
public abstract partial class GameTest : IVuzHost, IDisposable
{
    static readonly SourceResources _content = new(Content.Folder("content"));

    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("quorl-");
    ServerOptions _options;
    GameServers? _servers;

    protected GameTest(ServerOptions? options = null)
    {
        _options = (options ?? new()) with { Folder = Folder("server") };
        StartServers();
        StartGame();
    }

    /// <summary>
    /// Whether the player gets lessons. Most tests do without them, and then most parts of the game are unlocked from the start.
    /// </summary>
    protected virtual bool IsTaught => false;

    protected Theatre Theatre { get; private set; } = null!;

    /// <summary>The platform that the game runs on. It reports that there is no internet connection.</summary>
    protected MemoryPlatform Machine { get; private set; } = null!;

    protected GameServers Servers => _servers ?? throw new InvalidOperationException("The servers are stopped.");

    /// <summary>Called after the servers in each step, when the game can't have handled their answers yet.</summary>
    protected Action? Served { get; set; }

    /// <summary>The client's copy of the player's data.</summary>
    protected static ClientGameDataCache Client => TavrikClientGlobal.DataCache;

    /// <summary>The player on the server. Read this property again after each request, because the object may have been replaced.</summary>
    private protected Player Player => Servers.Context.Players.Get(Client.PlayerId);

    protected string Folder(string name) => Path.Combine(_folder.FullName, name);

    /// <summary>Starts the game as the program does. It finds the files that the previous game has left.</summary>
    protected void StartGame()
    {
        ProcessState.Reset();
        _log.Clear();
        Machine = new() { DataFolder = Folder("client"), IsOnline = false };
        Theatre = TestTheatre.Start(new() { Platform = Machine });
        Theatre.Stepped += () =>
        {
            _servers?.Update();
            Served?.Invoke();
        };
        VuzMapper.Global.Provide(_content);
        VuzMapper.Global.Provide<IShare>(new ClipboardShare());
        QuorlStartup.Initialize(Theatre, this);
        if (!IsTaught)
            EngineVuzApplication.IsDataLoaded.AsVuzListener().Where(static isLoaded => isLoaded).Subscribe(static _ => SkipLessons());
        GameScenes.AddTo(Theatre, () => new(System.Net.IPAddress.Loopback, _options.Port));
        Theatre.Scenes.Load(AppSubSystem.BeginScene);
    }

    static void SkipLessons()
    {
        QuorlGameConfig.Default!.EnableTutorial = false;
        Content.UnlockParts();
    }

    /// <summary>Ends the game in the same way as closing its window.</summary>
    protected void QuitGame()
    {
        Theatre.Quit();
        TavrikClientGlobal.GameClient?.Dispose();
    }

    /// <summary>Stops the servers, which closes all connections. Everything that they have confirmed is stored.</summary>
    protected void StopServers()
    {
        if (_servers == null) return;
        _servers.Dispose();
        _servers = null;
        // On a busy machine, the game notices this late. Until then, it would seem to be connected to the next servers.
        Until(static () => TavrikClientGlobal.GameClient?.IsConnected != true);
    }

    /// <summary>Starts the servers with the stored data, at the address that the game knows.</summary>
    protected void StartServers(Func<ServerOptions, ServerOptions>? change = null)
    {
        StopServers();
        _options = change?.Invoke(_options) ?? _options;
        _servers = new(_options) { Clock = () => Now };
        _options = _options with { Port = _servers.EndPoint.Port };
    }

    public virtual void Dispose()
    {
        QuitGame();
        StopServers();
        ProcessState.Reset();
        _folder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }
}
