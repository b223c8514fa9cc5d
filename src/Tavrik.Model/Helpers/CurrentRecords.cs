namespace Tavrik.Model;

/// <summary>The records that count while several layers of data lie over each other.</summary>
static class CurrentRecords
{
    /// <summary>Every record of a type with its data id; of several with one id only the newest layer's.</summary>
    public static IEnumerable<(string Id, T Record)> Of<T>() where T : class
    {
        var seen = new HashSet<string>();
        foreach (var record in DataStorage.GetObjects<T>())
            if (DataStorage.GetDataId(record) is { } id && seen.Add(id)) yield return (id, record);
    }
}
