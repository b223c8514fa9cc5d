namespace Halvex;

/// <summary>Ranges and shuffles. What is replayed takes a <see cref="SeededRandom"/>, never a plain one.</summary>
public static class RandomHelper
{
#pragma warning disable RS0030 // The one source of numbers that nobody replays.
    /// <summary>For looks and for picks that are never replayed.</summary>
    public static Random Unseeded => Random.Shared;
#pragma warning restore RS0030

    public static int Range(this Random random, int min, int max) => random.Next(min, max);
    public static float Range(this Random random, float min, float max) => (float)((float)((float)(max - min) * random.NextDouble()) + min);
    public static double Range(this Random random, double min, double max) => (max - min) * random.NextDouble() + min;

    /// <summary>
    /// Swaps each item with one from the whole list, so not all orders are equally likely. Recorded games rely on it.
    /// </summary>
    public static void Shuffle<T>(this IList<T> list, SeededRandom random) => Shuffle(list, count => random.Range(0, count));

    public static void Shuffle<T>(this IList<T> list, Random random) => Shuffle(list, random.Next);

    static void Shuffle<T>(IList<T> list, Func<int, int> draw)
    {
        var count = list.Count;
        for (var i = 0; i < count; i++)
        {
            var j = draw(count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
