using Tavrik.Model;

namespace Tavrik.LoginModel;

/// <summary>The settings of the login server, such as the addresses that it sends to clients.</summary>
[Record("3541c8dc-94ce-42b3-bf9a-bb76d72fc5e8")]
public partial class LoginServerConfig
{
    public string DefaultGameServerId;
    public string DefaultGameServerIP;
    public int DefaultGameServerPort;
    public string DefaultOperator;
    public string BaseUrl;
    public string AppUrlPattern;
    public string ResourceUrlPattern;
    public string CurrentVersion;
    public int DataVersion;
    public int MinDataVersion;
    public List<ClientVersionConfig> ClientVersions = [];
    public List<ResFileConfig> ResFileConfigs = [];
    public List<OperatorConfig> OperatorConfigs = [];
    public OpEvaluationConfig Evaluation;
    public int BalenceCheckTimeSpan;
    public int TimeOutIgnore;
    public int ReBalenceCheckCount;
    public string Notice;
    public bool Blocking;
    public int DeadKickTimeSpanSec;

    static readonly ResettableValue<LoginServerConfig> _default = new();

    /// <summary>The current instance; null until it is set.</summary>
    public static LoginServerConfig? Default
    {
        get => _default.Value;
        set => _default.Value = value;
    }

    public OperatorConfig? GetOperatorConfig(string? opId) =>
        string.IsNullOrEmpty(opId) ? null : OperatorConfigs.Find(config => config?.OperatorId == opId);

    /// <summary>Returns the server on which an operator tests a version of the game, or null.</summary>
    public OpEvaluationConfig? GetOpEvaluationConfig(string opId, string appVersion) =>
        Evaluation is { Enabled: true } evaluation && evaluation.OperatorId == opId && evaluation.AppVersion == appVersion
            ? evaluation : null;

    public bool ConainsOpEvaluationServer(string serverId) =>
        Evaluation is { Enabled: true } evaluation && evaluation.EvaluationServerId == serverId;

    public string? GetDefaultAppUrl() => GetAppUrl(DefaultOperator);

    /// <summary>
    /// Returns the download page of an operator. It is null for an unknown operator, and empty until the operator's
    /// version is released.
    /// </summary>
    public string? GetAppUrl(string? opId)
    {
        if (GetOperatorConfig(string.IsNullOrEmpty(opId) ? DefaultOperator : opId) is not { } config) return null;
        if (!string.IsNullOrEmpty(config.OverrideAppUrl)) return config.OverrideAppUrl;
        return FillIn(AppUrlPattern, config.ClientVersion)?.Replace("{Operator}", config.OperatorName) ?? "";
    }

    /// <summary>Returns the last part of the resource version that belongs to a version of the game.</summary>
    public string? GetResourceSuffix(string? clientVersion) =>
        ClientVersions.Find(version => version?.ClientVersion == clientVersion)?.ResourceVersionSuffix;
    public string? GetCurrentResourceSuffix() => GetResourceSuffix(CurrentVersion);

    public string? GetResourceUrl(string? clientVersion) =>
        string.IsNullOrEmpty(clientVersion) ? null : FillIn(ResourceUrlPattern, clientVersion);
    public string? GetCurrentResourceUrl() => GetResourceUrl(CurrentVersion);

    public string GetFullResourceVersion() => $"{CurrentVersion}.{GetCurrentResourceSuffix()}";

    string? FillIn(string? pattern, string? clientVersion) => GetResourceSuffix(clientVersion) is not { Length: > 0 } suffix ? null
        : pattern?.Replace("{BaseUrl}", BaseUrl).Replace("{ClientVersion}", clientVersion).Replace("{ResourceVersionSuffix}", suffix);
}

/// <summary>A version of the game and the resources that belong to it.</summary>
[Record("91eb078b-0377-42d6-8519-48adcafc61b0")]
public partial class ClientVersionConfig
{
    public string ClientVersion;
    public string ResourceVersionSuffix;
}

/// <summary>A company that distributes the game, with its settings.</summary>
[Record("cccb583b-2920-4d59-9a34-d707c5ed0d53")]
public partial class OperatorConfig
{
    public bool Enabled;
    public string OperatorId;
    public string OperatorName;
    public bool MultipleVersionEnabled;
    public string ClientVersion;
    public string OverrideAppUrl;
    public string Ads;

    // All of these records have the same key.
    public SocialConfig? GetSocialConfig() => DataStorage.GetObject<SocialConfig>(Ads);
    public ShopConfig? GetShopConfig() => DataStorage.GetObject<ShopConfig>(Ads);
    public IronSourceConfig? GetIronSourceConfig() => DataStorage.GetObject<IronSourceConfig>(Ads);
    public TouTiaoConfig? GetTouTiaoConfig() => DataStorage.GetObject<TouTiaoConfig>(Ads);
    public AdsConfig? GetAdsObject() => DataStorage.GetObject<AdsConfig>(Ads);
}

/// <summary>A server on which an operator can test a version before players get it.</summary>
[Record("9660fcb4-6f98-468e-99fd-53747cb02444")]
public partial class OpEvaluationConfig
{
    public bool Enabled;
    public string EvaluationServerId;
    public string OperatorId;
    public string OperatorName;
    public string AppVersion;
    public bool NonResMode;
}
