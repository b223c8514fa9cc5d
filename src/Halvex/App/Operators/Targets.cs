using Halvex.Vuz.VirtualDom;

namespace Halvex.Vuz.Operators;

/// <summary>Writes something for each value at a path of a tree, and passes on what it wrote.</summary>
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

/// <summary>Does the action at a path of a tree with each value, which are its arguments.</summary>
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
