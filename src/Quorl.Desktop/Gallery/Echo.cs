/*
 * Builds a page whose three labels report button clicks, typed text and the state of the window,
 * and prints each report to the console. Show wires the button and the text field to Say, which
 * sets a label and writes the same text to the console. The Size component sits on the page and
 * reports the window through its overrides.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>Shows mouse and keyboard input, and prints it to the console for the tests of the window.</summary>
static class Echo
{
    public static void Show()
    {
        var clicks = 0;
        var clicked = Label("No click yet", 26);
        var typed = Label("", 26, width: 420);
        var window = Label("", 26);
        var field = TextField(420, hint: "Write something");
        field.Selected += () => Say(typed, "Ready to write");
        field.Changed += text => Say(typed, $"Text {text}");

        var page = SamplePage.Show("Echo", SamplePage.Sheet("Mouse", 470, 230,
                Button("Press me", () => Say(clicked, $"Clicks {++clicks}"), width: 260, height: 70).Center(down: -10),
                clicked.Bottom(34)).Top(120),
            SamplePage.Sheet("Keyboard", 470, 200, field.Center(down: -14), typed.Bottom(34)).Top(370),
            SamplePage.Sheet("Window", 470, 130, window.Center(down: 10)).Top(590));
        page.Add(new Size(window));
    }

    static void Say(Label label, string text)
    {
        label.Text = text;
        Console.WriteLine(text);
    }

    sealed class Size(Label label) : Component
    {
        string _last = "";
        bool _hasAsked;

        protected override void OnUpdate()
        {
            var size = Theatre.Camera.Window;
            var text = $"Window {size.X} x {size.Y}";
            // OnUpdate reports only a changed size, so the console isn't flooded. The other
            // overrides bypass _last, so their text stays until the size changes.
            if (text == _last) return;
            _last = text;
            Say(label, text);
        }

        protected override void OnHidden(bool hidden) => Say(label, hidden ? "Hidden" : "Back");

        protected override bool OnClosing()
        {
            // The first request returns false; _hasAsked then stays set, so later ones return
            // true.
            if (_hasAsked) return true;
            _hasAsked = true;
            Say(label, "Close it again");
            return false;
        }
    }
}
