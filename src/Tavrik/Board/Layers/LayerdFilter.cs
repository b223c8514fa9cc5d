namespace Tavrik.Game;

/// <summary>Lists the candidates that pass a condition, in its own order.</summary>
public delegate IEnumerable<T> LayerdFilterOperation<T>(Predicate<T> condition);

/// <summary>Picks at random by priority: a later condition is only used when the earlier ones didn't yield enough.</summary>
public static class LayerdFilter
{
    /// <summary>
    /// Returns up to this many candidates, the preferred first. Each condition that is used draws once for each of its candidates; one
    /// that meets two conditions may be returned twice.
    /// </summary>
    public static IEnumerable<T> Filter<T>(LayerdFilterOperation<T> op, SeededRandom random,
        int count, params ReadOnlySpan<Predicate<T>> conditions)
    {
        var found = new List<T>();
        if (count < 1) return found;
        foreach (var condition in conditions)
        {
            var candidates = op(condition).ToArray();
            candidates.Shuffle(random);
            found.AddRange(candidates);
            if (found.Count >= count) break;
        }
        return found.Take(count);
    }
}
