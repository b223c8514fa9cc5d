namespace Tavrik.Game;

/// <summary>Where a pet's card is, and what its skill does.</summary>
public enum GamePetState
{
    None, Preview, PreviewWithEnergy, InBoard, InLib, SkillAsk, SkillCancelled, SkillCasting, SkillCasted, Defeated,
}

/// <summary>A pet's card in play.</summary>
public sealed partial class QuorlPet
{
    public QuorlPet(GamePetComponent petView)
    {
        ArgumentNullException.ThrowIfNull(petView);
        PetView = petView;
    }

    public GamePetComponent PetView { get; }
    public PlayerPetItem? PetItem { get; private set; }
    public string? PetKey => PetItem?.Pet;
    public PlayerSides Side { get; private set; }
    public GamePetState State { get; private set; }
    public QuorlSkill? Skill { get; private set; }
    public bool SkillDisabled { get; private set; }

    /// <summary>The place among the side's pets on the board.</summary>
    public int Index { get; private set; }
    public OriginPositionTypes PositionType { get; private set; } = OriginPositionTypes.Skill1;

    /// <summary>How often it may cast in the show of a won game.</summary>
    public int BonusTimes { get; private set; } = 1;

    public int EnergyMax { get; private set; }

    /// <summary>What is missing.</summary>
    public int EnergyRest { get; private set; }
    public bool IsEnergyMax => Skill != null && !SkillDisabled && EnergyRest < 1;
    public bool CanSkillCast => State == GamePetState.InBoard && IsEnergyMax;

    public void SetSkillDisabled(bool disabled) => SkillDisabled = disabled;

    public void CoolDownEnergy()
    {
        if (BonusTimes > 0) EnergyRest = EnergyMax;
    }

    public void DecreaseBonusTimes()
    {
        if (BonusTimes > 0) BonusTimes--;
    }
}
