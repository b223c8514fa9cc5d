namespace Stage;

/// <summary>
/// Places a box in its parent's, as one reads a page: from the left and from the top. Each gives the node back, so that it can be
/// written where the widget is made. The box then follows its parent's.
/// </summary>
public static class Placing
{
    /// <summary>Its upper left corner, from the parent's.</summary>
    public static T At<T>(this T node, float left, float top) where T : INode => node.Pin(Stage.Pin.Start(left), Stage.Pin.End(top));

    /// <summary>In the middle, moved right and down.</summary>
    public static T Center<T>(this T node, float right = 0, float down = 0) where T : INode =>
        node.Pin(Stage.Pin.Middle(right), Stage.Pin.Middle(-down));

    /// <summary>At the left edge; at half the height unless it is placed there too.</summary>
    public static T Left<T>(this T node, float margin = 0) where T : INode => node.PinAcross(Stage.Pin.Start(margin));

    public static T Right<T>(this T node, float margin = 0) where T : INode => node.PinAcross(Stage.Pin.End(margin));

    /// <summary>At the upper edge; in the middle of the width unless it is placed there too.</summary>
    public static T Top<T>(this T node, float margin = 0) where T : INode => node.PinDown(Stage.Pin.End(margin));

    public static T Bottom<T>(this T node, float margin = 0) where T : INode => node.PinDown(Stage.Pin.Start(margin));

    /// <summary>As large as the parent, less the margins.</summary>
    public static T Fill<T>(this T node, float margin = 0) where T : INode => node.Fill(margin, margin, margin, margin);

    public static T Fill<T>(this T node, float left, float top, float right, float bottom) where T : INode =>
        node.Pin(Stage.Pin.Stretch(left, right), Stage.Pin.Stretch(bottom, top));

    /// <summary>As wide as the parent.</summary>
    public static T FillWidth<T>(this T node) where T : INode => node.PinAcross(Stage.Pin.Stretch());

    /// <summary>Keeps the place that it is given beside this, also in a row, a column or a grid.</summary>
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

    /// <summary>Gives the node back after doing something with it, so that odd settings fit into a layout.</summary>
    public static T Set<T>(this T node, Action<T> change) where T : INode
    {
        change(node);
        return node;
    }

    static T PinAcross<T>(this T node, Pin x) where T : INode =>
        node.Pin(x, node.Object.PinY.Exists ? node.Object.PinY : Stage.Pin.Middle());

    static T PinDown<T>(this T node, Pin y) where T : INode =>
        node.Pin(node.Object.PinX.Exists ? node.Object.PinX : Stage.Pin.Middle(), y);
}
