/*
 * Pins down when components are built, created, started, updated and destroyed, and what happens
 * when one of them fails. Witness components write each callback to the shared _log, and a test
 * compares the text after running steps by hand. The order of entries is the point of most
 * assertions, so a change to the theatre's loop shows up here first. Scene changes, news from the
 * host and the step clock are covered as well.
 */
using Stage.Hosting;

namespace Stage.Tests;

public class LifeTests
{
    readonly Theatre _theatre = TestTheatre.Start();
    readonly List<string> _log = [];

    /// <summary>
    /// Writes to the log before it invokes an action, so whatever the action causes appears after
    /// the witness's own entry.
    /// </summary>
    sealed class Witness(List<string> log, string name) : Component
    {
        public Action? Started, Updated, Left;

        protected override void Build() => log.Add($"{name} builds");
        protected override void OnCreate() => log.Add($"{name} created");

        protected override void OnStart()
        {
            log.Add($"{name} starts");
            Started?.Invoke();
        }

        protected override void OnUpdate()
        {
            log.Add($"{name} updates");
            Updated?.Invoke();
        }

        protected override void OnMessage(string message, object? value) => log.Add($"{name} hears {message}");

        protected override void OnDestroy()
        {
            log.Add($"{name} leaves");
            Left?.Invoke();
        }

        protected override void OnHidden(bool hidden) => log.Add($"{name} {(hidden ? "pauses" : "goes on")}");
        protected override void OnQuit() => log.Add($"{name} quits");
    }

    Witness Add(string name, SceneObject? parent = null) => new SceneObject(name, parent).Add(new Witness(_log, name));

    /// <summary>
    /// Empties the log as well, so the next comparison only sees what came after this one.
    /// </summary>
    string TakeLog()
    {
        var text = string.Join(", ", _log);
        _log.Clear();
        return text;
    }

    [Fact]
    public void LifeRunsInOrderOfCreation()
    {
        var hidden = Add("hidden");
        hidden.Active = false;
        Add("a");
        Add("b");
        // Building and creation happen at once, even before Active is changed. The start waits for
        // a step in which the object is active.
        Assert.Equal("hidden builds, hidden created, a builds, a created, b builds, b created", TakeLog());

        _theatre.Step();
        Assert.Equal("a starts, b starts, a updates, b updates", TakeLog());

        hidden.Active = true;
        _theatre.Step();
        // The late starter still updates first, because the order follows creation and not the
        // start.
        Assert.Equal("hidden starts, hidden updates, a updates, b updates", TakeLog());

        hidden.Enabled = false;
        hidden.Object.Destroy();
        _theatre.Step();
        // Being disabled ends the updates but doesn't suppress OnDestroy.
        Assert.Equal("hidden leaves, a updates, b updates", TakeLog());
    }

    [Fact]
    public void WhatAStartCreatesStartsInTheSameStep()
    {
        // The new witness appears while starts are being run. It must join that same round, or it
        // would miss the update of this step.
        Add("a").Started = () => Add("b");
        _theatre.Step();
        Assert.Equal("a builds, a created, a starts, b builds, b created, b starts, a updates, b updates", TakeLog());
    }

    [Fact]
    public void DestroyingWhileAllAreUpdatedStopsTheDestroyedAtOnce()
    {
        var parent = new SceneObject("parent");
        var first = Add("first", parent);
        var second = Add("second", parent);
        Add("third", second.Object);
        first.Updated = () =>
        {
            // Destroys children while walking over them, including the one whose update is
            // running. The loop has to survive that, and "second" and "third" must not get their
            // update any more.
            foreach (var child in parent.Children)
                child.Destroy();
        };
        _theatre.Step();
        Assert.EndsWith("first updates, first leaves, second leaves, third leaves", TakeLog());
        Assert.False(second.Exists());
        Assert.Equal(0, parent.ChildCount);
        Assert.Null(_theatre.Find("third"));
        _theatre.Step();
        Assert.Empty(_log);
    }

    [Fact]
    public void WhatIsLeavingCountsAsAbsent()
    {
        var parent = new SceneObject("parent");
        var child = Add("child", parent);
        child.Left = () =>
        {
            // During OnDestroy the parent no longer finds the child, but the child can still reach
            // its parent.
            Assert.Null(parent.Child("child"));
            Assert.Same(parent, child.Object.Parent);
        };
        child.Object.Send("hello");
        child.Object.Destroy();
        child.Object.Send("anybody");
        Assert.Equal("child builds, child created, child hears hello, child leaves", TakeLog());
    }

