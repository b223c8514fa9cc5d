/*
 * Turns signals of the game into custom statistics. The handlers attached in OnCreate collect the
 * properties of an event, and Report sends them on the channel of QuorlGr, which writes them to
 * the log. Values of the player are read at the moment of the report and become 0 while no player
 * data is loaded.
 */
namespace Tavrik.SubSystems;

/// <summary>Reports events of the game under the names that the publisher uses.</summary>
public sealed class QuorlGrEvent : VuzBehaviour
{
    /// <summary>
    /// Maps the id of an advertisement to its reported unit. An id that is missing here is still
    /// reported, but with an empty unit.
    /// </summary>
    static readonly Dictionary<string, string> _adUnits = new()
    {
        ["ViewAdVitalityRecover"] = "adEnergyRecover",
        ["ViewAdSeasonLevelRewardEx"] = "adSeasonRewardEx",
        ["ViewAdQuestAddition"] = "adMissionRewardMul",
        ["ViewAdStarChest"] = "adStarChest",
        ["ViewAdMainLevelAddition"] = "adBattleReward2x",
        ["ViewAdRespawn"] = "adRespawn",
        ["ViewAdOpenShopChest"] = "adRareChest",
        ["ViewAdSiteChestAddition"] = "adSiteChestMul",
        ["ViewAdCookingSpeedUp"] = "adHotpotDuration",
    };

    static GameData? Player => DataCache.Data;

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.OnStageResult.AddActionListener(result => ReportGame("stageResult", "stage", GamePlays.LastEnterLevel, result));
        Listeners += Rexes.OnPvpResult.AddActionListener((result, crowns) => ReportGame("pvpResult", "crown", crowns, result));
        Listeners += Rexes.OnCardUpgraded.AddActionListener(pet => Report("cardUpgrade", ("card", pet.Pet),
            ("cardQuality", StatCodeHelper.GetCode(pet.GetRare())), ("cardLevel", pet.Level),
            ("cardTotal", pet.CardNumTotal), PlayerLevel));
        // These two are plain events outside Listeners, so OnDestroy has to remove the same
        // handlers. Otherwise a second instance would add them again, and each event would be
        // reported twice.
        AdsManager.RewardAdsFinished += OnAdvertisement;
        Sender.DiamondActionNotifyNotify += OnDiamonds;
    }

    protected override void OnDestroy()
    {
        AdsManager.RewardAdsFinished -= OnAdvertisement;
        Sender.DiamondActionNotifyNotify -= OnDiamonds;
        base.OnDestroy();
    }

    static (string, object?) PlayerLevel => ("plevel", Player?.CharacterLevel ?? 0);

    static void OnAdvertisement(string id, AdState state)
    {
        // Missing statistics count as 0. A counter of 0 gives isFirstAdWatch true, and a counter
        // of 3 gives false. Advertisements that weren't completed are reported too, with
        // adComplete false.
        var watched = Player?.Stats?.AdWatchTimes ?? 0;
        Report("adWatch", ("adUnit", _adUnits.GetValueOrDefault(id, "")), ("adComplete", state == AdState.AdComplete),
            ("adWatchTotal", watched), PlayerLevel, ("isFirstAdWatch", watched == 0));
    }

    static void OnDiamonds(DiamondActionNotify notify)
    {
        if (CodeOf(notify.ActionType) is { } unit)
            Report("gemSpend", ("gemUnit", unit), PlayerLevel, ("gemSpendTotal", Player?.Stats?.GemsSpent ?? 0));
    }

    static void ReportGame(string name, string about, object? value, GameResults result)
    {
        // The start time is kept by the board, so without a board there is no duration and the
        // whole event is dropped.
        if (VuzMapper.Global.Get<QuorlBoard>() is not { } board)
        {
            Logs.LogError("QuorlBoard not found.");
            return;
        }
        // The cast cuts off fractions, so 90.8 seconds are reported as 90.
        Report(name, (about, value), ("result", StatCodeHelper.GetCode(result)), PlayerLevel,
            ("duration", (int)(LocalTime.UtcNow - board.GameStartTime).TotalSeconds));
    }

    /// <summary>
    /// The keys of one event must differ, because ToDictionary throws on duplicates. ReportGame,
    /// for example, can't be given "result" as its second argument. Null values are sent as empty
    /// texts.
    /// </summary>
    static void Report(string name, params (string Key, object? Value)[] properties) =>
        Rexes.AddCustomStat.Invoke(QuorlGr.Channel, name, properties.ToDictionary(item => item.Key, item => item.Value ?? ""));

    // Returns null for earnings and for expenses that aren't reported.
    static string? CodeOf(DiamondActionTypes action) => action switch
    {
        DiamondActionTypes.ConsumeVitality => "exchangeVitality",
        DiamondActionTypes.PetLevelUp => "cardUpgrade",
        DiamondActionTypes.GetCookingReward => "getCookingReward",
        DiamondActionTypes.OpenCookingSlot => "openCookingSlot",
        DiamondActionTypes.RefreshBattleMatch => "refreshBattleMatch",
        DiamondActionTypes.ShopOpenChest or DiamondActionTypes.ShopOpenChestLevel1 or DiamondActionTypes.ShopOpenChestLevel2
            or DiamondActionTypes.ShopOpenChestLevel3 => "gemCommonChest",
        DiamondActionTypes.ShopOpenChestLevel4 => "gemRareChest",
        DiamondActionTypes.ShopOpenChestLevel5 => "gemEpicChest",
        DiamondActionTypes.ShopOpenLimitedChest => "gemCommonChest5",
        _ => null,
    };
}
