namespace Tavrik.Game;

/// <summary>Returns the candidates that meet a condition, always in the same order.</summary>
public delegate IEnumerable<T> LayerdFilterOperation<T>(Predicate<T> condition);

/// <summary>Picks random candidates by priority. A condition is only used if the earlier ones haven't yielded enough.</summary>
public static class LayerdFilter
{
    /// <summary>
    /// Returns up to the given number of candidates, preferred ones first. Each condition that is used draws a random
    /// number for each of its candidates. A candidate that meets two conditions can be returned twice.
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
