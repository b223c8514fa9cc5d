using BenchmarkDotNet.Attributes;
using Halvex.Vuz.VirtualDom;

/// <summary>What it costs to tell something to the listeners of a path, beside a plain C# event.</summary>
[MemoryDiagnoser]
[InProcess, WarmupCount(3), IterationCount(5)]
public class DispatchBench
{
    readonly VuzTree tree = new();
    VuzProperty<int> level = null!;
    VuzAction refresh = null!;
    event Action<int>? Plain;
    int value, sum;

    [Params(1, 100)] public int Listeners;

    [GlobalSetup]
    public void Listen()
    {
        level = new(tree, "GameDataMapped.Character.Level");
        refresh = new(tree, "GameDataMapped.Actions.Refresh");
        for (var i = 0; i < Listeners; i++)
        {
            level.Tree.AddDataListener<int>(level.Path, v => sum += v);
            refresh.AddActionListener(() => sum++);
            Plain += v => sum += v;
        }
    }

    [Benchmark] public void Value() => level.Value = ++value;
    [Benchmark] public void Action() => refresh.Invoke();
    [Benchmark(Baseline = true)] public void PlainEvent() => Plain!(++value);
}
