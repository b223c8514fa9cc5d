using static Stage.Widgets;

namespace Tavrik;

/// <summary>All about a guild: its flag, its word, its members, and the way in or out.</summary>
public sealed class GuildDetailDialog() : PopUpWindow<GuildDetailVo>(WindowLayers.Assist)
{
    const int PageSize = 6;

    GuildData? _data;
    int _pageIndex;
    Image _flag = null!;
    Label _name = null!, _id = null!, _words = null!, _page = null!, _rank = null!;
    SceneObject _members = null!, _pager = null!;
    Button _join = null!, _exit = null!, _edit = null!;

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    bool IsMyGuild => Cache.Guild is { } own && _data != null && own.Id == _data.Id;
    int TotalPage => Math.Max(1, ((_data?.Members.Count ?? 0) + PageSize - 1) / PageSize);

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Cache.GuildDataUpdated.AsVuzListener().Subscribe(_ => Refresh());
    }

    protected override void Open(GuildDetailVo vo)
    {
        _data = vo.Guild;
        _pageIndex = 0;
        PopUp(forceClearOthers: true);
        Refresh();
    }

    protected override SceneObject BuildWindow()
    {
        _join = Button(ClientText.ButtonText_JoinGuild, Join, width: 200, height: 66).Id("GuildDetail_Join", "NormalButton");
        _exit = Button(ClientText.ButtonText_ExitGuild, AskToLeave, Skin.Danger, 150, 56).Id("GuildDetail_Exit", "NormalButton");
        _edit = Button(ClientText.ButtonText_Edit, static () => VuzMapper.Global.Handle(new EditGuildVo()), Skin.Quiet, 150, 56).Id("GuildDetail_Edit", "NormalButton");
        var copy = IconButton("Icons/Copy", CopyId, Skin.Round).Sized(36, 36).Id("GuildDetail_CopyId", "NormalButton");
        _pager = Row(16, IconButton("Icons/Back", () => Turn(-1), Skin.Round).Sized(44, 44), _page = Label("", 24),
            IconButton("Icons/Arrow", () => Turn(1), Skin.Round).Sized(44, 44));
        return Window(new() { Width = 460, Spacing = 8, Closes = true },
            Box(412, 116, _flag = Image(null, 92, 108).At(0, 0), _name = Label("", 32, Palette.Ink, 290, 40, Align.Left).At(108, 0),
                _id = Label("", 20, Palette.Ink, 200, 26, Align.Left).At(108, 42), copy.At(316, 38),
                _rank = Label("", 22, Palette.Ink, 200, 28, Align.Left).At(146, 76), Image("Icons/Rank", 32, 32).At(108, 74)),
            _words = Label("", 22, Palette.Ink, 400), _members = Column(4), _pager, Row(12, _edit, _exit, _join));
    }

    void Refresh()
    {
        if (!Active) return;
        // The cache replaces the guild with each change.
        if (IsMyGuild) _data = Cache.Guild;
        if (_data is not { } guild) return;
        _flag.Key = "Flags/" + guild.IconKey;
        _name.Text = TextMarks.Plain(guild.Name);
        _id.Text = "ID : " + guild.Id;
        _words.Text = TextMarks.Plain(guild.Description ?? "");
        _words.Active = _words.Text != "";
        _rank.Text = FormattableString.Invariant($"{guild.MinRank}+");
        _join.Active = Cache.Guild == null;
        _exit.Active = IsMyGuild;
        _edit.Active = IsMyGuild && Cache.MyGuildMember?.Title == GuildMemberTitle.Captain;
        ShowMembers(guild);
    }

    void ShowMembers(GuildData guild)
    {
        _pageIndex = Math.Clamp(_pageIndex, 0, TotalPage - 1);
        _page.Text = FormattableString.Invariant($"{_pageIndex + 1}/{TotalPage}");
        _pager.Active = TotalPage > 1;
        _members.DestroyChildren();
        var members = guild.Members.OrderByDescending(static member => member.Title).ThenByDescending(static member => member.Rank)
            .ThenBy(static member => member.JoinTime).Index().Skip(_pageIndex * PageSize).Take(PageSize);
        foreach (var (index, member) in members) _members.With(Gui_GuildMemberItemBehavior.Of(member, index + 1));
    }

    void Turn(int pages)
    {
        _pageIndex += pages;
        Refresh();
    }

    void Join() => TavrikClientGlobal.Sender.SendJoinGuild(new() { GuildId = _data!.Id }).OnResult(_ => Close()).OnError(Handle);

    void AskToLeave() => Handle(new YesNoDialogVo
    {
        Message = ClientText.AskExitGuild,
        OnYes = () => TavrikClientGlobal.Sender.SendExitGuild(new()).OnResult(_ => Close()).OnError(Handle),
    });

    void CopyId()
    {
        Theatre.Platform.Clipboard = _data!.Id;
        Rexes.GuiShowCenterNotifyText.Invoke(ClientText.Notice_TextCopied);
    }
}
