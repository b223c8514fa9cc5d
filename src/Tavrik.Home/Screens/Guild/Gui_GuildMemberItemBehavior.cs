using static Stage.Widgets;

namespace Tavrik;

/// <summary>A member of a guild in one row; a press shows his profile.</summary>
public sealed class Gui_GuildMemberItemBehavior : Component
{
    public static Gui_GuildMemberItemBehavior Of(GuildMemberInfo member, int order)
    {
        var row = Make<Gui_GuildMemberItemBehavior>();
        var isMe = member.Id == TavrikClientGlobal.DataCache.PlayerId;
        var press = Image(isMe ? "Ui/RowHere" : "Ui/Row").Fill();
        press.CatchesPointer = true;
        var title = Image($"Titles/{member.Title}", 34, 34);
        title.Object.Add(new TooltipTrigger { Text = member.Title.GetText() });
        row.Object.Sized(412, 47).With(press, Label(FormattableString.Invariant($"{order}"), 22, Palette.Ink).At(14, 10), title.At(44, 6),
            Label(TextMarks.Plain(member.PlayerName ?? member.PubId ?? ""), 22, isMe ? Palette.LanternEdge : Palette.Ink, 170, 30, Align.Left).At(84, 8),
            Image("Icons/Trophy", 26, 26).At(262, 10), Label(FormattableString.Invariant($"{member.Contribution}"), 20, Palette.Ink).At(292, 12),
            Image("Icons/Rank", 26, 26).At(336, 10), Label(FormattableString.Invariant($"{member.Rank}"), 20, Palette.Ink).At(364, 12));
        press.Object.Add<Control>().Clicked += () => VuzMapper.Global.Get<IInfoCacheService>()?.ShowPlayerInfo(member.Id, guildMember: true);
        return row;
    }
}
