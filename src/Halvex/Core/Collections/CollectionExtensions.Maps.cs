namespace Halvex;

/// <summary>Methods for dictionaries, lists and sequences. Most of them accept keys and items that don't exist.</summary>
public static partial class CollectionExtensions
{
    // Extends the class and not its interfaces. Otherwise, calls would be ambiguous with the system's own method.
    public static TValue? GetValueOrDefault<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key) where TKey : notnull =>
        key != null && dictionary.TryGetValue(key, out var value) ? value : default;

    /// <summary>
    /// Returns the value of a key, or the given default value if the key doesn't exist. A null key returns the type's
    /// own default value.
    /// </summary>
    public static TValue? GetValueOrDefault<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key, TValue defaultValue)
        where TKey : notnull
    {
        if (key == null) return default;
        return dictionary.TryGetValue(key, out var value) ? value : defaultValue;
    }

    /// <summary>Returns the value of a key. If the key doesn't exist, the value is created and stored.</summary>
    public static TValue? GetValueOrCreate<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key, Func<TValue> creation)
        where TKey : notnull
    {
        if (key == null) return default;
        if (!dictionary.TryGetValue(key, out var value)) dictionary.Add(key, value = creation());
        return value;
    }

    public static TValue? GetValueOrCreate<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key, TValue defaultValue)
        where TKey : notnull
    {
        if (key != null && dictionary.TryAdd(key, defaultValue)) return defaultValue;
        return dictionary.GetValueOrDefault(key);
    }

    public static TValue? RemoveAndGet<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key) where TKey : notnull =>
        key != null && dictionary.Remove(key, out var value) ? value : default;

    public static bool TryRemoveAndGet<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey key, out TValue? value)
        where TKey : notnull =>
        dictionary.Remove(key, out value);

    /// <summary>Stores each item under its key. If several items have the same key, only the last one is stored.</summary>
    public static void AddRange<TKey, TValue>(this Dictionary<TKey, TValue> dictionary,
        IEnumerable<TValue> source, Func<TValue, TKey> keyResolve) where TKey : notnull
    {
        foreach (var item in source) dictionary[keyResolve(item)] = item;
    }

    public static Dictionary<TKey, object?> ConvertToObjectDictionary<TKey, TValue>(this Dictionary<TKey, TValue> dictionary)
        where TKey : notnull =>
        dictionary.ToDictionary(entry => entry.Key, entry => (object?)entry.Value);

    public static void RemoveAllByKey<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, Func<TKey, bool> predicate)
        where TKey : notnull =>
        dictionary.RemoveAllByKeyAndGet(predicate);

    public static void RemoveAllByKey<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, IEnumerable<TKey> keys) where TKey : notnull
    {
        foreach (var key in keys) dictionary.Remove(key);
    }

    public static void RemoveAllByValue<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, Func<TValue, bool> predicate)
        where TKey : notnull =>
        dictionary.RemoveAllByValueAndGet(predicate);

    /// <summary>Removes all matching entries and returns their values.</summary>
    public static IReadOnlyList<TValue> RemoveAllByKeyAndGet<TKey, TValue>(this Dictionary<TKey, TValue> dictionary,
        Func<TKey, bool> predicate) where TKey : notnull =>
        dictionary.RemoveAll(entry => predicate(entry.Key));

    public static IReadOnlyList<TValue> RemoveAllByValueAndGet<TKey, TValue>(this Dictionary<TKey, TValue> dictionary,
        Func<TValue, bool> predicate) where TKey : notnull =>
        dictionary.RemoveAll(entry => predicate(entry.Value));

    public static IReadOnlyList<TValue> RemoveAllByKeyAndGet<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, IEnumerable<TKey> keys)
        where TKey : notnull
    {
        var removed = new List<TValue>();
        foreach (var key in keys)
            if (dictionary.Remove(key, out var value)) removed.Add(value);
        return removed;
    }

    // The predicate is called for all entries before the first one is removed.
    static TValue[] RemoveAll<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, Func<KeyValuePair<TKey, TValue>, bool> predicate)
        where TKey : notnull
    {
        var found = dictionary.Where(predicate).ToArray();
        foreach (var (key, _) in found) dictionary.Remove(key);
        return [.. found.Select(entry => entry.Value)];
    }
}
