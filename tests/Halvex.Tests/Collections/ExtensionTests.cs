namespace Halvex.Tests.Collections;

public class ExtensionTests
{
    [Fact]
    public void MapsAnswerForMissingKeys()
    {
        var map = new Dictionary<string, string> { ["a"] = "1" };
        Assert.Equal([null, null, "1"], new[] { null, "b", "a" }.Select(key => map.GetValueOrDefault(key)));
        Assert.Equal([null, "other", "1"], new[] { null, "b", "a" }.Select(key => map.GetValueOrDefault(key, "other")));

        Assert.Equal("2", map.GetValueOrCreate("b", () => "2"));
        Assert.Equal("2", map.GetValueOrCreate("b", "3"));
        Assert.Equal("2", map.RemoveAndGet("b"));
        Assert.Null(map.RemoveAndGet("b"));
    }

    [Fact]
    public void MapsLoseWhatMatches()
    {
        var map = new Dictionary<int, string> { [1] = "a", [2] = "b", [3] = "a", [4] = "c" };
        Assert.Equal(["a", "a"], map.RemoveAllByValueAndGet(value => value == "a"));
        Assert.Equal(["c"], map.RemoveAllByKeyAndGet([5, 4]));
        Assert.Equal([2], map.Keys);
    }

    [Theory]
    [InlineData(-5, null, "a")]
    [InlineData(2, "c", "c")]
    [InlineData(3, null, "c")]
    public void ListsAnswerForAnyIndex(int index, string? safe, string clamped)
    {
        string[] list = ["a", "b", "c"];
        Assert.Equal((safe, clamped), (list.GetArrayItemSafe(index), list.ToList().GetListItemMinMax(index)));
        Assert.Null(((List<string>?)null).GetListItemSafe(index));
        Assert.Null(Array.Empty<string>().GetArrayItemMinMax(index));
        Assert.Equal((safe, clamped), (((System.Collections.IList)list).GetListItemSafe(index), ((Array)list).GetArrayItemMinMax(index)));
    }

    [Fact]
    public void SortedInsertionKeepsEqualItemsInFront()
    {
        var list = new List<(int Order, string Name)> { (1, "a"), (2, "b"), (3, "c") };
        foreach (var item in new[] { (2, "new"), (9, "last") }) list.InsertSorted(item, (a, b) => a.Item1.CompareTo(b.Item1));
        Assert.Equal(["a", "b", "new", "c", "last"], list.Select(item => item.Name));
    }

    [Fact]
    public void ListsAreCutIntoPages()
    {
        var list = Enumerable.Range(0, 25).ToList();
        Assert.Equal([10, 5, 0, 0], new[] { 0, 2, 3, -1 }.Select(page => list.GetPagedItems(page, 10).Count()));
        Assert.Equal([1, 1, 2, 1], new[] { (0, 10), (10, 10), (11, 10), (25, 0) }.Select(x => ArrayHelper.GetPageCount(x.Item1, x.Item2)));
        Assert.Equal([0, 2], list.TakeSafe(3, item => item % 2 == 0));
        Assert.Equal([24, 23], list.TakeLastSafe(2));
    }

    [Fact]
    public void SequencesAreJudgedByFewItems()
    {
        static IEnumerable<string> Endless() { while (true) yield return "a"; }

        Assert.True(Endless().CountMoreThanOne());
        Assert.Null(Endless().OnlyOneOfDefault());
        Assert.True(new[] { "a" }.CountOne());
        Assert.Equal(typeof(Exception), new object[] { new ArgumentNullException(), new DataException("") }.GetCommonType());
        Assert.False(new[] { "a", "a", "b" }.AllEqual(true));
        Assert.True(Array.Empty<string>().AllEqual(true));
    }
}
