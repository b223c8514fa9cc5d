namespace Tavrik.Model;

/// <summary>The player's data, and what is looked up in it.</summary>
public abstract partial class GameDataCache
{
    /// <summary>None until the player has logged in.</summary>
    public GameData? Data { get; private set; }

    public void SetData(GameData data) => Data = data;

    public PlayerPetItem? GetPetItem(string? pet) =>
        string.IsNullOrEmpty(pet) ? null : Data?.Pets.FindLast(item => item?.Pet == pet);

    public IEnumerable<PlayerPetItem> GetPetsByRare(RareValue rare) =>
        Data?.Pets.Where(item => item?.GetPetObject()?.Rare == rare) ?? [];

    public HotpotSlotItem? GetHotpotSlotAt(int index) => Data?.HotpotSlots.GetListItemSafe(index);
    public CookingSlotItem? GetCookingSlotAt(int index) => Data?.CookingSlots.GetListItemSafe(index);

    /// <summary>Whether the pet is in the deck that attacks.</summary>
    public bool IsPetEquiped(string? pet) =>
        !string.IsNullOrEmpty(pet) && Data?.CardDecks.ElementAtOrDefault((int)Data.SelectedAttackCardDeck)?.Cards.Contains(pet) == true;

    /// <summary>Counted from 1; 0 while there are no ranks.</summary>
    public int GetRankLevel() => (BattleConfig.Default?.GetRankIndex(Data?.BattleRank ?? 0) ?? -1) + 1;

    public bool IsGameSystemOpened(GameSystemEnum system) => Data?.OpenedGameSystem.Contains(system) == true;
}
