using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Mirroring;

static partial class CacheState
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
