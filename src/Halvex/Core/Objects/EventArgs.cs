namespace Halvex;

public class EventArgs<T>(T value) : EventArgs
{
    public T Value { get; set; } = value;
}
