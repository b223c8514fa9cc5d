/*
 * Chooses whose profile to show and keeps its guild section current. Requests for another player
 * or for oneself end in Show, which stores the info, pops up the window and then fills it section
 * by section. One's own data is taken from DataCache, and a request for oneself drops the guild
 * list's flag, so the officer buttons stay hidden. When the guild data changes while the window is
 * active, ShowGuild runs again alone.
 */
namespace Tavrik;

/// <summary>
/// The profile of a player, with their pets and their guild. If it is opened from the guild's list of members, officers
/// can change the member's title or remove the member.
/// </summary>
public sealed partial class PlayerInfoWindow() : PopUpWindow<PlayerInfoVo>(WindowLayers.Normal), IVuzHandler<MyPlayerInfoVo>
{
    const int OthersPets = 6;

    PlayerPublicInfo _info = new();
    bool _isFromGuildList;

    bool IsMe => _info.PlayerId == DataCache.PlayerId;

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler<MyPlayerInfoVo>(this);
        Listeners += DataCache.GuildDataUpdated.AsVuzListener().Subscribe(_ =>
        {
            if (Active) ShowGuild();
        });
    }

    protected override void Open(PlayerInfoVo vo)
    {
        // A request without info opens nothing.
        if (vo.Info is not { } info) return;
        if (info.PlayerId == DataCache.PlayerId) Show(DataCache.GetPublicInfo());
        else Show(info, vo.GuildMember);
    }

    void IVuzHandler<MyPlayerInfoVo>.Handle(MyPlayerInfoVo value)
    {
        // This request doesn't pass through Open, and Show needs the widgets to exist.
        EnsureBuilt();
        Show(DataCache.GetPublicInfo());
    }

    protected override void Refresh()
    {
        if (IsMe) Show(DataCache.GetPublicInfo());
    }

    void Show(PlayerPublicInfo info, bool isFromGuildList = false)
    {
        (_info, _isFromGuildList) = (info, isFromGuildList);
        PopUp(forceClearOthers: true);
        ShowHead();
        ShowFigures();
        // The player's own pets are shown without a limit, those of others only up to six.
        ShowPets(IsMe ? info.AttackPets : info.AttackPets.Take(OthersPets));
        ShowGuild();
    }

    /// <summary>For members of the player's own guild, uses the guild's data, because it is newer than the profile.</summary>
    void ShowGuild()
    {
        // Either match is enough: the profile may still name the guild after the member left,
        // which clears the fields, or not yet name it after they joined, which fills them in.
        if (DataCache.Guild is { } own && (own.Id == _info.GuildId || own.ContainsPlayer(_info.PlayerId)))
        {
            var member = own.GetMember(_info.PlayerId);
            (_info.GuildId, _info.GuildName, _info.GuildFlagKey) = member == null ? (null!, "", "") : (own.Id, own.Name, own.IconKey);
            (_info.GuildTitle, _info.GuildContribution) = (member?.Title ?? default, member?.Contribution ?? 0);
        }
        else if (IsMe) _info.GuildId = null!;
        ShowGuildRow();
        _changeTitle.Active = _isFromGuildList && DataCache.CanChangeGuildMemberTitle(_info.PlayerId);
        _remove.Active = _isFromGuildList && DataCache.CanKickGuildMember(_info.PlayerId);
        _buttons.Active = _changeTitle.Active || _remove.Active;
    }

    void ChangeTitle() => Handle(new ChangeGuildMemberTitleVo { MemberId = _info.PlayerId });

    void AskToRemove()
    {
        // Keeps the player who was asked about, because _info can change before the answer.
        var member = _info;
        var name = NameHelper.GetDisplayName(member.PlayerName, member.PlayerId);
        Handle(new YesNoDialogVo
        {
            Message = ClientText.GetAskKickGuildMember.GetTextFormat(TextMarks.Plain(name)),
            OnYes = () => Sender.SendKickGuildMember(new() { MemberId = member.PlayerId }).OnResult(_ =>
            {
                Close();
                Rexes.UpdateGuildDisplay.InvokeQueued();
            }).OnError(Handle),
        });
    }

    void ShowGuildDetails() => Sender.SendGetGuildData(new() { GuildId = _info.GuildId }).OnResult(result =>
    {
        Close();
        Handle(new GuildDetailVo { Guild = result.Guild });
    }).OnError(Handle);
}
