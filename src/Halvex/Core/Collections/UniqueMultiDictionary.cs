namespace Halvex.Collections;

/// <summary>
/// A dictionary with a set of values for each key. A key only exists as long as it has values. Keys and values keep the
/// order in which they were added, but new ones fill the gaps that removed ones have left. All sequences are lazy.
/// </summary>
public sealed class UniqueMultiDictionary<TKey, TValue>(IEqualityComparer<TKey>? comparer = null) where TKey : notnull
{
    readonly Dictionary<TKey, HashSet<TValue>> _dic = new(comparer);

    public int Count => _dic.Count;
    public int KeyCount => _dic.Count;

    /// <summary>The number of pairs of a key and a value.</summary>
    public int ValueCount { get; private set; }

    public IEnumerable<TKey> Keys => _dic.Keys;
    public IEnumerable<TValue> this[TKey key] => Enumerable.Repeat(key, 1).SelectMany(k => _dic.TryGetValue(k, out var set) ? set : []);

    /// <summary>The values of all keys. If several keys have the same value, it appears several times.</summary>
    public IEnumerable<TValue> Values => _dic.Values.SelectMany(set => set);

    /// <summary>The values of all keys that have exactly one value.</summary>
    public IEnumerable<TValue> SoloValues => _dic.Values.Where(set => set.Count == 1).Select(set => set.First());

    public IEnumerable<TValue> FirstValues => _dic.Values.Select(set => set.First());
    public IEnumerable<KeyValuePair<TKey, TValue>> Pairs =>
        _dic.SelectMany(entry => entry.Value, (entry, value) => KeyValuePair.Create(entry.Key, value));

    public bool Add(TKey key, TValue value)
    {
        if (!_dic.TryGetValue(key, out var set)) _dic[key] = set = [];
        if (!set.Add(value)) return false;
        ValueCount++;
        return true;
    }

    public bool Remove(TKey key, TValue value)
    {
        if (!_dic.TryGetValue(key, out var set) || !set.Remove(value)) return false;
        if (set.Count == 0) _dic.Remove(key);
        ValueCount--;
        return true;
    }

    public void RemoveAll(TKey key)
    {
        if (_dic.Remove(key, out var set)) ValueCount -= set.Count;
    }

    /// <summary>Removes a value from all keys, and returns the number of keys that had it.</summary>
    public int RemoveAllValues(TValue value) => _dic.Keys.ToArray().Count(key => Remove(key, value));

    public void Clear()
    {
        _dic.Clear();
        ValueCount = 0;
    }

    /// <summary>Moves all values to a new key. Returns false if the new key already exists or the old one doesn't.</summary>
    public bool RenameKey(TKey oldKey, TKey newKey)
    {
        if (_dic.ContainsKey(newKey) || !_dic.Remove(oldKey, out var set)) return false;
        _dic.Add(newKey, set);
        return true;
    }

    /// <summary>Moves all values to another key, which can already have values.</summary>
    public void RenameCombineKey(TKey oldKey, TKey newKey)
    {
        if (!_dic.ContainsKey(newKey)) RenameKey(oldKey, newKey);
        else if (!_dic.Comparer.Equals(oldKey, newKey) && _dic.TryGetValue(oldKey, out var set))
        {
            RemoveAll(oldKey);
            foreach (var value in set) Add(newKey, value);
        }
    }

    public int GetValueCount(TKey key) => _dic.TryGetValue(key, out var set) ? set.Count : 0;
    public bool ContainsKey(TKey key) => _dic.ContainsKey(key);
    public bool Contains(TKey key, TValue value) => _dic.TryGetValue(key, out var set) && set.Contains(value);
    public TValue? GetFirstOrDefault(TKey key) => _dic.TryGetValue(key, out var set) ? set.First() : default;
    public IEnumerable<TKey> GetKeysByValue(TValue value) => _dic.Where(entry => entry.Value.Contains(value)).Select(entry => entry.Key);

    /// <summary>Returns a copy in the same order. The copy doesn't use the comparer of the original.</summary>
    public UniqueMultiDictionary<TKey, TValue> Clone()
    {
        var clone = new UniqueMultiDictionary<TKey, TValue>();
        foreach (var (key, value) in Pairs) clone.Add(key, value);
        return clone;
    }

    public override string ToString() => $"{GetType().Name}({Count})";
}
