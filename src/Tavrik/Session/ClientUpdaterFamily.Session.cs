/*
 * Applies the server's login, heartbeat and kick messages to the cache and the client. A full
 * login sets the configs, then Take sets the clock and replaces the player's data, and the other
 * values follow. TavrikClientGlobal.OnLogin comes last in both logins, because it opens the outbox
 * for waiting requests.
 */
using Tavrik.Protocol;

namespace Tavrik;

partial class ClientUpdaterFamily
{
    protected override void Update(GameLoginResult message)
    {
        ArgumentNullException.ThrowIfNull(message.Data);
        // The settings have to come before the player's data, which gets an entry for each chest in the shop's settings.
        SocialConfig.Default = message.Social ?? SocialConfig.Default;
        ShopConfig.Default = message.Shop ?? ShopConfig.Default;
        AdsConfig.Default = message.Ads ?? AdsConfig.Default;
        TouTiaoConfig.Default = message.TouTiao ?? TouTiaoConfig.Default;
        IronSourceConfig.Default = message.IronSource ?? IronSourceConfig.Default;

        // This has to be read before Take replaces the data. With player 7 in the cache, a login
        // as 9 gives true, which discards waiting reports; a first login gives false and keeps
        // them.
        var isOther = cache.Data != null && cache.PlayerId != message.Data.Id;
        Take(message.Data, message.ServerTime);
        cache.PlayerPubId = message.PubId;
        cache.RebuildBattleNotifyItems(message.BattleNotifyItems);
        cache.RebuildLevelCache(message.MainLevels);
        cache.RebuildResourceIslands(message.ResourceIslands);
        cache.NoticeMessage = message.Notice;
        cache.GameResVersion = message.GameResVersion;
        cache.UpdateGuild(message.Guild);
        TavrikClientGlobal.OnLogin(isOther);
    }

    protected override void Update(ReLoginResult message)
    {
        Take(message.Data, message.ServerTime);
        cache.RebuildBattleNotifyItems(message.BattleNotifyItems);
        TavrikClientGlobal.OnLogin(isOther: false);
    }

    // The time has to come first, because listeners to the new data may use it.
    void Take(GameData data, DateTime serverTime)
    {
        cache.ServerTime = new(serverTime);
        // The quest queue takes a changed DataCache.Data as the sign of a new login, and only then
        // judges an unanswered report.
        cache.SetData(data);
    }

    protected override void Update(HeartBeatResult message)
    {
        cache.SetServerTime(message.ServerTime);
        cache.GameResVersion = message.GameResVersion;
    }

    protected override void Update(ServerTimeUpdateNotify message) => cache.SetServerTime(message.Time);
    protected override void Update(FinishLevelResult message) => cache.GameResVersion = message.GameResVersion;
    protected override void Update(FinishBattleResult message) => cache.GameResVersion = message.GameResVersion;

    protected override void Update(KickedNotify message)
    {
        Logs.LogWarning($"Kicked by server : {message.Reason}");
        // Otherwise the client would reconnect by itself after the kick.
        // GameNetworkSubSystem.Reconnect turns this on again.
        client.TryReconnect = false;
    }
}
