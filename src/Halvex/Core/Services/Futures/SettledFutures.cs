/*
 * Futures whose outcome is fixed at construction, so they store no callbacks and need no lock. A
 * callback that matches the outcome runs on the caller's thread before OnResult or OnError
 * returns, and the others are dropped.
 */
namespace Halvex;

/// <summary>A future that is successful from the start.</summary>
public sealed class ResultFuture<T>(T result) : IFuture<T>
{
    public IFuture<T> OnResult(Action<T>? callback)
    {
        // Guard logs an exception from the callback instead of passing it on, so the rest of a
        // call chain still runs.
        if (callback != null) Guard.Run(callback, result);
        return this;
    }

    public IFuture<T> OnError(Action<ErrorResult>? callback) => this;
    public IFuture<T> OnProgress(Action<object?>? callback) => this;
}

/// <summary>A future that has failed from the start.</summary>
public sealed class ErrorFuture<T>(ErrorResult error) : IFuture<T>
{
    /// <summary>
    /// The code is stored by its name, so StatusCodes.TimeOut becomes the text "TimeOut".
    /// </summary>
    public ErrorFuture(StatusCodes code, string? message = null, string? location = null)
        : this(new ErrorResult(code, message, location)) { }

    public ErrorFuture(string code, string? message = null, string? location = null)
        : this(new ErrorResult(code, message, location)) { }

    public IFuture<T> OnResult(Action<T>? callback) => this;

    public IFuture<T> OnError(Action<ErrorResult>? callback)
    {
        if (callback != null) Guard.Run(callback, error);
        return this;
    }

    public IFuture<T> OnProgress(Action<object?>? callback) => this;
}

/// <summary>A future that never completes.</summary>
public sealed class EmptyFuture : IFuture
{
    /// <summary>
    /// One instance can serve all callers, because the class has no state.
    /// </summary>
    public static readonly EmptyFuture Empty = new();

    public IFuture OnResult(Action<object?>? callback) => this;
    public IFuture OnError(Action<ErrorResult>? callback) => this;
    public IFuture OnProgress(Action<object?>? callback) => this;
}

/// <summary>A future that never completes.</summary>
public sealed class EmptyFuture<T> : IFuture<T>
{
    /// <summary>
    /// Static fields of a generic class exist once per type argument, so each T has its own shared
    /// instance.
    /// </summary>
    public static readonly EmptyFuture<T> Empty = new();

    public IFuture<T> OnResult(Action<T>? callback) => this;
    public IFuture<T> OnError(Action<ErrorResult>? callback) => this;
    public IFuture<T> OnProgress(Action<object?>? callback) => this;
}
