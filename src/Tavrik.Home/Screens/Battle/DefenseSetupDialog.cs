namespace Tavrik;

/// <summary>
/// Opens around the board while the player builds a defence. The player can choose the defending deck, save or leave
/// here. The pieces are moved on the board itself.
/// </summary>
public sealed partial class DefenseSetupDialog : PopUpWindow<DefenseSetupVo>
{
    CardDeckTypes? _cardDeckType;
    bool _isSaving;

    public DefenseSetupDialog() : base(WindowLayers.Assist) => DisableMask = true;

    /// <summary>Whether there are unsaved changes.</summary>
    public bool IsDirty => _cardDeckType != null || Editor?.IsDirty == true;

    static QuorlGameSetup Setup => GamePlays.Setup;

    DefenseSetupComponent? Editor => Get<DefenseSetupComponent>();
    ICardDeckService Decks => Get<ICardDeckService>()!;
    CardDeckTypes DefendingDeck => _cardDeckType ?? Decks.DefendCardDeck;

    protected override void Open(DefenseSetupVo vo)
    {
        PopUp(forceClearOthers: true);
        SetupDefendButton.Text = Setup.IsDefenseLanding ? ClientText.DefenseSetup_Btn_Landing : ClientText.DefenseSetup_Btn_Edit;
        if (Editor is { } editor)
        {
            editor.Changed -= ShowChanges;
            editor.Changed += ShowChanges;
            editor.InitializeDefenseSetup();
        }
        UpdateCardDeck();
    }

    /// <summary>Selects another deck for the defence. Null selects the deck that is already defending.</summary>
    void ChangeAttack(CardDeckTypes? deck)
    {
        if (_isSaving) return;
        if (deck == Decks.DefendCardDeck) deck = null;
        if (deck == _cardDeckType) return;
        _cardDeckType = deck;
        Setup.SetDefenseCardDeck(DefendingDeck);
        Get<QuorlBoard>()?.ReloadDefenderSkills();
        UpdateCardDeck();
    }

    void HandleExit()
    {
        if (_isSaving) return;
        if (!Setup.IsDefenseLanding && !IsDirty) GoHome();
        else Handle(new YesNoDialogVo { Message = ClientText.DefenseSetup_Diag_CancelEdit, OnYes = GoHome });
    }

    /// <summary>Returns to the home page. If there are changes, the player is asked first and the defence is saved.</summary>
    void HandleChangeDefend()
    {
        if (_isSaving) return;
        if (!Setup.IsDefenseLanding && !IsDirty) GoHome();
        else Handle(new YesNoDialogVo { Message = ClientText.DefenseSetup_Diag_ApplyEdit, OnYes = () => OnSetupDefend(stay: false) });
    }

    void OnSetupDefend(bool stay)
    {
        if (_isSaving || !Setup.IsDefenseLanding && !IsDirty) return;
        if (Editor is not { } editor)
        {
            GoHome();
            return;
        }
        _isSaving = true;
        // The new deck is sent automatically, just before the next request.
        Decks.RequestChangeDefendCardDeck(DefendingDeck);
        _cardDeckType = null;
        var towers = editor.GetTowers();
        Sender.SendSetupDefenseTower(new()
        {
            Defense = new()
            {
                Level = Setup.PlayingLevelKey!, Towers = towers, TowerModified = editor.IsDirty, TowerCount = editor.TowerCount,
            },
        }).OnResult(_ =>
        {
            _isSaving = false;
            if (!stay) GoHome();
            if (!this.Exists()) return;
            editor.MarkAsSaved(towers);
            UpdateCardDeck();
            if (stay) Handle(new OkDialogVo { Message = ClientText.DefenseSetup_Saved });
        }).OnError(error =>
        {
            _isSaving = false;
            Handle(error);
        });
    }

    static void GoHome() => Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
}
