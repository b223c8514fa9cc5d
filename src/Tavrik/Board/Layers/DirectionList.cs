namespace Tavrik.Game;

/// <summary>The cells of one chain or slider, in the order in which pieces pass them.</summary>
public sealed class DirectionList
{
    readonly List<Int2> _list = [];

    public int Count => _list.Count;
    public Int2 this[int index] => _list[index];
    public Int2 GetPosition(int index) => _list[index];
    public Int2? GetItemSafe(int index) => index >= 0 && index < _list.Count ? _list[index] : null;
    public IEnumerable<Int2> GetPositions() => _list;
    public void AppendPosition(Int2 position) => _list.Add(position);
    public void PreppendPosition(Int2 position) => _list.Insert(0, position);
    public override string ToString() => string.Join(",", _list);
}
