namespace Halvex.Vuz;

/// <summary>The base class of operators with one source. Disposing the operator also disposes its source.</summary>
public abstract class VuzListenerBase<TSource, TResult> : IVuzListener<TResult>
{
    readonly IVuzListener<TSource> _source;
    Action<TResult>? _callBack;

    protected VuzListenerBase(IVuzListener<TSource> source)
    {
        ArgumentNullException.ThrowIfNull(source);
        _source = source;
    }

    public IVuzHandle Subscribe(Action<TResult> callback)
    {
        _callBack += callback;
        return this;
    }

    public IVuzHandle Push()
    {
        _source.Push();
        return this;
    }

    public void Dispose()
    {
        _callBack = null;
        _source.Dispose();
    }

    protected void HandleCallBack(TResult result) => _callBack?.Invoke(result);
}

/// <summary>The base class of operators with two sources. Disposing the operator also disposes both sources.</summary>
public abstract class VuzListenerBase<TSource1, TSource2, TResult> : IVuzListener<TResult>
{
    readonly IVuzListener<TSource1> _source1;
    readonly IVuzListener<TSource2> _source2;
    Action<TResult>? _callBack;

    protected VuzListenerBase(IVuzListener<TSource1> source1, IVuzListener<TSource2> source2)
    {
        ArgumentNullException.ThrowIfNull(source1);
        ArgumentNullException.ThrowIfNull(source2);
        _source1 = source1;
        _source2 = source2;
    }

    public IVuzHandle Subscribe(Action<TResult> callback)
    {
        _callBack += callback;
        return this;
    }

    public IVuzHandle Push()
    {
        _source1.Push();
        _source2.Push();
        return this;
    }

    public void Dispose()
    {
        _callBack = null;
        _source1.Dispose();
        _source2.Dispose();
    }

    protected void HandleCallBack(TResult result) => _callBack?.Invoke(result);
}
