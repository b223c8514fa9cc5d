namespace Tavrik.Server;

/// <summary>A player's data on the server. Each change is sent to the player's client if it is connected.</summary>
sealed partial class Player : GameDataCache
{
    readonly Connections? _connections;

    public Player(SavedPlayer saved, SavedBattles battles, Connections connections)
    {
        (Saved, Battles) = (saved, battles);
        PlayerPubId = saved.PubId;
        ReplaceMissingParts();
        RebuildBattleNotifyItems(battles.Reports);
        RebuildLevelCache(Internal.MainLevel);
        RebuildResourceIslands(saved.ResourceIslands);
        SetData(saved.Data);
        UpdateTopMainLevel();
        (Guild, MyGuildMember) = (saved.Guild, saved.Guild?.GetMember(PlayerId));
        // Set last, so that repairs while loading aren't sent: the client makes the same ones.
        _connections = connections;
    }

    /// <summary>Never null on the server.</summary>
    public new GameData Data => base.Data!;

    /// <summary>All stored data of the player, including the part that the client never receives.</summary>
    public SavedPlayer Saved { get; }

    public SavedBattles Battles { get; }

    /// <summary>
    /// Whether the battles have to be stored again. Set this after changing <see cref="Battles"/> directly; operations
    /// of the cache do it themselves.
    /// </summary>
    public bool HaveBattlesChanged { get; set; }

    public PlayerInternalData Internal => Saved.Internal;

    /// <summary>Counts the player's actions. The public part is sent to the client after each request.</summary>
    public PlayerStatsInfo Stats => Internal.Stats;

    /// <summary>Returns the current data to store.</summary>
    public SavedPlayer Save()
    {
        Internal.MainLevel = [.. GetMainLevelItems()];
        Saved.Guild = Guild!;
        Saved.ResourceIslands = [.. ResourceIslandList.Select(island => island!)];
        return Saved;
    }

    /// <summary>Returns the battles to store, or null if they haven't changed since the last call.</summary>
    public SavedBattles? SaveBattles()
    {
        if (!HaveBattlesChanged) return null;
        HaveBattlesChanged = false;
        Battles.Reports = [.. GetBattleNotifyItemsList()];
        return Battles;
    }

    /// <summary>
    /// Applies the consequences that any request can have, such as a completed quest. Called after each successful request.
    /// </summary>
    public void ApplyConsequences()
    {
        // Loading a player makes the same changes without notifying the client. They have to be made here first, or the
        // client would miss them when the player is loaded again after a failed request.
        AutoOpenPetSlots();
        AutoEquipPets();
        UpdateQuests();
        AddWaitingVitality();

        var brief = ObjectType.Clone(Data.Stats) ?? new();
        if (brief.CopyFrom(Stats)) UpdatePlayerBrief(brief);
    }

    /// <summary>
    /// If the name of a field was damaged, the field is read as null. Without these, the player couldn't log in, or would
    /// never get a hotpot again.
    /// </summary>
    void ReplaceMissingParts()
    {
        Internal.Stats ??= new();
        Internal.Periodics ??= new();
        Battles.Television.RemoveAll(static battle => battle.Replay == null);
        Battles.Coming.RemoveAll(static coming => coming.Battle?.Replay == null);
    }

    protected override void OnNotify(object notify)
    {
        HaveBattlesChanged |= notify is BattleNotify or RevengeStateNotify;
        if (notify is CurrencyUpdateNotify { CurrencyType: CurrencyTypes.Rank } change) CountRank(change);
        _connections?.QueueNotification(PlayerId, notify);
    }

    void CountRank(CurrencyUpdateNotify change)
    {
        if (change.Increment > 0) Stats.RankUp++;
        else Stats.RankDown++;
        Stats.HighestRank = Math.Max(Stats.HighestRank, change.Value);
    }
}
