namespace Tavrik.Game;

// The pet's energy, which is stored as the amount that is still missing until the skill can be cast.
partial class QuorlPet
{
    public PetFoodType FavorateFood { get; private set; }

    /// <summary>The energy that the skill costs.</summary>
    public int EnergyMax { get; private set; }

    /// <summary>The energy that is still missing.</summary>
    public int EnergyRest { get; private set; }
    public int Energy => EnergyMax - EnergyRest;

    /// <summary>The number of flights that are bringing energy to the pet.</summary>
    public int EnergyIncreasing
    {
        get;
        set => field = Math.Max(value, 0);
    }

    /// <summary>Whether the pet has all its energy, so that it needs no energy balls to cast its skill.</summary>
    public bool IsEnergyFullyMax => Skill != null && !SkillDisabled && EnergyRest < 1;
    public bool IsEnergyMax => Skill != null && !SkillDisabled && EnergyRest <= PetListMain.EnergyBall;
    public bool IsEnergyMaxUsingEnergyBall => IsEnergyMax && EnergyRest > 0;

    public bool IsFavorateFood(PetFoodType foodType) => FavorateFood == PetFoodType.Any || FavorateFood == foodType;

    /// <param name="withIncreasingEnergy">Whether energy that is still flying to the pet counts, too.</param>
    public bool CanIncreaseEnergy(bool withIncreasingEnergy) =>
        Skill != null && State == GamePetState.InBoard && BonusTimes > 0 && (EnergyRest > 0 || SkillDisabled)
            && (!withIncreasingEnergy || EnergyRest > EnergyIncreasing);

    public bool IncreaseEnergy(int count)
    {
        if (State != GamePetState.InBoard || BonusTimes < 1) return false;
        SetEnergyRest(EnergyRest - count);
        var isMine = Side == PlayerSides.MySide;
        Rexes.DoControllerAction.Invoke(new(isMine ? GuiTypes.AttackerAddFoodEnergy : GuiTypes.DefenderAddFoodEnergy, count));
        if (isMine) Board.Count(static stats => stats.FoodEnergyAdded++);
        return true;
    }

    public void SetEnergy(int energy) => SetEnergyRest(EnergyMax - energy);

    public void MaximunEnergy()
    {
        if (BonusTimes > 0) SetEnergyRest(0);
    }

    public void EnsureHalfEnergy()
    {
        if (BonusTimes > 0) SetEnergyRest(Math.Min(EnergyRest, EnergyMax / 2));
    }

    public void CoolDownEnergy()
    {
        if (BonusTimes > 0) SetEnergyRest(EnergyMax);
    }

    void SetEnergyRest(int rest)
    {
        EnergyRest = Math.Clamp(rest, 0, EnergyMax);
        PetView.UpdateEnergy();
    }
}
