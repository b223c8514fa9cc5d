using Tavrik.Model;

namespace Tavrik.GuildModel;

// What members can do at which time. All times are those of the server. A period includes its start, but not its end.
partial class GuildAdventureInfo
{
    /// <summary>Returns what a member can do next. A win ends the adventure, even if there is time left.</summary>
    public GuildAdventurePlayerStatus GetStatus(DateTime now, long myPlayerId, GuildMemberTitle myTitle)
    {
        if (CanPlayerClaimReward(now))
            return GetPlayer(myPlayerId) is { IsRewardClaimed: false }
                ? GuildAdventurePlayerStatus.Claim : GuildAdventurePlayerStatus.WaitForNextAdventure;

        if (IsGuildAdventureStarted(now))
            return IsPlayerPlaying(now) ? GuildAdventurePlayerStatus.StartedInAction
                : IsPlayerPlayed(myPlayerId) ? GuildAdventurePlayerStatus.StartedEntered
                : GuildAdventurePlayerStatus.Started;

        if (!CanGuildAdventureStart(now)) return GuildAdventurePlayerStatus.None;
        return GuildMemberHelper.CanStartGuildAdventure(myTitle)
            ? GuildAdventurePlayerStatus.ModeSelect : GuildAdventurePlayerStatus.ModeSelectWaiting;
    }

    /// <summary>Whether the guild has won and no new adventure can start yet.</summary>
    public bool CanPlayerClaimReward(DateTime now) => Record is { Win: true } && now < NextStartTime;

    public bool CanPlayerClaimReward(DateTime now, long playerId) => CanPlayerClaimReward(now) && IsPlayerPlayed(playerId);

    public bool IsGuildAdventureStarted(DateTime now) => now >= StartTime && now < EndTime;
    public bool CanGuildAdventureStart(DateTime now) => now >= NextStartTime;

    /// <summary>Whether a member is playing at the moment.</summary>
    public bool IsPlayerPlaying(DateTime now) => CurrentPlayerId >= 1 && now < CurrentEndTime;

    /// <summary>Whether the player can start their game. Each member plays only once, and only one member plays at a time.</summary>
    public bool CanPlayerEnter(DateTime now, long playerId) => !IsPlayerPlaying(now) && !IsPlayerPlayed(playerId);

    public long GetPlayingPlayerId(DateTime now) => now < CurrentEndTime ? CurrentPlayerId : 0;
    public string GetPlayingPlayerName(DateTime now) =>
        now < CurrentEndTime ? NameHelper.GetDisplayName(CurrentPlayerName, CurrentPlayerId) : "";

    public GuildAdventurePlayerInfo? GetPlayer(long playerId) => Players.Find(player => player?.PlayerId == playerId);
    public bool IsPlayerPlayed(long playerId) => GetPlayer(playerId) != null;

    /// <summary>
    /// Returns the players in order, starting with the one who has destroyed the most towers. If these are equal, the score decides.
    /// </summary>
    public List<GuildAdventurePlayerInfo> GetRanking() =>
        [.. Players.OrderByDescending(player => player.TowerCount).ThenByDescending(player => player.Score)];

    public void SortPlayers() => Players = GetRanking();
}
