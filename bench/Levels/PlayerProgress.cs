using Halvex;
using Tavrik;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Samples;

namespace Bench.Levels;

/// <summary>
/// The progress of a casual player at a certain time, for example when a part of the game is unlocked, or some weeks later.
/// </summary>
sealed record PlayerProgress(string Name, int Chef, int Rank, int PetLevel, params string[] Pets)
{
    static readonly string[]
        _first = ["Pet_Rabbit", "Pet_Duck", "Pet_Pig", "Pet_Otter"],
        _later = ["Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat"];

    /// <summary>The progress of players when they reach these levels. In the first series, they only have the first pets.</summary>
    static readonly (PlayerProgress Progress, string[] Levels)[] _progressAtLevels =
    [
        (new("day 2", Chef: 4, Rank: 0, PetLevel: 3, _first), ["Level_2_01", "Level_2_02", "Level_2_03", "Level_S_01"]),
        (new("day 3", Chef: 5, Rank: 0, PetLevel: 4, _first), ["Level_2_04", "Level_2_05", "Level_2_06", "Level_S_02", "Level_S_03"]),
        (new("day 4", Chef: 6, Rank: 20, PetLevel: 5, _first), ["Level_3_01", "Level_3_02", "Level_3_03"]),
        (new("day 6", Chef: 6, Rank: 60, PetLevel: 5, _later), ["Level_3_04", "Level_3_05", "Level_3_06", "Level_S_04"]),
        (new("day 6", Chef: 7, Rank: 60, PetLevel: 5, _later), ["Level_S_05"]),
        (new("day 7", Chef: 7, Rank: 90, PetLevel: 6, _later), ["Level_4_01", "Level_4_02", "Level_4_03"]),
        (new("week 2", Chef: 7, Rank: 120, PetLevel: 6, _later), ["Level_4_04", "Level_4_05", "Level_4_06"]),
        (new("week 2", Chef: 8, Rank: 150, PetLevel: 6, _later), ["Level_S_06"]),
        (new("week 2", Chef: 9, Rank: 150, PetLevel: 7, _later),
            ["Level_5_01", "Level_5_02", "Level_5_03", "Level_5_04", "Level_5_05", "Level_5_06"]),
    ];

    // The levels before the first quest, which unlocks floating dishes.
    static readonly string[] _beforeQuests = ["Level_1_01", "Level_1_02", "Level_1_03"];

    /// <summary>
    /// Returns the setup of a level, and loads the typical player for it. In the first series, this is a player with the first pets.
    /// </summary>
    public static Func<int, QuorlGameSetup> SetUp(string level)
    {
        if (_beforeQuests.Contains(level)) GameConfigInfo.Default.OptionDishFoodFloating = false;
        if (Array.Find(_progressAtLevels, entry => entry.Levels.Contains(level)).Progress is not { } progress)
            return seed => TrialGame.Create(level).CreateSetup(seed);
        progress.Load();
        return seed => new RealLevel(level, seed);
    }

    public void Load()
    {
        SamplePlayers.Load("new");
        var data = TavrikClientGlobal.DataCache.Data!;
        (data.CharacterLevel, data.BattleRank, data.EquipPetAttackSlots) = (Chef, Rank, Pets.Length);
        data.Pets = [.. Pets.Select(pet => new PlayerPetItem { Pet = pet, Level = PetLevel, Version = 1 })];
        data.CardDecks[0].Cards = [.. Pets];
        data.CharacterAbility.Abilities.Add(CharacterAbilities.DishFloating);
        // Without a server, the player would get the lessons again in each game.
        data.CustomDatas = [.. DataStorage.GetDataIds<ClientTextInfo>().Where(static key => key.StartsWith("Lesson_", StringComparison.Ordinal))
            .Select(static lesson => new KeyValueItem { Key = lesson, Value = "learnt" })];
        data.DefendTowerMin = data.DefendTowerMax = BattleConfig.Default!.GetRankConfig(Rank)!.NpcTowerMin;
        TavrikClientGlobal.DataCache.SetData(data);
    }

    sealed class RealLevel(string level, int seed) : GameSetupLevel(level, LevelHeroMode.Normal, 0)
    {
        public override int Seed => seed;
    }
}
