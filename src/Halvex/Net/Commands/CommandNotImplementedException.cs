namespace Halvex.Networking;

/// <summary>A request has no answer yet.</summary>
public class CommandNotImplementedException : NotImplementedException
{
    public CommandNotImplementedException() { }
    public CommandNotImplementedException(string message) : base(message) { }
    public CommandNotImplementedException(string message, Exception inner) : base(message, inner) { }
}
