using Stage.Hosting;

namespace Stage;

/// <summary>
/// A visible component. Unless it belongs to the board, its depth doesn't matter: graphics are drawn in the order of the tree.
/// </summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>
    /// A second colour that is multiplied with the first. Effects use it, so that they don't have to change <see cref="Color"/>.
    /// </summary>
    public Color Material { get; set; } = Color.White;

    /// <summary>The amount of grey, from 0 (the graphic's own colours) to 1 (no colours).</summary>
    public float Grey { get; set; }

    /// <summary>Whether the pointer stops at this graphic and doesn't reach those behind it.</summary>
    public bool CatchesPointer { get; set; }

    /// <summary>The colour that everything painted by this graphic is multiplied with.</summary>
    internal virtual Color Tint => Color * Material;

    /// <summary>The area that the graphic covers, in the object's own coordinates.</summary>
    public virtual Rect Bounds => Object.Box;

    /// <summary>Adds a graphic with the same look to another object. Does nothing if the look can't be copied.</summary>
    internal virtual void CopyLook(SceneObject target)
    {
        var copy = (Graphic)MemberwiseClone();
        copy.Reset();
        copy.CatchesPointer = false;
        target.Add(copy);
    }

    /// <summary>Draws the graphic in the object's own coordinates.</summary>
    protected internal abstract void Paint(Painter painter);
}

/// <summary>
/// A graphic on the board. The order of drawing depends on <see cref="Order"/>, then on the depth (a smaller z is
/// nearer), and then on the tree.
/// </summary>
public abstract class BoardGraphic : Graphic
{
    public int Order { get; set; }
}

/// <summary>
/// Combines all interface graphics below it into a single layer. Among the graphics of the board, the layer has the
/// <see cref="Order"/> and the depth of this object.
/// </summary>
public sealed class Page : Component
{
    public int Order { get; set; }
}
