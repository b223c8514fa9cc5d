/*
 * Opens the profile window for a player id. The player's own id leads to a separate view, a known
 * id is answered from the dictionary, and another id is requested, stored and then shown. Nothing
 * here removes an entry, so a stored profile isn't requested again.
 */
namespace Tavrik;

/// <summary>Loads the profile of each player only once.</summary>
sealed class InfoCacheService : IInfoCacheService
{
    readonly Dictionary<long, PlayerPublicInfo> _playerInfoCache = [];

    public PlayerPublicInfo? GetPlayerInfo(long playerId) => _playerInfoCache.GetValueOrDefault(playerId);

    public void ShowPlayerInfo(long playerId, bool guildMember)
    {
        if (playerId == 0) return;
        if (playerId == DataCache.PlayerId) VuzMapper.Global.Handle(MyPlayerInfoVo.Empty);
        else if (GetPlayerInfo(playerId) is { } known) Show(known, guildMember);
        else
            Sender.SendGetPlayerPublicInfo(new() { PlayerId = playerId }).OnResult(result =>
            {
                if (result.Info is not { } info) return;
                // Stored under the id in the answer. A profile without a positive id is shown but
                // not kept.
                if (info.PlayerId > 0) _playerInfoCache[info.PlayerId] = info;
                Show(info, guildMember);
            }).OnError(VuzMapper.Global.Handle);
    }

    static void Show(PlayerPublicInfo info, bool guildMember) =>
        VuzMapper.Global.Handle(new PlayerInfoVo { Info = info, GuildMember = guildMember });
}
