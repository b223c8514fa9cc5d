using Halvex.Vuz;
using Tavrik.GuildModel;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The player's guild, the player's entry in its list of members, and the membership, which is part of the player's record.
partial class GameDataCache
{
    public readonly VuzEventHandle<GuildDataNotify> GuildDataUpdated = new();
    public readonly VuzEventHandle<PlayerGuildDataNotify> PlayerGuildDataUpdated = new();

    public GuildData? Guild { get; set; }
    public GuildMemberInfo? MyGuildMember { get; set; }

    public bool IsMyGuild(string? guildId) => Guild != null && Guild.Id == guildId;

    public bool CanKickGuildMember(long memberId) =>
        MyGuildMember is { } me && Guild?.GetMember(memberId) is { } member && GuildMemberHelper.CanKickGuildMember(me.Title, member.Title);

    public bool CanChangeGuildMemberTitle(long memberId) =>
        MyGuildMember is { } me && Guild?.GetMember(memberId) is { } member && GuildMemberHelper.CanChangeTitle(me.Title, member.Title);

    /// <summary>Whether the guild has won an adventure whose reward the player hasn't collected.</summary>
    public bool CanClaimGuildAdventure(DateTime now) => MyGuildMember is { } me
        && Guild?.GuildAdventure?.GetStatus(now, me.Id, me.Title) == GuildAdventurePlayerStatus.Claim;

    /// <summary>Replaces the player's guild. With null, the player leaves it.</summary>
    public void UpdateGuild(GuildData? guildData)
    {
        if (Data?.Guild is not { } membership) return;
        Guild = guildData;
        MyGuildMember = guildData?.GetMember(PlayerId);
        if (guildData == null) membership.Reset();
        else membership.GuildId = guildData.Id;
        AnnounceChange(GuildDataUpdated, new() { Guild = guildData! }, nameof(Data.Guild));
        if (guildData == null) UpdatePlayerGuildData();
    }

    public void UpdatePlayerGuildData() => UpdatePlayerGuildData(Data?.Guild);

    public void UpdatePlayerGuildData(PlayerGuildData? membership)
    {
        if (Data is not { } data || membership == null) return;
        data.Guild = membership;
        FillMyMemberInfo();
        AnnounceChange(PlayerGuildDataUpdated, new() { Data = membership }, nameof(data.Guild));
    }

    public void FillMyMemberInfo()
    {
        if (MyGuildMember != null) FillGuildMemberInfo(MyGuildMember);
    }

    /// <summary>Copies the player's name, level and rank to an entry in a guild's list of members.</summary>
    public void FillGuildMemberInfo(GuildMemberInfo info)
    {
        if (Data is not { } data) return;
        (info.Id, info.PubId, info.PlayerName) = (data.Id, PlayerPubId!, data.PlayerName);
        (info.CharacterLevel, info.Rank) = (data.CharacterLevel, data.BattleRank);
    }
}
