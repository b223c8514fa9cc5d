/*
 * Provides a small, fixed set of game data as pairs of a key and a record. The arrays hold keys
 * that tests can use, and Records builds the matching records, some of them directly from the
 * arrays. Records refer to each other by key, as the game configuration does with its tables, so a
 * key that is renamed in one place must be renamed wherever it is mentioned. The same key may
 * occur more than once with records of different types.
 */
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Tests;

/// <summary>A very small game for tests, which contains examples of everything that a player's data refers to.</summary>
static class World
{
    /// <summary>
    /// The position matters: the pet at index i unlocks at character level i and gets rarity i % 4.
    /// So "elk" at index 4 unlocks at level 4 but has the same rarity as "ant". The disabled pet is
    /// chosen by its name, "dog", and not by its position.
    /// </summary>
    public static readonly string[] Pets = ["ant", "bee", "cat", "dog", "elk", "fox", "gnu", "hen"];
    /// <summary>
    /// Each of these becomes a main level, but only the first two also get a MainLevelInfo with a
    /// tutorial. The side level "cave" isn't listed here.
    /// </summary>
    public static readonly string[] Levels = ["level1", "level2", "level3", "level4"];
    /// <summary>
    /// The records for these keys are written out one by one, so a new key also needs its own entry
    /// in Records. Only "fish" has two items, with maxima 3 and 1.
    /// </summary>
    public static readonly string[] Quests = ["fish", "cook", "sail"];
    /// <summary>
    /// The quests name these sites as their owners: "harbour" has "fish" and "sail", and "market"
    /// has "cook".
    /// </summary>
    public static readonly string[] Sites = ["harbour", "market"];
    /// <summary>
    /// Each task has another type of condition and another maximum: 2 for "win", 3 for "clear" and
    /// 1 for "boil".
    /// </summary>
    public static readonly string[] DailyTasks = ["win", "clear", "boil"];

    /// <summary>Creates new records each time, because records store values that were calculated from them.</summary>
    public static (string Key, object Record)[] Records =>
    [
        ("game", new QuorlGameConfig
        {
            HotpotSlotOpenLevels = "slotLevels", HotpotSlotOpenPrices = "slotPrices",
            CookingSlotOpenLevels = "slotLevels", CookingSlotOpenPrices = "slotPrices",
            OpenEquipPetSlotLevel = "petSlotLevels", OpenEquipPetSlotPrices = "petSlotPrices", Lv0BranchStick = "branch",
            TimerChestHours = 4, EnableTutorial = true, TVItemMax = 10, TVRefreshTimeSpan = 60,
        }),
        ("slotLevels", Table(1, 1, 5, 10)), ("slotPrices", Table(0, 0, 100, 200)),
        ("petSlotLevels", Table(1, 1, 2, 3, 4, 5)), ("petSlotPrices", Table(0, 0, 0, 0, 100, 100)),
        ("player", new PlayerConfig
        {
            CharacterLevelConfigs = [.. Enumerable.Range(1, 10).Select(level => new CharacterLevelConfig
                { LevelUpExp = level * 100, VitalityMax = 100 + level, GoldStorageMax = level * 1000,
                    GoldCatPerHour = 100, RingCatPerHour = 10, GameStep = 20 })],
            CardDeckProfessions = [CardProfession.Neutral, CardProfession.Cooking, CardProfession.Warrior],
            ChallengeCatConfigs = [new() { Star = 10 }, new() { Star = 20, CharacterLevel = 2 }, new() { Star = 30, CharacterLevel = 8 }],
            MaxCardCeckCount = 5, GoldCatStorageMaxTimes = 8, RingCatStorageMaxTimes = 8,
            CurrencyBankingMax = 500, ProtectionCatCdHour = 12,
        }),
        ("battle", new BattleConfig { RankConfigs = [new(), new() { Rank = 50 }, new() { Rank = 100 }] }),
        ("match", new MatchConfig { NotifyItemMax = 3, RefreshBattleResetTimeSpan = 3600, RefreshingBattlePrices = "matchPrices" }),
        ("matchPrices", Table(10, 20, 40)),
        ("season", new SeasonConfig { SeasonId = "summer", ExpRewards = [new(), new(), new()],
            ChestInventoryItem = "shell", ChestItemCount = 5 }),
        ("islands", new ResourceIslandConfig { MaxCount = 4 }),
        ("adventures", new SoloAdventureConfig { MaxCount = 3 }),
        ("shop", new ShopConfig { ShopChests = [new(), new()] }),
        ("ads", new AdsConfig { MaxAdsViewTimesDaily = 5 }),
        ("warrior", new ProfessionInfo { Profession = CardProfession.Warrior,
            Abilities = [new() { Ability = CharacterAbilities.DishLength }] }),
        .. Pets.Select((pet, i) =>
            (pet, (object)new PetInfo { Enabled = pet != "dog", Version = 3, UnlockCharacterLevel = i, Rare = (RareValue)(i % 4) })),
        .. Levels.Select(level => (level, (object)new LevelBasicInfo { LevelType = LevelTypes.Main })),
        .. Levels.Take(2).Select(level => (level, (object)new MainLevelInfo { Tutorial = "first steps" })),
        ("cave", new LevelBasicInfo { LevelType = LevelTypes.Side }),
        .. Sites.Select(site => (site, (object)new SiteInfo())),
        ("fish", new QuestInfo { Type = QuestTypes.MainQuest, OwnerSite = "harbour",
            Items = [new() { ValueMax = 3 }, new() { ValueMax = 1 }] }),
        ("cook", new QuestInfo { Type = QuestTypes.DailyOffer, OwnerSite = "market", Items = [new() { ValueMax = 10 }] }),
        ("sail", new QuestInfo { Type = QuestTypes.SideQuest, OwnerSite = "harbour", Items = [new() { ValueMax = 2 }] }),
        ("win", new DailyTaskInfo { Type = new DTCondition_Challenge(), MaxValue = 2 }),
        ("clear", new DailyTaskInfo { Type = new DTCondition_ClearLevel(), MaxValue = 3 }),
        ("boil", new DailyTaskInfo { Type = new DTCondition_OpenHotpot(), MaxValue = 1 }),
    ];

    /// <summary>
    /// The order of the values is kept. The level and price tables for the same slots are equally
    /// long, four entries for hotpots and cooking and six for pets, so change them together.
    /// </summary>
    static ValueLevelUpInfo Table(params float[] values) => new() { LevelUps = [.. values] };
}
