using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>
/// Decides which versions of the client can log in and which resources they need. Clients ask before any tables are
/// loaded, so the answer can't depend on them.
/// </summary>
sealed class Versions(ServerOptions options, ResourceServer? resources)
{
    const string WithoutDownloads = "NRM", PromptBeforeDownloads = "RPT";

    /// <summary>The version of the resources, by which clients notice that there are newer ones.</summary>
    public string Resources => resources?.Version ?? "";

    /// <summary>
    /// Checks the version in a login or version request. The fields are read by name, because these records have no common type.
    /// </summary>
    public CheckVersionResultV2 Check(object request)
    {
        var (appVersion, operatorId) = (Text(request, nameof(CheckVersionV2.AppVersion)), Text(request, nameof(CheckVersionV2.Operator)));
        if (options.Versions is { } config)
        {
            if (config.Blocking) return new() { Result = AccountStatusCode.Maintenance };
            if (config.OperatorConfigs.Count > 0 && operatorId != null && config.GetOperatorConfig(operatorId) is not { Enabled: true })
                return new() { Result = AccountStatusCode.OperatorFobbiden };
            if (!config.ClientVersions.Exists(version => version?.ClientVersion == appVersion))
                return new() { Result = AccountStatusCode.RequestNewAppVersion, AppUrl = config.GetAppUrl(operatorId)! };
        }
        if (resources == null) return new() { Result = AccountStatusCode.Successful, Flags = [WithoutDownloads] };

        var isCurrent = ObjectType.GetProperty(request, nameof(CheckVersionV2.SkipResCheck)) is true
            || resources.IsCurrent(Text(request, nameof(CheckVersionV2.ResourceUrl)));
        return new()
        {
            Result = isCurrent ? AccountStatusCode.Successful : AccountStatusCode.RequestNewResVersion,
            ResourceUrl = resources.Url,
            GameResVersion = resources.Version,
            ResFiles = [.. resources.Files],
            Flags = options.PromptBeforeDownloads ? [PromptBeforeDownloads] : [],
        };
    }

    static string? Text(object request, string field) => ObjectType.GetProperty(request, field) as string;
}
