using Tavrik.QuestModel;

namespace Tavrik.Model;

// Repairs data of older versions of the game or of its settings.
partial class GameDataCache
{
    public void FixHotpot()
    {
        if (Data is not { } data) return;
        Shorten(data.HotpotSlots, HotpotSlotMax);
        Shorten(data.CookingSlots, CookingSlotMax);
    }

    /// <summary>Removes pets that are no longer in the game.</summary>
    public void FixCards() => Data?.Pets.RemoveAll(pet => pet?.GetIsEnabled() != true);

    /// <summary>
    /// Makes sure that there are all decks, each with all slots and a profession that the player has. Empty slots get
    /// pets of the first deck.
    /// </summary>
    public void FixCardDecks()
    {
        if (Data is not { CardDecks: var decks } data || PlayerConfig.Default is not { } config) return;
        Resize(decks, config.MaxCardCeckCount);
        for (var i = 0; i < decks.Count; i++)
        {
            var deck = decks[i] ??= new();
            // Packets contain an empty text in place of null, and a pet may no longer be in the game.
            for (var slot = 0; slot < deck.Cards?.Count; slot++)
                if (GetPetItem(deck.Cards[slot]) == null) deck.Cards[slot] = null!;
            deck.EnsurePetSize(MaxEquipPetSlot);
            if (!config.CardDeckProfessions.Contains(deck.Profession) || !data.CharacterAbility.Professions.Contains(deck.Profession))
                deck.Profession = CardProfession.Neutral;
            if (i > 0) deck.CheckFillCard(decks[0].Cards.Count(card => card != null), decks[0].Cards);
        }
    }

    /// <summary>Removes empty and duplicate daily tasks.</summary>
    public void FixDailyTask()
    {
        var seen = new HashSet<string>();
        Data?.DailyTaskSlots.RemoveAll(slot => string.IsNullOrEmpty(slot?.DailyTask) || !seen.Add(slot.DailyTask));
    }

    /// <summary>Adds abilities that the player's professions didn't have when the player unlocked them.</summary>
    public void FixProfession()
    {
        if (Data?.CharacterAbility is not { } character) return;
        var granted = character.Professions.Where(profession => profession is not (CardProfession.Neutral or CardProfession.Cooking))
            .SelectMany(ProfessionInfo.GetProfessionAbilities);
        foreach (var ability in granted)
            if (!character.Abilities.Contains(ability)) character.Abilities.Add(ability);
    }

    public void FixResourceIsland() => Resize(_resIslands, ResourceIslandConfig.Default?.MaxCount ?? 0);

    public void FixSoloAdventure()
    {
        if (Data is { } data) Resize(data.SoloAdventureItems, SoloAdventureConfig.Default?.MaxCount ?? 0);
    }

    /// <summary>Moves sites from the old list, which only contained their ids, to the new one.</summary>
    public void FixSites()
    {
        if (Data is not { } data) return;
        foreach (var site in data.OpenedSites)
            if (!string.IsNullOrEmpty(site) && GetSiteItem(site) == null) data.Sites.Add(new PlayerSiteItem { Site = site });
        data.OpenedSites.Clear();
    }

    static void Shorten<T>(List<T> list, int count)
    {
        if (list.Count > count) list.RemoveRange(count, list.Count - count);
    }

    static void Resize<T>(List<T> list, int count) where T : class?
    {
        Shorten(list, count);
        while (list.Count < count) list.Add(null!);
    }
}
