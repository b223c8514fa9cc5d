using Halvex.Vuz;

namespace Halvex.Tests.App;

public class VuzPathTests
{
    [Theory]
    [InlineData(null, "")]
    [InlineData("", "")]
    [InlineData("a.b", "key a, key b")]
    [InlineData("a..b", "key a, key , key b")]
    [InlineData("a.[2]", "key a, at 2")]
    [InlineData("[ 2 ]", "at 2")]
    [InlineData("[-2].[].[x].[99999999999]", "key [-2], key [], key [x], key [99999999999]")]
    [InlineData("a.*", "key a, key *")]
    public void TextIsReadAsKeysAndPositions(string? text, string items)
    {
        VuzPath path = text;
        Assert.Equal(items, string.Join(", ", path.Items.Select(i => i.Key == null ? $"at {i.Index}" : $"key {i.Key}")));
        Assert.Equal(text ?? "", path.ToString());
    }

    [Fact]
    public void PathsAreExtendedAndComparedByText()
    {
        VuzPath? none = null;
        Assert.Equal("x", (none + "x").ToString());
        Assert.Equal("a.[3]", (new VuzPath("a") + 3).ToString());

        var built = VuzPath.Empty + "a" + "b.c";
        Assert.Equal(3, built.Count);
        Assert.True(built == "a.b.c" && built.GetHashCode() == new VuzPath("a.b.c").GetHashCode());

        VuzPath spaced = "a.[ 2 ]", plain = "a.[2]";
        Assert.Equal(plain.Items, spaced.Items);
        Assert.True(spaced != plain);
    }
}
