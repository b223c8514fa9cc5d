/*
 * Covers a battle for a resource island from its start to its finish or cancellation, the claim of
 * an island's reward, and a notification about one place on the map. The requests for a battle or
 * a claim identify the island by a string Id, whereas the notification goes by an integer Index.
 * UpdateResourceIsland has no fields and is answered with EmptyResult.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("d2657ea3-8cf8-49c9-a39e-b465b1174b37"), Request<EmptyResult>(channel: 5)]
public partial class UpdateResourceIsland;

[Record("247691a9-7f9c-4147-8bcb-849d08b475ac"), Request<StartResIslandBattleResult>]
public partial class StartResIslandBattle
{
    public string Id;
    public CardDeckTypes CardDeck;
    public bool ConsumeDiamond;
    public BattleBriefInfo Brief;
}

[Record("219a6cbc-9d91-4b68-8cb3-8901319dda7c")]
public partial class StartResIslandBattleResult
{
    public int VitalityConsumed;
}

[Record("70d54feb-ad70-4bb1-97f6-d416e91fb251"), Request<FinishResIslandBattleResult>]
public partial class FinishResIslandBattle
{
    public string Id;
    /// <summary>
    /// FinishLevel and FinishSoloAdventure use the same type, so a change to FinishLevelInfo
    /// affects all three requests.
    /// </summary>
    public FinishLevelInfo Info;
}

[Record("6dbee81a-e278-449b-9b2b-7cda86af364a")]
public partial class FinishResIslandBattleResult
{
    public int Duration;
    public int Star;
    public RewardInfo BattleReward;
    /// <summary>
    /// The defend values come as pairs of old and new, so the change is their difference: 120 and
    /// 150 mean a gain of 30.
    /// </summary>
    public int OldDefendScore;
    public int NewDefendScore;
    public int OldDefendTower;
    public int NewDefendTower;
    public string GameResVersion;
    public bool ServerStopping;
}

[Record("5984274f-7141-4464-ac8b-18705e2d2321"), Request<CancelResIslandBattleResult>]
public partial class CancelResIslandBattle
{
    public string Id;
    public string GameResVersion;
}

[Record("62668206-ab26-4f91-81a3-086cb6bae460")]
public partial class CancelResIslandBattleResult
{
    public int VitalityConsumed;
}

[Record("b2fefcc3-c2b6-42ba-babe-49328ef75d38"), Request<ClaimResIslandResult>]
public partial class ClaimResIsland
{
    public string Id;
}

[Record("e90fa65d-7210-4161-a866-cd7cd54c0634")]
public partial class ClaimResIslandResult
{
    public RewardInfo Reward;
}

/// <summary>The island at a place on the map. Item is null if the place is free.</summary>
[Record("edca903c-0bae-4e96-93a1-852b7d5e8d5f"), Notification]
public partial class ResourceIslandNotify
{
    public int Index;
    public ResourceIslandBattleData Item;
}
