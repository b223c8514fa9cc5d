namespace Halvex;

/// <summary>The reason why an operation has failed. Requests and local operations use the same record.</summary>
[Record("ErrorResult", Family = typeof(HalvexFormatter))]
public partial class ErrorResult
{
    public string? StatusCode;
    public string? Message;
    public string? Location;

    public ErrorResult() { }

    public ErrorResult(string? statusCode, string? message = null, string? location = null)
    {
        StatusCode = statusCode;
        Message = message;
        Location = location;
    }

    public ErrorResult(StatusCodes code, string? message = null, string? location = null)
        : this(code.ToString(), message, location) { }

    public override string ToString() => $"Status:{StatusCode} Message:{Message} Location:{Location}";
}

/// <summary>
/// A local error with its exception. <see cref="ToString"/> only uses <see cref="ExceptionObject"/>, which the
/// constructor doesn't set.
/// </summary>
public class LocalExceptionErrorResult : ErrorResult
{
    public Exception? ExceptionObject;

    public LocalExceptionErrorResult() { }
    public LocalExceptionErrorResult(Exception exception) => Exception = exception;

    public Exception? Exception { get; }

    public override string ToString() => ExceptionObject?.Message ?? base.ToString();
}

/// <summary>A reply without data.</summary>
public sealed class EmptyResult
{
    public static readonly EmptyResult Empty = new();

    public override string ToString() => "";
}
