namespace Tavrik.Server;

/// <summary>A trigger of the scripts stays off, or comes on again.</summary>
sealed class SetClientGlobalTriggerCommand : PlayerCommand<SetClientGlobalTrigger, SetClientGlobalTriggerResult>
{
    const int MaxLength = 1000;
    const int MaxCount = 1000;

    protected override SetClientGlobalTriggerResult Execute(Player player, SetClientGlobalTrigger request)
    {
        Require(request.Key is { Length: > 0 and <= MaxLength }, TavrikStatusCode.RequestIsInvalid);
        Require(request.Enabled || player.Data.DisabledClientGlobalTriggers.Count < MaxCount, TavrikStatusCode.TimesLimitExceeded);
        player.UpdateClientGlobalTriggerEnabled(request.Key, request.Enabled);
        return new();
    }
}
