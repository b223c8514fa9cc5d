/*
 * Builds a page of labels that each show one ability of text, and then lets a number count up. The
 * counting label is created before the page, because the animation at the end still needs it. Line
 * and Tight build the repeated samples for the aligned and the shrunk sheet.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>Shows text in different sizes, with outlines and colour marks, wrapped and shrunk, in English and Chinese.</summary>
static class Texts
{
    /// <summary>
    /// Chinese has no spaces between words, so this text also tests line breaks without them, next
    /// to colour marks in both languages.
    /// </summary>
    const string Story =
        "At night the market wakes up: <color=#E5432D>lanterns</color>, steam, and skewers on the <color=#4DAA57>grill</color>. "
        + "夜幕降临，灯笼亮起，汤锅冒着热气。每个摊位都有自己的<color=#C96A10>秘方</color>。";

    public static void Show()
    {
        var count = Label("0", 52).Outlined(4);
        SamplePage.Show("Text",
            Label("x4 Combo", 54, Palette.Lantern).Set(l => l.Style = l.Style with { Outline = 5, Spacing = 1 }).Top(100),
            Label("你好，夜市", 44).Outlined(4).Top(170),
            count.Top(236),
            SamplePage.Sheet("Wrapped, with marks", 470, 200, Label(Story, 22, width: 414, align: Align.Left).At(28, 46)).Top(312),
            SamplePage.Sheet("Aligned", 228, 178,
                Line("left", Align.Left).At(24, 48), Line("centre", Align.Center).At(24, 82), Line("right", Align.Right).At(24, 116))
                    .At(15, 528),
            SamplePage.Sheet("Shrunk to fit", 228, 178,
                Tight("Soup", 48), Tight("Soup of the day", 84), Tight("Soup of the day with everything", 120)).At(257, 528),
            Label("A player wrote <color=#FF0000>this</color>", 20, Palette.Paper).Set(l => l.Marks = false).Top(722),
            Label("A soft shadow", 30, Palette.Paper).Set(l => l.Style = l.Style with { Shadow = new(2, -3) }).Top(768));

        // The number counts up to its value.
        count.Animate(0, 8250, 2.5f, v => count.Text = v.ToString("N0"), Ease.OutCubic);
    }

    /// <summary>
    /// The width is larger than the words need; otherwise the alignment wouldn't be visible.
    /// </summary>
    static Label Line(string text, Align align) => Label(text, 22, width: 180, align: align);

    /// <summary>
    /// Without wrapping, a long text can only fit the 172 x 30 area by getting smaller. The box is
    /// 180 wide, which leaves a margin of 4 on both sides.
    /// </summary>
    static SceneObject Tight(string text, float top) =>
        Box(180, 30, Fill(Palette.PaperEdge).Fill(), Label(text, 26, width: 172, height: 30).Set(l => l.Wraps = false).Center())
            .At(24, top);
}
