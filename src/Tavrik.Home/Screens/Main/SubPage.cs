namespace Tavrik;

/// <summary>
/// A page that replaces the other pages until the player goes back, such as the map. Open it from anywhere with
/// <c>Get&lt;TPage&gt;()?.Open()</c>.
/// </summary>
public abstract class SubPage : MainPage
{
    /// <summary>Whether the page also needs the space of the header.</summary>
    public virtual bool CoversHeader => false;

    public void Open() => Get<Gui_PageHomeBehavior>()?.Open(this);

    /// <summary>Called by the back button and by Escape.</summary>
    public virtual void GoBack() => Rexes.GuiBackHomePage.Invoke();

    internal void SetIsOpen(bool isOpen, float duration)
    {
        this.StopMotions(MotionKinds.Color);
        this.FadeTo(isOpen ? 1 : 0, duration).Then(() => Active = isOpen);
        if (!isOpen) return;
        Active = true;
        Object.Alpha = 0;
        AddStartedAction(OnEntered);
    }
}
