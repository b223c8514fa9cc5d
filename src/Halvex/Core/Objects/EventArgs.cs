namespace Halvex;

/// <summary>An event's value.</summary>
public class EventArgs<T>(T value) : EventArgs
{
    public T Value { get; set; } = value;
}
