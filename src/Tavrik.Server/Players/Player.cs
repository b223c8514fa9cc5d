namespace Tavrik.Server;

/// <summary>A player's data on the server. Each change is told to his client, if he is there.</summary>
sealed class Player : GameDataCache
{
    readonly Connections? _connections;

    public Player(SavedPlayer saved, Connections connections)
    {
        Internal = saved.Internal;
        PlayerPubId = saved.PubId;
        RebuildBattleNotifyItems(Internal.BattleNotifyItems);
        RebuildLevelCache(Internal.MainLevel);
        RebuildResourceIslands(saved.ResourceIslands);
        SetData(saved.Data);
        // Not before: a client makes the repairs of loading by itself.
        _connections = connections;
    }

    /// <summary>Always there on a server.</summary>
    public new GameData Data => base.Data!;

    /// <summary>What no client is told.</summary>
    public PlayerInternalData Internal { get; }

    /// <summary>All of it as it is now.</summary>
    public SavedPlayer Save()
    {
        Internal.BattleNotifyItems = [.. GetBattleNotifyItemsList()];
        Internal.MainLevel = [.. GetMainLevelItems()];
        return new() { Data = Data, Internal = Internal, PubId = PlayerPubId!, ResourceIslands = [.. ResourceIslandList.Select(island => island!)] };
    }

    protected override void OnNotify(object notify) => _connections?.Tell(PlayerId, notify);
}
