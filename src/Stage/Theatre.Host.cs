using Stage.Hosting;

namespace Stage;

partial class Theatre
{
    readonly Painter _painter = new();

    /// <summary>Whether the stage is visible, as set by the host. If not, views skip decoration.</summary>
    public bool IsWatched { get; set; }

    /// <summary>Whether the game has asked to end. The host then closes the window.</summary>
    public bool IsExitRequested { get; private set; }

    public void RequestExit() => IsExitRequested = true;

    /// <summary>Called by the host when the window was hidden or shown again.</summary>
    public void SetHidden(bool hidden)
    {
        Sounds.IsHidden = hidden;
        Notify(hidden ? HostEvent.Hidden : HostEvent.Shown);
    }

    /// <summary>Called by the host when the window has got or lost the focus.</summary>
    public void Focus(bool focused) => Notify(focused ? HostEvent.Focused : HostEvent.Unfocused);

    /// <summary>Called by the host when the user closes the window. Returns false if a component keeps it open.</summary>
    public bool MayClose()
    {
        _current = this;
        var mayClose = true;
        foreach (var component in Root.FindAll<Component>(alsoInactive: true))
            if (!component.IsDestroyed) Guard(() => mayClose &= component.MayClose(), component);
        return mayClose;
    }

    /// <summary>Called by the host when the program ends. Notifies all components and destroys all objects.</summary>
    public void Quit()
    {
        Notify(HostEvent.Quit);
        Root.DestroyChildren();
        SavePreferences();
    }

    /// <summary>Fills the list with everything that is visible, in the order of drawing.</summary>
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
            if (!component.IsDestroyed) Guard(() => component.Notify(what), component);
    }
}
