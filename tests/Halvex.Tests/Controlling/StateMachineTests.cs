using Halvex.Controlling;

namespace Halvex.Tests.Controlling;

public class StateMachineTests : StaticStateTest
{
    readonly FunctionContext _context = new();
    readonly StateMachine _machine = new();
    readonly List<string> _events = [];

    [Fact]
    public void OneStateAtATimeBeginsAndEnds()
    {
        Add("a", "b", "c");
        _machine.AutoChangeToFirstState = true;
        _machine.Enter(_context);
        Assert.False(_machine.ChangeToPreviousState(_context));
        Assert.True(_machine.ChangeToNextState(_context));
        Assert.True(_machine.ChangeToNextState(_context));
        Assert.False(_machine.ChangeToNextState(_context));
        _machine.ResetState(_context);
        _machine.Exit(_context);
        Assert.Equal("+a -a +b -b +c -c +a -a", Events);
        Assert.Null(_machine.CurrentState);
    }

    [Fact]
    public void TheLastDelayedChangeCounts()
    {
        Add("a", "b", "c");
        _machine.ChangeState(_context, State("a"));
        _machine.ChangeStateDelayed(_context, State("b"), 0);
        _machine.ChangeStateDelayed(_context, State("c"), 0);
        _machine.Update(_context);
        _machine.ChangeStateDelayed(_context, State("a"), 1);
        _machine.Update(_context);
        _machine.ChangeStateDelayed(_context, null, 0);
        _machine.Update(_context);
        Assert.Equal("+a -a +c", Events);
    }

    /// <summary>A state can change to the next one while it is being entered. In that case, its inner state machines don't start.</summary>
    [Fact]
    public void AStateMayEndWhileItBegins()
    {
        _machine.AddState(new("passing", context => _machine.ChangeToNextState(context), null, null));
        Add("next");
        var inner = new StateMachine { AutoChangeToFirstState = true };
        inner.AddState(new("inner", _ => _events.Add("+inner"), null, null));
        State("passing").AddStateMachine(inner);
        _machine.ChangeState(_context, State("passing"));
        Assert.Equal("+next", Events);
    }

    [Fact]
    public void TriggersActInOrderWhileTheirStateLasts()
    {
        Add("a", "b");
        foreach (var name in new[] { "late", "early", "off" })
        {
            var trigger = new Trigger(name, _ => _events.Add(name)) { IsEnabled = name != "off" };
            trigger.AddEvent("bell");
            State("a").AddTrigger(trigger);
            Assert.Throws<InvalidOperationException>(() => trigger.AddEvent("horn"));
        }
        _machine.DoAction(new("bell"));
        _machine.ChangeState(_context, State("a"));
        _machine.DoAction(new("bell"));
        _machine.DoAction(new("horn"));
        _machine.DoAction(new());
        _machine.ChangeState(_context, State("b"));
        _machine.DoAction(new("bell"));
        Assert.Equal("+a late early -a +b", Events);
    }

    [Fact]
    public void NamesAndMachinesAreUnique()
    {
        Add("a");
        Assert.Throws<InvalidOperationException>(() => Add("a"));
        Assert.Throws<ArgumentException>(() => new StateMachine().AddState(State("a")));
        Assert.False(new StateMachine().ChangeState(_context, State("a")));
    }

    string Events => string.Join(' ', _events);

    State State(string name) => _machine.GetStateByName(name)!;

    void Add(params string[] names)
    {
        foreach (var name in names) _machine.AddState(new(name, _ => _events.Add("+" + name), _ => _events.Add("-" + name), null));
    }
}
