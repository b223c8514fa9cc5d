namespace Tavrik;

/// <summary>What is known of other players, and the window that shows it.</summary>
public interface IInfoCacheService
{
    /// <summary>Null for a player whom nobody has asked about.</summary>
    PlayerPublicInfo? GetPlayerInfo(long playerId);

    /// <summary>Opens a player's profile, after asking the server if need be.</summary>
    /// <param name="guildMember">Shown from the list of the guild's members, whose titles can be changed there.</param>
    void ShowPlayerInfo(long playerId, bool guildMember = false);
}
