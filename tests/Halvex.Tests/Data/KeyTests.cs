/*
 * Checks the small value types that serve as keys: how KeyCode and FieldCode split a text into two
 * parts and join it again, and what a generated Loid looks like. Null counts as empty text.
 */
namespace Halvex.Tests.Data;

public class KeyTests
{
    [Theory]
    [InlineData("a|b|c", "a", "b|c")]
    [InlineData("x", "x", "")]
    [InlineData(null, "", "")]
    [InlineData("|b", "", "b")]
    public void KeyCodeSplitsAtTheFirstBar(string? code, string main, string element)
    {
        var key = new KeyCode(code);

        Assert.Equal((main, element), (key.MainKey, key.ElementKey));
        Assert.Equal(code ?? "", key.ToString());
        Assert.True(key == new KeyCode(main, element));
    }

    [Theory]
    [InlineData("a.b.c", "a.b", "c")]
    [InlineData("x", "x", "")]
    [InlineData(null, "", "")]
    public void FieldCodeSplitsAtTheLastPoint(string? code, string main, string field)
    {
        var name = new FieldCode(code);

        Assert.Equal((main, field), (name.MainName, name.FieldName));
        Assert.Equal(code ?? "", name.ToString());
        // Joined, these parts also give "a.b.c", yet the codes differ because the split is part of
        // their identity.
        Assert.False(name == new FieldCode("a", "b.c"));
    }

    /// <summary>
    /// With a bar in the main key, the joined "a|b|c" would split into "a" and "b|c" when read
    /// again.
    /// </summary>
    [Fact]
    public void MainKeyHoldsNoBar() => Assert.Throws<ArgumentException>(() => new KeyCode("a|b", "c"));

    [Fact]
    public void LocalIdIsAPrefixAndRandomCharacters()
    {
        Assert.Matches(@"^\(ab-[a-z0-9]{12}\)$", Loid.Create("ab", 12).ToString());
        Assert.Equal(Loid.Empty, default);
        Assert.False(new Loid("a").Equals((object)"a"));
    }
}
