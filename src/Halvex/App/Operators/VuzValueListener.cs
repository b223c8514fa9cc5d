namespace Halvex.Vuz.Operators;

/// <summary>Passes on every new value of an <see cref="IVuzValue{T}"/>.</summary>
public sealed class VuzValueListener<T> : VuzSourceListener<T>
{
    readonly IVuzValue<T> _value;

    public VuzValueListener(IVuzValue<T> value)
    {
        ArgumentNullException.ThrowIfNull(value);
        _value = value;
        value.AddListener(HandleCallBack);
    }

    public override IVuzHandle Push()
    {
        HandleCallBack(_value.Value);
        return this;
    }

    protected override void Detach() => _value.RemoveListener(HandleCallBack);
}
