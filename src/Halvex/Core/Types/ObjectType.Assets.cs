using Halvex.Helpers;

namespace Halvex;

// Finds implementations by an asset's key and the required type. These are registered types and families, the senders
// of protocols, and the tables of the data store.
partial class ObjectType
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

    /// <summary>Returns the implementations of a key, in the order in which they were registered.</summary>
    public static OrderedDictionary<Type, AssetImplementInfo> EnsureAssetImplements(string key)
    {
        ThrowIfEmpty(key, nameof(key));
        lock (_assetImplements) return _assetImplements.GetValueOrCreate(key, () => [])!;
    }

    public static OrderedDictionary<Type, AssetImplementInfo>? GetAssetImplements(string? typeName)
    {
        lock (_assetImplements) return _assetImplements.GetValueOrDefault(typeName);
    }

    /// <summary>Returns the first implementation that can be assigned to the base type.</summary>
    public static AssetImplementInfo? ResolveAssetImplementInfo(string key, Type baseType)
    {
        lock (_assetImplements)
            return _assetImplements.GetValueOrDefault(key)?.Values.FirstOrDefault(info => baseType.IsAssignableFrom(info.ServiceType));
    }

    public static Type? ResolveAssetImplementType(string key, Type baseType) => ResolveAssetImplementInfo(key, baseType)?.ServiceType;
    public static bool ContainsAssetImplement(string key, Type baseType) => ResolveAssetImplementInfo(key, baseType) != null;

    /// <summary>Returns the shared instance for a key.</summary>
    /// <param name="autoCreate">Whether to create the instance if there is none yet.</param>
    public static object? GetAssetImplement(string key, Type serviceType, bool autoCreate) =>
        ResolveAssetImplementInfo(key, serviceType)?.GetInstance(autoCreate);

    public static T? GetAssetImplement<T>(string key, bool autoCreate) where T : class =>
        (T?)GetAssetImplement(key, typeof(T), autoCreate);

    /// <summary>Creates a new instance for each call.</summary>
    public static object? CreateAssetImplement(string key, Type serviceType) =>
        ResolveAssetImplementInfo(key, serviceType)?.CreateInstance();

    public static T? CreateAssetImplement<T>(string key) where T : class => (T?)CreateAssetImplement(key, typeof(T));

    /// <summary>Registers the kind of asset that a type defines.</summary>
    public static void RegisterAssetDefinition(string assetTypeName, Type serviceType)
    {
        if (string.IsNullOrEmpty(assetTypeName)) throw new ArgumentException("assetTypeName is empty", nameof(assetTypeName));
        ArgumentNullException.ThrowIfNull(serviceType);
        lock (_serviceTypeNames) _serviceTypeNames[serviceType] = AssetDefinitionCodes.MaskAssetTypeName(assetTypeName)!;
    }

    /// <summary>
    /// Returns the kind of asset that a type defines. This is the registered kind, or else that of the type's
    /// attribute, or else the type's own name.
    /// </summary>
    public static string? ResolveAssetDefinition(Type? definitionType)
    {
        if (definitionType == null) return null;
        lock (_serviceTypeNames)
            if (_serviceTypeNames.TryGetValue(definitionType, out var known)) return known;
        var name = definitionType.GetAttributeCached<AssetDefinitionTypeAttribute>()?.AssetTypeName;
        return AssetDefinitionCodes.MaskAssetTypeName(string.IsNullOrEmpty(name) ? TypeDescribeHelper.GetTypeId(definitionType) : name);
    }
}
