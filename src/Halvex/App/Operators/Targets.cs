using Halvex.Vuz.VirtualDom;

namespace Halvex.Vuz.Operators;

/// <summary>For each value, writes a result to a path of a tree and passes it on. Path and result can depend on the value.</summary>
public sealed class SetDataTo<TSource, TResult> : VuzListenerBase<TSource, TResult>
{
    public SetDataTo(IVuzListener<TSource> source, VuzTree tree, Func<TSource, VuzPath> path, Func<TSource, TResult> value) : base(source)
    {
        ArgumentNullException.ThrowIfNull(tree);
        ArgumentNullException.ThrowIfNull(path);
        ArgumentNullException.ThrowIfNull(value);
        source.Subscribe(heard =>
        {
            var target = path(heard) ?? throw new NullReferenceException();
            var result = value(heard);
            tree.SetData(target, result);
            HandleCallBack(result);
        });
    }
}

/// <summary>Invokes the action at a path of a tree for each value. The values have to be the action's arguments.</summary>
public sealed class MapActionTo<T> : VuzListenerBase<T, T> where T : ActionArguments
{
    public MapActionTo(IVuzListener<T> source, VuzTree tree, VuzPath path) : base(source)
    {
        ArgumentNullException.ThrowIfNull(tree);
        ArgumentNullException.ThrowIfNull(path);
        source.Subscribe(arguments =>
        {
            tree.DoAction(path, arguments);
            HandleCallBack(arguments);
        });
    }
}
