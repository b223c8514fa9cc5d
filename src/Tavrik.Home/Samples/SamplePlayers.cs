/*
 * Makes up the data of a player by name and puts it into the client's cache. Load starts from a
 * clone of the stored initial data for "new", and Fill adds to the same object for "rich", while
 * "empty" gets little more than a level. A single time is taken at the start and passed on, so the
 * server time, timers, mails and battles agree with each other. Battles and cleared levels are
 * added only after SetData, and only for "rich".
 */
using Tavrik.SubSystems;

namespace Tavrik.Samples;

/// <summary>Players with very different data, to show whether the screens can cope with it.</summary>
public static class SamplePlayers
{
    /// <summary>A player who has just started, a player who has everything, and a player without any data.</summary>
    public static readonly IReadOnlyList<string> Names = ["new", "rich", "empty"];

    /// <summary>Gives the data of a sample player to the client, as a login would.</summary>
    public static void Load(string name)
    {
        // Comes before Begin and Fill, which look up keys and objects in the storage.
        VuzMapper.Global.Get<DataSubSystem>()?.IndexData();
        var now = LocalTime.UtcNow;
        DataCache.ServerTime = new(now);
        var data = name switch
        {
            "new" => Begin(now),
            "rich" => Fill(Begin(now), now),
            "empty" => new() { CharacterLevel = 1, PlayerName = "" },
            _ => throw new ArgumentException($"There is no sample player \"{name}\", only: {string.Join(", ", Names)}"),
        };
        DataCache.SetData(data);
        if (name == "rich") SampleBattles.AddTo(DataCache, now);
        DataCache.RebuildLevelCache(name != "rich" ? [] : [.. MainLevels.Select(static level =>
            new PlayerLevelItem { Level = level, State = LevelPlayState.Cleared, Star = 3, HighScore = 123456 })]);
    }

    /// <summary>
    /// Sorted by key as text, not by level number. Fill takes the last one as the top level, so
    /// there must be at least one.
    /// </summary>
    static IEnumerable<string> MainLevels =>
        Keys<LevelBasicInfo>().Where(static key => DataStorage.GetObject<LevelBasicInfo>(key) is { LevelType: LevelTypes.Main });

    /// <summary>
    /// The ordinal order doesn't depend on the language, so the samples look the same in each one.
    /// </summary>
    static IEnumerable<string> Keys<T>() where T : class => DataStorage.GetKeys<T>().Order(StringComparer.Ordinal);

    static GameData Begin(DateTime now)
    {
        // Works on a clone, because the lines below overwrite fields that belong to the stored
        // initial data.
        var data = (GameData)ObjectType.CloneObject(DataStorage.GetObject<GameData>(PlayerConfig.Default!.GameInitData)!, null, false)!;
        (data.Id, data.PlayerName, data.PlayerNameCreated) = (1, "Mia", true);
        data.DataCreateTime = data.GoldCat = data.RingCat = data.LastVitalityRecoverTime = now;
        data.DailyResetTime = now.AddHours(9);
        data.TimerChest = new() { StartTime = now.AddMinutes(-100) };
        // One slot for each text type, with the first task of that type in key order.
        data.DailyTaskSlots = [.. Keys<DailyTaskInfo>().GroupBy(static task => DataStorage.GetObject<DailyTaskInfo>(task)!.TextType)
            .Select(static tasks => new DailyTaskSlotItem { DailyTask = tasks.First() })];
        foreach (var mail in data.Mails) mail.Time = now;
        data.NewMailFlag = true;
        return data;
    }

    /// <summary>
    /// Adds four older copies of each mail, 9, 18, 27 and 36 days old. Those with an even number
    /// are read and claimed, and the third has no gold or diamonds. The title is doubled and the
    /// content repeated up to four times, to test long texts.
    /// </summary>
    static void AddMails(GameData data, DateTime now)
    {
        // Loops over a copy of the list, because new mails are inserted into the list itself.
        foreach (var mail in data.Mails.ToArray())
            for (var days = 1; days <= 4; days++)
            {
                var old = (MailState)ObjectType.CloneObject(mail, null, false)!;
                (old.Time, old.MailChecked, old.RewardClaimed) = (now.AddDays(-9 * days), days % 2 == 0, days % 2 == 0);
                (old.Title, old.Content) = (old.Title + ", " + old.Title, string.Join(" ", Enumerable.Repeat(old.Content, days)));
                (old.RewardGolds, old.RewardDiamonds) = (days == 3 ? 0 : 9_876_543, days == 3 ? 0 : 12_345 * days);
                data.Mails.Insert(0, old);
            }
    }

