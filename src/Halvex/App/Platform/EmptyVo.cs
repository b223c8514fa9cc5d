namespace Halvex;

/// <summary>The record that opens a window without any data.</summary>
public sealed class EmptyVo
{
    public static readonly EmptyVo Empty = new();
}
