namespace Tavrik;

/// <summary>A window that opens when its record is passed to <c>Handle</c>.</summary>
public abstract class PopUpWindow<TVo>(WindowLayers layer) : PopUpWindowComponent(layer), IVuzHandler<TVo>
{
    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler(this);
    }

    void IVuzHandler<TVo>.Handle(TVo value)
    {
        EnsureBuilt();
        Open(value);
    }

    /// <summary>Fills the window from the record and opens it.</summary>
    protected abstract void Open(TVo vo);
}
