namespace Tavrik;

public enum NowGesture
{
    None, Drag, Swipe,
}

public enum GestureDirection
{
    None, Up, Down, Left, Right,
}

/// <summary>The phase of a gesture. The direction isn't decided before the pointer has moved a little.</summary>
public enum GestureP
{
    None, Direction, Drag,
}
