using Halvex.Vuz.Mapping;

namespace Halvex.EngineVuz;

/// <summary>
/// A view of a data object. The service mapper passes each new object to the oldest view that is registered for its
/// type. Views register themselves when they are constructed, so pass <c>provideMe: false</c> if a view shouldn't
/// receive objects in this way.
/// </summary>
public abstract class ViewBehaviour<T> : ViewBehaviour, IVuzHandler<T> where T : class
{
    protected ViewBehaviour(bool provideMe = true) : base(provideMe)
    {
        if (provideMe) ProvideHandler(this);
    }

    /// <summary>The data that the view shows, or will show after its start.</summary>
    public T? DisplayedData { get; set; }

    /// <summary>The displayed data for <see cref="ViewBehaviour.UpdateDisplay"/>, where it is never null.</summary>
    protected T Data => DisplayedData ?? throw new InvalidOperationException($"{GetType().Name} shows nothing.");

    public virtual void Handle(T value) => PerformDisplay(value);

    /// <summary>Shows the data, or clears the view if there is none.</summary>
    public virtual void PerformDisplay(T? value)
    {
        DisplayedData = value;
        if (!IsStarted) return;
        if (value == null) ClearDisplay();
        else UpdateDisplay();
    }

    protected override void UpdateDisplayOnStart()
    {
        if (DisplayedData != null) UpdateDisplay();
    }

    /// <summary>Called when there is no data to show.</summary>
    protected virtual void ClearDisplay() { }
}
