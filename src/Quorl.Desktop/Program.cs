using Halvex.Extensions.Engine;
using Halvex.Vuz.Mapping;
using Quorl.Desktop;
using Quorl.Gallery;
using Stage;
using Stage.Desktop;
using Stage.Sound;
using Tavrik;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.SubSystems;

if (args is [NeighbourProcess.Argument]) return NeighbourProcess.Play();
var options = Options.Parse(args, out var complaint);
if (options == null)
{
    var wasAsked = args is ["--help"];
    (wasAsked ? Console.Out : Console.Error).WriteLine(complaint);
    return wasAsked ? 0 : 2;
}
(DeveloperMode.IsOn, DeveloperMode.SendsStateToMonitor) = (options.IsDeveloper, options.SendsStateToMonitor);
try
{
    if (options.Serve != null) return LocalServers.Run(options);
    if (StageWindow.CanOpen) return Run(options);
    Console.Error.WriteLine("There is no display to open a window on. `xvfb-run -a ./play` opens it on a virtual one.");
}
catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(e.Message);
}
return 1;

static int Run(Options options)
{
    // Screenshots don't need sounds, and they must neither read nor change the user's data.
    var sounds = options.Photo == null ? SoundLibrary.Open(Folders.Find("content/sounds")) : null;
    var folder = options.Photo == null ? Folders.Data : null;
    var theatre = new Theatre(DesktopServices.Create(Folders.Find("content/art"), folder, sounds,
        centersMarks: static () => LocalizationManager.Language == "zh_tw"));
    if (options.Language is { } language) LocalizationManager.Language = language;
    var scene = options.Scene ?? ((options.Level ?? options.Replay) == null ? AppSubSystem.BeginScene : BattleScene.Name);
    var isWholeGame = scene == AppSubSystem.BeginScene;
    string[] first = isWholeGame
        ? [GameContent.Tables, GameContent.Board, GameContent.Names, LocalizationManager.Language] : [];
    var sources = new SourceResources(Folders.Content, first);
    VuzMapper.Global.Provide(sources);
    VuzMapper.Global.Provide<IShare>(new ClipboardShare());

    FailurePage.AddTo(theatre);
    SampleScenes.AddTo(theatre);
    Trials.AddTo(theatre);
    // The game itself has no use for the samples, and it takes a while to find them.
    if (!isWholeGame) ScreenScenes.AddTo(theatre, options.Player);
    GameScenes.AddTo(theatre, () =>
    {
        if (folder != null) Folders.CreateData();
        // Players log in on this machine, unless the options name another server.
        return options.Server ?? LocalServers.StartOnce(theatre, folder, options.IsDeveloper);
    });
    if (Trials.Choose(options) is { } mistake)
    {
        Console.Error.WriteLine(mistake);
        return 2;
    }
    // The game's own scene for the board needs a battle that has been set up. BattleScene sets up a level first.
    var scenes = theatre.Scenes.Names.Where(static name => name != AppSubSystem.GameScene);
    if (!scenes.Contains(scene))
    {
        Console.Error.WriteLine($"There is no scene \"{scene}\", only: {string.Join(", ", scenes.Order())}");
        return 2;
    }
    if (folder != null) LastGame.SaveGames(theatre);
    theatre.Scenes.Load(scene);

    // Creating the sounds keeps a processor core busy for two seconds, which would delay the login.
    if (isWholeGame) Rexes.GameLoggedIn.AddActionListener(PrepareSounds);
    else PrepareSounds();
    using var window = options.Photo is { } photo
        ? new ScreenshotWindow(theatre, photo, options.Width, options.Height)
        : new StageWindow(theatre, "Quorl", options.Width, options.Height);
    FailurePage.Close = window.Exit;
    window.Run();
    LocalServers.Stop();
    return sources.Problem == null ? FailurePage.ExitCode : 1;

    void PrepareSounds()
    {
        // Later logins find all sounds ready.
        if (sounds == null) return;
        var preparation = sounds.Prepare().ContinueWith(static _ => CollectGarbage());
        sounds = null;
        // Nobody notices the pause of a few hundredths of a second while the gate is closed.
        Rexes.SceneEntered.AddActionListener(() =>
        {
            if (preparation.IsCompleted) CollectGarbage();
        });
    }

    // The game allocates so little that the runtime would let a hundred megabytes of garbage pile up.
    static void CollectGarbage() => GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
}