    [Fact]
    public void AFailingComponentStopsNobodyElse()
    {
        var errors = new List<string>();
        _theatre.OnError = (e, where) => errors.Add($"{where}: {e.Message}");
        Add("a").Updated = () => throw new IOException("broken");
        Add("b");
        _theatre.Step();
        Assert.EndsWith("b updates", TakeLog());
        Assert.Equal(["Witness of \"a\": broken"], errors);
    }

    [Fact]
    public void AFailingListenerStopsNobodyElse()
    {
        var (errors, heard) = (new List<string>(), new List<string>());
        _theatre.OnError = (e, _) => errors.Add(e.Message);
        var slider = Slider(200, 0, _ => throw new IOException("changed"));
        slider.Changed += _ => heard.Add("changed");
        slider.Dragged += _ => throw new IOException("dragged");
        slider.Dragged += _ => heard.Add("dragged");
        slider.Pressed += () => throw new IOException("pressed");
        slider.Pressed += () => heard.Add("pressed");
        _theatre.Stepped += () => throw new IOException("stepped");
        _theatre.Stepped += () => heard.Add("stepped");
        Page("Page", slider);
        _theatre.PressAt(new(0, 0));
        _theatre.MoveTo(new(1, 0));
        // PressAt and MoveTo each run one step. The press in the middle changes the value from 0
        // first, then counts as pressed.
        Assert.Equal(["changed", "pressed", "stepped", "changed", "dragged", "stepped"], heard);
        // Each failing listener throws the same word that the listener after it records, so equal
        // lists show that a failure was reported and the next listener was still called.
        Assert.Equal(heard, errors);
    }

    [Fact]
    public void ScenesChangeWithinOneStep()
    {
        var stays = Add("door").Object;
        stays.OutlivesScenes = true;
        _theatre.Scenes.Add("Home", () => { Add("home"); Add("lamp"); });
        _theatre.Scenes.Add("Board", () => { Assert.Null(_theatre.Find("home")); Add("board"); });
        _theatre.Scenes.Load("Home");
        _theatre.Step();
        TakeLog();

        _theatre.Scenes.Load("Board");
        // Load only notes the wish. The old scene stays until the next step, which then clears it,
        // builds the new one and starts it.
        Assert.NotNull(_theatre.Find("home"));
        _theatre.Step();
        // The door outlives the change and is older than the board, so it updates first.
        Assert.Equal("home leaves, lamp leaves, board builds, board created, board starts, door updates, board updates", TakeLog());
        Assert.True(stays.Exists());
    }

    [Fact]
    public void ASceneThatFailsLeavesTheStageToWhoeverTellsWhy()
    {
        _theatre.Scenes.Add("Home", () =>
        {
            Add("home");
            throw new InvalidDataException("The lamp is broken.");
        });
        _theatre.Scenes.OnFailure = e => Add(e.Message);
        _theatre.Scenes.Load("Home");
        _theatre.Step();
        // What the scene had built before it threw is removed, and only then may OnFailure add
        // objects, or they would be cleared too.
        Assert.Null(_theatre.Find("home"));
        Assert.NotNull(_theatre.Find("The lamp is broken."));
    }

    [Fact]
    public void TheHostsNewsReachAllEvenWhatIsSwitchedOff()
    {
        Add("a").Active = false;
        TakeLog();
        _theatre.SetHidden(true);
        _theatre.SetHidden(false);
        _theatre.Quit();
        // The witness never started, yet it hears from the host. Quitting also destroys it.
        Assert.Equal("a pauses, a goes on, a quits, a leaves", TakeLog());
    }

    [Fact]
    public void AFastClockRunsMoreSteps()
    {
        _theatre.TimeFactor = 4;
        _theatre.Advance(0.25);
        // A quarter second at factor 4 is one second, or 60 steps, of which 30 are run.
        Assert.Equal(30, _theatre.StepCount); // the limit for a single frame
        _theatre.TimeFactor = 0.5f;
        for (var frame = 0; frame < 60; frame++)
            _theatre.Advance(1 / 60.0);
        // Half a second of theatre time adds 30 steps. The 30 cut off before are dropped, not
        // caught up on.
        Assert.Equal(60, _theatre.StepCount);
    }
}
