namespace Halvex;

/// <summary>What implements an asset that is addressed by its key: a type, and an instance where there is one.</summary>
public sealed record AssetImplementInfo(string AssetKey, Type ServiceType, object? ServiceInstance);

// Implementations by asset key, so that code that knows a key and the kind of service finds it: the registered types and
// families, and the tables of the data store.
public static partial class ObjectType
{
    static readonly Dictionary<string, OrderedDictionary<Type, AssetImplementInfo>> _assetImplements = [];

    public static void RegisterAssetImplement(string key, Type implementType, object? instance)
    {
        ArgumentNullException.ThrowIfNull(implementType);
        if (string.IsNullOrEmpty(key)) throw new ArgumentException("key is empty.", nameof(key));
        if (instance != null && !implementType.IsInstanceOfType(instance))
            throw new ArgumentException("Instance type mismatch.", nameof(instance));
        lock (_assetImplements)
        {
            if (!_assetImplements.TryGetValue(key, out var implements)) _assetImplements[key] = implements = [];
            implements[implementType] = new AssetImplementInfo(key, implementType, instance);
        }
    }

    public static void UnregisterAssetImplement(string key, Type implementType)
    {
        ArgumentNullException.ThrowIfNull(implementType);
        if (string.IsNullOrEmpty(key)) throw new ArgumentException("key is empty", nameof(key));
        lock (_assetImplements) _assetImplements.GetValueOrDefault(key)?.Remove(implementType);
    }

    /// <summary>The first that is of the base type.</summary>
    public static AssetImplementInfo? ResolveAssetImplementInfo(string key, Type baseType)
    {
        lock (_assetImplements)
            return _assetImplements.GetValueOrDefault(key)?.Values.FirstOrDefault(info => baseType.IsAssignableFrom(info.ServiceType));
    }
}
