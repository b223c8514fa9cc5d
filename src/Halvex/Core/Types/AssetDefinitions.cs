namespace Halvex;

/// <summary>The implementation of an asset, which is found by the asset's key. It consists of a type, and possibly an instance.</summary>
public sealed class AssetImplementInfo
{
    public AssetImplementInfo(string assetKey, Type serviceType, object? serviceInstance = null)
    {
        ArgumentNullException.ThrowIfNull(assetKey);
        ArgumentNullException.ThrowIfNull(serviceType);
        (AssetKey, ServiceType, ServiceInstance) = (assetKey, serviceType, serviceInstance);
    }

    public string AssetKey { get; }
    public Type ServiceType { get; }
    public object? ServiceInstance { get; set; }

    public object? GetInstance(bool autoCreate) => autoCreate ? ServiceInstance ??= CreateInstance() : ServiceInstance;
    public object CreateInstance() => Activator.CreateInstance(ServiceType)!;
    public override string ToString() => ServiceType.Name;
}

/// <summary>Names the kind of asset that a type defines.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class AssetDefinitionTypeAttribute(string assetTypeName) : Attribute
{
    public string AssetTypeName { get; } = assetTypeName;
}

/// <summary>The kinds of assets that the authoring tools know.</summary>
public static class AssetDefinitionCodes
{
    public const string AssetLinkPrefix = "*AssetLink";
    public const string TypeLibrary = "DTypeLibrary";
    public const string Type = "DType";
    public const string Enum = "DEnum";
    public const string Struct = "DStruct";
    public const string Side = "DSide";
    public const string Event = "DEvent";
    public const string Function = "DFunction";
    public const string AbstractFunction = "DAbstractFunction";
    public const string Delegate = "DDelegate";
    public const string ActionNode = "DActionNode";
    public const string NativeValueType = "DNativeValueType";
    public const string LogicModule = "LogicModule";
    public const string Data = "KeyLink";
    public const string DataFamily = "DataFamily";
    public const string Value = "Value";
    public const string ValueFamily = "ValueFamily";
    public const string Asset = "DAssetLink";
    public const string Controller = "DController";

    /// <summary>Returns the key under which a kind of asset is registered. For an empty name, returns null.</summary>
    public static string? MaskAssetTypeName(string? name) => string.IsNullOrEmpty(name) ? null : KeyCode.Combine(AssetLinkPrefix, name);
}
