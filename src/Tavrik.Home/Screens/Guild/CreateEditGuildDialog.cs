/*
 * One window serves two requests: Open receives those for a new guild and the handler of
 * EditGuildVo those for the player's own. Both end in Show, which sets _isNew and fills the
 * fields, and Send later uses _isNew to choose the message for the server. The flag and the rank
 * are held in _flag and _rankIndex, which change only through ChooseFlag and ChooseRank, so that
 * the display stays in step with them.
 */
namespace Tavrik;

/// <summary>Creates a guild, or edits the player's own one. The name can't be changed later.</summary>
public sealed class CreateEditGuildDialog() : PopUpWindow<CreateGuildVo>(WindowLayers.Dialog), IVuzHandler<EditGuildVo>
{
    /// <summary>
    /// The frame that marks a flag as chosen, by the key of the flag.
    /// </summary>
    readonly Dictionary<string, Image> _flags = [];
    TextField _name = null!, _words = null!;
    Label _rank = null!;
    Button _less = null!, _more = null!;
    TextBindComponent _title = null!, _action = null!;
    string? _flag;
    int _rankIndex;
    bool _isNew;

    /// <summary>
    /// Empty without a configuration, so that the code for ranks needs no null checks.
    /// </summary>
    static List<RankConfig> Ranks => BattleConfig.Default?.RankConfigs ?? [];

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler<EditGuildVo>(this);
    }

    protected override void Open(CreateGuildVo vo) => Show(null);

    void IVuzHandler<EditGuildVo>.Handle(EditGuildVo value)
    {
        if (DataCache.Guild is not { } guild) return;
        // Show writes to controls that BuildWindow creates, and this request doesn't pass through
        // Open, so the window has to be built first.
        EnsureBuilt();
        Show(guild);
    }

    void Show(GuildData? guild)
    {
        _isNew = guild == null;
        _title.UpdateClientTextInfo(_isNew ? ClientText.GetTitle_CreateGuild : ClientText.GetTitle_EditGuild);
        _action.UpdateClientTextInfo(_isNew ? ClientText.GetButtonText_CreateGuild : ClientText.GetButtonText_OK);
        (_name.Text, _words.Text) = (guild?.Name ?? "", guild?.Description ?? "");
        _name.Interactable = _isNew;
        ChooseRank(guild?.MinRankIndex ?? 0);
        // A new guild starts with a flag from the configured ones, or with null if there are none.
        ChooseFlag(guild?.IconKey ?? _flags.Keys.FirstOrDefault());
        AeraClickClose = false;
        PopUp(forceClearOthers: true);
    }

    protected override SceneObject BuildWindow()
    {
        _name = TextField(390, hint: ClientText.Title_InputGuildName);
        _words = TextArea(390, 104, hint: ClientText.Title_InputGuildDesc);
        // The limits count bytes, not characters, so a text with multi-byte letters reaches them
        // sooner.
        if (GuildConfig.Default is { } limits)
            (_name.MaxBytes, _words.MaxBytes) = (limits.GuildNameLengthMax, limits.GuildDescLengthMax);
        foreach (var field in new[] { _name, _words })
            field.Overflowed += () =>
                ToolTipComponent.Instance?.ShowTooltip(ClientText.TextIsFull, field, ToolTipComponent.UiSide.Bottom);
        var flags = Row(8);
        foreach (var key in GuildConfig.Default?.GuildFlags ?? [])
        {
            if (string.IsNullOrEmpty(key)) continue;
            var here = Image("Ui/SlotHere").Fill().Hidden();
            var item = Box(62, 74, Image("Ui/Slot").Fill(), here, Image("Flags/" + key, 48, 58).Center(), Catcher());
            item.Add<Control>().Clicked += () => ChooseFlag(key);
            flags.With(item.Id("GuildFlag_" + key, "NormalButton"));
            _flags[key] = here;
        }
        _less = IconButton("Icons/Minus", () => ChooseRank(_rankIndex - 1), Skin.Round).Sized(44, 44);
        _more = IconButton("Icons/Plus", () => ChooseRank(_rankIndex + 1), Skin.Round).Sized(44, 44);
        var send = Button("", Send, width: 220, height: 72).Id("GuildEdit_Send", "NormalButton");
        // The button is made without a text because this binding supplies it. Show switches it,
        // and the title bound below, between creating and editing.
        _action = TextBindComponent.Bind(send.Label, ClientText.Key_ButtonText_CreateGuild);
        var window = Window(new() { Title = ClientText.Title_CreateGuild, Spacing = 12, Closes = true },
            _name, _words,
            Label(ClientText.Title_InputMinRank, 22),
            Row(14, _less, Image("Icons/Rank", 36, 36), _rank = Label("", 26), _more), flags, send);
        _title = TextBindComponent.Bind(TitleText, ClientText.Key_Title_CreateGuild);
        return window;
    }

    void ChooseFlag(string? key)
    {
        _flag = key;
        // Hides the frame of the previous flag in the same pass. A key that isn't in the list
        // leaves all frames hidden.
        foreach (var (flag, here) in _flags) here.Active = flag == key;
    }

    void ChooseRank(int index)
    {
        // With 3 ranks, an index of 3 becomes 2. Without ranks, the inner Max turns the upper
        // bound of -1 into 0, since Math.Clamp throws if the maximum is below the minimum.
        _rankIndex = Math.Clamp(index, 0, Math.Max(Ranks.Count - 1, 0));
        _rank.Text = $"{Ranks.GetListItemSafe(_rankIndex)?.Rank ?? 0:#,0}+";
        _less.Interactable = _rankIndex > 0;
        // Without ranks this compares 0 with -1, so both buttons are disabled.
        _more.Interactable = _rankIndex < Ranks.Count - 1;
        _less.Grey = !_less.Interactable;
        _more.Grey = !_more.Interactable;
    }

    // If the server refuses the changes, the window stays open, so that the player doesn't lose what they have typed.
    void Send()
    {
        if (_isNew)
            Sender.SendCreateGuild(
                    new() { Name = _name.Text, Description = _words.Text, MinRankIndex = _rankIndex, FlagKey = _flag! })
                .OnResult(_ => Close()).OnError(Handle);
        else
        {
            // Kept for the reply, so that ShowEdit applies what was sent, even if the player has
            // typed on in the meantime.
            var edit = new EditGuild { Description = _words.Text, MinRankIndex = _rankIndex, FlagKey = _flag! };
            Sender.SendEditGuild(edit).OnResult(_ => ShowEdit(edit)).OnError(Handle);
        }
    }

    // The guild is changed here, too, because not all servers send it before their reply.
    void ShowEdit(EditGuild edit)
    {
        // The server gets only the index of the rank, so the points that belong to it are looked
        // up here. Both have to change together.
        if (DataCache.Guild is { } guild)
            (guild.Description, guild.IconKey, guild.MinRankIndex, guild.MinRank) = (NameHelper.Clean(edit.Description), edit.FlagKey,
                edit.MinRankIndex, Ranks.GetListItemSafe(edit.MinRankIndex)?.Rank ?? 0);
        Close();
        Rexes.UpdateGuildDisplay.InvokeQueued();
    }
}
