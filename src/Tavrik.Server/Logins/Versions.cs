using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>Which clients the servers want, and with which resources. It is asked before a client has loaded any data.</summary>
sealed class Versions(ServerOptions options, ResourceServer? resources)
{
    const string WithoutDownloads = "NRM", PromptBeforeDownloads = "RPT";

    /// <summary>The resources' version, which clients with others are told of.</summary>
    public string Resources => resources?.Version ?? "";

    /// <summary>Checks what every login and version check says about the client.</summary>
    public CheckVersionResultV2 Check(object request)
    {
        var (appVersion, operatorId) = (Text(request, nameof(CheckVersionV2.AppVersion)), Text(request, nameof(CheckVersionV2.Operator)));
        if (options.Versions is { } config)
        {
            if (config.Blocking) return new() { Result = AccountStatusCode.Maintenance };
            if (config.OperatorConfigs.Count > 0 && operatorId != null && config.GetOperatorConfig(operatorId) is not { Enabled: true })
                return new() { Result = AccountStatusCode.OperatorFobbiden };
            if (config.GetResourceSuffix(appVersion) == null)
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
