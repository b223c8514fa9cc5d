using Halvex.Helpers;

namespace Halvex;

// Implementations by asset key, so that code that knows a key and the kind of service finds it: the registered types and
// families, the protocols' senders, and the tables of the data store.
public static partial class ObjectType
{
    static readonly Dictionary<string, OrderedDictionary<Type, AssetImplementInfo>> _assetImplements = [];
    static readonly Dictionary<Type, string> _serviceTypeNames = [];

    public static void RegisterAssetImplement(string key, Type implementType, object? instance)
    {
        ArgumentNullException.ThrowIfNull(implementType);
        if (string.IsNullOrEmpty(key)) throw new ArgumentException("key is empty.", nameof(key));
        if (instance != null && !implementType.IsInstanceOfType(instance))
            throw new ArgumentException("Instance type mismatch.", nameof(instance));
        lock (_assetImplements) EnsureAssetImplements(key)[implementType] = new AssetImplementInfo(key, implementType, instance);
    }

    public static void UnregisterAssetImplement(string key, Type implementType)
    {
        ArgumentNullException.ThrowIfNull(implementType);
        if (string.IsNullOrEmpty(key)) throw new ArgumentException("key is empty", nameof(key));
        lock (_assetImplements) _assetImplements.GetValueOrDefault(key)?.Remove(implementType);
    }

    /// <summary>What implements a key, in the order in which it was registered.</summary>
    public static OrderedDictionary<Type, AssetImplementInfo> EnsureAssetImplements(string key)
    {
        ThrowIfEmpty(key, nameof(key));
        lock (_assetImplements) return _assetImplements.GetValueOrCreate(key, () => [])!;
    }

    public static OrderedDictionary<Type, AssetImplementInfo>? GetAssetImplements(string? typeName)
    {
        lock (_assetImplements) return _assetImplements.GetValueOrDefault(typeName);
    }

    /// <summary>The first that is of the base type.</summary>
    public static AssetImplementInfo? ResolveAssetImplementInfo(string key, Type baseType)
    {
        lock (_assetImplements)
            return _assetImplements.GetValueOrDefault(key)?.Values.FirstOrDefault(info => baseType.IsAssignableFrom(info.ServiceType));
    }

    public static Type? ResolveAssetImplementType(string key, Type baseType) => ResolveAssetImplementInfo(key, baseType)?.ServiceType;
    public static bool ContainsAssetImplement(string key, Type baseType) => ResolveAssetImplementInfo(key, baseType) != null;

    /// <summary>The one instance that serves a key.</summary>
    /// <param name="autoCreate">Makes it if there is none yet.</param>
    public static object? GetAssetImplement(string key, Type serviceType, bool autoCreate) =>
        ResolveAssetImplementInfo(key, serviceType)?.GetInstance(autoCreate);

    public static T? GetAssetImplement<T>(string key, bool autoCreate) where T : class =>
        (T?)GetAssetImplement(key, typeof(T), autoCreate);

    /// <summary>A new instance at each call.</summary>
    public static object? CreateAssetImplement(string key, Type serviceType) =>
        ResolveAssetImplementInfo(key, serviceType)?.CreateInstance();

    public static T? CreateAssetImplement<T>(string key) where T : class => (T?)CreateAssetImplement(key, typeof(T));

    /// <summary>Names the kind of asset that a type defines.</summary>
    public static void RegisterAssetDefinition(string assetTypeName, Type serviceType)
    {
        if (string.IsNullOrEmpty(assetTypeName)) throw new ArgumentException("assetTypeName is empty", nameof(assetTypeName));
        ArgumentNullException.ThrowIfNull(serviceType);
        lock (_serviceTypeNames) _serviceTypeNames[serviceType] = AssetDefinitionCodes.MaskAssetTypeName(assetTypeName)!;
    }

    /// <summary>The kind of asset that a type defines: as it was registered, else by its attribute, else by its own name.</summary>
    public static string? ResolveAssetDefinition(Type? definitionType)
    {
        if (definitionType == null) return null;
        lock (_serviceTypeNames)
            if (_serviceTypeNames.TryGetValue(definitionType, out var known)) return known;
        var name = definitionType.GetAttributeCached<AssetDefinitionTypeAttribute>()?.AssetTypeName;
        return AssetDefinitionCodes.MaskAssetTypeName(string.IsNullOrEmpty(name) ? TypeDescribeHelper.GetTypeId(definitionType) : name);
    }
}
