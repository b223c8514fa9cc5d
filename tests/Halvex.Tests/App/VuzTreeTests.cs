using Halvex.Vuz.VirtualDom;

namespace Halvex.Tests.App;

public class VuzTreeTests : StaticStateTest
{
    readonly VuzTree _tree = new();
    readonly List<object?> _heard = [];

    [Fact]
    public void ValuesComeBackAsTheTypeTheyHave()
    {
        _tree.SetData("a.b", 5);
        Assert.Equal(5, _tree.GetData<int>("a.b"));
        Assert.Equal(0f, _tree.GetData<float>("a.b"));
        Assert.Null(_tree.GetData("a"));
        Assert.Null(_tree.GetData("a.b.c"));
        Assert.Equal(["", "5"], [_tree.GetNode("a")!.GetBreifString(), _tree.GetNode("a.b")!.GetBreifString()]);
    }

    [Fact]
    public void DefaultFillsOnlyAnEmptyPlace()
    {
        _tree.AddDataListener<string?>("a", _heard.Add);
        _tree.SetDefaultData("a", "first");
        _tree.SetDefaultData("a", "second");
        _tree.SetData("a", null);
        _tree.SetDefaultData("a", "third");
        Assert.Equal(["first", null, "third"], _heard);
    }

    [Fact]
    public void ComputedValueIsReadWrittenAndToldThroughItsOwner()
    {
        var gold = 3;
        _tree.SetData("gold", 100);
        _tree.AddDataListener<int>("gold", gold => _heard.Add(gold));
        var computed = _tree.SetComputedData("gold", () => gold, (int value) => gold = value);

        _tree.SetData("gold", 7);
        _tree.SetData("gold", "no number");
        Assert.Equal(7, gold);
        Assert.Empty(_heard);
        _tree.UpdateData("gold");
        Assert.Equal([7], _heard);

        computed.Dispose();
        Assert.Null(_tree.GetData("gold"));
    }

    [Fact]
    public void MappedPathsTellTheirOwnValueAgain()
    {
        var level = 1;
        _tree.SetComputedData("maximum", () => level * 10);
        _tree.AddMappings("level", "maximum", "nowhere");
        _tree.AddMappingsFrom("maximum", "level", "recount");
        _tree.AddDataListener<int>("maximum", maximum => _heard.Add(maximum));

        _tree.SetData("level", level = 2);
        level = 3;
        _tree.DoAction("recount");
        Assert.Equal([20, 30], _heard);
    }

    [Fact]
    public void RingOfMappingsIsAnError()
    {
        _tree.SetData("b", 1);
        _tree.AddMappings("a", "b");
        _tree.AddMappings("b", "a");
        Assert.Throws<InsufficientExecutionStackException>(() => _tree.SetData("a", 1));
    }

    [Fact]
    public void DeepWriteReachesEveryPart()
    {
        _tree.SetComputedData("order.Dishes", () => "old");
        foreach (var path in new[] { "order", "order.Dishes", "order.Dishes.[1]", "order.Dishes.[1].Name" })
            _tree.AddDataListener<object>(path, value => _heard.Add($"{path} = {value}"));

        _tree.SetDataDeep("order", new Order { Dishes = [new Dish { Name = "Soup" }, new Dish { Name = "Rice" }] });
        Assert.Equal(
        [
            "order = order", $"order.Dishes = {typeof(List<Dish>)}", "order.Dishes.[1] = dish", "order.Dishes.[1].Name = Rice",
        ], _heard);

        _tree.SetDataDeep("order", new Order());
        Assert.Null(_tree.GetNode("order.Dishes.[1]"));
    }

    [Fact]
    public void QueuedWritesWaitForTheMainThread()
    {
        _tree.AddActionListener("act", () => _heard.Add("act"));
        _tree.SetDataQueued("a", 1);
        _tree.DoActionQueued("act");
        Assert.Null(_tree.GetData("a"));
        Assert.Empty(_heard);

        Device.Queue.Update();
        Assert.Equal(1, _tree.GetData("a"));
        Assert.Equal(["act"], _heard);
    }

    [Fact]
    public void PropertiesShareTheirPath()
    {
        _tree.SetData("hp", "text");
        var asked = new VuzProperty<int>(_tree, "hp");
        var cached = new VuzPropertyCached<int>(_tree, "hp", 3);
        Assert.Equal((3, 3), (asked.Value, cached.Value));

        _tree.SetData("hp", 5);
        Assert.Equal((5, 5, "hp = 5"), (asked.Value, cached.Value, cached.ToString()));
        _tree.SetData("hp", "text");
        Assert.Equal((0, 5), (asked.Value, cached.Value));

        cached.Dispose();
        asked.Value = 9;
        Assert.Equal(5, cached.Value);
    }

    [Fact]
    public void ResetEmptiesTheGlobalTreeAndRestartsItsProperties()
    {
        var cached = new VuzPropertyCached<int>(VuzTree.Global, "Test.Cached", 3);
        VuzTree.Global.SetData("Test.Other", 1);
        VuzTree.Global.AddActionListener("Test.Act", () => _heard.Add("act"));
        cached.Value = 4;

        ProcessState.Reset();
        Assert.Null(VuzTree.Global.GetData("Test.Other"));
        VuzTree.Global.DoAction("Test.Act");
        Assert.Empty(_heard);
        Assert.Equal(3, cached.Value);
        VuzTree.Global.SetData("Test.Cached", 8);
        Assert.Equal(8, cached.Value);
        cached.Dispose();
    }

    sealed class Order : IExchangableObject
    {
        public List<Dish> Dishes = [];
        public void ExchangeProperty(IExchange exchange) => exchange.Exchange(nameof(Dishes), Dishes);
        public override string ToString() => "order";
    }

    sealed class Dish : IExchangableObject
    {
        public string? Name;
        public void ExchangeProperty(IExchange exchange) => exchange.Exchange(nameof(Name), Name);
        public override string ToString() => "dish";
    }
}
