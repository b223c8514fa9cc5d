/*
 * Drives buttons, toggles, sliders, drop-downs and text fields through a theatre that runs without
 * a window. A test builds its controls, puts them on a page, sends pointer or key input through
 * _theatre, and compares what the callbacks wrote to _log. The memory platform plays the host, so
 * the clipboard and the request for text input can be read back. xUnit creates a new instance per
 * test, so nothing carries over between them.
 */
using Stage.Hosting;

namespace Stage.Tests;

public class ControlTests
{
    readonly MemoryPlatform _platform = new();
    readonly Theatre _theatre;
    readonly List<string> _log = [];

    public ControlTests()
    {
        // Controls are created without naming a theatre, so this one must be running before a test
        // makes its first.
        _theatre = TestTheatre.Start(new() { Platform = _platform });
    }

    [Fact]
    public void AButtonThatCantBeUsedStaysSilentAndStillCoversWhatIsBelow()
    {
        var below = Button("below", () => _log.Add("below"));
        var button = Button("above", () => _log.Add("above"));
        Page("Page", below.Center(), button.Center());
        button.Click();
        _theatre.ClickOn(button);
        button.Interactable = false;
        button.Click();
        // The button is off but still takes the pointer. If it let the click through, "below"
        // would appear in the log, as both are centred on the same spot.
        _theatre.ClickOn(button);
        Assert.Equal(["above", "above"], _log);

        // Disabled buttons only turn grey when asked to. Skins without a picture for this are drawn without colours.
        _theatre.Pictures.Add(new("Ui/ButtonDisabled", new(100, 60)));
        button.Interactable = true;
        button.Interactable = false;
        Assert.NotEqual("Ui/ButtonDisabled", button.Face.Key);
        button.Grey = true;
        Assert.Equal(("Ui/ButtonDisabled", 0), (button.Face.Key, button.Face.Grey));
        button.Skin = Skin.Round;
        button.Grey = true;
        Assert.Equal(1, button.Face.Grey);
    }

    [Fact]
    public void TheOthersOfAGroupGoOffBeforeTheChosenReports()
    {
        var toggles = new[] { "a", "b" }.Select(name => Toggle(name, onChange: on => _log.Add($"{name} {on}"))).ToArray();
        Page("Page", Column(10, toggles));
        var group = new ToggleGroup(toggles);
        toggles[0].IsOn = true;
        toggles[0].IsOn = true; // it is on already
        _theatre.ClickOn(toggles[1]);
        Assert.Equal(["a True", "a False", "b True"], _log);
        // A second click on the chosen toggle leaves it on, as the group doesn't allow none yet.
        _theatre.ClickOn(toggles[1]);
        Assert.Same(toggles[1], group.Chosen);
        group.AllowsNone = true;
        _theatre.ClickOn(toggles[1]);
        Assert.Null(group.Chosen);
    }

    [Fact]
    public void ASliderFollowsThePointerInItsSteps()
    {
        var slider = Slider(200, 0, v => _log.Add($"{v}"), max: 10, step: 5);
        Page("Page", slider);
        _theatre.Step();
        // The slider is 4 units wide around 0, so 0.1 is just past the middle and snaps to 5. The
        // move to 0.2 stays on that step and reports nothing. The release at 50 is far outside and
        // is held at the maximum of 10.
        _theatre.PressAt(new(0.1f, 0));
        _theatre.MoveTo(new(0.2f, 0));
        _theatre.ReleaseAt(new(50, 0));
        Assert.Equal(["5", "10"], _log);
    }

    [Fact]
    public void ADropDownChoosesFromItsListAndClosesBesideIt()
    {
        var choice = DropDown(200, ["one", "two", "three"], onChange: i => _log.Add($"{i}"));
        Page("Page", choice.Center());
        _theatre.ClickOn(choice);
        _theatre.Run(0.5);
        _theatre.ClickOn(_theatre.FindAll<Label>().Single(l => l.Text == "three"));
        Assert.Equal(["2"], _log);
        _theatre.ClickOn(choice);
        Assert.True(choice.IsOpen);
        // The list is 200 pixels wide, about 2 units to each side, so this point is beside it.
        _theatre.ClickAt(new(-4, 8));
        Assert.False(choice.IsOpen);
    }

    [Fact]
    public void AFieldTakesTextKeysAndTheClipboard()
    {
        var field = TextField(200, "你好");
        Page("Page", field);
        _theatre.Input.Typed("lost"); // the field isn't selected yet
        _theatre.ClickOn(field);
        _theatre.Step();
        Assert.NotNull(_platform.TextInput);

        void Type(Key key, bool control = false, bool shift = false) => _theatre.Input.KeyPressed(key, control, shift);
        Type(Key.End);
        // The control character is dropped, not obeyed. Otherwise it would remove the "a" and the
        // Backspace key after it would take 世.
        _theatre.Input.Typed("世a\b");
        Type(Key.Backspace);
        _theatre.Input.Typed("界😀");
        _theatre.Step();
        Assert.Equal("你好世界😀", field.Text);

        // 😀 is two chars in a string, yet one press passes it whole. Two presses therefore select
        // 界😀.
        Type(Key.Left, shift: true);
        Type(Key.Left, shift: true);
        Type(Key.X, control: true);
        Type(Key.Home);
        Type(Key.V, control: true);
        Type(Key.V, control: true);
        _theatre.Step();
        Assert.Equal("界😀界😀你好世", field.Text);
        Assert.Equal("界😀", _platform.Clipboard);

        // The text has 23 bytes. A Chinese character would need three more.
        var overflows = 0;
        field.Overflowed += () => overflows++;
        field.MaxBytes = 25;
        // 23 + 3 bytes exceed 25, so nothing is inserted. Of "123" the first two fit and the third
        // overflows, which makes two reports.
        _theatre.Input.Typed("界");
        _theatre.Input.Typed("123");
        Type(Key.Escape);
        _theatre.Step();
        Assert.Equal("界😀界😀12你好世", field.Text);
        Assert.Equal(2, overflows);
        Assert.Null(_platform.TextInput);
    }

    [Fact]
    public void AMaskedFieldGivesNothingAway()
    {
        _platform.Clipboard = "old";
        var field = TextField(200, "secret", masked: true);
        Page("Page", field);
        _theatre.ClickOn(field);
        _theatre.Input.KeyPressed(Key.A, control: true);
        _theatre.Input.KeyPressed(Key.C, control: true);
        _theatre.Step();
        Assert.Equal("old", _platform.Clipboard);
        // The filter skips labels without text, so that Single finds the one showing the dots.
        Assert.Equal("••••••", field.Object.FindAll<Label>().Single(l => l.Text.Length > 0).Text);
    }
}
