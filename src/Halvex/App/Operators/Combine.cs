namespace Halvex.Vuz.Operators;

/// <summary>Combines the latest values of two sources whenever one of them changes, as soon as both have sent a value.</summary>
public sealed class Combine<TSource1, TSource2, TResult> : VuzListenerBase<TSource1, TSource2, TResult>
{
    readonly Func<TSource1, TSource2, bool>? _predicate;
    readonly Func<TSource1, TSource2, TResult> _selector;
    (bool HasValue, TSource1 Value) _first;
    (bool HasValue, TSource2 Value) _second;

    public Combine(IVuzListener<TSource1> source1, IVuzListener<TSource2> source2,
        Func<TSource1, TSource2, bool>? predicate, Func<TSource1, TSource2, TResult> selector) : base(source1, source2)
    {
        ArgumentNullException.ThrowIfNull(selector);
        _predicate = predicate;
        _selector = selector;
        source1.Subscribe(value =>
        {
            _first = (true, value);
            SendIfComplete();
        });
        source2.Subscribe(value =>
        {
            _second = (true, value);
            SendIfComplete();
        });
    }

    void SendIfComplete()
    {
        if (!_first.HasValue || !_second.HasValue) return;
        if (_predicate?.Invoke(_first.Value, _second.Value) == false) return;
        HandleCallBack(_selector(_first.Value, _second.Value));
    }
}
