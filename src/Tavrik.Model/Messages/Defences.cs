/*
 * Defines the messages about a player's defence and the attacks on it. Some set up and update the
 * towers, and others deliver battle reports, revenge state and the end of protection.
 * GetBattleBrief and PreloginBattleStateNotify serve a player who can't log in yet because an
 * attack is still running.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("5cd98c66-7483-47b6-9820-2e35e2b8e294"), Request<SetupDefenseTowerResult>]
public partial class SetupDefenseTower
{
    public PlayerDefenseInfo Defense;
}

[Record("9c297868-9b87-4556-a2f6-257664491fdd")]
public partial class SetupDefenseTowerResult;

[Record("007ff508-dcdf-43c2-bba1-3ad51d393d45"), Notification]
public partial class DefenseUpdateNotify
{
    public PlayerDefenseInfo DefenseInfo;
}

[Record("f7e518c0-3f7d-4716-95c6-82c21e23dc26"), Notification]
public partial class AverageDefendTowerCountNotify
{
    public int Average;
    public int Min;
    public int Max;
}

/// <summary>Requests the state of the attack that keeps a player from logging in.</summary>
[Record("71820677-0ef7-4e10-acbf-15aa7c9975a6"), Request<GetBattleBriefResult>(channel: 5)]
public partial class GetBattleBrief
{
    /// <summary>
    /// Names the player who wants to log in, since there is no login yet to tell it.
    /// </summary>
    public long PlayerId;
}

[Record("f151b092-b4f8-47b6-afc7-54394ad21bb6")]
public partial class GetBattleBriefResult
{
    /// <summary>
    /// The attacker, not the player named in the request.
    /// </summary>
    public long ChallengingPlayerId;
    public string ChallengingPlayerName;
    public BattleBriefInfo Brief;
    /// <summary>
    /// Tells the client whether it can log in now or still has to wait for the attack.
    /// </summary>
    public bool CanLogin;
}

[Record("45a9260c-a12d-44dc-8ada-4f3507111f5f"), Notification]
public partial class PreloginBattleStateNotify
{
    public int Score;
    public int ScoreMax;
    public int StepRest;
    public int TargetRest;
    public bool Cleared;
}

/// <summary>The report of a battle that the player has fought or defended.</summary>
[Record("ba0c7b70-efaf-4496-989b-9e62e6edf27d"), Notification]
public partial class BattleNotify
{
    public BattleNotifyItem Notify;
}

[Record("a1b33ce0-8fa4-460a-b23f-36878d592455"), Notification]
public partial class RevengeStateNotify
{
    /// <summary>
    /// Together with Level, this is the pair that RefreshRevenge sends to choose a former attacker.
    /// </summary>
    public long PlayerId;
    [Key<LevelBasicInfo>] public string Level;
    public bool RevengeStarted;
    public DateTime RevengeEndTime;
}

[Record("8b8b47ad-ce8a-4ac7-86c9-19d881730a59"), Notification]
public partial class BattleProtectEndTimeNotify
{
    public DateTime EndTime;
}
