using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Mirroring;

/// <summary>The server's data of a player. Each change is passed on to the client as a notification.</summary>
sealed class ServerCache : GameDataCache
{
    readonly Action<object>? _onNotify;

    public ServerCache(GameLoginResult player, Action<object> onNotify)
    {
        PlayerPubId = player.PubId;
        RebuildBattleNotifyItems(player.BattleNotifyItems);
        RebuildLevelCache(player.MainLevels);
        RebuildResourceIslands(player.ResourceIslands);
        SetData(player.Data);
        UpdateGuild(player.Guild);
        _onNotify = onNotify;
    }

    protected override void OnNotify(object notify) => _onNotify?.Invoke(notify);
}
