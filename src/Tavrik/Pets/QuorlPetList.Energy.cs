namespace Tavrik.Game;

// Gives energy to the pets. If it flies there, it only counts when it lands.
partial class QuorlPetList
{
    const float Duration_FillEnergy = 0.6f;

    /// <summary>The energy gained since the step began, and the part of it that came from favourite foods.</summary>
    public int EnergyIncrementCounter { get; private set; }
    public int EnergyIncrementByFoodCounter { get; private set; }

    /// <summary>Whether every food gives energy to every pet.</summary>
    public bool AnyFavFoodMode { get; private set; }

    public bool EnergyDisabled { get; set; }

    internal string EnergyFullEvent => Side == PlayerSides.MySide ? GuiTypes.MyPetEnergyFull : GuiTypes.DefenderPetEnergyFull;

    public void SetInitialEnergy()
    {
        var ability = GamePlays.Ability;
        FillEnergyAll(Side == PlayerSides.MySide ? ability.Attack_InitialEnergy : ability.Defend_InitialEnergy);
        UpdateSkillEnergy();
    }

    public void UpdateSkillEnergy() => _inBoardPets.ForEach(static pet => pet.PetView.UpdateEnergy());

    public void SetAnyFavFoodMode(bool mode)
    {
        if (AnyFavFoodMode == mode) return;
        AnyFavFoodMode = mode;
        foreach (var pet in _allPets)
            if (mode) pet.PetView.OverrideFoodType(PetFoodType.Any);
            else pet.PetView.CancelOverrideFoodType();
    }

    public void ResetEnergyCounter() => EnergyIncrementCounter = EnergyIncrementByFoodCounter = 0;

    /// <summary>Gives energy to each pet on the board immediately, without a flight.</summary>
    public bool FillEnergyAll(int count)
    {
        if (EnergyDisabled || count < 1) return false;
        var gained = 0;
        // Copies the list, because scripts are notified of full energy and can remove pets.
        foreach (var pet in _inBoardPets.ToArray())
        {
            if (pet.IncreaseEnergy(count)) gained += count;
            if (pet.IsEnergyMax)
            {
                Rexes.DoControllerAction.Invoke(new(EnergyFullEvent, pet.PetKey));
                pet.PetView.ScaleUpDownEffect();
            }
            else pet.PetView.EnergyFillEffect();
        }
        EnergyIncrementCounter += gained;
        return gained > 0;
    }

    public void FillEnergyMaxForPet(string? petKey)
    {
        foreach (var pet in _allPets)
            if (pet.PetKey == petKey) pet.IncreaseEnergy(pet.EnergyRest);
    }

    public void FillEnergyMaxForAll() => _inBoardPets.ForEach(static pet => pet.IncreaseEnergy(pet.EnergyRest));

    public void MaximunEnergy()
    {
        if (!EnergyDisabled) _inBoardPets.ForEach(static pet => pet.MaximunEnergy());
    }

    /// <summary>Gives energy to each pet on the board that isn't ready yet.</summary>
    public bool AniFillEnergyAll(Vector3 globalPosition, int count, float duration)
    {
        if (EnergyDisabled || count < 1) return false;
        var gained = 0;
        foreach (var pet in _inBoardPets)
            if (pet is { State: GamePetState.InBoard, IsEnergyMax: false })
                gained += PetListView.AniFillEnergy(globalPosition, count, 0, pet, duration);
        EnergyIncrementCounter += gained;
        if (gained > 0) WaitForFlights(duration);
        return gained > 0;
    }

    /// <summary>Gives energy to the pet that already has the most, so that it is ready sooner.</summary>
    public bool AniFillEnergyForHigherOne(Vector3 globalPosition, int count, float duration)
    {
        if (EnergyDisabled) return false;
        if (_inBoardPets.Where(static pet => pet is { Skill: not null, IsEnergyMax: false, Energy: > 0 })
            .MaxBy(static pet => pet.Energy) is not { } pet) return false;
        var gained = PetListView.AniFillEnergy(globalPosition, count, 0, pet, duration);
        EnergyIncrementCounter += Math.Max(gained, 0);
        return gained > 0;
    }

    /// <summary>
    /// Gives energy to the pets that like a food. Depending on <paramref name="share"/> and the rules, only the first
    /// one gets it.
    /// </summary>
    /// <param name="except">The skill whose pet gets nothing.</param>
    public bool AniFillEnergyByFood(QuorlPiece piece, int count, bool share, QuorlSkill? except, float duration)
    {
        var food = piece.Info.FavorateFoodIndex;
        if (EnergyDisabled || food < 1) return false;
        var gained = 0;
        foreach (var pet in _inBoardPets)
        {
            if (!pet.CanIncreaseEnergy(false) || except != null && pet.Skill == except) continue;
            if (!AnyFavFoodMode && !pet.IsFavorateFood((PetFoodType)food)) continue;
            gained += PetListView.AniFillEnergy(piece.PieceView.GetPosition(true), count, food, pet, duration);
            if (!share || !GameConfigInfo.Default.SameFoodEnergyShare) break;
        }
        if (gained == 0) return false;
        EnergyIncrementCounter += gained;
        EnergyIncrementByFoodCounter += gained;
        if (Board.GameResult == GameResults.None) WaitForFlights(duration);
        return true;
    }

    void WaitForFlights(float duration, Action? landed = null) =>
        Board.CreatePopperTimer(OriginPositionTypes.Stick, Side, duration + 0.1f, landed);
}
