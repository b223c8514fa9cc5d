using Halvex.Collections;

namespace Halvex.Tests.Collections;

public class CollectionTests
{
    static UniqueMultiDictionary<string, string> Multi(params string[] pairs)
    {
        var multi = new UniqueMultiDictionary<string, string>();
        foreach (var pair in pairs) multi.Add(pair[..1], pair[1..]);
        return multi;
    }

    static string Text(UniqueMultiDictionary<string, string> multi) =>
        string.Join(" ", multi.Keys.Select(key => key + string.Concat(multi[key]))) + " " + multi.ValueCount;

    [Fact]
    public void FreedPlacesAreTakenAgain()
    {
        var multi = Multi("ax", "ay", "az", "bx", "cx");
        multi.RemoveAll("b");
        multi.Remove("a", "y");
        Assert.True(multi.Add("d", "x"));
        Assert.True(multi.Add("a", "w"));
        Assert.False(multi.Add("a", "w"));

        Assert.Equal("axwz dx cx 5", Text(multi));
        Assert.Equal("axwz dx cx 5", Text(multi.Clone()));
        Assert.Equal(["x", "x"], multi.SoloValues);
        Assert.Equal(["a", "d", "c"], multi.GetKeysByValue("x"));
        Assert.Equal(3, multi.RemoveAllValues("x"));
        Assert.Equal("awz 2", Text(multi));
        Assert.Empty(multi["nothing"]);
        Assert.Null(multi.GetFirstOrDefault("nothing"));
    }

    [Theory]
    [InlineData("a", "b", false, "byzx 3")]
    [InlineData("a", "a", false, "axy byz 4")]
    [InlineData("a", "c", true, "cxy byz 4")]
    [InlineData("n", "b", false, "axy byz 4")]
    public void KeysAreRenamed(string from, string to, bool renamed, string combined)
    {
        var multi = Multi("ax", "ay", "by", "bz");
        Assert.Equal(renamed, multi.RenameKey(from, to));
        Assert.Equal(renamed ? combined : "axy byz 4", Text(multi));

        multi = Multi("ax", "ay", "by", "bz");
        multi.RenameCombineKey(from, to);
        Assert.Equal(combined, Text(multi));
    }

    [Theory]
    [InlineData("xaby", true)]
    [InlineData("aab", true)]
    [InlineData("abx", true)]
    [InlineData("xyz", true)]
    [InlineData("AB", false)]
    [InlineData("ba", false)]
    [InlineData("xy", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void WordsAreFoundAnywhere(string? text, bool found)
    {
        var words = new WordTree();
        Assert.False(words.Match(text));
        foreach (var word in new[] { "abc", "ab", "xyz", "", null }) words.Add(word);
        Assert.Equal(found, words.Match(text));
    }

    [Fact]
    public void RingKeepsTheLastValues()
    {
        var ring = new CappedArray<int>(3);
        ring.AddLast(1);
        Assert.Equal([0, 0, 1], ring);

        for (var i = 2; i <= 4; i++) ring.AddLast(i);
        Assert.Equal([2, 3, 4], ring);
        Assert.Equal([4, 2, 3], ring.RawValues);
        ring.AddFirst(5);
        Assert.Equal([5, 2, 3], ring);
        Assert.Equal((5, 3), (ring.FirstValue, ring.LastValue));
        ring.Clear();
        ring.AddLast(7);
        Assert.Equal([0, 0, 7], ring);
        Assert.Throws<ArgumentException>(() => new CappedArray<int>(0));
    }

    [Theory]
    [InlineData("10 20 30")]
    [InlineData("30 10 20")]
    [InlineData("10 30 20")]
    public void RangesDoNotDependOnTheOrderOfAdding(string bounds)
    {
        var (low, high) = (new RangeCollection<int>(), new RangeCollection<int>());
        foreach (var bound in bounds.Split(' ').Select(int.Parse))
        {
            low.AddByLowValue(bound, bound);
            high.AddByHighValue(bound, bound);
        }

        int[] numbers = [int.MinValue, 9, 10, 11, 19, 20, 21, 29, 30, 31, int.MaxValue];
        Assert.Equal([0, 0, 10, 10, 10, 20, 20, 20, 30, 30, 30], numbers.Select(low.FindValue));
        Assert.Equal([10, 10, 10, 20, 20, 20, 30, 30, 30, 0, 0], numbers.Select(high.FindValue));
        Assert.Equal("Low:20 High:29 Value:20", low[1].ToString());
        Assert.Equal("Low value exist : 20", Assert.Throws<InvalidOperationException>(() => low.AddByLowValue(20, 0)).Message);
        Assert.Same(low[1], low.GetOrAddByLowValue(20, 5));
        Assert.Equal(5, low.FindValue(25));
    }

    [Fact]
    public void RangesAreFoundBeyondTheirEnds()
    {
        var ranges = new RangeCollection<string>();
        Assert.Equal(-1, ranges.FindIndexMinMax(5));
        Assert.Null(ranges.GetItemMinMax(0));
        ranges.AddByLowValue(10, "a");
        ranges.AddByLowValue(20, "b");

        Assert.Equal([0, 0, 1, 1], new[] { -5, 19, 20, 99 }.Select(ranges.FindIndexMinMax));
        Assert.Equal(["a", "a", "b", "b"], new[] { -5, 0, 1, 9 }.Select(ranges.GetItemMinMax));
        Assert.Equal([null, "a", null], new[] { -1, 0, 2 }.Select(ranges.GetItemSafe));
    }
}
