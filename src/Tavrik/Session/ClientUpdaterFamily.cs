/*
 * Carries changes from the server into the client's cache, with one override of Update for each
 * type of message. TavrikClientGlobal.InitializeClient registers an instance with the network
 * client and hands it the same cache that the rest of the program reads as DataCache. The handlers
 * keep no state of their own: they unpack a message and pass it on, so the rules for changing the
 * data are in the cache. A login replaces the player's data as a whole, while the notifications
 * here change single entries of it between logins.
 */
using Halvex.Networking;
using Tavrik.Protocol;

namespace Tavrik;

/// <summary>Updates the client's copy of the player's data from the server's messages, before callbacks and screens receive them.</summary>
sealed partial class ClientUpdaterFamily(NetworkClient client, ClientGameDataCache cache) : ProtocolUpdaterFamily
{
    // Player
    protected override void Update(PlayerNameUpdateNotify message) => cache.UpdatePlayerName(message);
    protected override void Update(PlayerBriefUpdateNotify message) => cache.UpdatePlayerBrief(message);
    protected override void Update(CharacterLevelUpNotify message) => cache.UpdateCharacterLevel(message.CharacterLevel);
    protected override void Update(CurrencyUpdateNotify message) => cache.UpdateCurrency(message.CurrencyType, message.Value);
    protected override void Update(InventoryUpdateNotify message) => cache.UpdateInventoryItem(message.Item, message.Count);
    protected override void Update(MagicItemStateNotify message)
    {
        // The pattern only matches an item that isn't null, so a message without one leaves the
        // cache as it is.
        if (message.MagicItem is { } item) cache.UpdateCardMagicItem(item.MagicItemType, item.CardNum);
    }

    // Data for scripts and screens
    protected override void Update(GameHeadlineMessageNotify message) => cache.UpdateGameHeadlineMessage(message);
    protected override void Update(MailStateNotify message) =>
        cache.UpdateMailState(message.Index, message.MailChecked, message.RewardClaimed);
    protected override void Update(CustomDataNotify message) => cache.UpdateCustomData(message.Key, message.Value);
    protected override void Update(ClientGlobalTriggerNotify message) =>
        cache.UpdateClientGlobalTriggerEnabled(message.Key, message.Enabled);
    protected override void Update(OpenGameSystemNotify message) => cache.AddOpenedGameSystem(message);

    // Pets and decks
    protected override void Update(PetItemNotify message) => cache.UpdatePetItem(message);
    /// <summary>
    /// Unlike a magic item, a missing item still reaches the cache: it arrives as a null stick with
    /// 0 cards at level 0. UpdateCardStick therefore has to cope with null.
    /// </summary>
    protected override void Update(StickItemNotify message) =>
        cache.UpdateCardStick(message.Item?.Stick, message.Item?.CardNum ?? 0, message.Item?.Level ?? 0);
    protected override void Update(PetEquipNotify message) => cache.EquipPetAt(message.Key, message.CardDeck, message.Index);
    protected override void Update(CardDeckNotify message) => cache.ChangeCardDeck(message);
    protected override void Update(EquipPetOpenSlotNotify message) => cache.UpdateOpenPetSlot(message);
    protected override void Update(CharacterAbilityNotify message) => cache.UpdateCharacterAbility(message);
    protected override void Update(ProfessionUnlockNotify message) => cache.UnlockProfession(message.Profession);
    protected override void Update(ProfessionNotify message) => cache.ChangeProfession(message);

    // The kitchen, its cats and chests, and the shop
    protected override void Update(HotpotSlotStateNotify message) => cache.UpdateHotpotSlot(message);
    protected override void Update(CookingSlotStateNotify message) => cache.UpdateCookingSlot(message);
    protected override void Update(GoldCatStateNotify message) => cache.UpdateGoldCatState(message);
    protected override void Update(RingCatStateNotify message) => cache.UpdateRingCatState(message);
    protected override void Update(ProtectionCatStateNotify message) => cache.UpdateProtectionCatState(message);
    protected override void Update(ChestStateNotify message) => cache.UpdateChestState(message.Type, message.Chest);
    protected override void Update(ShopCardItemNotify message) => cache.UpdateShopCardItem(message);
    protected override void Update(ShopCardStrengthNotify message) => cache.UpdateShopCardStrengthen(message);
    protected override void Update(ShopChestNotify message) => cache.UpdateShopChest(message);

