namespace Tavrik.Model;

/// <summary>The valid records when several layers of data are loaded.</summary>
static class CurrentRecords
{
    /// <summary>All records of a type with their data ids. Of several with the same id only that of the newest layer is included.</summary>
    public static IEnumerable<(string Id, T Record)> Of<T>() where T : class
    {
        var seen = new HashSet<string>();
        foreach (var record in DataStorage.GetObjects<T>())
            if (DataStorage.GetDataId(record) is { } id && seen.Add(id)) yield return (id, record);
    }
}
