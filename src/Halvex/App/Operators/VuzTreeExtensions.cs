using Halvex.Vuz.Operators;

namespace Halvex.Vuz.VirtualDom;

/// <summary>Chains of listeners that begin or end in a tree.</summary>
public static class VuzTreeExtensions
{
    public static IVuzListener<T> AsVuzListener<T>(this VuzTree tree, VuzPath path, string? tag = null) =>
        new VuzTreeListener<T>(tree, path, tag);

    /// <summary>Receives the lists written at a path.</summary>
    public static IVuzListener<IEnumerable<T>?> AsVuzListeners<T>(this VuzTree tree, VuzPath path, string? tag = null) =>
        new VuzTreeListener<IEnumerable<T>?>(tree, path, tag);

    public static IVuzListener<T> AsVuzListener<T>(this IVuzTreeInstance<T> handle, string? tag = null) =>
        new VuzTreeListener<T>(handle.Tree, handle.Path, tag);

    /// <summary>Writes something for each value at a path of its own.</summary>
    public static IVuzListener<TResult> SetDataTo<TSource, TResult>(
        this IVuzListener<TSource> source, VuzTree tree, Func<TSource, VuzPath> path, Func<TSource, TResult> value) =>
        new SetDataTo<TSource, TResult>(source, tree, path, value);

    /// <summary>Writes each value at a path of its own.</summary>
    public static IVuzListener<T> SetDataTo<T>(this IVuzListener<T> source, VuzTree tree, Func<T, VuzPath> path) =>
        new SetDataTo<T, T>(source, tree, path, static value => value);

    /// <summary>Writes each value at the target's path.</summary>
    public static IVuzListener<T> SetDataTo<T>(this IVuzListener<T> source, IVuzTreeInstance<T> target)
    {
        ArgumentNullException.ThrowIfNull(target);
        return new SetDataTo<T, T>(source, target.Tree, _ => target.Path, static value => value);
    }

    /// <summary>Does the action at a path with each value, which are its arguments.</summary>
    public static IVuzListener<T> MapActionTo<T>(this IVuzListener<T> source, VuzTree tree, VuzPath path) where T : ActionArguments =>
        new MapActionTo<T>(source, tree, path);
}
