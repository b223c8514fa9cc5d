namespace Tavrik.Game;

// Energy balls belong to the whole side. They replace missing energy when a pet casts its skill.
partial class QuorlPetList
{
    /// <summary>The number of energy balls in the store.</summary>
    public int EnergyBall { get; private set; }

    public int EnergyBallStorageMax =>
        GameConfigInfo.Default.StorageEnergyMax + GamePlays.Setup.GetAttackAbilityValueAlt(CharacterAbilities.EnergyBallStorage);

    public bool IsAnyPetEnergyFull => _inBoardPets.Exists(static pet => pet.IsEnergyMax && pet.CanSkillCast);

    public bool AniFillEnergyBall(int count, float duration) =>
        AniFillEnergyBall(Board.BoardView.GetOriginPosition(OriginPositionTypes.Base, Side, true), count, duration);

    public bool AniFillEnergyBall(OriginPositionTypes posType, int count, float duration) =>
        AniFillEnergyBall(Board.BoardView.GetOriginPosition(posType, Side, true) - PieceComponent.ShapeOffset, count, duration);

    /// <summary>Lets new energy balls fly into the store, as many as there is room for.</summary>
    public bool AniFillEnergyBall(Vector3 globalPosition, int count, float duration)
    {
        if (EnergyDisabled || count < 1 || _allPets.Count == 0) return false;
        count = Math.Min(count, EnergyBallStorageMax - EnergyBall);
        if (count < 1) return false;
        EnergyIncrementCounter += count;
        count -= FeedBallEater(count, duration);
        for (; count > 0; count--) PetListView.AniFillEnergyBall(globalPosition, 1, duration);
        WaitForFlights(duration, UpdatePetStates);
        return true;
    }

    /// <summary>
    /// Gives some of the balls to a pet that feeds on them, and returns their number. The player's pets only get any if
    /// the rules allow it.
    /// </summary>
    int FeedBallEater(int count, float duration)
    {
        if (!GameConfigInfo.Default.FillEnergyBallPetFirst && Side != PlayerSides.DefenderSide) return 0;
        var pet = _inBoardPets.Find(static pet =>
            pet is { FavorateFood: PetFoodType.EnergyBall, State: GamePetState.InBoard, IsEnergyFullyMax: false });
        if (pet == null) return 0;
        count = Math.Min(count, pet.EnergyRest);
        PetListView.AniFillEnergyBallToPet(pet, count, toSkillFocusPosition: false, increaseEnergy: true, duration);
        return count;
    }

    public void IncreaseEnergyBall(int value)
    {
        EnergyBall = Math.Clamp(EnergyBall + value, 0, EnergyBallStorageMax);
        PetListView.UpdateEnergyBall();
        if (IsAnyPetEnergyFull) Rexes.DoControllerEvent.Invoke(EnergyFullEvent);
    }

    public void DecreaseEnergyBall(int value) => IncreaseEnergyBall(-value);
}
