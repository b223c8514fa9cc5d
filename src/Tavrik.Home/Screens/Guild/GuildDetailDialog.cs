/*
 * Shows any guild, the player's own or another, and offers the actions that fit. Open stores the
 * guild and Refresh draws it. Refresh runs again when a page is turned or the guild in the cache
 * changes, and for the player's own guild it first swaps _data for the cached record. Joining,
 * leaving and inviting send requests, and their results close the window or open the share
 * function.
 */
namespace Tavrik;

/// <summary>
/// Shows a guild with its description and its members. The player can join or leave the guild here, and the captain can edit it.
/// </summary>
public sealed class GuildDetailDialog() : PopUpWindow<GuildDetailVo>(WindowLayers.Assist)
{
    /// <summary>
    /// The longest description in characters that still gets the large font: 150 are shown at size
    /// 22, 151 at 18.
    /// </summary>
    const int LongWords = 150;

    GuildData? _data;
    Image _flag = null!;
    Label _name = null!, _id = null!, _words = null!, _level = null!, _rank = null!;
    SceneObject _members = null!;
    PageTurner _pages = null!;
    Button _join = null!, _exit = null!, _edit = null!, _invite = null!;

    /// <summary>
    /// Compares ids, since the same guild can be present as different records.
    /// </summary>
    bool IsMyGuild => DataCache.Guild is { } own && _data != null && own.Id == _data.Id;

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += DataCache.GuildDataUpdated.AsVuzListener().Subscribe(_ => Refresh());
        Listeners += Rexes.UpdateGuildDisplay.AddActionListener(Refresh);
    }

    protected override void Open(GuildDetailVo vo)
    {
        _data = vo.Guild;
        // The order matters: the pages start anew before the members are drawn, and Refresh does
        // nothing until the window is active, so it follows PopUp.
        _pages.Begin();
        PopUp(forceClearOthers: true);
        Refresh();
    }

    protected override SceneObject BuildWindow()
    {
        _join = Button(ClientText.ButtonText_JoinGuild, Join, width: 200, height: 70).Id("GuildDetail_Join", "NormalButton");
        _exit = Button(ClientText.ButtonText_ExitGuild, AskToLeave, Skin.Danger, 122, 54).Id("GuildDetail_Exit", "NormalButton");
        _edit = Button(ClientText.ButtonText_Edit, static () => VuzMapper.Global.Handle(new EditGuildVo()), Skin.Quiet, 122, 54)
            .Id("GuildDetail_Edit", "NormalButton");
        _invite = Button(ClientText.ButtonText_Invite, Invite, Skin.Info, 200, 60).Id("GuildDetail_Invite", "NormalButton");
        _pages = PageTurner.Create(6, "GuildDetail");
        // Turning a page redraws the whole window, not only the members.
        _pages.Turned += Refresh;
        return Window(new() { Width = 472, Spacing = 12, Closes = true },
            Box(GuildPlayerRow.Width, 86, _flag = Image(null, 96, 112).At(0, -46),
                _name = Label("", 32, Palette.Ink, 290, 40, Align.Left).At(112, -2),
                _id = Label("", 22, Palette.LanternEdge, 150, 28, Align.Left).At(112, 44),
                CopyButton.Create(() => _data?.Id).Id("GuildDetail_CopyId", "NormalButton").At(264, 40),
                Image("Icons/Star", 36, 36).At(312, 40), _level = Label("", 22, Palette.Paper, 30, 26).Outlined(3).At(315, 46),
                Image("Icons/Rank", 32, 32).At(352, 42), _rank = Label("", 22, Palette.Ink, 48, 28, Align.Left).At(386, 44)),
            _words = Label("", 22, Palette.Ink, GuildPlayerRow.Width - 8, align: Align.Left), _members = Column(5),
            Row(14, _pages, _edit, _exit, _join), _invite);
    }

    protected override void Refresh()
    {
        if (!Active) return;
        // Each change creates a new record in the cache, so the old one is outdated.
        if (IsMyGuild) _data = DataCache.Guild;
        if (_data is not { } guild) return;
        _flag.Key = "Flags/" + guild.IconKey;
        _name.Text = TextMarks.Plain(NameHelper.GetGuildName(guild.Id, guild.Name));
        _id.Text = "ID : " + guild.Id;
        _words.Text = TextMarks.Plain(NameHelper.GetGuildDescription(guild));
        // A smaller font for long descriptions leaves enough room for the members and the buttons.
        _words.FontSize = _words.Text.Length > LongWords ? 18 : 22;
        // A guild without a description gives its space to the rest of the window.
        _words.Active = _words.Text != "";
        _level.Text = $"{guild.GuildLevel}";
        _rank.Text = $"{guild.MinRank:#,0}+";
        // Join needs a player without a guild, and exit needs this guild to be theirs, so the two
        // are never shown together. In another guild's window a player who has a guild sees
        // neither.
        _join.Active = DataCache.Guild == null;
        _exit.Active = IsMyGuild;
        _edit.Active = IsMyGuild && DataCache.MyGuildMember?.Title == GuildMemberTitle.Captain;
        // Inviting also depends on the config. If that is missing, the button stays hidden.
        _invite.Active = IsMyGuild && SocialConfig.Default is { SocialShareEnabled: true };
        ShowMembers(guild);
    }

    void ShowMembers(GuildData guild)
    {
        _members.DestroyChildren();
        // The highest title comes first, then the highest rank. Among equals, whoever joined
        // earlier is ahead. The sorting has to come before the paging, so that the order runs on
        // across the pages.
        var members = guild.Members.OrderByDescending(static member => member.Title).ThenByDescending(static member => member.Rank)
            .ThenBy(static member => member.JoinTime).ToList();
        foreach (var (index, member) in _pages.GetCurrentItems(members))
            _members.With(Gui_GuildMemberItemBehavior.Create(member, index + 1));
    }

    /// <summary>
    /// The window closes only on success; an error leaves it open. The queued update then lets the
    /// guild page switch to the new guild.
    /// </summary>
    void Join() => Sender.SendJoinGuild(new() { GuildId = _data!.Id }).OnResult(_ =>
    {
        Close();
        Rexes.UpdateGuildDisplay.InvokeQueued();
    }).OnError(Handle);

    void Invite()
    {
        // Without a share service no code is requested, as it couldn't be passed on.
        if (Get<IShare>() is not { } share) return;
        Sender.SendGetGuildInvitationCode(new())
            .OnResult(result => share.Invite(InvitationHelper.Write(ClientText.GetInviteMessage_Guild, result.Code))).OnError(Handle);
    }

    /// <summary>
    /// Leaving is sent only after the player confirms it.
    /// </summary>
    void AskToLeave() => Handle(new YesNoDialogVo
    {
        Message = ClientText.AskExitGuild,
        OnYes = () => Sender.SendExitGuild(new()).OnResult(_ => Close()).OnError(Handle),
    });
}
