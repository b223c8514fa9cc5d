namespace Tavrik.Helpers;

/// <summary>
/// A list of values, each with a state. It helps to reuse views: add all views as unused, mark those that are still
/// needed, and remove the rest.
/// </summary>
public sealed class UpdateList<TValue, TState>
{
    sealed class UpdateItem(TValue value, TState? state)
    {
        public TValue Value => value;
        public TState? State { get; set; } = state;
    }

    readonly List<UpdateItem> _items = [];

    public UpdateList() { }
    public UpdateList(IEnumerable<TValue> values, TState? state = default) => AddRange(values, state);

    public int Count => _items.Count;
    public TValue this[int index] => _items[index].Value;
    public IEnumerable<TValue> Items => _items.Select(item => item.Value);

    public void Add(TValue value, TState? state = default) => _items.Add(new(value, state));

    public void AddRange(IEnumerable<TValue> values, TState? state = default)
    {
        foreach (var value in values) Add(value, state);
    }

    /// <summary>Returns the values with the given state. Their states are only checked while the result is enumerated.</summary>
    public IEnumerable<TValue> GetItems(TState? state) => _items.Where(item => Equals(item.State, state)).Select(item => item.Value);

    public TValue? GetItemSafe(int index) => Find(index) is { } item ? item.Value : default;

    /// <summary>Sets the state of a value and returns the value. Returns the default value if there is none at the index.</summary>
    public TValue? MarkAndGetItemSafe(int index, TState? state)
    {
        if (Find(index) is not { } item) return default;
        item.State = state;
        return item.Value;
    }

    public int RemoveAll(TValue value) => _items.RemoveAll(item => Equals(item.Value, value));
    public int RemoveAll(TState? state) => _items.RemoveAll(item => Equals(item.State, state));

    UpdateItem? Find(int index) => index >= 0 && index < _items.Count ? _items[index] : null;
}
