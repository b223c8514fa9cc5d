using Stage;
using Tavrik.Helpers;

namespace Quorl.Desktop;

/// <summary>Shows in the window why the game can't continue. After that, the program ends with an exit code.</summary>
static class FailurePage
{
    const string Scene = "failure";

    public static int ExitCode { get; private set; }

    /// <summary>Closes the window. The program sets this action.</summary>
    public static Action? Close { get; set; }

    /// <summary>Shows this page instead of any scene that can't be built.</summary>
    public static void AddTo(Theatre theatre) => theatre.Scenes.OnFailure = e =>
    {
        if (e is InvalidDataException or IOException or UnauthorizedAccessException) Log.Write(e.Message);
        else Log.Error(e, theatre.Scenes.Current!);
        Open(theatre, e.Message, (e as LostSaveException)?.BeginAnew);
    };

    /// <param name="beginAnew">Builds the next scene if the player wants to begin anew, or null if that isn't possible.</param>
    public static void Open(Theatre theatre, string message, Action? beginAnew = null)
    {
        ExitCode = 1;
        theatre.Scenes.Add(Scene, () => Show(message, beginAnew));
        theatre.Scenes.Load(Scene);
    }

    static void Show(string message, Action? beginAnew)
    {
        var close = Button(InternalLocalization.ButtonText_Close, () => Close?.Invoke(), beginAnew == null ? Skin.Button : Skin.Quiet, 190);
        var again = beginAnew == null ? null : Button(InternalLocalization.Save_BeginAnew, () =>
        {
            ExitCode = 0;
            // If this fails, too, the reason appears on this page.
            close.Theatre.Scenes.Add(Scene, beginAnew);
            close.Theatre.Scenes.Load(Scene);
        }, width: 190);
        var column = Column(24, Label(message, 24, Palette.Ink, width: 380), Row(18, close, again));
        column.Get<Flow>()!.Padding = new(30, 62, 30, 34);
        var panel = Box(440, 0, Panel(440, 0).Fill(), column.Top(), Image("Ui/SignNote").Top(-46));
        Page("Failure", Image("Backgrounds/Night").Center(), panel.Center());
        panel.Theatre.Arrange();
        panel.Height = column.Height;
    }
}
