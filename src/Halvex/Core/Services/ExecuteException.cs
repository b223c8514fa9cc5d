namespace Halvex;

/// <summary>A failure with a status code, by whose name others recognise it.</summary>
public class ExecuteException(string statusCode, string message, Exception? inner = null) : Exception(message, inner)
{
    public ExecuteException(string statusCode) : this(statusCode, statusCode) { }
    public ExecuteException(StatusCodes code) : this(code.ToString()) { }
    public ExecuteException(StatusCodes code, string message) : this(code.ToString(), message) { }

    public string StatusCode { get; } = statusCode;
}
