namespace Halvex;

/// <summary>A view object without data: it only says that something is to be shown.</summary>
public sealed class EmptyVo
{
    public static readonly EmptyVo Empty = new();
}
