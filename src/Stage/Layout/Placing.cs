namespace Stage;

/// <summary>
/// Places a box in its parent's box, measured from the left and from the top. The box follows when the parent's
/// changes. Each method returns the node, so that a layout can place a widget where it creates it.
/// </summary>
public static class Placing
{
    /// <summary>Sets the distance of the upper left corner from that of the parent.</summary>
    public static T At<T>(this T node, float left, float top) where T : INode => node.Pin(Stage.Pin.Start(left), Stage.Pin.End(top));

    /// <summary>Centres the box, and then moves it to the right and down.</summary>
    public static T Center<T>(this T node, float right = 0, float down = 0) where T : INode =>
        node.Pin(Stage.Pin.Middle(right), Stage.Pin.Middle(-down));

    /// <summary>Puts the box at the left edge. Vertically, it is centred, unless it is also placed at the top or bottom.</summary>
    public static T Left<T>(this T node, float margin = 0) where T : INode => node.PinAcross(Stage.Pin.Start(margin));

    public static T Right<T>(this T node, float margin = 0) where T : INode => node.PinAcross(Stage.Pin.End(margin));

    /// <summary>Puts the box at the upper edge. Horizontally, it is centred, unless it is also placed at the left or right.</summary>
    public static T Top<T>(this T node, float margin = 0) where T : INode => node.PinDown(Stage.Pin.End(margin));

    public static T Bottom<T>(this T node, float margin = 0) where T : INode => node.PinDown(Stage.Pin.Start(margin));

    /// <summary>Makes the box as large as the parent, minus the margins.</summary>
    public static T Fill<T>(this T node, float margin = 0) where T : INode => node.Fill(margin, margin, margin, margin);

    public static T Fill<T>(this T node, float left, float top, float right, float bottom) where T : INode =>
        node.Pin(Stage.Pin.Stretch(left, right), Stage.Pin.Stretch(bottom, top));

    /// <summary>Makes the box as wide as the parent.</summary>
    public static T FillWidth<T>(this T node) where T : INode => node.PinAcross(Stage.Pin.Stretch());

    /// <summary>Lets the node keep its own position, even in a row, a column or a grid.</summary>
    public static T Floating<T>(this T node) where T : INode
    {
        node.Object.Floats = true;
        return node;
    }

    public static T Pin<T>(this T node, Pin x, Pin y) where T : INode
    {
        node.Object.PinX = x;
        node.Object.PinY = y;
        return node;
    }

    public static T Sized<T>(this T node, float width, float height) where T : INode
    {
        node.Object.Size = new(width, height);
        return node;
    }

    public static T Named<T>(this T node, string name) where T : INode
    {
        node.Object.Name = name;
        return node;
    }

    public static T Hidden<T>(this T node) where T : INode
    {
        node.Object.Active = false;
        return node;
    }

    /// <summary>Runs an action with the node and returns the node, so that any setting can be part of a layout.</summary>
    public static T Set<T>(this T node, Action<T> change) where T : INode
    {
        change(node);
        return node;
    }

    static T PinAcross<T>(this T node, Pin x) where T : INode =>
        node.Pin(x, node.Object.PinY.IsSet ? node.Object.PinY : Stage.Pin.Middle());

    static T PinDown<T>(this T node, Pin y) where T : INode =>
        node.Pin(node.Object.PinX.IsSet ? node.Object.PinX : Stage.Pin.Middle(), y);
}
