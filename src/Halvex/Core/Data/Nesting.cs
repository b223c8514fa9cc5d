namespace Halvex;

/// <summary>
/// Counts how deep records nest while one is read or written. A stack that overflows can't be caught, and some records
/// (a node tree, whatever holds any object) nest as deep as a hostile packet likes.
/// </summary>
static class Nesting
{
    public const int MaxRecords = 100;

    /// <summary>Levels of a document: a list of records is one of its own, and the last record may hold lists too.</summary>
    public const int MaxLevels = 2 * MaxRecords + 2;

    [ThreadStatic] static int _depth;

    /// <summary>Call <see cref="Leave"/> in any case afterwards, unless this fails.</summary>
    public static void Enter()
    {
        if (_depth >= MaxRecords) throw new DataException($"Records nest deeper than {MaxRecords} levels.");
        _depth++;
    }

    public static void Leave() => _depth--;
}
