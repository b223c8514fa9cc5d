namespace Halvex;

/// <summary>An exception with the name of a status code. Commands return the code to the client.</summary>
public class ExecuteException(string statusCode, string message, Exception? inner = null) : Exception(message, inner)
{
    public ExecuteException(string statusCode) : this(statusCode, statusCode) { }
    public ExecuteException(StatusCodes code) : this(code.ToString()) { }
    public ExecuteException(StatusCodes code, string message) : this(code.ToString(), message) { }

    public string StatusCode { get; } = statusCode;
}
