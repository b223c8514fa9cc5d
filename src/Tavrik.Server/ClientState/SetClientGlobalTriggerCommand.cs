namespace Tavrik.Server;

/// <summary>Stores whether a script's trigger is enabled. A disabled trigger stays disabled after the next login.</summary>
sealed class SetClientGlobalTriggerCommand : PlayerCommand<SetClientGlobalTrigger, SetClientGlobalTriggerResult>
{
    const int MaxLength = 100;
    const int MaxCount = 1000;

    protected override SetClientGlobalTriggerResult Execute(Player player, SetClientGlobalTrigger request)
    {
        Require(request.Key is { Length: > 0 and <= MaxLength }, TavrikStatusCode.RequestIsInvalid);
        Require(request.Enabled || player.Data.DisabledClientGlobalTriggers.Count < MaxCount, TavrikStatusCode.TimesLimitExceeded);
        player.UpdateClientGlobalTriggerEnabled(request.Key, request.Enabled);
        return new();
    }
}
