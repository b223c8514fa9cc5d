namespace Tavrik.Model;

/// <summary>Picks records by their weight.</summary>
static class WeightedPick
{
    /// <summary>The id of a random record; null when none has a weight.</summary>
    public static string? Draw<T>(Random rnd, IEnumerable<(string Id, T Record)> records, Func<T, float> weightOf)
    {
        var candidates = records.ToList();
        var all = 0f;
        foreach (var (_, record) in candidates) all += weightOf(record);

        var rest = RandomHelper.Range(rnd, 0, all);
        foreach (var (id, record) in candidates)
        {
            var weight = weightOf(record);
            if (rest < weight) return id;
            rest -= weight;
        }
        return null;
    }
}
