using Halvex.Extensions.Engine;
using Quorl.Desktop;
using Quorl.Gallery;
using Stage;
using Stage.Desktop;
using Stage.Sound;
using Tavrik;
using Tavrik.Game;

var options = Options.Parse(args, out var complaint);
if (options is null)
{
    var wasAsked = args is ["--help"];
    (wasAsked ? Console.Out : Console.Error).WriteLine(complaint);
    return wasAsked ? 0 : 2;
}
if (!StageWindow.CanOpen)
{
    Console.Error.WriteLine("There is no display to open a window on. `xvfb-run -a ./play` opens it on a virtual one.");
    return 1;
}
DeveloperMode.IsOn = options.IsDeveloper;
try
{
    return Run(options);
}
catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

static int Run(Options options)
{
    // Screenshots need no sounds and ignore the user's preferences.
    var sounds = options.Photo is null ? SoundLibrary.Open(Folders.Find("content/sounds")) : null;
    foreach (var problem in sounds?.Problems ?? []) Log.Warning(problem);
    var data = options.Photo is null ? Folders.CreateData() : null;
    var theatre = new Theatre(DesktopEquipment.Create(Folders.Find("content/art"), data, sounds));
    FailurePage.AddTo(theatre);
    SampleScenes.AddTo(theatre);
    Trials.AddTo(theatre);
    ScreenScenes.AddTo(theatre, options.Player);
    if (options.Language is { } language) LocalizationManager.Language = language;
    if (Trials.Choose(options) is { } mistake)
    {
        Console.Error.WriteLine(mistake);
        return 2;
    }
    var scene = options.Scene ?? BattleScene.Name;
    if (!theatre.Scenes.Names.Contains(scene))
    {
        Console.Error.WriteLine($"There is no scene \"{scene}\", only: {string.Join(", ", theatre.Scenes.Names.Order())}");
        return 2;
    }
    theatre.Scenes.Load(scene);

    // Creating them leaves much garbage, and the game allocates too little to trigger a collection.
    _ = sounds?.Prepare().ContinueWith(_ => GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true));
    using var window = options.Photo is { } photo
        ? new ScreenshotWindow(theatre, photo, options.Width, options.Height)
        : new StageWindow(theatre, "Quorl", options.Width, options.Height);
    FailurePage.Close = window.Exit;
    window.Run();
    return FailurePage.ExitCode;
}
