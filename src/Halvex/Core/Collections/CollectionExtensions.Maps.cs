namespace Halvex;

/// <summary>Lookups and changes of maps, lists and sequences that don't fail for what is missing.</summary>
public static partial class CollectionExtensions
{
    // On the class and not its interfaces: otherwise the call is ambiguous with the system's own.
    public static TValue? GetValueOrDefault<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key) where TKey : notnull =>
        key is not null && dictionary.TryGetValue(key, out var value) ? value : default;

    /// <summary>A null key gives the type's default, not the given one.</summary>
    public static TValue? GetValueOrDefault<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key, TValue defaultValue)
        where TKey : notnull
    {
        if (key is null) return default;
        return dictionary.TryGetValue(key, out var value) ? value : defaultValue;
    }

    /// <summary>The value of the key, made and stored when it is missing.</summary>
    public static TValue? GetValueOrCreate<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key, Func<TValue> creation)
        where TKey : notnull
    {
        if (key is null) return default;
        if (!dictionary.TryGetValue(key, out var value)) dictionary.Add(key, value = creation());
        return value;
    }

    public static TValue? GetValueOrCreate<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key, TValue defaultValue)
        where TKey : notnull
    {
        if (key is not null && dictionary.TryAdd(key, defaultValue)) return defaultValue;
        return dictionary.GetValueOrDefault(key);
    }

    public static TValue? RemoveAndGet<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey? key) where TKey : notnull =>
        key is not null && dictionary.Remove(key, out var value) ? value : default;

    public static bool TryRemoveAndGet<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey key, out TValue? value)
        where TKey : notnull =>
        dictionary.Remove(key, out value);

    /// <summary>Stores each item under its key; of several with one key the last stays.</summary>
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

    /// <summary>Removes what matches and answers with the removed values.</summary>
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

    // The predicate sees the whole map before anything goes.
    static TValue[] RemoveAll<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, Func<KeyValuePair<TKey, TValue>, bool> predicate)
        where TKey : notnull
    {
        var found = dictionary.Where(predicate).ToArray();
        foreach (var (key, _) in found) dictionary.Remove(key);
        return [.. found.Select(entry => entry.Value)];
    }
}
