/*
 * Holds the lists of one side's cards and answers lookups by position, key or ability.
 * ReloadAllPets fills _allPets from the deck, copies it to the library and draws from there to the
 * board. After a change to the board or library list, UpdateIndexes must run before anything uses
 * a card's Index; Arrange does this and then lets PetListView position the cards.
 */
namespace Tavrik.Game;

/// <summary>
/// The pets of one side. Up to three are on the board, the others wait in the library. After its cast, a card returns
/// to the library.
/// </summary>
public sealed partial class QuorlPetList
{
    public const int NumMaxPetInBoard = 3;

    /// <summary>
    /// The library is a queue: ReloadAllPets draws from item 0, and AddGamePet adds at the end when
    /// the board is full.
    /// </summary>
    readonly List<QuorlPet> _allPets = [], _inBoardPets = [], _inLibPets = [];

    public QuorlPetList(GamePetListComponent petListView)
    {
        ArgumentNullException.ThrowIfNull(petListView);
        PetListView = petListView;
    }

    public GamePetListComponent PetListView { get; }
    public QuorlBoard Board => PetListView.BoardMain;
    public PlayerSides Side { get; set; }

    /// <summary>
    /// These are the live lists, not copies, so adding or removing cards while looping over them
    /// throws.
    /// </summary>
    public IReadOnlyList<QuorlPet> AllPets => _allPets;
    public IReadOnlyList<QuorlPet> InBoardPets => _inBoardPets;
    public IReadOnlyList<QuorlPet> InLibPets => _inLibPets;
    public int InBoardPetCount => _inBoardPets.Count;
    public int InLibPetCount => _inLibPets.Count;

    public QuorlPet GetInBoardPetAt(int index) => _inBoardPets[index];
    public QuorlPet GetInLibPetAt(int index) => _inLibPets[index];
    public QuorlPet? GetQuorlPet(int index) => _inBoardPets.GetListItemSafe(index);
    /// <summary>
    /// Searches the library as well as the board, unlike the overload with a position. AddGamePet
    /// relies on this to refuse a pet that the side already has.
    /// </summary>
    public QuorlPet? GetQuorlPet(string? key) => _allPets.Find(pet => pet.PetKey == key);
    public QuorlPet? GetFirstInLibPet() => _inLibPets.GetListItemSafe(0);
    public QuorlPet? GetFirstReadySkill() => _inBoardPets.Find(static pet => pet.IsEnergyMax);
    /// <summary>
    /// Gives -1 for a card in the library too. The result is the stored Index, so it is only right
    /// after UpdateIndexes.
    /// </summary>
    public int IndexOfInBoardPet(string? key) => _inBoardPets.Find(pet => pet.PetKey == key)?.Index ?? -1;
    public IEnumerable<string> GetInBoardPetKeys() => _inBoardPets.Select(static pet => pet.PetKey).OfType<string>();

    // Pets are never defeated, only the buffs that they leave.
    public IEnumerable<string> GetDefeatedPetKeys() => [];

    public QuorlPet? FindGamePet(AttackAbilities ability) => _inBoardPets.Find(pet => pet.PetItem?.HasPetAbility(ability) == true);
    public QuorlPet? FindGamePet(DefendAbilities ability) => _inBoardPets.Find(pet => pet.PetItem?.HasPetAbility(ability) == true);

    /// <summary>Returns the place where the effect of an ability starts.</summary>
    public OriginPositionTypes FindPosition(AttackAbilities ability) => FindGamePet(ability)?.PositionType ?? OriginPositionTypes.Step;
    public OriginPositionTypes FindPosition(DefendAbilities ability) => FindGamePet(ability)?.PositionType ?? OriginPositionTypes.None;

    public void UpdatePetStates() => _allPets.ForEach(static pet => pet.PetView.UpdateState());
    public void SetInBoardPetsState(GamePetState state) => _inBoardPets.ForEach(pet => pet.SetState(state));

    void UpdateIndexes()
    {
        for (var i = 0; i < _inBoardPets.Count; i++) _inBoardPets[i].UpdateIndex(i);
        // With four cards in the library, the first gets NextCardIndex and the other three share
        // HiddenCardIndex, so the Index of a library card doesn't tell its place in the list.
        for (var i = 0; i < _inLibPets.Count; i++) _inLibPets[i].UpdateIndex(i == 0 ? QuorlPet.NextCardIndex : QuorlPet.HiddenCardIndex);
    }
}
