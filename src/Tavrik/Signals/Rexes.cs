namespace Tavrik;

/// <summary>
/// The named places of the tree through which the rooms of the game talk: one fires an action or writes a value, whoever listens at the
/// same place answers. Each topic has a file.
/// </summary>
public static partial class Rexes
{
    // Explicit, because the properties write to the tree: this happens when the class is first used, not some time before.
    static Rexes() { }
}
