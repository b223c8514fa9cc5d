using Tavrik.Helpers;

namespace Tavrik.Game;

/// <summary>
/// The panel that opens when the player taps a card. It explains the pet's skill. A tap on the button or on the board
/// casts the skill of the player's own pet, so the board stays bright and accepts taps.
/// </summary>
public sealed partial class SkillTipsComponent() : PopUpWindowComponent(WindowLayers.Assist)
{
    QuorlBoard? _board;
    QuorlPet? _gamePet;
    Action? _useCallBack, _closeCallBack;
    SkillStatusCode _toldStatus;

    bool IsMine => _gamePet?.Side == PlayerSides.MySide;

    /// <param name="useEnabled">Whether the player can cast a skill now.</param>
    public void SetupWindow(QuorlBoard board, QuorlPet gamePet, bool useEnabled, Action? useCallBack, Action? closeCallBack)
    {
        (_board, _gamePet, _useCallBack, _closeCallBack) = (board, gamePet, useCallBack, closeCallBack);
        _toldStatus = SkillStatusCode.Success;
        EnsureBuilt();
        UpdateWindow(useEnabled);
        DisableMask = IsMine;
        AeraClickClose = !IsMine;
        PointAt(gamePet);
        PopUp(forceClearOthers: true);
    }

    public void UpdateWindow(bool useEnabled)
    {
        if (_board == null || _gamePet is not { Info: { } info, PetItem: { } card } pet) return;
        SkillImage.Key = CardPictures.OfSkill(IsMine ? info.AttackSkillIcon : info.DefendSkillIcon);
        IntroTxt.Text = Describe(_board, pet, card);
        SkillModeImage.Key = pet.Skill != null ? "Ui/SkillSign" : "Ui/SkillSignNone";
        CastButton.Active = pet.Skill != null && GameConfigInfo.Default.CanManualCastMySkill;
        if (!CastButton.Active) return;
        if (!IsMine)
        {
            CastButton.Text = ClientText.SkillButtonText_Use;
            ButtonHelper.SetEnabledWithEffect(CastButton, false);
            return;
        }
        var status = pet.CheckSkill();
        ButtonHelper.SetEnabledWithEffect(CastButton, useEnabled && pet.IsEnergyMax && status.CanSkillCast());
        // The player can cast a skill that has nothing to act on, and loses the energy.
        var isWasted = status != SkillStatusCode.Success && status.CanSkillCast();
        CastButton.Skin = isWasted ? Skin.Quiet : Skin.Button;
        CastButton.Text = isWasted ? ClientText.SkillButtonText_UseAnyway : ClientText.SkillButtonText_Use;
        // Each notice is shown once, although the panel is updated again and again while it is open. It is above the board, because the
        // panel covers the place below.
        if (status != SkillStatusCode.Success && status != _toldStatus)
            _board.BoardView.Indicator.ShowSmallNotifyText(status.GetText(), stays: true);
        _toldStatus = status;
    }

    /// <summary>Closes the panel and casts the skill.</summary>
    public void OnHandleUse()
    {
        var use = _useCallBack;
        _useCallBack = null;
        Close();
        use?.Invoke();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.IsMySkillPanelOpened.SetComputed(() => IsMine && IsPoppedUp());
        Listeners += Rexes.IsDefenderSkillPanelOpened.SetComputed(() => !IsMine && IsPoppedUp());
        Listeners += Rexes.UseCurrentSkill.AddActionListener(UseOrClose);
        Listeners += Rexes.CloseSkillPanel.AddActionListener(Close);
        WindowClosed += () => _closeCallBack?.Invoke();
    }

    void UseOrClose()
    {
        if (CastButton is { Active: true, Interactable: true }) OnHandleUse();
        else Close();
    }

    void CloseByHand()
    {
        Close();
        Get<BoardComponent>()?.CheckShowStickHint(true);
    }

    static string Describe(QuorlBoard board, QuorlPet pet, PlayerPetItem card)
    {
        if (pet.Skill is Skill_UseLastSkill && board.GetSkillList(pet.Side).LastUsedSkill is { } last && last != pet.Skill)
            return ClientText.GetUseLastSkill.GetTextFormat(CardHelper.GetPetName(last.PetItem));
        // There is no room for the empty line below the skill.
        return CardHelper.GetPetDescriptions(pet.Side, card).Replace("\n\n", "\n", StringComparison.Ordinal).Trim();
    }
}
