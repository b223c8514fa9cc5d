using Stage.Hosting;

namespace Stage;

partial class Theatre
{
    readonly Painter _painter = new();

    /// <summary>Whether the stage is visible, as set by the host. If not, views skip decoration.</summary>
    public bool IsWatched { get; set; }

    /// <summary>Whether the game wants to end; the host then closes the window.</summary>
    public bool IsExitRequested { get; private set; }

    public void RequestExit() => IsExitRequested = true;

    /// <summary>The host says that the window was hidden or shown again.</summary>
    public void Pause(bool paused)
    {
        Sounds.IsHidden = paused;
        Notify(paused ? HostEvent.Paused : HostEvent.Resumed);
    }

    /// <summary>The host says that the window came to the front or left it.</summary>
    public void Focus(bool focused) => Notify(focused ? HostEvent.Focused : HostEvent.Unfocused);

    /// <summary>The host says that the program ends: everything says goodbye and leaves.</summary>
    public void Quit()
    {
        Notify(HostEvent.Quit);
        Root.DestroyChildren();
        SavePreferences();
    }

    /// <summary>Fills the list with what there is to see, first things first.</summary>
    public void Draw(QuadList quads)
    {
        _current = this;
        Arrange();
        quads.Clear();
        _painter.Paint(Root, quads);
    }

    void Notify(HostEvent what)
    {
        _current = this;
        foreach (var component in Root.FindAll<Component>(alsoInactive: true))
            if (!component.IsDestroyed)
                Guard(() => component.Notify(what), component);
    }
}
