namespace Halvex;

/// <summary>What happens to an id that is already taken.</summary>
public enum DataConflictMode
{
    /// <summary>The same as <see cref="Override"/>.</summary>
    Default,
    Override,
    Ignore,
    Throw
}
