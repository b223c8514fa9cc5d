namespace Halvex;

/// <summary>A future with a typed result that wraps an untyped future. A result of another type is reported as an error.</summary>
public sealed class WrappedFuture<T> : IFuture<T>, IFuture
{
    readonly IFuture _inner;
    Action<ErrorResult>? _onError;

    public WrappedFuture(IFuture inner)
    {
        ArgumentNullException.ThrowIfNull(inner);
        _inner = inner;
    }

    public IFuture<T> OnResult(Action<T>? callback)
    {
        if (callback != null) _inner.OnResult(result =>
        {
            if (result is T typed) callback(typed);
            else _onError?.Invoke(new ErrorResult(StatusCodes.InvalidCast,
                $"Can not cast {result?.GetType().Name ?? "null"} to {typeof(T).Name}."));
        });
        return this;
    }

    /// <summary>
    /// Adds a callback for errors. Only the newest one is called if the result has the wrong type, so add it
    /// before <see cref="OnResult"/>.
    /// </summary>
    public IFuture<T> OnError(Action<ErrorResult>? callback)
    {
        if (callback == null) return this;
        _onError = callback;
        _inner.OnError(callback);
        return this;
    }

    public IFuture<T> OnProgress(Action<object?>? callback)
    {
        _inner.OnProgress(callback);
        return this;
    }

    IFuture IFuture.OnResult(Action<object?>? callback)
    {
        _inner.OnResult(callback);
        return this;
    }
}
