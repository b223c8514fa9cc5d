namespace Halvex;

/// <summary>
/// The result of an operation that may still be running. Callbacks can be added at any time, even after the operation
/// has ended. All methods return the future, so that calls can be chained.
/// </summary>
public interface IFuture
{
    IFuture OnResult(Action<object?>? callback);
    IFuture OnError(Action<ErrorResult>? callback);
    IFuture OnProgress(Action<object?>? callback);
}

/// <summary>A future whose result is a <typeparamref name="T"/>.</summary>
public interface IFuture<T> : IFuture
{
    IFuture<T> OnResult(Action<T>? callback);
    new IFuture<T> OnError(Action<ErrorResult>? callback);
    new IFuture<T> OnProgress(Action<object?>? callback);

    IFuture IFuture.OnResult(Action<object?>? callback)
    {
        if (callback != null) OnResult((T result) => callback(result));
        return this;
    }

    IFuture IFuture.OnError(Action<ErrorResult>? callback) => OnError(callback);
    IFuture IFuture.OnProgress(Action<object?>? callback) => OnProgress(callback);
}
