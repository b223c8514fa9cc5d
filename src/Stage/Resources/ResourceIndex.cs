namespace Stage;

/// <summary>
/// Known things by path-like key. Keys may come from downloaded data: they are looked up here and never joined to a path. What is
/// missing is replaced and reported once.
/// </summary>
public class ResourceIndex<T>(string kind, Func<string, T> replace) where T : class
{
    readonly Dictionary<string, T> _items = new(StringComparer.Ordinal);
    readonly HashSet<string> _missing = new(StringComparer.Ordinal);

    public IReadOnlyDictionary<string, T> All => _items;

    /// <summary>Called once for every missing key.</summary>
    public Action<string> OnMissing { get; set; } = key => Log.Warning($"There is no {kind} \"{key}\".");

    public void Add(string key, T item) => _items[key] = item;

    public bool Has(string key) => _items.ContainsKey(key);

    public T? Find(string? key) => key is null ? null : _items.GetValueOrDefault(key);

    /// <summary>What has that key, or a plain replacement.</summary>
    public T Get(string key)
    {
        if (_items.TryGetValue(key, out var item))
            return item;
        if (_missing.Add(key))
            OnMissing(key);
        return replace(key);
    }
}
