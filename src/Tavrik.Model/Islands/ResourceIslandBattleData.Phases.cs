namespace Tavrik.Model;

// The times when an island can be attacked, defended and claimed, by the server's clock. Each period includes its end.
partial class ResourceIslandBattleData
{
    public TimeSpan GetDefendRestTime(RemoteDateTime clock) => DefendEndTime - clock.RemoteNow;
    public TimeSpan GetAttackRestTime(RemoteDateTime clock) => AttackEndTime - clock.RemoteNow;
    public TimeSpan GetClaimRestTime(RemoteDateTime clock) => ClaimEndTime - clock.RemoteNow;

    // The part of a period that has passed. It is 1 at the end of the period, and greater afterwards.
    public float GetDefendRestTimeProgress(RemoteDateTime clock) =>
        Progress(GetDefendRestTime(clock), config => config.DefendTimeSpanM);

    public float GetAttackRestTimeProgress(RemoteDateTime clock) =>
        Progress(GetAttackRestTime(clock), config => config.DefendTimeSpanM - config.AttackRestM);

    public float GetClaimRestTimeProgress(RemoteDateTime clock) =>
        Progress(GetClaimRestTime(clock), config => config.DefendTimeSpanM + config.ClaimTimeSpanH * 60);

    public bool GetDefendTimeIsUp(DateTime now) => now > DefendEndTime;
    public bool GetAttackTimeIsUp(DateTime now) => now > AttackEndTime;
    public bool GetClaimTimeIsUp(DateTime now) => now > ClaimEndTime;
    public bool GetDefendTimeIsUp(RemoteDateTime clock) => GetDefendTimeIsUp(clock.RemoteNow);
    public bool GetAttackTimeIsUp(RemoteDateTime clock) => GetAttackTimeIsUp(clock.RemoteNow);
    public bool GetClaimTimeIsUp(RemoteDateTime clock) => GetClaimTimeIsUp(clock.RemoteNow);

    public bool CanChallenge(long playerId, RemoteDateTime clock) => IsAttacker(playerId) && !GetAttackTimeIsUp(clock);
    public bool GetIsAttacking(long playerId, RemoteDateTime clock) => CanChallenge(playerId, clock) && !GetClaimTimeIsUp(clock);
    public bool GetIsDefending(long playerId, RemoteDateTime clock) =>
        IsDefender(playerId) && !GetClaimTimeIsUp(clock) && !GetDefendTimeIsUp(clock);
    public bool CanClaim(long playerId, RemoteDateTime clock) =>
        IsDefender(playerId) && GetDefendTimeIsUp(clock) && !GetClaimTimeIsUp(clock);

    // Without the settings, a period counts as over.
    static float Progress(TimeSpan rest, Func<ResourceIslandConfig, float> minutesOf) =>
        ResourceIslandConfig.Default is { } config && minutesOf(config) is > 0 and var minutes ? 1 - (float)rest.TotalMinutes / minutes : 1;
}
