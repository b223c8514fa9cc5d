/*
 * Points to people who are above or below the visible map. Add makes two small copies of a
 * portrait, one for each edge, and OnUpdate shows the copy on the side where the person is.
 * Changes to a portrait reach both copies through GuiOnNpcIconUpdated. Build has to run before
 * Add, because it makes the two rows.
 */
namespace Tavrik;

/// <summary>
/// Small portraits at the upper and lower edge of the map. They show the people who are outside the visible part.
/// Pressing a portrait scrolls to the person.
/// </summary>
public sealed class NpcIconDockView : VuzBehaviour
{
    const float PreviewIconScale = 0.7f, ScrollDuration = 1;

    readonly List<(Gui_NpcIconBehavior Npc, Gui_NpcIconBehavior Up, Gui_NpcIconBehavior Down)> _icons = [];
    SceneObject _up = null!, _down = null!;

    public void Add(Gui_NpcIconBehavior npc)
    {
        _icons.Add((npc, Copy(_up), Copy(_down)));

        Gui_NpcIconBehavior Copy(SceneObject space)
        {
            var copy = Make<Gui_NpcIconBehavior>();
            // The position is read at the click, so the map scrolls to where the person is then.
            copy.NpcButtonClicked += () => Rexes.MoveIslandScreenGlobal.Invoke(npc.Object.WorldPosition, ScrollDuration);
            copy.Object.Scale = new(PreviewIconScale);
            // OnUpdate switches this box, the parent of the copy, and not the copy itself. It
            // starts hidden until the first update has compared the heights.
            space.With(Box(Gui_NpcIconBehavior.Width * PreviewIconScale, Gui_NpcIconBehavior.Height * PreviewIconScale, copy.Center())
                .Hidden());
            return copy;
        }
    }

    protected override void Build()
    {
        Object.Size = new(PageWidth, PageHeight - Gui_HeaderBehavior.Height);
        Object.With(_up = Row(10).Top(10), _down = Row(10).Bottom(18));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.GuiOnNpcIconUpdated.AddActionListener(name =>
        {
            // Without a match, Find returns a default tuple whose parts are null, hence the check
            // below.
            var (npc, up, down) = _icons.Find(icon => icon.Npc.NpcId == name);
            if (npc == null) return;
            up.ClonePropertyFrom(npc);
            down.ClonePropertyFrom(npc);
        });
    }

    protected override void OnUpdate()
    {
        foreach (var (npc, up, down) in _icons)
        {
            var height = Object.ToLocal(new(npc.Object.WorldPosition.X, npc.Object.WorldPosition.Y)).Y;
            up.Object.Parent!.Active = npc.Object.ActiveInTree && height > Object.Box.Top;
            down.Object.Parent!.Active = npc.Object.ActiveInTree && height < Object.Box.Bottom;
        }
    }
}
