/*
 * Checks how labels break lines, measure themselves, colour letters and draw their rims. Most
 * tests read the finished layout: Lines writes its letters as text with a bar at each line break,
 * so that an expected layout can be given as a string. The widths in the test data follow from the
 * letter widths of the simple font.
 */
using Stage.Hosting;

namespace Stage.Tests;

/// <summary>Tests with a simple font. At a size of 10 units, letters are 6 units wide, narrow ones 3 and Chinese ones 10.</summary>
public class TextTests
{
    /// <summary>
    /// Runs before every test, because the labels need a running theatre.
    /// </summary>
    public TextTests() => TestTheatre.Start();

    static string Lines(Label label)
    {
        var text = "";
        var line = 0;
        foreach (var letter in label.Layout.Letters)
        {
            // The bar goes before the first letter of a new line, so spaces and line breaks stay
            // at the end of the line before.
            text += letter.Line > line ? "|" : "";
            line = letter.Line;
            text += letter.Rune;
        }
        return text;
    }

    /// <summary>
    /// At size 10 a width of 30 holds exactly five letters of 6, which splits "unbreakable" after
    /// "unbre".
    /// </summary>
    [Theory]
    [InlineData("one two three", 40, "one |two |three")]
    [InlineData("one two three", 47, "one two |three")]
    [InlineData("unbreakable", 30, "unbre|akabl|e")]
    [InlineData("你好世界", 25, "你好|世界")]
    [InlineData("你好，世界", 25, "你|好，|世界")] // no line starts with a comma
    [InlineData("你好，你好世界", 45, "你好，|你好世界")] // rather at a pause than in a word
    [InlineData("你好，你好世界", 35, "你好，|你好世|界")]
    [InlineData("你好，你好的世界", 45, "你好，你|好的世界")] // but not for a third line
    [InlineData("你好世界你好世界你", 85, "你好世界你好世|界你")] // no single character in the last line
    [InlineData("a\nb", 100, "a\n|b")]
    public void LinesBreakWhereTheyMay(string text, float width, string lines) =>
        Assert.Equal(lines, Lines(Label(text, 10, width: width, align: Align.Left)));

    /// <summary>
    /// Ten Chinese characters would fit into a line of 100, but eleven are split into six and five
    /// instead of ten and one.
    /// </summary>
    [Theory]
    [InlineData("one two three four", "one two |three four")]
    [InlineData("你好世界你好世界你好吗", "你好世界你好|世界你好吗")]
    [InlineData("让它煮着，我们出去转转走走", "让它煮着，|我们出去转转走走")] // the pause is more important
    public void CentredLinesAreAboutEquallyLong(string text, string lines) =>
        Assert.Equal(lines, Lines(Label(text, 10, width: 100)));

    /// <summary>
    /// Three signs of 10 make 30, less the blank 5 at the end of the line. Inside a line the mark
    /// keeps its full width: four signs and a narrow space make 43.
    /// </summary>
    [Theory]
    [InlineData("你好", 20)]
    [InlineData("你好！", 25)] // without the blank half of the mark
    [InlineData("「你好！」", 45)]
    [InlineData("「你好！", 40)]
    [InlineData("你好！ 你", 43)]
    public void BlankHalvesOfChineseMarksDontSpreadLines(string text, float width) =>
        Assert.Equal(width, Label(text, 10).TextSize.X, 0.01);

    /// <summary>
    /// The last string has one sign per visible letter: r for red, b for blue and a dash for no
    /// colour. Closing an inner mark brings back the outer colour.
    /// </summary>
    [Theory]
    [InlineData("a<color=#FF0000>b</color>c", "abc", "-r-")]
    [InlineData("<color=#FF000080>a<color=#0000FF>b</color>c</color>", "abc", "rbr")]
    [InlineData("1 < 2 </color> <color=red>x", "1 < 2 </color> <color=red>x", "---------------------------")]
    public void MarksColourLettersAndNonsenseStaysVisible(string text, string letters, string colors)
    {
        var label = Label(text);
        Assert.Equal(letters, Lines(label));
        Assert.Equal(colors,
            string.Concat(label.Layout.Letters.ToArray().Select(l => l.Color is not { } c ? '-' : c.R > 0.5f ? 'r' : 'b')));
        label.Marks = false;
        Assert.Equal(text, Lines(label));
    }

    [Theory]
    [InlineData("<color=#FF0000>Bo</color>")]
    [InlineData("</color><color=#FF0000>")]
    [InlineData("<<color=#FF0000>")]
    [InlineData("<3 you")]
    public void WhatPlayersWriteIsNoMark(string name)
    {
        var label = Label($"<color=#0000FF>{TextMarks.Plain(name)}</color> wins");
        Assert.Equal(name + " wins", Lines(label));
        // The whole name must keep the blue around it, so nothing in it may end that colour or set
        // another.
        Assert.Equal(name.Length, label.Layout.Letters.ToArray().Count(letter => letter.Color is { B: > 0.5f }));
    }

    [Fact]
    public void TheBoxFollowsTheTextOrTheTextTheBox()
    {
        var label = Label("aaaa", 10).Right(5);
        Box(100, 50, label);
        Theatre.Current.Arrange();
        Assert.Equal(24, label.Object.Width, 0.01);
        // Positions count from the middle of the box. Its right edge is at 50, so a gap of 5 puts
        // the label's edge at 45.
        Assert.Equal(45, label.Object.Position.X + label.Object.Width / 2, 0.01);

        // At size 20 each word is 48 wide and fits, but the two lines are too high for 26, so the
        // font shrinks to 10.
        var tight = Label("aaaa aaaa", 20, width: 50, height: 26);
        Assert.True(tight.TextSize.X <= 50 && tight.TextSize.Y <= 26, $"{tight.TextSize}");
        Assert.Equal(10, tight.Layout.FontSize);
    }

    [Fact]
    public void RimsLieBelowAllLetters()
    {
        var page = Page("Page", Label("ab", 20).Outlined());
        var quads = new QuadList();
        Theatre.Current.Draw(quads);
        // Both rims are drawn before the first letter. If they alternated, the rim of "b" could
        // cover part of "a".
        Assert.Equal([Palette.Ink, Palette.Ink, Palette.Paper, Palette.Paper], quads.Quads.ToArray().Select(q => q.Tint));
    }
}
