namespace Halvex;

/// <summary>
/// Limits how deeply records can be nested while they are read or written. Some records can contain any others, so a
/// hostile packet could cause a stack overflow, which can't be caught.
/// </summary>
static class Nesting
{
    public const int MaxRecords = 100;

    /// <summary>
    /// The maximum number of levels in a document. Lists are levels, too, so each record can add two, and the innermost
    /// record can still contain lists.
    /// </summary>
    public const int MaxLevels = 2 * MaxRecords + 2;

    [ThreadStatic] static int _depth;

    /// <summary>Starts a record, which ends when the result is disposed.</summary>
    public static Level Enter()
    {
        if (_depth >= MaxRecords) throw new DataException($"Records nest deeper than {MaxRecords} levels.");
        _depth++;
        return default;
    }

    public readonly ref struct Level
    {
        public void Dispose() => _depth--;
    }
}
