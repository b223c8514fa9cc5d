namespace Tavrik.Game;

/// <summary>The state of a pet's card: its place, or what its skill is doing.</summary>
public enum GamePetState
{
    None, Preview, PreviewWithEnergy, InBoard, InLib, SkillAsk, SkillCancelled, SkillCasting, SkillCasted, Defeated,
}

/// <summary>A pet's card in a game, with its skill, position and energy.</summary>
public sealed partial class QuorlPet
{
    /// <summary>The indexes of cards in the library. The first card is shown beside the pets on the board, the others are hidden.</summary>
    public const int NextCardIndex = 3, HiddenCardIndex = 4;

    QuorlPetList? _petList;
    bool _ignoresSkillEvents;

    public QuorlPet(GamePetComponent petView)
    {
        ArgumentNullException.ThrowIfNull(petView);
        PetView = petView;
    }

    public GamePetComponent PetView { get; }
    public QuorlPetList PetListMain => _petList ?? throw new InvalidOperationException("The pet belongs to no list yet.");
    public QuorlBoard Board => PetListMain.Board;
    public PlayerPetItem? PetItem { get; private set; }
    public string? PetKey => PetItem?.Pet;
    public PetInfo? Info { get; private set; }
    public PlayerSides Side { get; private set; }
    public GamePetState State { get; private set; }

    /// <summary>The card's skill for its side, or null if it has none.</summary>
    public QuorlSkill? Skill { get; private set; }
    public bool SkillDisabled { get; private set; }
    public bool IsSkillCasting => Skill?.IsSkillCasting == true;

    /// <summary>The position among the side's pets on the board, from 0 to 2, or the index of a card in the library.</summary>
    public int Index { get; private set; }
    public OriginPositionTypes PositionType { get; private set; } = OriginPositionTypes.Skill1;

    /// <summary>How many more times the pet can turn its energy into a dish in the show after a win.</summary>
    public int BonusTimes { get; private set; } = 1;

    /// <summary>Whether the card was drawn as an extra card in this turn. Further extra draws skip it.</summary>
    public bool ExtraFillThisTurn { get; set; }

    /// <summary>Whether the card's face is hidden from the player.</summary>
    public bool CardBackMode { get; private set; }

    public event Action<QuorlPet>? PetSkillStarted;
    public event Action<QuorlPet>? PetSkillFinished;

    public void Initialize(QuorlPetList petList, PlayerSides side, PlayerPetItem petItem)
    {
        ArgumentNullException.ThrowIfNull(petList);
        Info = petItem.GetPetObject() ?? throw new ArgumentException($"There is no pet \"{petItem.Pet}\".", nameof(petItem));
        (_petList, Side, PetItem) = (petList, side, petItem);
        Skill = SkillManager.CreateSkill(side, petItem);
        CardBackMode = side == PlayerSides.DefenderSide && !GamePlays.Setup.ShowDefenderCards;
        EnergyMax = EnergyRest = petItem.GetSkillEnergy(side, 0);
        FavorateFood = Info.FavorateFood;
        BonusTimes = Info.Rare switch { RareValue.Rare => 2, RareValue.Epic => 3, RareValue.Legend => 4, _ => 1 };
        PetView.ShowPet();
        PetView.SetCardDeckProfession(GamePlays.Setup.GetCardDeckProfession(side));
        PetView.UpdateEnergy();
        PetView.UpdateCardBackMode();
        if (Skill == null) return;
        Skill.SkillStarted += () => HandleSkill(GamePetState.SkillCasting, PetSkillStarted);
        Skill.SkillFinished += () => HandleSkill(GamePetState.SkillCasted, PetSkillFinished);
        Skill.SkillUseExtraEnergyBall += PayEnergyBalls;
    }

    /// <summary>Called when the card is removed from the game. Its skill may still be running, but no longer affects the card.</summary>
    public void IgnoreSkillEvents() => _ignoresSkillEvents = true;

    void HandleSkill(GamePetState state, Action<QuorlPet>? handler)
    {
        if (_ignoresSkillEvents) return;
        SetState(state);
        handler?.Invoke(this);
    }

    public void SetState(GamePetState state)
    {
        State = state;
        EnergyIncreasing = 0;
        PetView.UpdateState();
    }

    public void UpdateIndex(int index)
    {
        Index = index;
        if (index is >= 0 and < QuorlPetList.NumMaxPetInBoard) PositionType = OriginPositionTypes.Skill1 + index;
        Skill?.PositionType = PositionType;
    }

    public void SetSkillDisabled(bool disabled)
    {
        if (SkillDisabled != disabled)
        {
            SkillDisabled = disabled;
            PetView.SetColorDisabled(disabled);
        }
        PetView.SetFingerTipsShow(false);
    }

    public void DecreaseBonusTimes()
    {
        if (BonusTimes > 0)
        {
            BonusTimes--;
            PetView.StartFlashEffect();
            Rexes.PlaySound.Invoke(Sounds.Game_SkillCast_Me);
        }
        PetView.UpdateState();
    }
}
