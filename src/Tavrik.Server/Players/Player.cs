namespace Tavrik.Server;

/// <summary>A player's data on the server. Each change is told to his client, if he is there.</summary>
sealed partial class Player : GameDataCache
{
    readonly Connections? _connections;

    public Player(SavedPlayer saved, SavedBattles battles, Connections connections)
    {
        (Saved, Battles) = (saved, battles);
        PlayerPubId = saved.PubId;
        RebuildBattleNotifyItems(battles.Reports);
        RebuildLevelCache(Internal.MainLevel);
        RebuildResourceIslands(saved.ResourceIslands);
        SetData(saved.Data);
        (Guild, MyGuildMember) = (saved.Guild, saved.Guild?.GetMember(PlayerId));
        // Not before: a client makes the repairs of loading by itself.
        _connections = connections;
    }

    /// <summary>Always there on a server.</summary>
    public new GameData Data => base.Data!;

    /// <summary>What is stored with the player beside his data. No client is told of it.</summary>
    public SavedPlayer Saved { get; }

    public SavedBattles Battles { get; }

    /// <summary>To be set by whoever changes them in another way than by an operation of the cache.</summary>
    public bool HaveBattlesChanged { get; set; }

    public PlayerInternalData Internal => Saved.Internal;

    /// <summary>Counts what he does. What others see of it is told by itself.</summary>
    public PlayerStatsInfo Stats => Internal.Stats;

    /// <summary>All of it as it is now.</summary>
    public SavedPlayer Save()
    {
        Internal.MainLevel = [.. GetMainLevelItems()];
        Saved.Guild = Guild!;
        Saved.ResourceIslands = [.. ResourceIslandList.Select(island => island!)];
        return Saved;
    }

    /// <summary>His battles, if they have changed since they were asked for last.</summary>
    public SavedBattles? SaveBattles()
    {
        if (!HaveBattlesChanged) return null;
        HaveBattlesChanged = false;
        Battles.Reports = [.. GetBattleNotifyItemsList()];
        return Battles;
    }

    /// <summary>Does and tells what follows from a request for everybody.</summary>
    public void Finish()
    {
        // Reading a player does the same, but tells nobody. It happens after each request that fails.
        AutoOpenPetSlots();
        AutoEquipPets();
        FollowQuests();

        var brief = ObjectType.Clone(Data.Stats) ?? new();
        if (brief.CopyFrom(Stats)) UpdatePlayerBrief(brief);
    }

    protected override void OnNotify(object notify)
    {
        HaveBattlesChanged |= notify is BattleNotify or RevengeStateNotify;
        _connections?.Tell(PlayerId, notify);
    }
}
