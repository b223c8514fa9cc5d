/*
 * Pins the random generator to exact numbers, including its rounding and the count of numbers each
 * call consumes. Tests assign Seed to restart the sequence and then compare two ways of drawing
 * from the same position, with Draw collecting the results.
 */
namespace Halvex.Tests.Services;

/// <summary>Tests the exact numbers, because recorded games depend on every one of them.</summary>
public class SeededRandomTests
{
    [Fact]
    public void SeedOneGivesItsNumbers()
    {
        var random = new SeededRandom(1);
        Assert.Equal([1366671732, 782848417, 779882023], Draw(3, random.NextInt));

        random.Seed = 1;
        // The first number, 1366671732, has 7717236 in its low 23 bits; divided by 8388608 that is
        // about 0.92, which gives 9 in a range of ten.
        Assert.Equal([9, 3, 9, 4, 8, 2, 7, 6, 0, 9], Draw(10, () => random.Range(0, 10)));

        random.Seed = 1;
        var list = Enumerable.Range(0, 10).ToList();
        list.Shuffle(random);
        Assert.Equal([1, 3, 5, 4, 8, 0, 6, 7, 9, 2], list);
    }

    [Fact]
    public void SignOfTheSeedDoesNotCount()
    {
        Assert.Equal(229602223, new SeededRandom(0).NextInt());
        // This flips the sign bit of 5 and is not the same as -5. The sequence ignores that bit,
        // while Seed still returns the number as it was given.
        var random = new SeededRandom(5 + int.MinValue);
        Assert.Equal(Draw(20, new SeededRandom(5).NextInt), Draw(20, random.NextInt));
        Assert.Equal(5 + int.MinValue, random.Seed);
        Assert.Equal(5, new RandomWELL(5 + int.MinValue).srand());
    }

    [Fact]
    public void RangesRoundToSinglePrecision()
    {
        // 65536 - 2^-9 lies halfway between two floats and is rounded up to 65536.
        var random = new SeededRandom(1);
        var fractions = Draw(5000, random.NextFloat);
        random.Seed = 1;
        var numbers = Draw(5000, () => random.Range(65535, 65536));

        // About one draw in 512 is rounded up, so some ten of 5000 should be. Without one, the
        // comparison below would not exercise the rounding.
        Assert.Contains(65536, numbers);
        Assert.All(fractions.Zip(numbers), draw => Assert.Equal(draw.First >= 1 - 1 / 512f ? 65536 : 65535, draw.Second));
    }

    [Fact]
    public void EachOperationDrawsOnce()
    {
        var random = new SeededRandom(1);
        // The result is fixed, yet a number is consumed, as it is by shuffling a single element.
        // The next number is therefore the third of seed 1.
        Assert.Equal(7, random.Range(7, 7));
        new[] { "alone" }.Shuffle(random);
        Assert.Equal(779882023, random.NextInt());

        // Both methods calculate the fraction from the low 23 bits, but Range adds 1 to them first.
        var low = 1366671732 & 0x7FFFFF;
        random.Seed = 1;
        Assert.Equal(low / 8388608f, random.NextFloat());
        random.Seed = 1;
        Assert.Equal((low + 1) / 8388608f, random.Range(0f, 1f));
    }

    static T[] Draw<T>(int count, Func<T> next) => [.. Enumerable.Range(0, count).Select(_ => next())];
}
