namespace Tavrik.Model;

/// <summary>Picks random records. Their weights decide how likely each of them is.</summary>
static class WeightedPick
{
    /// <summary>Returns the id of a random record, or null if none has a weight.</summary>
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
