using Halvex.Vuz.Operators;

namespace Halvex.Vuz;

/// <summary>Methods that build chains of listeners, beginning with the source.</summary>
public static class VuzExtensions
{
    public static IVuzListener<object?> AsVuzListener(this IVuzEvent source) => new EventListener(source);
    public static IVuzListener<T> AsVuzListener<T>(this IVuzEvent<T> source) => new EventListener<T>(source);
    public static IVuzListener<T> AsVuzListener<T>(this IVuzValue<T> source) => new VuzValueListener<T>(source);

    public static IVuzListener<T> Where<T>(this IVuzListener<T> source, Func<T, bool> predicate) => new Where<T>(source, predicate);

    public static IVuzListener<TResult> Select<TSource, TResult>(this IVuzListener<TSource> source, Func<TSource, TResult> selector) =>
        new Select<TSource, TResult>(source, selector);

    public static IVuzListener<T> NotNull<T>(this IVuzListener<T?> source) where T : class => new NotNull<T>(source);

    /// <summary>Passes on the elements of each sequence, one by one.</summary>
    public static IVuzListener<T> Each<T>(this IVuzListener<IEnumerable<T>?> source) => new Each<T>(source);

    /// <summary>Combines the latest values of two sources, as soon as both have sent a value.</summary>
    public static IVuzListener<TResult> Combine<TSource1, TSource2, TResult>(
        this IVuzListener<TSource1> source1, IVuzListener<TSource2> source2, Func<TSource1, TSource2, TResult> selector) =>
        new Combine<TSource1, TSource2, TResult>(source1, source2, null, selector);

    /// <summary>Subscribes with a callback that doesn't need the value.</summary>
    public static IVuzHandle Subscribe<T>(this IVuzListener<T> source, Action callback)
    {
        ArgumentNullException.ThrowIfNull(callback);
        return source.Subscribe(_ => callback());
    }
}
