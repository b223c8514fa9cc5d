/*
 * Checks the life of views, from data that arrives before their start to the end of the stage, and
 * the listener chains that begin at controls and properties. Data goes through VuzMapper to a
 * Letter, which writes what it would display to the shared list _heard. The tests compare this
 * list, so the order of its entries matters as much as their text.
 */
namespace Halvex.Views.Tests;

public class ViewBehaviourTests : ViewTest
{
    /// <summary>
    /// Static so that the nested Letter can write to it without knowing the test. It outlives each
    /// test instance, so the constructor has to clear it.
    /// </summary>
    static readonly List<string> _heard = [];

    public ViewBehaviourTests() => _heard.Clear();

    sealed class Letter : ViewBehaviour<string>
    {
        protected override void UpdateDisplay() => _heard.Add($"{Object.Name} shows {Data}");
        protected override void ClearDisplay() => _heard.Add($"{Object.Name} is empty");
    }

    [Fact]
    public void OldestLivingViewShowsWhatIsHandedOver()
    {
        var first = Make<Letter>().Named("first");
        Make<Letter>().Named("second");
        first.AddStartedAction(() => _heard.Add("started"));
        // Handed over before the views have started, so the text has to wait for the step. It is
        // displayed before the started action runs.
        VuzMapper.Global.Handle("Hello");
        Assert.Empty(_heard);
        Theatre.Step();
        // Null leads to ClearDisplay instead of UpdateDisplay.
        first.PerformDisplay(null);
        first.AddStartedAction(() => _heard.Add("at once"));
        Assert.Equal(["first shows Hello", "started", "first is empty", "at once"], _heard);

        Assert.Same(first, VuzMapper.Global.Get<Letter>());
        // Once the first view is gone, the mapper has to turn to the second, which never got
        // "Hello".
        first.Object.Destroy();
        VuzMapper.Global.Handle("Bye");
        Assert.Equal("second", VuzMapper.Global.Get<Letter>()!.Object.Name);
        Assert.Equal("second shows Bye", _heard[^1]);
    }

    [Fact]
    public void ApplicationLivesAsLongAsTheStage()
    {
        Make<Letter>();
        Theatre.Scenes.Add("next", () => { });
        // The new scene replaces the one with the letter, but queued actions must still run in the
        // next step.
        Theatre.Scenes.Load("next");
        Theatre.Step();
        QueuedAction.Do(() => _heard.Add("queued"));
        Theatre.Step();
        Assert.Equal(["queued"], _heard);

        Theatre.Quit();
        Assert.Null(EngineVuzApplication.Instance);
        Assert.Null(EngineVuzSingleton.Instance);
    }

    [Fact]
    public void ResetStageCarriesEachStepOnce()
    {
        Make<Letter>();
        // Initializes a second time on the same theatre. If the first application still took part,
        // the step would be heard twice.
        ProcessState.Reset();
        EngineVuzApplication.Initialize(this);
        Make<Letter>();
        EngineVuzApplication.UpdateAction.AddActionListener(() => _heard.Add("step"));
        Theatre.Step();
        Assert.Equal(["step"], _heard);
    }

    [Fact]
    public void ControlsAreTheEndsOfChains()
    {
        var (button, toggle, dropDown, label) = (Button("Cook").Named("Cook"), Toggle("Music"), DropDown(200, ["a", "b", "c"]), Label());
        var clicks = button.AsVuzListener().Subscribe(name => _heard.Add($"{name}"));
        toggle.AsVuzListener().Where(on => on).Subscribe(() => _heard.Add("on"));
        dropDown.AsVuzListener().Subscribe(index => _heard.Add($"{index}"));
        button.Click();
        toggle.IsOn = true;
        // Where lets only true pass, so switching off adds nothing.
        toggle.IsOn = false;
        dropDown.Index = 2;
        Assert.Equal(["Cook", "on", "2"], _heard);
        clicks.Dispose();
        button.Click();
        Assert.Equal(3, _heard.Count);

        var level = new VuzProperty<int>(Tree, "Level", 3);
        // The property had its value before the chain was built, so Push is what sends the 3 down
        // to the label.
        level.AsVuzListener().ApplyText(label.Object, value => $"Level {value}").Push();
        Assert.Equal("Level 3", label.Text);
        var source = level.AsVuzListener();
        Assert.Same(source, source.ApplyEnabled(label.Object, _ => false));
    }
}
