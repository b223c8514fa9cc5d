using Halvex.Vuz.Operators;

namespace Halvex.Vuz.VirtualDom;

/// <summary>Methods for chains of listeners that begin or end in a tree.</summary>
public static class VuzTreeExtensions
{
    public static IVuzListener<T> AsVuzListener<T>(this VuzTree tree, VuzPath path, string? tag = null) =>
        new VuzTreeListener<T>(tree, path, tag);

    /// <summary>Receives the lists written at a path.</summary>
    public static IVuzListener<IEnumerable<T>?> AsVuzListeners<T>(this VuzTree tree, VuzPath path, string? tag = null) =>
        new VuzTreeListener<IEnumerable<T>?>(tree, path, tag);

    public static IVuzListener<T> AsVuzListener<T>(this IVuzTreeInstance<T> handle, string? tag = null) =>
        new VuzTreeListener<T>(handle.Tree, handle.Path, tag);

    /// <summary>Writes a result for each value. Path and result can depend on the value.</summary>
    public static IVuzListener<TResult> SetDataTo<TSource, TResult>(
        this IVuzListener<TSource> source, VuzTree tree, Func<TSource, VuzPath> path, Func<TSource, TResult> value) =>
        new SetDataTo<TSource, TResult>(source, tree, path, value);

    /// <summary>Writes each value to a path that depends on the value.</summary>
    public static IVuzListener<T> SetDataTo<T>(this IVuzListener<T> source, VuzTree tree, Func<T, VuzPath> path) =>
        new SetDataTo<T, T>(source, tree, path, static value => value);

    /// <summary>Writes each value to the target's path.</summary>
    public static IVuzListener<T> SetDataTo<T>(this IVuzListener<T> source, IVuzTreeInstance<T> target)
    {
        ArgumentNullException.ThrowIfNull(target);
        return new SetDataTo<T, T>(source, target.Tree, _ => target.Path, static value => value);
    }

    /// <summary>Invokes the action at a path for each value. The values have to be the action's arguments.</summary>
    public static IVuzListener<T> MapActionTo<T>(this IVuzListener<T> source, VuzTree tree, VuzPath path) where T : ActionArguments =>
        new MapActionTo<T>(source, tree, path);
}
