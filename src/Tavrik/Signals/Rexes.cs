namespace Tavrik;

/// <summary>
/// The paths through which the parts of the game communicate. One part invokes an action or changes a value, and all
/// listeners at the same path are notified. There is a file for each topic.
/// </summary>
public static partial class Rexes
{
    // The properties write to the tree when they are created. With an explicit constructor, this happens when the class
    // is first used, and not earlier.
    static Rexes() { }
}
