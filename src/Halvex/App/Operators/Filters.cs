namespace Halvex.Vuz.Operators;

/// <summary>Passes on the values that match a predicate.</summary>
public sealed class Where<T> : VuzListenerBase<T, T>
{
    public Where(IVuzListener<T> source, Func<T, bool> predicate) : base(source)
    {
        ArgumentNullException.ThrowIfNull(predicate);
        source.Subscribe(value =>
        {
            if (predicate(value)) HandleCallBack(value);
        });
    }
}

/// <summary>Passes on all values except null.</summary>
public sealed class NotNull<T> : VuzListenerBase<T?, T> where T : class
{
    public NotNull(IVuzListener<T?> source) : base(source) => source.Subscribe(value =>
    {
        if (value != null) HandleCallBack(value);
    });
}

/// <summary>Passes on the result of a selector for each value.</summary>
public sealed class Select<TSource, TResult> : VuzListenerBase<TSource, TResult>
{
    public Select(IVuzListener<TSource> source, Func<TSource, TResult> selector) : base(source)
    {
        ArgumentNullException.ThrowIfNull(selector);
        source.Subscribe(value => HandleCallBack(selector(value)));
    }
}

/// <summary>Passes on the elements of each sequence, one by one.</summary>
public sealed class Each<T> : VuzListenerBase<IEnumerable<T>?, T>
{
    public Each(IVuzListener<IEnumerable<T>?> source) : base(source) => source.Subscribe(values =>
    {
        foreach (var value in values ?? []) HandleCallBack(value);
    });
}
