/*
 * Lets a player pick a new title for one member, of whom only the id is kept. Open stores the id
 * and pops up the window, and Refresh enables the titles that the player may give. A tap leads
 * through Ask to a confirmation, then to the server, and only a successful reply reaches
 * ShowTitle, which updates the cached guild and closes the window.
 */
namespace Tavrik;

/// <summary>Changes the title of a guild member. The captain can also appoint a successor here.</summary>
public sealed class ChangeGuildTitleDialog() : PopUpWindow<ChangeGuildMemberTitleVo>(WindowLayers.Dialog)
{
    readonly Dictionary<GuildMemberTitle, Button> _buttons = [];
    Label _name = null!;
    long _memberId;

    /// <summary>
    /// Looked up on each use, so that it follows changes of the cached guild. It is null when there
    /// is no guild or the member has left.
    /// </summary>
    GuildMemberInfo? Member => DataCache.Guild?.Members.Find(member => member.Id == _memberId);

    protected override void Open(ChangeGuildMemberTitleVo vo)
    {
        _memberId = vo.MemberId;
        if (Member == null || DataCache.MyGuildMember == null) return;
        Refresh();
        PopUp(forceClearOthers: true);
    }

    protected override void Refresh()
    {
        // The member or the player can leave the guild while the window is open. There is nothing
        // left to change then, so it closes.
        if (Member is not { } member || DataCache.MyGuildMember is not { } me)
        {
            Close();
            return;
        }
        _name.Text = GuildPlayerRow.GetName(member.Id, member.PlayerName, member.PubId);
        foreach (var (title, button) in _buttons)
        {
            // Whether a title can be given depends on three things: the player's own title, the
            // member's present one and the new one.
            button.Interactable = GuildMemberHelper.CanChangeTitle(me.Title, member.Title, title);
            button.Grey = !button.Interactable;
        }
    }

    protected override SceneObject BuildWindow()
    {
        var titles = Column(10);
        // Enum.GetValues sorts by value, so the title with the greatest value comes first after
        // the reversal.
        foreach (var title in Enum.GetValues<GuildMemberTitle>().Reverse())
        {
            var button = Button(title.GetText(), () => Ask(title), Skin.Quiet, 300, 60).Id("GuildTitle_" + title, "NormalButton");
            button.Content.With(Image($"Titles/{title}", 40, 40).Left(16));
            _buttons[title] = button;
            titles.With(button);
        }
        return Window(new() { Title = ClientText.Title_ChangeGuildMemberTitle, Closes = true }, _name = Label("", 28), titles);
    }

    void Ask(GuildMemberTitle title)
    {
        // Checked again at the tap, because either title may have changed since the last Refresh.
        if (Member is not { } member || DataCache.MyGuildMember is not { } me
            || !GuildMemberHelper.CanChangeTitle(me.Title, member.Title, title)) return;
        var name = GuildPlayerRow.GetName(member.Id, member.PlayerName, member.PubId);
        Handle(new YesNoDialogVo
        {
            Message = title == GuildMemberTitle.Captain ? ClientText.GetAskTransferGuildCaptainTitle.GetTextFormat(name)
                : ClientText.GetAskChangeGuildMemberTitle.GetTextFormat(name, title.GetText()),
            OnYes = () => Sender.SendChangeGuildMemberTitle(new() { MemberId = member.Id, Title = title })
                .OnResult(_ => ShowTitle(member.Id, title)).OnError(Handle),
        });
    }

    // The guild is changed here, too, because not all servers send it before their reply.
    void ShowTitle(long memberId, GuildMemberTitle title)
    {
        // A guild keeps one captain: when the player hands over the title, their own becomes
        // Member before the successor's is set.
        if (title == GuildMemberTitle.Captain) DataCache.MyGuildMember?.Title = GuildMemberTitle.Member;
        DataCache.Guild?.GetMember(memberId)?.Title = title;
        Close();
        Rexes.UpdateGuildDisplay.InvokeQueued();
    }
}
