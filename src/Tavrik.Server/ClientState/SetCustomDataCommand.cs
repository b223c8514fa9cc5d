namespace Tavrik.Server;

/// <summary>Stores a value for the client's scripts. The number and the length of these values are limited.</summary>
sealed class SetCustomDataCommand : PlayerCommand<SetCustomData, SetCustomDataResult>
{
    const int MaxLength = 100;
    const int MaxCount = 1000;

    protected override SetCustomDataResult Execute(Player player, SetCustomData request)
    {
        Require(request.Key is { Length: > 0 and <= MaxLength } && !(request.Value?.Length > MaxLength), TavrikStatusCode.RequestIsInvalid);
        Require(player.HasCustomData(request.Key) || player.Data.CustomDatas.Count < MaxCount, TavrikStatusCode.TimesLimitExceeded);
        player.UpdateCustomData(request.Key, request.Value);
        return new();
    }
}
