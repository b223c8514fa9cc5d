using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;

namespace Halvex.Tests.App;

public class VuzOperatorTests : StaticStateTest
{
    readonly VuzTree _tree = new();
    readonly List<object?> _heard = [];

    [Fact]
    public void ChainPassesOnUntilItsEndIsDisposed()
    {
        var handle = _tree.AsVuzListener<string?>("name").NotNull().Where(n => n.Length > 1)
            .Select(n => n.Length).Subscribe(n => _heard.Add(n));
        _tree.SetData("name", "Panda");
        _tree.SetData("name", null);
        _tree.SetData("name", "P");
        handle.Push();
        _tree.SetData("name", "Frog");
        Assert.Equal([5, 4], _heard);

        handle.Dispose();
        _tree.SetData("name", "Rabbit");
        Assert.Equal(2, _heard.Count);
        Assert.Equal(0, _tree.EnsureListener("name").ListenerCount);
    }

    [Fact]
    public void CombineWaitsForBothAndKeepsTheLatest()
    {
        var wood = new VuzProperty<int>(_tree, "wood");
        var fire = new VuzValue<bool>(false);
        var warm = new VuzProperty<string?>(_tree, "warm");
        wood.AsVuzListener().Combine(fire.AsVuzListener(), (w, f) => f ? $"{w} logs burn" : null)
            .SetDataTo(warm).Subscribe(_heard.Add);

        wood.Value = 1;
        wood.Value = 2;
        Assert.Empty(_heard);
        fire.Value = true;
        wood.Value = 3;
        Assert.Equal(["2 logs burn", "3 logs burn"], _heard);
        Assert.Equal("3 logs burn", warm.Value);
    }

    [Fact]
    public void ListElementsGoToTheirOwnPaths()
    {
        _tree.AsVuzListeners<string>("keys").Each().SetDataTo(_tree, key => new VuzPath("has") + key, _ => true);
        _tree.SetData("keys", new List<string> { "a", "b" });
        _tree.SetData("keys", new[] { "c" });
        Assert.True(_tree.GetData<bool>("has.a") && _tree.GetData<bool>("has.b") && _tree.GetData<bool>("has.c"));

        _tree.AsVuzListener<string>("where").SetDataTo(_tree, _ => null!);
        Assert.Throws<NullReferenceException>(() => _tree.SetData("where", "x"));
    }

    [Fact]
    public void EventsAndActionsFlowIntoActions()
    {
        var clicked = new VuzEventHandle();
        var act = new VuzAction(_tree, "act");
        var handle = clicked.AsVuzListener().Select(_ => ActionArgument.Empty).MapActionTo(_tree, "act")
            .Subscribe(() => _heard.Add("passed on"));
        act.AddActionListener(() => _heard.Add("done"));
        act.AsVuzListener().Subscribe(_heard.Add);

        clicked.Invoke();
        Assert.Equal(["done", ActionArgument.Empty, "passed on"], _heard);
        handle.Dispose();
        clicked.Invoke();
        Assert.Equal(3, _heard.Count);
    }
}
