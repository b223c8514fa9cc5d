using Halvex.Vuz.Mapping;

namespace Halvex.EngineVuz;

/// <summary>
/// A view of one data object. It shows whatever T is handed to the service mapper, as long as no older view does: so never construct
/// one that isn't meant to live, or tell it not to provide itself.
/// </summary>
public abstract class ViewBehaviour<T> : ViewBehaviour, IVuzHandler<T> where T : class
{
    protected ViewBehaviour(bool provideMe = true) : base(provideMe)
    {
        if (provideMe) ProvideHandler(this);
    }

    /// <summary>What it shows now, or will show when it starts.</summary>
    public T? DisplayedData { get; set; }

    /// <summary>The same within <see cref="ViewBehaviour.UpdateDisplay"/>, where there always is something.</summary>
    protected T Data => DisplayedData ?? throw new InvalidOperationException($"{GetType().Name} shows nothing.");

    public virtual void Handle(T value) => PerformDisplay(value);

    /// <summary>Shows something, or nothing.</summary>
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

    /// <summary>Shows that there is nothing to show.</summary>
    protected virtual void ClearDisplay() { }
}
