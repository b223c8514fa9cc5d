namespace Halvex.Networking;

/// <summary>Thrown by a command that isn't implemented yet.</summary>
public class CommandNotImplementedException : NotImplementedException
{
    public CommandNotImplementedException() { }
    public CommandNotImplementedException(string message) : base(message) { }
    public CommandNotImplementedException(string message, Exception inner) : base(message, inner) { }
}
