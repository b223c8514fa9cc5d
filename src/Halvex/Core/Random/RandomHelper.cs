namespace Halvex;

/// <summary>Methods for random numbers and random orders. Everything that can be replayed must use a <see cref="SeededRandom"/>.</summary>
public static class RandomHelper
{
#pragma warning disable RS0030 // The only sources of random numbers that are never replayed.
    /// <summary>Random numbers for visual effects, and for choices that are never replayed.</summary>
    public static Random Unseeded => Random.Shared;

    /// <summary>Random numbers for choices that aren't part of a replay, but have to be the same each time.</summary>
    public static Random Seeded(int seed) => new(seed);
#pragma warning restore RS0030

    public static int Range(this Random random, int min, int max) => random.Next(min, max);
    public static float Range(this Random random, float min, float max) => (float)((float)((float)(max - min) * random.NextDouble()) + min);
    public static double Range(this Random random, double min, double max) => (max - min) * random.NextDouble() + min;

    /// <summary>
    /// Swaps each item with a random item of the whole list. This doesn't make all orders equally likely, but recorded
    /// games depend on it.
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
