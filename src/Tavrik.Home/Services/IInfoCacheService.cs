namespace Tavrik;

/// <summary>The public profiles of other players.</summary>
public interface IInfoCacheService
{
    /// <summary>Returns a profile that was already loaded, or null.</summary>
    PlayerPublicInfo? GetPlayerInfo(long playerId);

    /// <summary>Opens a player's profile, and loads it first if necessary.</summary>
    /// <param name="guildMember">Whether to show the buttons for changing the title of a guild member or removing the member.</param>
    void ShowPlayerInfo(long playerId, bool guildMember = false);
}
