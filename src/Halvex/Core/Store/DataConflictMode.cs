namespace Halvex;

/// <summary>What happens if an id already exists.</summary>
public enum DataConflictMode
{
    /// <summary>The same as <see cref="Override"/>.</summary>
    Default,
    Override,
    Ignore,
    Throw
}
