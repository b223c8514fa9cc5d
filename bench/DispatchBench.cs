/*
 * Registers the same number of summing listeners on a tree value, a tree action and a plain C#
 * event during setup, then times one trigger of each and reports the tree's times relative to the
 * plain event.
 */
using BenchmarkDotNet.Attributes;
using Halvex.Vuz.VirtualDom;

/// <summary>Measures how fast the listeners of a path are called, in comparison with a plain C# event.</summary>
[MemoryDiagnoser]
[InProcess, WarmupCount(3), IterationCount(5)]
public class DispatchBench
{
    readonly VuzTree _tree = new();
    VuzProperty<int> _level = null!;
    VuzAction _refresh = null!;
    event Action<int>? Plain;
    int _value, _sum;

    [Params(1, 100)] public int Listeners;

    [GlobalSetup]
    public void Listen()
    {
        _level = new(_tree, "GameDataMapped.Character.Level");
        _refresh = new(_tree, "GameDataMapped.Actions.Refresh");
        for (var i = 0; i < Listeners; i++)
        {
            _level.Tree.AddDataListener<int>(_level.Path, v => _sum += v);
            _refresh.AddActionListener(() => _sum++);
            Plain += v => _sum += v;
        }
    }

    /// <summary>
    /// The number grows with each call, so no two assignments in a row are equal.
    /// </summary>
    [Benchmark] public void Value() => _level.Value = ++_value;
    [Benchmark] public void Action() => _refresh.Invoke();
    [Benchmark(Baseline = true)] public void PlainEvent() => Plain!(++_value);
}
