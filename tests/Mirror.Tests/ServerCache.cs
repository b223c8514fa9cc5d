using Halvex;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Mirroring;

/// <summary>The server's data of a player, which tells its client of each change.</summary>
sealed class ServerCache(Action<object> send) : GameDataCache
{
    protected override void OnNotify(object notify) => send(notify);

    public void Load(GameLoginResult state)
    {
        PlayerPubId = state.PubId;
        RebuildBattleNotifyItems(state.BattleNotifyItems);
        RebuildLevelCache(state.MainLevels);
        RebuildResourceIslands(state.ResourceIslands);
        SetData(state.Data);
        UpdateGuild(state.Guild);
    }
}

static class CacheState
{
    /// <summary>All that a cache holds, as a login would tell it.</summary>
    public static GameLoginResult Of(GameDataCache cache) => new()
    {
        Data = cache.Data!,
        PubId = cache.PlayerPubId!,
        ServerTime = LocalTime.UtcNow,
        BattleNotifyItems = [.. cache.GetBattleNotifyItemsList()],
        MainLevels = [.. cache.GetMainLevelItems()],
        ResourceIslands = [.. cache.ResourceIslandList.Select(island => island!)],
        Guild = cache.Guild!,
    };
}
