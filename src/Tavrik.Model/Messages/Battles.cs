using Tavrik.Model;

namespace Tavrik.Protocol;

/// <summary>Requests another opponent, who arrives in a notification before the reply.</summary>
[Record("3decb00b-aec6-48d8-8a77-1d690ef0600e"), Request<RefreshBattleResult>]
public partial class RefreshBattle
{
    public bool ConsumeDiamond;
}

[Record("cfbdc12c-00d9-49e0-be0e-9f43c8e741a5")]
public partial class RefreshBattleResult;

/// <summary>Requests a former attacker as the opponent, who arrives in a notification before the reply.</summary>
[Record("bd9310d4-6116-46b3-8e5d-c371a50ceabb"), Request<RefreshRevengeResult>]
public partial class RefreshRevenge
{
    public int NotifyItemIndex; // the index in the list of battle reports, which starts with the oldest
    public long PlayerId;
    [Key<LevelBasicInfo>] public string Level;
}

[Record("060795eb-87c5-48b1-95ca-c3f88d8f5549")]
public partial class RefreshRevengeResult;

[Record("a732471c-03fb-40ca-93fc-8ef457888d6d"), Request<StartBattleResult>]
public partial class StartBattle
{
    public CardDeckTypes CardDeck;
    public bool ConsumeDiamond;
    public BattleBriefInfo Brief;
}

[Record("c348314f-48a0-484f-a55b-2fd421454304")]
public partial class StartBattleResult
{
    public int VitalityConsumed;
}

[Record("fa661910-974b-401c-9172-9aa1cf054ad1"), Request<CancelBattleResult>]
public partial class CancelBattle
{
    public string GameResVersion;
}

[Record("7829c2e2-bd3f-4d1a-8063-2938ab35ad93")]
public partial class CancelBattleResult
{
    public int VitalityConsumed;
}

[Record("125254ed-cdf4-4702-ad84-dc421065ebd9"), Request<EmptyResult>]
public partial class ProlongBattleTime
{
    public BattleBriefInfo Brief;
}

[Record("087c6bb3-ff6d-41d2-bd72-d21e92d33e8a"), Request<FinishBattleResult>]
public partial class FinishBattle
{
    public FinishLevelInfo Info;
}

[Record("ac03aa47-1273-46dd-9384-11d7a1de11e8")]
public partial class FinishBattleResult
{
    public int Duration;
    public int Star;
    public RewardInfo FirstReward;
    public RewardInfo BattleReward;
    public RewardInfo Star3Reward;
    public int OldDefendScore;
    public int NewDefendScore;
    public int OldDefendTower;
    public int NewDefendTower;
    public int RankMod;
    public string GameResVersion;
    public bool ServerStopping;
}

/// <summary>The current opponent. Match is null if there is none.</summary>
[Record("a0f043ce-227b-4ceb-8239-90de70cb0b0d"), Notification]
public partial class RefreshBattleNotify
{
    public BattleMatchInfo Match;
}

[Record("16e0ae2c-2854-4531-810b-68d07350d10c"), Notification]
public partial class RefreshBattlePriceNotify
{
    public int Times; // searches since the reset time
    public DateTime ResetTime;
    public int RefreshGold;
}
