using static Stage.Widgets;

namespace Tavrik;

/// <summary>Who took part in an adventure of the guild: how many storeys he tore down, and his score.</summary>
public sealed class Gui_GuildAdventurePlayerItemBehavior : Component
{
    public static Gui_GuildAdventurePlayerItemBehavior Of(GuildAdventurePlayerInfo player, int order)
    {
        var row = Make<Gui_GuildAdventurePlayerItemBehavior>();
        // Who has left the guild since has no title.
        var title = TavrikClientGlobal.DataCache.Guild?.GetMember(player.PlayerId)?.Title;
        GuildPlayerRow.Fill(row.Object, order, player.PlayerId, player.PlayerName, title,
            GuildPlayerRow.Figure("Pieces/Tower", player.TowerCount, 30).At(246, 7),
            GuildPlayerRow.Figure("Icons/Star", player.Score, 68).At(312, 7));
        return row;
    }
}
