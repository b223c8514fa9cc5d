using Halvex.Vuz;

namespace Tavrik.Model;

// Loads the player's whole record at a login. Client and server have to repair it in the same way, or the indexes in
// requests would mean different things.
partial class GameDataCache
{
    /// <summary>Raised before the record is replaced.</summary>
    public readonly VuzEventHandle<GameData> DataReplacing = new();

    /// <summary>Replaces the player's record: adds missing parts, repairs it and publishes it.</summary>
    public void SetData(GameData data)
    {
        ArgumentNullException.ThrowIfNull(data);
        CheckSettings();
        if (Data != null) DataReplacing.InvokeGuarded(Data);
        Data = data;
        _isLoading = true;
        try
        {
            RebuildGameDataCache(data);
        }
        finally
        {
            _isLoading = false;
        }
        InitializeVuz();
        OnDataSet();
    }

    /// <summary>Called when a record was set and published.</summary>
    protected virtual void OnDataSet() { }

    // Without these settings, the repairs would fail halfway, when the old record has already been replaced.
    static void CheckSettings()
    {
        var config = QuorlGameConfig.Default;
        (string Name, object? Value)[] needed =
        [
            (nameof(QuorlGameConfig), config), (nameof(PlayerConfig), PlayerConfig.Default), (nameof(SeasonConfig), SeasonConfig.Default),
            (nameof(ResourceIslandConfig), ResourceIslandConfig.Default), (nameof(SoloAdventureConfig), SoloAdventureConfig.Default),
            (nameof(config.HotpotSlotOpenLevels), config?.GetHotpotSlotOpenLevelsObject()),
            (nameof(config.CookingSlotOpenLevels), config?.GetCookingSlotOpenLevelsObject()),
        ];
        var missing = needed.Where(setting => setting.Value == null).Select(setting => setting.Name).ToList();
        if (missing.Count > 0) throw new InvalidOperationException($"The game's settings lack {string.Join(", ", missing)}.");
    }

    void RebuildGameDataCache(GameData data)
    {
        CompleteRecord(data);
        FixCards();
        IndexPets(data);
        LoadQuests(data);
        FixHotpot();
        FixCardDecks();
        AutoOpenPetSlots();
        AutoEquipPets();
        FixDailyTask();
        FixProfession();
        FixResourceIsland();
        FixSoloAdventure();
        FixSites();
    }

    // Creates missing records, so that code that reads the data later always finds them.
    void CompleteRecord(GameData data)
    {
        data.CharacterAbility ??= new() { BaseStick = QuorlGameConfig.Default!.Lv0BranchStick };
        data.ProtectionCat ??= new() { ProtectionLevel = 1, CoolDownFinishTime = Now };
        data.TimerChest ??= new();
        data.ChallengeChest ??= new();
        data.GoldBuyingChest ??= new();
        data.RingChest ??= new();
        data.Stats ??= new();
        data.ShipPosition ??= new();
        data.Guild ??= new();
        data.CharacterLevel = Math.Min(data.CharacterLevel, PlayerConfig.Default!.CharacterLevelMax);
        data.EquipPetAttackSlots = Math.Max(data.EquipPetAttackSlots, 0);
        for (var i = 0; i < GetShopConfig()?.ShopChests.Count; i++) GetOrCreateShopItem(i);

        var season = SeasonConfig.Default!.SeasonId;
        if (data.SeasonData == null || data.SeasonData.SeasonId != season) data.SeasonData = new() { SeasonId = season };
        data.SeasonData.Level = Math.Max(data.SeasonData.Level, 0);
    }

    void IndexPets(GameData data)
    {
        _pets.Clear();
        foreach (var pet in data.Pets)
        {
            if (string.IsNullOrEmpty(pet?.Pet)) continue;
            _pets[pet.Pet] = pet;
            pet.Version = pet.GetPetObject()?.Version ?? 0;
        }
    }

    // Quests that the game no longer contains are removed from the player, too.
    void LoadQuests(GameData data)
    {
        data.Quests.RemoveAll(quest => quest?.GetQuestObject() == null);
        foreach (var quest in data.Quests.ToArray()) OnQuestAdded(quest, true);
    }
}
