namespace Tavrik.Game;

// Cards go from the library to the board, and back once they have been cast.
partial class QuorlPetList
{
    /// <summary>The number of extra cards that the profession has drawn in this turn.</summary>
    public int AdditionalFillCard { get; private set; }

    public void HandleNewTurn()
    {
        foreach (var pet in _allPets) pet.ExtraFillThisTurn = false;
        AdditionalFillCard = 0;
    }

    /// <summary>Replaces the cards that have been cast.</summary>
    public void FillPets()
    {
        CleanUpInboardPets();
        var drawn = false;
        while (FillOnePet(null, extraFill: false)) drawn = true;
        if (drawn) Rexes.PlaySound.Invoke(Sounds.Game_Card);
        Arrange(tween: true);
    }

    /// <summary>Draws the first cards that meet a condition. Returns how many were drawn.</summary>
    public int FillPets(Predicate<QuorlPet> condition, int count, bool extraFill)
    {
        var drawn = 0;
        foreach (var pet in _inLibPets.FindAll(condition).Take(count))
        {
            if (_inBoardPets.Count >= NumMaxPetInBoard) break;
            Draw(pet, extraFill);
            drawn++;
        }
        return drawn;
    }

    /// <summary>Draws the next card. Returns false if there is none or the board is full.</summary>
    public bool FillOnePet(QuorlPet? except, bool extraFill)
    {
        if (_inBoardPets.Count >= NumMaxPetInBoard) return false;
        if (_inLibPets.Find(pet => pet != except && !(extraFill && pet.ExtraFillThisTurn)) is not { } next) return false;
        Draw(next, extraFill);
        return true;
    }

    /// <summary>Draws extra cards, in addition to the regular ones. Returns whether there were any.</summary>
    public bool FillExtraPets(int count)
    {
        if (count < 1) return false;
        CleanUpInboardPets();
        var drawn = 0;
        while (drawn < count && FillOnePet(null, extraFill: true)) drawn++;
        return ShowDraw(drawn, count > 2 ? ClientText.Game_Notice_FillCardAll : ClientText.Game_Notice_FillCard1);
    }

    bool ShowDraw(int drawn, string notice)
    {
        Board.BoardView.Indicator.ShowNotifyText(drawn > 0 ? notice : ClientText.Game_Notice_FillCardFailed, true);
        if (drawn == 0) return false;
        Rexes.PlaySound.Invoke(Sounds.Game_Card);
        Arrange(tween: true, ignoreCasted: true);
        return true;
    }

    /// <summary>Sends cards back to the library after their cast.</summary>
    void CleanUpInboardPets()
    {
        foreach (var pet in _inBoardPets.FindAll(static pet => pet.State == GamePetState.SkillCasted))
        {
            _inBoardPets.Remove(pet);
            _inLibPets.Add(pet);
            pet.SetState(GamePetState.InLib);
            pet.PetView.UpdateCardBackMode();
        }
        UpdateIndexes();
    }

    void Draw(QuorlPet pet, bool extraFill)
    {
        _inLibPets.Remove(pet);
        if (pet.Index != QuorlPet.NextCardIndex) PetListView.MovePetToFillInPosition(pet);
        if (HasTaunt(pet)) _inBoardPets.Insert(0, pet);
        else _inBoardPets.Add(pet);
        pet.SetState(GamePetState.InBoard);
        if (extraFill) pet.ExtraFillThisTurn = true;
        if (GetInitialEnergy(pet) is > 0 and var energy) FillEnergyAll(energy);
        pet.PetView.UpdateEnergy();
        UpdateIndexes();
    }

    bool HasTaunt(QuorlPet pet) => Side == PlayerSides.MySide
        ? pet.PetItem!.HasPetAbility(AttackAbilities.Taunt)
        : pet.PetItem!.HasPetAbility(DefendAbilities.Taunt);

    int GetInitialEnergy(QuorlPet pet) => (int)((Side == PlayerSides.MySide
        ? pet.PetItem!.GetAbilityValue(AttackAbilities.InitialEnergy)
        : pet.PetItem!.GetAbilityValue(DefendAbilities.InitialEnergy)) ?? 0);

    /// <summary>Draws cards until a pet from the library is on the board. Each time, the first card on the board makes room.</summary>
    public void BringPetToBoard(string? petKey)
    {
        for (var tries = _allPets.Count; tries > 0 && _inLibPets.Exists(pet => pet.PetKey == petKey); tries--)
        {
            if (GetQuorlPet(0) is { } first)
            {
                first.SetState(GamePetState.SkillCasted);
                first.PetView.MoveOut(0, null);
            }
            FillPets();
        }
    }

    /// <summary>Moves all cards out of view without changing their state.</summary>
    public void AniFakeMoveOutAllPets()
    {
        foreach (var pet in _inBoardPets) pet.PetView.MoveOut(0, null);
        foreach (var pet in _inLibPets) pet.PetView.Active = false;
    }
}
