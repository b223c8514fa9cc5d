/*
 * Checks rules that concern the content as a whole: required tables and settings, records that no
 * player can reach, pets, effects, levels and random draws. CheckWorld runs most of these checks
 * in turn, and CheckGuildAdventures stands apart from them. The search for unreachable records and
 * pets depends on IsReferenced, which CheckKey sets while the fields are checked, so that has to
 * be finished first. Missing drawings become warnings, everything else a finding.
 */
using System.Xml.Linq;

namespace Tavrik.Data;

// Checks for required records, unreachable records and random choices.
partial class ContentCheck
{
    /// <summary>
    /// The keys of tables that have to exist in DataCollection.
    /// </summary>
    static readonly string[] _tables = ["Pet", "MainLevel", "LevelSeries", "StoryReward"];

    // Optional records.
    static readonly Type[] _optional = [typeof(SocialConfig), typeof(TouTiaoConfig), typeof(IronSourceConfig)];

    // Records that can only be reached by a key in another record.
    static readonly Type[] _foundByName =
    [
        typeof(ValueLevelUpInfo), typeof(CardLevelUpInfo), typeof(NewCardRateConfig),
        typeof(RewardPool), typeof(RewardPoolEx), typeof(RewardStrategyInfo),
        typeof(StickInfo), typeof(InventoryItemInfo), typeof(MonsterConfigInfo), typeof(NpcInfo),
        typeof(LevelSeries), typeof(ChallengeChapterInfo), typeof(GameData),
    ];

    // The difficulties among which a guild can choose.
    static readonly LevelDifficulty[] _guildDifficulties = [LevelDifficulty.Easy, LevelDifficulty.Normal, LevelDifficulty.Hard];

    // Skills that find nothing to act on without an attack area.
    static readonly Enum[] _needAttackArea =
    [
        AttackSkillTypes.PopFoodExpandArea, AttackSkillTypes.PopFoodExpandAreaCross, AttackSkillTypes.PopFoodExpandArea3x3,
        AttackSkillTypes.PopGarbageAndDownTarget, DefendSkillTypes.LockOnBoundaryCross, DefendSkillTypes.LockTargetButtomUp,
    ];

    void CheckWorld()
    {
        var tables = _content.Tables["DataCollection"]!.AsArray().Select(table => (string?)table!["Key"]).ToHashSet();
        foreach (var table in _tables.Where(table => !tables.Contains(table)))
            _findings.Add($"{table}: the game needs a table with this name");

        var there = _entries.Values.SelectMany(entry => entry.Records.Keys).ToHashSet();
        // The required settings are found by their attribute, so a new class with
        // SingletonAttribute is demanded at once unless it is listed in _optional.
        foreach (var type in typeof(GameData).Assembly.GetTypes()
            .Where(type => type.IsDefined(typeof(SingletonAttribute), false)).Except(_optional))
            if (!there.Contains(type)) _findings.Add($"{type.Name}: this setting is missing");

        // One record of a type outside _foundByName is enough to spare the entry, because such a
        // record can be reached without a key.
        foreach (var entry in _entries.Values)
            if (!entry.IsReferenced && entry.Records.Keys.All(_foundByName.Contains))
                Report(entry, "nothing refers to it, so players never see it");

        CheckPets();
        CheckEffects();
        CheckLevels();
        CheckWeights();
    }

    void CheckPets()
    {
        // One set of rules that allows attack areas is enough for the skills to pass.
        var hasAttackArea = _content.Board.Elements("Config").Elements()
            .Any(static rules => ConfigFormatter.Read<GameConfigInfo>(rules)!.OptionCanCreateAttackArea);
        foreach (var (entry, pet) in All<PetInfo>())
        {
            // The values are compared as Enum objects, which are equal only if both type and
            // number match. An attack skill is therefore not confused with a defend skill that has
            // the same number.
            if (!hasAttackArea)
                foreach (var skill in _needAttackArea.Intersect([pet.AttackSkill, pet.DefendSkill]))
                    Report(entry, $"{skill} needs an attack area, but the rule OptionCanCreateAttackArea is off");
            // The name of the drawing is what follows the first underscore: Pet_A_B needs
            // "Pets/A_B". A key without an underscore is used whole, because IndexOf returns -1.
            WarnUnlessDrawn("Pets/" + entry.Key[(entry.Key.IndexOf('_') + 1)..]);
            // A disabled pet may be unreachable. An enabled one needs either an UnlockMode or
            // another entry that names it.
            if (pet.GetIsEnabled() && pet.UnlockMode == CardUnlockMode.None && !entry.IsReferenced)
                Report(entry, "no player can get it");
        }
        // Picture 0 is the player's usual stick, which has no drawing in this folder.
        foreach (var (entry, _) in All<StickInfo>().Where(stick => stick.Record.ImageIndex > 0))
            WarnUnlessDrawn("Sticks/" + entry.Key[(entry.Key.IndexOf('_') + 1)..]);
    }

