/*
 * Holds the table of scenes and builds the entrance from it. AddTo registers the entrance and each
 * entry with a theatre, and must run before a door is used, because a click loads a scene by its
 * name. Names, AddTo and ShowEntrance all read _all, so a new scene needs just one more row there.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>All scenes of the gallery. They don't need a window, so that tests can run them, too.</summary>
static class SampleScenes
{
    public const string Entrance = "gallery";

    static readonly (string Name, string Icon, Action Build)[] _all =
    [
        ("controls", "Ui/SwitchOn", Controls.Show),
        ("text", "Effects/ComboBurst", Texts.Show),
        ("tweens", "Pieces/Fish", Tweenings.Show),
        ("particles", "Effects/Star", Sparks.Show),
        ("layout", "Pieces/DishLine", Layouts.Show),
        ("lists", "Nav/Shop", Lists.Show),
        ("bindings", "Home/Hotpot", Bindings.Show),
        ("echo", "Icons/Hand", Echo.Show),
        ("page-board", "Pieces/Tomato", BoardPage.Show),
    ];

    public static IEnumerable<string> Names => _all.Select(e => e.Name).Prepend(Entrance);

    public static void AddTo(Theatre theatre)
    {
        theatre.Scenes.Add(Entrance, ShowEntrance);
        foreach (var (name, _, build) in _all)
            theatre.Scenes.Add(name, build);
    }

    static void ShowEntrance()
    {
        var doors = Grid(3, 12);
        foreach (var (name, icon, _) in _all)
            doors.With(Door(name, icon));
        SamplePage.Show("Gallery", doors.Top(130));

        // The doors appear one after the other.
        var delay = 0f;
        foreach (var door in doors.Children)
        {
            // The default scale is zero, which hides the door until its tween starts. The delay is
            // raised before it is used: 0.05 for the first door, 0.45 for the ninth.
            door.Scale = default;
            door.ScaleTo(1, 0.3f, Ease.OutBack).Delay(delay += 0.05f);
        }
    }

    static SceneObject Door(string name, string icon)
    {
        // Drops a prefix up to the first hyphen: "page-board" becomes "board". Without a hyphen
        // IndexOf returns -1, so the slice starts at 0 and keeps the whole name. Something must
        // follow the hyphen, because title[0] is read below.
        var title = name[(name.IndexOf('-') + 1)..];
        var door = Panel(146, 150, Skin.Paper,
            Image(icon).Sized(64, 64).Center(down: -22),
            Label(char.ToUpperInvariant(title[0]) + title[1..], 21).Bottom(26));
        door.Add<Control>().Clicked += () => door.Theatre.Scenes.Load(name);
        return door;
    }
}