    // Levels, tasks and quests
    protected override void Update(LevelAddNotify message) => cache.AddLevel(message.Key, true);
    protected override void Update(LevelPlayingStateNotify message) => cache.UpdatePlayingState(message);
    protected override void Update(StoryRewardUpdateNotify message) => cache.UpdateStoryRewardChest(message.RewardKey, message.IsClaimed);
    protected override void Update(DailyTaskNotify message) => cache.UpdateDailyTask(message.Index, message.Item);
    protected override void Update(DailyTaskClearNotify message) => cache.ClearDailyTask();
    protected override void Update(SiteStatusNotify message) => cache.UpdateSiteStatus(message.SiteId, message.IsOpened);
    protected override void Update(SiteItemNotify message) => cache.UpdateSiteItem(message.Site, message.IsOpened);
    protected override void Update(QuestStatusNotify message) => cache.UpdateQuest(message);
    /// <summary>
    /// The quest queue in TavrikClientGlobal relies on the cached progress. It notes the values
    /// when it sends a report, and if the connection is lost before the reply, it compares them
    /// with the data of the next login. If a quest was at 4 and is then at 6, the report has
    /// arrived; if all of its quests are unchanged, it is sent again. Outdated values here could
    /// make it drop a report that never arrived.
    /// </summary>
    protected override void Update(QuestProgressNotify message) => cache.UpdateQuestProgress(message);
    protected override void Update(SoloAdventureNotify message) => cache.UpdateSoloAdventure(message.Index, message.Item);
    protected override void Update(SeasonDataNotify message) => cache.UpdateSeasonData(message);
    protected override void Update(AdViewTimesNotify message) => cache.UpdateAdViewTimes(message);

    /// <summary>
    /// Only two states change the cache. A cleared level passes on its stars and high score, say 3
    /// and 500, whereas a level that was merely played passes on nothing but its key, so any score
    /// in that message is ignored. Messages with another state or without an item have no effect.
    /// </summary>
    protected override void Update(LevelStateNotify message)
    {
        if (message.Item is not { } item) return;
        if (item.State == LevelPlayState.Cleared) cache.UpdateLevelState(item.Level, item.Star, item.HighScore);
        else if (item.State == LevelPlayState.Played) cache.UpdateLevelStateAsPlayed(item.Level);
    }

    // Battles and guilds
    protected override void Update(RefreshBattleNotify message) => cache.UpdateBattleMatch(message);
    protected override void Update(RefreshBattlePriceNotify message) => cache.UpdateRefreshBattleTimes(message);
    /// <summary>
    /// GameNetworkSubSystem listens to the cache's BattleNotifyAdded. For a defence that the
    /// attacker won, it sets Rexes.PerfectProtect if that is still empty.
    /// </summary>
    protected override void Update(BattleNotify message) => cache.AddBattleNotify(message.Notify);
    protected override void Update(RevengeStateNotify message) => cache.UpdateRevengeState(message);
    /// <summary>
    /// The listener to BattleProtectEndTimeUpdated compares the end time with the cache's Now, so
    /// the result depends on the server time that the login and the heartbeats set. It can only
    /// switch the protection on, not off.
    /// </summary>
    protected override void Update(BattleProtectEndTimeNotify message) => cache.UpdateProtectionEndTime(message);
    /// <summary>
    /// TavrikClientGlobal empties the cache's Defenses on each new connection, since the login
    /// brings all of them again.
    /// </summary>
    protected override void Update(DefenseUpdateNotify message) => cache.UpdateDefense(message);
    protected override void Update(AverageDefendTowerCountNotify message) => cache.UpdateAverageDefendTowerCount(message);
    protected override void Update(ResourceIslandNotify message) => cache.UpdateResourceIsland(message);
    protected override void Update(GetTVReplaysResult message) => cache.SetTVReplays(message.Replays);
    protected override void Update(GetNewTVReplaysResult message) => cache.AddTVReplays(message.Replay);
    protected override void Update(PlayerGuildDataNotify message) => cache.UpdatePlayerGuildData(message.Data);
    protected override void Update(GuildDataNotify message)
    {
        Logs.LogDebug("Guild updated");
        // The login uses the same method for its guild, so a change to UpdateGuild affects both
        // ways.
        cache.UpdateGuild(message.Guild);
    }
}
