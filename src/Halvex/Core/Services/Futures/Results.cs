namespace Halvex;

/// <summary>Why an operation failed: the same record for a refused local call and a failed request.</summary>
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

/// <summary>A local failure that keeps its exception.</summary>
public class LocalExceptionErrorResult : ErrorResult
{
    public Exception? ExceptionObject;

    public LocalExceptionErrorResult() { }
    public LocalExceptionErrorResult(Exception exception) => Exception = exception;

    public Exception? Exception { get; }

    public override string ToString() => ExceptionObject?.Message ?? base.ToString();
}

/// <summary>The reply that carries nothing.</summary>
public sealed class EmptyResult
{
    public static readonly EmptyResult Empty = new();

    public override string ToString() => "";
}
