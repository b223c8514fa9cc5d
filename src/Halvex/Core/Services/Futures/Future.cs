namespace Halvex;

/// <summary>
/// A future that its owner completes. Only the first result or error counts. If another thread than the main thread
/// completes it, set <c>queued</c>, so that the callbacks run on the main thread.
/// </summary>
public sealed class Future<T> : IFuture<T>
{
    enum ResultTypes { None, Result, Error }

    // Without the lock, a callback would be lost if it is added while another thread completes the future.
    readonly Lock _sync = new();
    readonly List<Action<T>> _onResult = [];
    readonly List<Action<ErrorResult>> _onError = [];
    readonly List<Action<object?>> _onProgress = [];
    ResultTypes _type;
    T _result = default!;
    ErrorResult _error = null!;

    public IFuture<T> OnResult(Action<T>? callback)
    {
        if (callback != null && !TryAdd(_onResult, callback) && _type == ResultTypes.Result) Guard.Run(callback, _result);
        return this;
    }

    public IFuture<T> OnError(Action<ErrorResult>? callback)
    {
        if (callback != null && !TryAdd(_onError, callback) && _type == ResultTypes.Error) Guard.Run(callback, _error);
        return this;
    }

    public IFuture<T> OnProgress(Action<object?>? callback)
    {
        if (callback != null) TryAdd(_onProgress, callback);
        return this;
    }

    public void SetResult(T obj, bool queued = false)
    {
        lock (_sync)
        {
            if (_type != ResultTypes.None) return;
            _type = ResultTypes.Result;
            _result = obj;
        }
        Call(_onResult, obj, queued);
    }

    public void SetError(ErrorResult error, bool queued = false)
    {
        lock (_sync)
        {
            if (_type != ResultTypes.None) return;
            _type = ResultTypes.Error;
            _error = error;
        }
        Call(_onError, error, queued);
    }

    public void SetError(StatusCodes code, string? message, string? location, bool queued = false) =>
        SetError(new ErrorResult(code, message, location), queued);

    public void SetError(string? code, string? message, string? location, bool queued = false) =>
        SetError(new ErrorResult(code, message, location), queued);

    /// <summary>Reports progress. This can happen several times, but only until the future is completed.</summary>
    public void SetProgress(object? progress, bool queued = false)
    {
        if (_type == ResultTypes.None) Call(_onProgress, progress, queued);
    }

    /// <summary>Stores a callback until the future is completed. Returns false if it already is.</summary>
    bool TryAdd<TValue>(List<Action<TValue>> callbacks, Action<TValue> callback)
    {
        lock (_sync)
        {
            if (_type != ResultTypes.None) return false;
            callbacks.Add(callback);
            return true;
        }
    }

    static void Call<TValue>(List<Action<TValue>> callbacks, TValue value, bool queued)
    {
        if (callbacks.Count == 0) return;
        if (queued) QueuedAction.Do(() => Guard.RunAll(callbacks, value));
        else Guard.RunAll(callbacks, value);
    }
}
