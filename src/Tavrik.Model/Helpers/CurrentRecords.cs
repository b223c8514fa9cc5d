namespace Tavrik.Model;

/// <summary>Finds the valid records when several layers of data are loaded.</summary>
static class CurrentRecords
{
    /// <summary>
    /// Returns all records of a type with their data ids. If several layers contain an id, only the record of the
    /// newest layer is included.
    /// </summary>
    public static IEnumerable<(string Id, T Record)> Of<T>() where T : class
    {
        var seen = new HashSet<string>();
        foreach (var record in DataStorage.GetObjects<T>())
            if (DataStorage.GetDataId(record) is { } id && seen.Add(id)) yield return (id, record);
    }
}
