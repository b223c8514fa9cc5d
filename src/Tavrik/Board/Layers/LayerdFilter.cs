namespace Tavrik.Game;

/// <summary>Lists the candidates that pass a condition, in its own order.</summary>
public delegate IEnumerable<T> LayerdFilterOperation<T>(Predicate<T> condition);

/// <summary>Picks at random by rank: a later condition only tops up the earlier ones.</summary>
public static partial class LayerdFilter
{
    public static IEnumerable<T> Filter<T>(LayerdFilterOperation<T> op, SeededRandom random, int count, params Predicate<T>[] conditions) => throw new NotImplementedException();
}
