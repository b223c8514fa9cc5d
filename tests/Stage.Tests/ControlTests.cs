using Stage.Hosting;

namespace Stage.Tests;

public class ControlTests
{
    readonly MemoryPlatform platform = new();
    readonly Theatre theatre;
    readonly List<string> log = [];

    public ControlTests()
    {
        theatre = Rehearsal.Start(new() { Platform = platform });
    }

    [Fact]
    public void AButtonThatCantBeUsedStaysSilentAndStillCoversWhatIsBelow()
    {
        var below = Button("below", () => log.Add("below"));
        var button = Button("above", () => log.Add("above"));
        Page("Page", below.Center(), button.Center());
        button.Click();
        theatre.ClickOn(button);
        button.Interactable = false;
        button.Click();
        theatre.ClickOn(button);
        Assert.Equal(["above", "above"], log);

        // It turns grey only when asked, as its skin says.
        theatre.Pictures.Add(new("Ui/ButtonDisabled", new(100, 60)));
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
        var toggles = new[] { "a", "b" }.Select(name => Toggle(name, onChange: on => log.Add($"{name} {on}"))).ToArray();
        Page("Page", Column(10, toggles));
        var group = new ToggleGroup(toggles);
        toggles[0].IsOn = true;
        toggles[0].IsOn = true; // nothing new
        theatre.ClickOn(toggles[1]);
        Assert.Equal(["a True", "a False", "b True"], log);
        theatre.ClickOn(toggles[1]);
        Assert.Equal(1, group.ChosenIndex);
        group.AllowsNone = true;
        theatre.ClickOn(toggles[1]);
        Assert.Null(group.Chosen);
    }

    [Fact]
    public void ASliderFollowsThePointerInItsSteps()
    {
        var slider = Slider(200, 0, v => log.Add($"{v}"), max: 10, step: 5);
        Page("Page", slider);
        theatre.Step();
        theatre.PressAt(new(0.1f, 0));
        theatre.MoveTo(new(0.2f, 0));
        theatre.ReleaseAt(new(50, 0));
        Assert.Equal(["5", "10"], log);
    }

    [Fact]
    public void ADropDownChoosesFromItsListAndClosesBesideIt()
    {
        var choice = DropDown(200, ["one", "two", "three"], onChange: i => log.Add($"{i}"));
        Page("Page", choice.Center());
        theatre.ClickOn(choice);
        theatre.Run(0.5);
        theatre.ClickOn(theatre.FindAll<Label>().Single(l => l.Text == "three"));
        Assert.Equal(["2"], log);
        theatre.ClickOn(choice);
        Assert.True(choice.IsOpen);
        theatre.ClickAt(new(-4, 8));
        Assert.False(choice.IsOpen);
    }

    [Fact]
    public void AFieldTakesTextKeysAndTheClipboard()
    {
        var field = TextField(200, "你好");
        Page("Page", field);
        theatre.Input.Typed("lost"); // nothing is selected yet
        theatre.ClickOn(field);
        theatre.Step();
        Assert.NotNull(platform.TextInput);

        void Type(Key key, bool control = false, bool shift = false) => theatre.Input.KeyPressed(key, control, shift);
        Type(Key.End);
        theatre.Input.Typed("世a\b");
        Type(Key.Backspace);
        theatre.Input.Typed("界😀");
        theatre.Step();
        Assert.Equal("你好世界😀", field.Text);

        Type(Key.Left, shift: true);
        Type(Key.Left, shift: true);
        Type(Key.X, control: true);
        Type(Key.Home);
        Type(Key.V, control: true);
        Type(Key.V, control: true);
        theatre.Step();
        Assert.Equal("界😀界😀你好世", field.Text);
        Assert.Equal("界😀", platform.Clipboard);

        field.MaxLength = 8;
        theatre.Input.Typed("123");
        Type(Key.Escape);
        theatre.Step();
        Assert.Equal("界😀界😀1你好世", field.Text);
        Assert.Null(platform.TextInput);
    }

    [Fact]
    public void AMaskedFieldGivesNothingAway()
    {
        platform.Clipboard = "old";
        var field = TextField(200, "secret", masked: true);
        Page("Page", field);
        theatre.ClickOn(field);
        theatre.Input.KeyPressed(Key.A, control: true);
        theatre.Input.KeyPressed(Key.C, control: true);
        theatre.Step();
        Assert.Equal("old", platform.Clipboard);
        Assert.Equal("••••••", field.Object.FindAll<Label>().Single(l => l.Text.Length > 0).Text);
    }
}
