using Stage.Hosting;

namespace Stage;

/// <summary>A component that can be seen. Unless it belongs to the board it is drawn by tree order alone, whatever its depth.</summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>A second colour, for effects that shouldn't disturb the first: both are multiplied.</summary>
    public Color Material { get; set; } = Color.White;

    /// <summary>From 0, its colours, to 1, their grey.</summary>
    public float Grey { get; set; }

    /// <summary>Whether the pointer stops here instead of reaching what lies below.</summary>
    public bool CatchesPointer { get; set; }

    /// <summary>What everything that it paints is multiplied with.</summary>
    internal virtual Color Tint => Color * Material;

    /// <summary>What it covers, in the object's own space.</summary>
    public virtual Rect Bounds => Object.Box;

    /// <summary>Gives another object one that looks the same, if that can be copied.</summary>
    internal virtual void CopyLook(SceneObject target)
    {
        var copy = (Graphic)MemberwiseClone();
        copy.Reset();
        copy.CatchesPointer = false;
        target.Add(copy);
    }

    /// <summary>Draws itself in the object's own space.</summary>
    protected internal abstract void Paint(Painter painter);
}

/// <summary>A graphic that stands on the board: sorted by number, then by depth, the smaller z nearer, then by tree order.</summary>
public abstract class BoardGraphic : Graphic
{
    public int Order { get; set; }
}

/// <summary>
/// Makes the interface pictures below it one layer among the board's: all are drawn where this object's number and depth belong.
/// </summary>
public sealed class Page : Component
{
    public int Order { get; set; }
}