    // A key that is only the prefix of others is never played itself.
    void CheckEffects()
    {
        // GetRawConstantValue works only for constants, so a public field of another kind in
        // EffectActorKeys would make this check throw. If the keys are "A_" and "A_B", only "A_B"
        // has to be defined, as "A_" is the start of another key.
        var keys = typeof(EffectActorKeys).GetFields().Select(constant => (string)constant.GetRawConstantValue()!).ToArray();
        foreach (var key in keys.Where(key => !_entries.ContainsKey(key) && !keys.Any(other => other != key && other.StartsWith(key))))
            _findings.Add($"{key}: the board plays this effect, but it isn't defined");
    }

    void CheckLevels()
    {
        foreach (var (entry, level) in All<LevelBasicInfo>())
        {
            if (!_boardKeys[nameof(LevelInfo)].Contains(entry.Key)) Report(entry, "the board has no level of this key");
            // Equal steps are allowed, falling ones aren't: 100, 200, 200 passes, while 0, 100,
            // 200 and 200, 100, 300 are reported.
            if (level.ScoreStar1 < 1 || level.ScoreStar1 > level.ScoreStar2 || level.ScoreStar2 > level.ScoreStar3)
                Report(entry, $"its stars need {level.ScoreStar1}, {level.ScoreStar2} and {level.ScoreStar3} points");
            // What follows concerns the map, on which only main levels appear.
            if (level.LevelType != LevelTypes.Main) continue;
            WarnUnlessDrawn(CardPictures.OfLevel(entry.Key));
            if (string.IsNullOrEmpty(level.Series)) Report(entry, "a main level belongs to a series");
            if (!entry.Records.ContainsKey(typeof(LevelConditionInfo)))
                Report(entry, "without a LevelConditionInfo its island can't be pressed; the condition may be LvCondition_Empty");
        }
        // The groups keep the order of the levels, so those beyond MaxLevels at the end of a
        // series are reported. With room for 10, a series of 12 gives two findings.
        foreach (var series in All<LevelBasicInfo>().Where(static level => level.Record.LevelType == LevelTypes.Main)
            .GroupBy(static level => level.Record.Series))
            foreach (var (entry, _) in series.Skip(_content.MaxLevels))
                Report(entry, $"the map of {series.Key} has no place left for it. Add one in MapLayout.Waters.cs");
        foreach (var (_, series) in All<LevelSeries>()) WarnUnlessDrawn("Islands/" + series.Icon);

        var chapters = All<LevelChallengeInfo>().Select(level => level.Record.Chapter).ToHashSet();
        foreach (var (entry, _) in All<ChallengeChapterInfo>())
            if (!chapters.Contains(entry.Key)) Report(entry, "no level belongs to this chapter");
    }

    void CheckGuildAdventures()
    {
        // If a record of this type may be among the unreadable ones, a missing difficulty proves
        // nothing.
        if (_content.Problems.MayDefine(nameof(GuildAdventureLevelInfo))) return;
        var difficulties = All<LevelBasicInfo>().Where(static level => level.Entry.Records.ContainsKey(typeof(GuildAdventureLevelInfo)))
            .Select(static level => level.Record.Diffculty).ToHashSet();
        foreach (var difficulty in _guildDifficulties.Except(difficulties))
            _findings.Add($"GuildAdventureLevelInfo: no level is {difficulty}, so guilds can't start such an adventure");
    }

    void CheckWeights()
    {
        // A pool without rows also adds up to 0 and is reported. An empty NewCardRates in a series
        // is allowed, and only a list with rows needs a positive sum.
        foreach (var (entry, pool) in All<RewardPool>())
            if (pool.PoolItems.Sum(row => row.PoolRate) <= 0) Report(entry, "the PoolRates of its rows add up to 0");
        foreach (var (entry, series) in All<LevelSeries>())
            if (series.NewCardRates.Count > 0 && series.NewCardRates.Sum(rate => rate.Rate) <= 0)
                Report(entry, "its NewCardRates add up to 0");
        if (All<ResourceIslandRewardItem>().Sum(island => island.Record.RandomWeight) <= 0)
            _findings.Add("ResourceIslandRewardItem: the RandomWeights of all islands add up to 0");

        // If a rarity can be drawn, at least one of its hotpots must be possible, too.
        var weights = All<HotpotInfo>().ToLookup(hotpot => hotpot.Record.Rare, hotpot => hotpot.Record.RandomWeight);
        // Matches and reward pools both draw hotpots by rarity, so their rates are joined into one
        // list, each with the entry to blame.
        var rates = All<MatchConfig>().Select(match => (match.Entry, match.Record.NpcHotpotConfig))
            .Concat(All<RewardPool>().SelectMany(pool => pool.Record.PoolItems.Select(row => (pool.Entry, row.HotpotRare))));
        // The index serves as the RareValue, so the four rates have to stay in the order of that
        // enumeration: index 2 is HotpotRate_SR and looks up the weights of (RareValue)2. Without
        // a rate table the weights are null, and null > 0 is false, so nothing is reported. A
        // rarity without hotpots gives an empty group with the sum 0.
        foreach (var (entry, rate) in rates)
            foreach (var (rare, weight) in new[] { rate?.HotpotRate_N, rate?.HotpotRate_R,
                rate?.HotpotRate_SR, rate?.HotpotRate_SSR }.Index())
                if (weight > 0 && weights[(RareValue)rare].Sum() <= 0)
                    Report(entry, $"draws a {(RareValue)rare} hotpot, and the RandomWeights of those add up to 0");
    }
}
