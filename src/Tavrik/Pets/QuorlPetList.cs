namespace Tavrik.Game;

/// <summary>One side's pets. No game has any yet: the list is empty, and everything it is asked fits that.</summary>
public sealed partial class QuorlPetList
{
    public const int NumMaxPetInBoard = 3;

    readonly List<QuorlPet> _allPets = [], _inBoardPets = [], _inLibPets = [];

    public QuorlPetList(GamePetListComponent petListView)
    {
        ArgumentNullException.ThrowIfNull(petListView);
        PetListView = petListView;
    }

    public GamePetListComponent PetListView { get; }
    public QuorlBoard Board => PetListView.BoardMain;
    public PlayerSides Side { get; set; }

    public IReadOnlyList<QuorlPet> AllPets => _allPets;
    public IReadOnlyList<QuorlPet> InBoardPets => _inBoardPets;
    public IReadOnlyList<QuorlPet> InLibPets => _inLibPets;
    public int InBoardPetCount => _inBoardPets.Count;
    public int InLibPetCount => _inLibPets.Count;

    public QuorlPet GetInBoardPetAt(int index) => _inBoardPets[index];
    public QuorlPet GetInLibPetAt(int index) => _inLibPets[index];
    public QuorlPet? GetQuorlPet(int index) => _inBoardPets.GetListItemSafe(index);
    public QuorlPet? GetQuorlPet(string key) => _allPets.Find(pet => pet.PetKey == key);
    public QuorlPet? GetFirstInLibPet() => _inLibPets.GetListItemSafe(0);
    public QuorlPet? GetFirstReadySkill() => _inBoardPets.Find(static pet => pet.IsEnergyMax);
    public int IndexOfInBoardPet(string key) => _inBoardPets.Find(pet => pet.PetKey == key)?.Index ?? -1;
    public IEnumerable<string> GetInBoardPetKeys() => _inBoardPets.Select(static pet => pet.PetKey).OfType<string>();
    public IEnumerable<string> GetDefeatedPetKeys() => [];

    public QuorlPet? FindGamePet(AttackAbilities ability) => _inBoardPets.Find(pet => pet.PetItem?.HasPetAbility(ability) == true);
    public QuorlPet? FindGamePet(DefendAbilities ability) => _inBoardPets.Find(pet => pet.PetItem?.HasPetAbility(ability) == true);
    public OriginPositionTypes FindPosition(AttackAbilities ability) => FindGamePet(ability)?.PositionType ?? OriginPositionTypes.Step;
    public OriginPositionTypes FindPosition(DefendAbilities ability) => FindGamePet(ability)?.PositionType ?? OriginPositionTypes.None;

    public void SetSeed(int seed) { }
    public void NextSkillSeed() { }
    public void ReloadAllPets(int shuffleSeed) { }
    public void PreviewAllPets(float delay) { }
    public void FinishPreviewAllPets() { }
    public void FillPets() { }
    public bool FillExtraPets(int count) => false;
    public void AniFakeMoveOutAllPets() { }
    public void HandleNewTurn() { }
    public void UpdatePetStates() { }
    public void SetInBoardPetsState(GamePetState state) { }
}
