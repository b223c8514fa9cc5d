namespace Tavrik;

/// <summary>A player in one of the guild's lists. Pressing the row opens the player's profile.</summary>
static class GuildPlayerRow
{
    public const float Width = 424;

    // Stands out from the other names, also on the golden row.
    static readonly Color _myColor = Color.Rgb(0x8E1F14);

    public static void Fill(SceneObject row, int order, long playerId, string? name, string? pubId, GuildMemberTitle? title,
        params ReadOnlySpan<INode> figures)
    {
        var isMe = playerId == DataCache.PlayerId;
        var press = Image(isMe ? "Ui/RowHere" : "Ui/Row").Fill();
        press.CatchesPointer = true;
        press.Object.Add<Control>().Clicked += () => VuzMapper.Global.Get<IInfoCacheService>()?.ShowPlayerInfo(playerId, guildMember: true);
        row.Sized(Width, 47).With(press, Label($"{order}", 22, Palette.Ink, 30, 30).At(8, 8),
            Label(GetName(playerId, name, pubId), 22, isMe ? _myColor : Palette.Ink, 160, 43, Align.Left).At(82, 2));
        if (title is { } held)
        {
            var badge = Image($"Titles/{held}", 36, 36);
            badge.Object.AddTip(held.GetText());
            row.With(badge.At(40, 5));
        }
        row.With(figures);
    }

    /// <summary>Returns the text that names a player in the guild. Players without a name are shown with their public id.</summary>
    public static string GetName(long playerId, string? name, string? pubId) =>
        TextMarks.Plain(NameHelper.GetDisplayName(string.IsNullOrEmpty(name) ? pubId : name, playerId));

    /// <summary>A picture followed by a number.</summary>
    public static SceneObject Figure(string icon, int number, float width) => Box(30 + width, 32, Image(icon, 28, 28).Left(),
        Label($"{number:#,0}", 22, Palette.Ink, width, 30, Align.Left).At(32, 1));
}
