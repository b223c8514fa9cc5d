namespace Tavrik.Game;

// Lets the player look at a card before they cast its skill.
partial class QuorlPetList
{
    void HandlePetClicked(GamePetComponent view)
    {
        var pet = view.PetMain;
        if (GamePlays.Setup.IsDefenseSetup) PetListView.ShowCardInfo(pet);
        else if (pet.State != GamePetState.InBoard || IsSkillCasting) return;
        else if (Side == PlayerSides.MySide) Board.ShowMyPetSkillPanel(pet.Index);
        else Board.ShowDefenderSkillPanel(pet.Index);
    }

    public bool GetGamePetIsPressing(int index) => GetQuorlPet(index)?.PetView.IsPressing == true;

    /// <summary>Raises a card. If it is one of the player's and ready, highlights everything that its skill would hit.</summary>
    public void SetGamePetPressing(int index)
    {
        PetListView.CancelEnergyBallUsePreview();
        foreach (var other in _inBoardPets) other.PetView.SetIsPressing(other.Index == index);
        if (GetQuorlPet(index) is not { Skill: { } skill, IsEnergyMax: true } pet || Side != PlayerSides.MySide) return;
        skill.ShowSkillAiming(Board);
        if (pet.EnergyRest > 0) PetListView.SetEnergyBallUsePreview(pet);
    }

    public void UnsetGamePetPressing()
    {
        foreach (var pet in _inBoardPets)
        {
            if (pet.PetView.IsPressing) pet.Skill?.HideSkillAiming(Board);
            pet.PetView.SetIsPressing(false);
        }
        PetListView.CancelEnergyBallUsePreview();
        if (Side == PlayerSides.MySide) Board.BoardView.ClearSkillAiming();
    }

    /// <summary>Reminds the player of the cards that can be cast, one after the other.</summary>
    public void ShowUseHints()
    {
        var delay = 0f;
        foreach (var pet in _inBoardPets)
        {
            if (!pet.CanSkillCast) continue;
            pet.PetView.ShowUseHint(delay);
            delay += 0.1f;
        }
    }

    public void ShowFingerTips(int index) => GetQuorlPet(index)?.PetView.SetFingerTipsShow(true);
    public void ShowFingerTips(string? petKey) => GetQuorlPet(petKey)?.PetView.SetFingerTipsShow(true);
    public void CloseFingerTips() => _inBoardPets.ForEach(static pet => pet.PetView.SetFingerTipsShow(false));
}
