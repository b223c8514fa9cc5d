using Tavrik.Protocol;

namespace Tavrik;

partial class ClientUpdaterFamily
{
    protected override void Update(GameLoginResult message)
    {
        ArgumentNullException.ThrowIfNull(message.Data);
        // Before the data, which gets a place for each chest of the shop.
        SocialConfig.Default = message.Social ?? SocialConfig.Default;
        ShopConfig.Default = message.Shop ?? ShopConfig.Default;
        AdsConfig.Default = message.Ads ?? AdsConfig.Default;
        TouTiaoConfig.Default = message.TouTiao ?? TouTiaoConfig.Default;
        IronSourceConfig.Default = message.IronSource ?? IronSourceConfig.Default;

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

    // Listeners to the new data may ask for the time.
    void Take(GameData data, DateTime serverTime)
    {
        cache.ServerTime = new(serverTime);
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
        client.TryReconnect = false;
    }
}
