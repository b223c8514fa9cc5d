namespace Tavrik.Game;

partial class QuorlPetList
{
    readonly SeededRandom _random = new(0);
    int _seed;

    /// <summary>Discards the state of the last game, except for the cards.</summary>
    public void Reset()
    {
        StopCasting();
        LastUsedSkill = null;
        LastUsedSkillIndex = -1;
        AdditionalFillCard = 0;
        EnergyBall = 0;
        AnyFavFoodMode = EnergyDisabled = false;
        ResetEnergyCounter();
        PetListView.Reset();
    }

    public void SetSeed(int seed) => _random.Seed = _seed = seed;

    /// <summary>Gives each skill new random numbers. Until the next call, checks, aims and casts of a skill use the same ones.</summary>
    public void NextSkillSeed()
    {
        foreach (var pet in _allPets) pet.Skill?.UpdateSeed(_random.NextInt() ^ _random.NextInt());
    }

    /// <summary>Replaces all cards with the side's deck, and draws the first ones.</summary>
    public void ReloadAllPets(int shuffleSeed)
    {
        DeleteAllGamePets();
        var setup = GamePlays.Setup;
        foreach (var card in setup.GetPets(Side)) AddCard(card);
        if (shuffleSeed > 0 && setup.ShuffleCards) _allPets.Shuffle(new SeededRandom(shuffleSeed));
        _inLibPets.AddRange(_allPets);
        while (_inBoardPets.Count < NumMaxPetInBoard && _inLibPets.Count > 0)
        {
            var pet = _inLibPets[0];
            _inLibPets.RemoveAt(0);
            _inBoardPets.Add(pet);
            pet.SetState(GamePetState.InBoard);
        }
        Arrange(tween: false);
        _random.Seed = _seed;
        NextSkillSeed();
    }

    /// <summary>Creates a card. Returns null if there is no such pet, because an opponent's deck can contain unknown keys.</summary>
    QuorlPet? AddCard(PlayerPetItem? card)
    {
        if (card == null) return null;
        if (card.GetPetObject() == null)
        {
            Logs.LogWarning($"There is no pet \"{card.Pet}\": its card is left out.");
            return null;
        }
        var pet = PetListView.CreatePet();
        pet.Initialize(this, Side, card);
        pet.PetView.PetClicked += HandlePetClicked;
        pet.PetSkillFinished += HandlePetSkillFinished;
        pet.SetState(GamePetState.InLib);
        _allPets.Add(pet);
        return pet;
    }

    /// <summary>Adds a card during the game, unless the side already has this pet.</summary>
    public void AddGamePet(PlayerPetItem petItem, bool tween)
    {
        if (GetQuorlPet(petItem.Pet) != null || AddCard(petItem) is not { } pet) return;
        PetListView.MovePetToFillInPosition(pet);
        if (_inBoardPets.Count < NumMaxPetInBoard)
        {
            _inBoardPets.Add(pet);
            pet.SetState(GamePetState.InBoard);
        }
        else _inLibPets.Add(pet);
        Arrange(tween);
        NextSkillSeed();
    }

    public bool RemoveGamePet(string? key, bool tween)
    {
        if (GetQuorlPet(key) is not { } pet) return false;
        _allPets.Remove(pet);
        _inBoardPets.Remove(pet);
        _inLibPets.Remove(pet);
        Delete(pet, tween);
        Arrange(tween: false);
        return true;
    }

    public void DeleteAllGamePets(bool tween = false)
    {
        foreach (var pet in _allPets) Delete(pet, tween);
        _allPets.Clear();
        _inBoardPets.Clear();
        _inLibPets.Clear();
    }

    void Delete(QuorlPet pet, bool tween)
    {
        // Only stops a cast that hasn't begun. Otherwise, the skill continues, and the board waits for it.
        if (pet == CastingPet && IsSkillFocusing) StopCasting();
        pet.IgnoreSkillEvents();
        if (tween) pet.PetView.MoveOut(0, pet.PetView.Object.Destroy);
        else pet.PetView.Object.Destroy();
    }

    /// <summary>Shows all cards before a battle.</summary>
    public void PreviewAllPets(float delay)
    {
        foreach (var pet in _allPets)
        {
            pet.SetState(GamePetState.PreviewWithEnergy);
            pet.PetView.SetCardBackMode(false);
        }
        PetListView.UpdatePetsPosition(tween: false, ignoreCasted: false);
        PetListView.UpdatePreviewPosition_InLibPets(tween: false);
        PetListView.UpdatePreviewPosition(tween: true, 0.3f, delay);
    }

    public void FinishPreviewAllPets()
    {
        foreach (var pet in _allPets)
        {
            pet.PetView.UpdateCardBackMode();
            pet.SetState(_inBoardPets.Contains(pet) ? GamePetState.InBoard : GamePetState.InLib);
            pet.PetView.UpdateEnergy();
        }
        PetListView.UpdatePetsPosition(tween: true, ignoreCasted: false);
        foreach (var pet in _inLibPets.Skip(1)) pet.PetView.MoveOut(0, null);
    }

    void Arrange(bool tween, bool ignoreCasted = false)
    {
        UpdateIndexes();
        PetListView.UpdatePetsPosition(tween, ignoreCasted);
    }
}
