using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Mirroring;

static partial class CacheState
{
    /// <summary>Returns all data of a cache in the form of the reply to a login.</summary>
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
