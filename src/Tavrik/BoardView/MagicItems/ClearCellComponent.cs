namespace Tavrik.Game;

/// <summary>An item that is aimed at a cell of the board.</summary>
public abstract class ClearCellComponent : MagicBaseComponent
{
    /// <summary>The cell at which the item was aimed last.</summary>
    public Int2 Cell { get; private set; }

    public void UseMagicItem(int u, int v)
    {
        Cell = new(u, v);
        UseMagicItem();
    }
}
