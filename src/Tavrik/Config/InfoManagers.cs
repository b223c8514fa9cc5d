/*
 * Gives each kind of configuration record a manager type, whose static readonly instance is one
 * shared table for the whole program. The generic base fixes the record type, so a lookup needs no
 * cast; PieceInfo resolves its related kinds through PieceInfoManager.Global in this way.
 */
namespace Tavrik.Data;

/// <summary>A table of configuration records by key.</summary>
public abstract partial class InfoManager<T> where T : class
{
    public T? GetInfo(string? key, bool mustGet = false) => throw new NotImplementedException();
    public int Count => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public T[] ToArray() => throw new NotImplementedException();
}

public sealed partial class GameConfigInfoManager : InfoManager<GameConfigInfo>
{
    public static readonly GameConfigInfoManager Global = new();
}

public sealed partial class LevelInfoManager : InfoManager<LevelInfo>
{
    public static readonly LevelInfoManager Global = new();
}

public sealed partial class PieceInfoManager : InfoManager<PieceInfo>
{
    public static readonly PieceInfoManager Global = new();
}

public sealed partial class PieceGroupManager : InfoManager<PieceGroup>
{
    public static readonly PieceGroupManager Global = new();
}

public sealed partial class TextInfoManager : InfoManager<TextInfo>
{
    public static readonly TextInfoManager Global = new();
    /// <summary>
    /// A second table of the same type beside Global, so a caller has to choose the right one; the
    /// compiler can't tell them apart.
    /// </summary>
    public static readonly TextInfoManager NpcName = new();
}
