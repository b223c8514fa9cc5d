namespace Tavrik;

/// <summary>A member in the list of a guild, with their rank points and this week's contribution.</summary>
public sealed class Gui_GuildMemberItemBehavior : Component
{
    public static Gui_GuildMemberItemBehavior Create(GuildMemberInfo member, int order)
    {
        var row = Make<Gui_GuildMemberItemBehavior>();
        GuildPlayerRow.Fill(row.Object, order, member.Id, member.PlayerName, member.PubId, member.Title,
            GuildPlayerRow.Figure("Icons/Rank", member.Rank, 54).At(246, 7),
            GuildPlayerRow.Figure("Icons/Heart", member.Contribution, 46).At(334, 7));
        return row;
    }
}
