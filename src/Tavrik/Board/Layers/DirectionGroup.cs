namespace Tavrik.Game;

/// <summary>The cells of one chain, in order.</summary>
public sealed partial class DirectionList
{
    public int Count => throw new NotImplementedException();
    public Int2 this[int index] => throw new NotImplementedException();
    public Int2 GetPosition(int index) => throw new NotImplementedException();
    public Int2? GetItemSafe(int index) => throw new NotImplementedException();
    public IEnumerable<Int2> GetPositions() => throw new NotImplementedException();
    public void AppendPosition(Int2 position) => throw new NotImplementedException();
    public void PreppendPosition(Int2 position) => throw new NotImplementedException();
}

/// <summary>The chains and sliders of the Direction layer.</summary>
public sealed partial class DirectionGroup
{
    public void Collect(BoardLayer layer) => throw new NotImplementedException();
    public IEnumerable<DirectionList> GetChains() => throw new NotImplementedException();
    public int ChainCount => throw new NotImplementedException();
    public DirectionList GetChain(int index) => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public bool NeedFill(QuorlBoard board) => throw new NotImplementedException();
    public bool DoSlide(QuorlBoard board) => throw new NotImplementedException();
}
