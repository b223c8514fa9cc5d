namespace Tavrik;

/// <summary>A player who has taken part in the guild's adventure, with the number of destroyed storeys and the score.</summary>
public sealed class Gui_GuildAdventurePlayerItemBehavior : Component
{
    public static Gui_GuildAdventurePlayerItemBehavior Create(GuildAdventurePlayerInfo player, int order)
    {
        var row = Make<Gui_GuildAdventurePlayerItemBehavior>();
        // Null if the player has left the guild in the meantime.
        var member = DataCache.Guild?.GetMember(player.PlayerId);
        GuildPlayerRow.Fill(row.Object, order, player.PlayerId, player.PlayerName, member?.PubId, member?.Title,
            GuildPlayerRow.Figure("Pieces/Tower", player.TowerCount, 30).At(246, 7),
            GuildPlayerRow.Figure("Icons/Star", player.Score, 68).At(312, 7));
        return row;
    }
}