    /// <summary>
    /// Changes the given data and returns the same object, so whatever isn't set here keeps its
    /// value from Begin.
    /// </summary>
    static GameData Fill(GameData data, DateTime now)
    {
        data.Id = 2;
        data.PlayerName = "Wilhelmina Wagner";
        (data.CharacterLevel, data.Experience, data.Vitality) = (30, 12345, 9999);
        data.Gold = data.Diamond = data.Ring = 9_876_543;
        data.Star = 36;
        data.BattleProtectEndTime = now.AddHours(27);
        data.BattleRank = data.RankMax = 4321;
        data.OpenedGameSystem = [.. Enum.GetValues<GameSystemEnum>()];
        // Levels run from 1 to 9 and then start again, so the tenth pet has level 1. Card counts
        // grow by 50 from zero.
        data.Pets = [.. Keys<PetInfo>().Where(PetInfo.GetPetKeyIsEnabled).Select(static (pet, i) =>
            new PlayerPetItem { Pet = pet, Level = 1 + i % 9, CardNum = 50 * i, Version = 1 })];
        data.EquipPetAttackSlots = 6;
        data.TopMainLevel = MainLevels.Last();
        data.CharacterAbility.Professions = [.. Enum.GetValues<CardProfession>()];
        data.CharacterAbility.Abilities = [.. Enum.GetValues<CharacterAbilities>()];
        data.ShopCardItems = [.. data.Pets.Take(8).Select(static (pet, i) => new ShopCardItem { Card = pet.Pet, Times = i })];
        data.ShopChests = [new() { BuyCount = 1, CoolDownEndTime = now.AddMinutes(20) }];
        var hotpots = Keys<HotpotInfo>().ToArray();
        // The remainder repeats the hotpots if there are fewer than eight, but at least one must
        // exist. Ranks go from 0 to 4200.
        data.HotpotSlots = [.. Enumerable.Range(0, 8).Select(i => new HotpotSlotItem
        {
            State = HotpotSlotStates.HasHotpot, Hotpot = hotpots[i % hotpots.Length], Duration = 28800, Rank = 600 * i,
        })];
        data.HotpotSlots[5].State = HotpotSlotStates.HotpotLost;
        // Finish times are 1 hour ago and 2, 5 and 8 hours ahead, so the first slot is already
        // done.
        data.CookingSlots = [.. Enumerable.Range(0, 4).Select(i => new CookingSlotItem
        {
            State = CookingSlotStates.HasHotPot, Hotpot = hotpots[(i + 4) % hotpots.Length], FinishTime = now.AddHours(3 * i - 1),
        })];
        (data.CookingSlots[2].ProtectionFinishTime, data.CookingSlots[2].ProtectionDuration) = (now.AddHours(6), 28800);
        data.CookingSlots[3].State = CookingSlotStates.HotpotLost;
        (data.SeasonData.Level, data.SeasonData.Experience, data.SeasonData.ClaimedLevel, data.SeasonData.ClaimedLevelEx) = (8, 77, 6, 4);
        data.InventoryItems = [.. Keys<InventoryItemInfo>().Select(static item => new PlayerInventoryItem { Item = item, Count = 123 })];
        // Replaces the start time of 100 minutes ago that Begin has set.
        data.TimerChest.StartTime = default;
        // Progress equals the position of the slot, and only the fourth slot is claimed.
        foreach (var (i, slot) in data.DailyTaskSlots.Index()) (slot.Value, slot.IsClaimed) = (i, i == 3);
        AddMails(data, now);
        return data;
    }
}
