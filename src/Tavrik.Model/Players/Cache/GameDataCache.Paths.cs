/*
 * Mirrors the player's record into ModelTree, where listeners can observe it by path.
 * InitializeVuz makes the full pass: SetData runs it once a new record has been repaired, and
 * SetVuz runs it when the tree is swapped. It registers the computed values, then sets the record
 * as a whole, its fields, and the lists that MappedItems publishes by key. Later changes go out
 * piece by piece through Publish, PublishItem, PublishLevel or MappedItems.Set, so the record has
 * to be changed before one of these is called.
 */
using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;

namespace Tavrik.Model;

// Publishes the data in the reactive tree: each field, values that follow from fields, and the items of some lists by their keys.
partial class GameDataCache
{
    public static readonly VuzPath Vuz_ServerTimePath = "ServerTime";
    /// <summary>
    /// Root of the record in the tree. Adding a property name gives the path of that field, which
    /// is how Compute and Publish build their paths.
    /// </summary>
    public static readonly VuzPath Vuz_GameData = "GameData";
    public static readonly VuzPath Vuz_Mapped_Levels = "GameDataMapped.Levels";
    public static readonly VuzPath Vuz_Mapped_StoryRewards = "GameDataMapped.StoryRewards";
    public static readonly VuzPath Vuz_Mapped_Pets = "GameDataMapped.Pets";
    public static readonly VuzPath Vuz_Mapped_CustomDatas = "GameDataMapped.CustomDatas";
    public static readonly VuzPath Vuz_Mapped_GlobalTriggers = "GameDataMapped.GlobalTriggers";
    public static readonly VuzPath Vuz_Mapped_OpenSystems = "GameDataMapped.OpenSystems";
    public static readonly VuzPath Vuz_Computed_NextLevelExperience = "GameDataComputed.NextLevelExperience";
    public static readonly VuzPath Vuz_Computed_MaxVitality = "GameDataComputed.MaxVitality";
    public static readonly VuzPath Vuz_Computed_MaxGold = "GameDataComputed.MaxGold";
    public static readonly VuzPath Vuz_Computed_MaxRing = "GameDataComputed.MaxRing";
    public static readonly VuzPath Vuz_Computed_MaxGoldCat = "GameDataComputed.MaxGoldCat";
    public static readonly VuzPath Vuz_Computed_MaxRingCat = "GameDataComputed.MaxRingCat";
    public static readonly VuzPath Vuz_Computed_IsChallengeCatMaxReached = "GameDataComputed.IsChallengeCatMaxReached";
    public static readonly VuzPath Vuz_Computed_HasTutorialLevel = "GameDataComputed.HasTutorialLevel";
    public static readonly VuzPath Vuz_Computed_ExperienceValueRate = "GameDataComputed.ExperienceValueRate";
    public static readonly VuzPath Vuz_Computed_GoldValueRate = "GameDataComputed.GoldValueRate";
    public static readonly VuzPath Vuz_Computed_RingValueRate = "GameDataComputed.RingValueRate";

    readonly MappedItems _mappedLevels = new(Vuz_Mapped_Levels, null);
    readonly MappedItems _mappedStoryRewards = new(Vuz_Mapped_StoryRewards, null);
    readonly MappedItems _mappedPets = new(Vuz_Mapped_Pets, null);
    readonly MappedItems _mappedCustomDatas = new(Vuz_Mapped_CustomDatas, null);
    /// <summary>
    /// The list names the disabled triggers, so a listed key is published as false, and a key that
    /// has left the list goes back to true. Open systems work the other way round: listed keys are
    /// true, and keys that have left are false. A key that was never listed isn't published at all.
    /// </summary>
    readonly MappedItems _mappedTriggers = new(Vuz_Mapped_GlobalTriggers, true);
    readonly MappedItems _mappedSystems = new(Vuz_Mapped_OpenSystems, false);

    /// <summary>
    /// The tree in which the data is published. It is a separate one until the application sets the tree that everything shares.
    /// </summary>
    public VuzTree ModelTree { get; private set; } = new();

    /// <summary>Publishes the data in another tree from now on.</summary>
    public void SetVuz(VuzTree vuzTree)
    {
        ArgumentNullException.ThrowIfNull(vuzTree);
        ModelTree = vuzTree;
        InitializeVuz();
    }

    void InitializeVuz()
    {
        // A tree that is set before the login stays empty here. It is filled when SetData calls
        // this method with a record.
        if (Data is not { } data) return;
        ComputeValues();
        ModelTree.SetComputedData(Vuz_ServerTimePath, () => Now);

        Guard.Run(() => ModelTree.SetData(Vuz_GameData, data));
        foreach (var field in ObjectType.GetPropertyNames(data)) Publish(field);
        PublishLevels();
        _mappedStoryRewards.Replace(ModelTree, data.StoryRewards, item => item?.Reward, item => item);
        _mappedPets.Replace(ModelTree, data.Pets, pet => pet?.Pet, pet => pet);
        // The value needs no null check, because Replace drops items with a null or empty key
        // before it asks for their value.
        _mappedCustomDatas.Replace(ModelTree, data.CustomDatas, item => item?.Key, item => item.Value);
        _mappedTriggers.Replace(ModelTree, data.DisabledClientGlobalTriggers, key => key, _ => false);
        _mappedSystems.Replace(ModelTree, data.OpenedGameSystem, system => system.ToString(), _ => true);
    }

    // These values are published again whenever a field on which they depend is published.
    void ComputeValues()
    {
        Compute(Vuz_Computed_NextLevelExperience, GetNextLevelExperience, nameof(Data.CharacterLevel));
        Compute(Vuz_Computed_MaxVitality, GetMaxVitality, nameof(Data.CharacterLevel));
        Compute(Vuz_Computed_MaxGold, GetMaxGold, nameof(Data.CharacterLevel));
        Compute(Vuz_Computed_MaxRing, MaxRing, nameof(Data.CharacterLevel));
        Compute(Vuz_Computed_MaxGoldCat, GetMaxGoldCat, nameof(Data.CharacterLevel));
        Compute(Vuz_Computed_MaxRingCat, GetMaxRingCat, nameof(Data.CharacterLevel));
        Compute(Vuz_Computed_IsChallengeCatMaxReached, IsChallengeCatMaxReached, nameof(Data.CharacterLevel), nameof(Data.ChallengeChest));
        Compute(Vuz_Computed_HasTutorialLevel, HasTutorialLevel, nameof(Data.CharacterLevel));
        Compute(Vuz_Computed_ExperienceValueRate, () => Rate(Data?.Experience, GetNextLevelExperience()),
            nameof(Data.Experience), nameof(Data.CharacterLevel));
        Compute(Vuz_Computed_GoldValueRate, () => Rate(Data?.Gold, GetMaxGold()), nameof(Data.Gold), nameof(Data.CharacterLevel));
        // The maximum comes from a setting and not from the character level, so the ring count is
        // the only source.
        Compute(Vuz_Computed_RingValueRate, () => Rate(Data?.Ring, MaxRing()), nameof(Data.Ring));

        static int MaxRing() => PlayerConfig.Default?.CurrencyBankingMax ?? 0;
        // The cast forces a float division: 50 of 200 gives 0.25, where integers would give 0. A
        // null, zero or negative value gives 0 without dividing. With a maximum of 0, as for the
        // experience at the highest level, the division yields infinity instead of throwing, and
        // GetRateValueSafe receives that.
        static float Rate(int? value, int max) => value > 0 ? ((float)value / max).GetRateValueSafe() : 0;
    }

    void Compute<T>(VuzPath path, Func<T> getter, params IEnumerable<string> sources)
    {
        ModelTree.SetComputedData(path, getter);
        // The sources have to be property names of the record, because they are turned into the
        // same paths that Publish writes to.
        ModelTree.AddMappingsFrom(path, sources.Select(field => Vuz_GameData + field));
    }

    // Each field is published separately, so that a listener that fails doesn't prevent the others from being notified.
    void Publish(string field)
    {
        if (Data is { } data) Guard.Run(() => ModelTree.SetDataDeep(Vuz_GameData + field, ObjectType.GetProperty(data, field)));
    }

    /// <summary>
    /// Addresses the item by its position in the list, unlike the mapped lists, so the index has to
    /// be the item's current one.
    /// </summary>
    void PublishItem(string list, int index, object? item) => Guard.Run(() => ModelTree.SetDataDeep(Vuz_GameData + list + index, item));

    void PublishLevels()
    {
        _mappedLevels.Replace(ModelTree, _mainLevels.Values, item => item.Level, item => item);
        PublishTutorial();
    }

    void PublishLevel(PlayerLevelItem item)
    {
        _mappedLevels.Set(ModelTree, item.Level, item);
        PublishTutorial();
    }

    // HasTutorialLevel also depends on the levels. They aren't a field, so the tree can't update the value automatically.
    void PublishTutorial() => Guard.Run(() => ModelTree.UpdateData(Vuz_Computed_HasTutorialLevel));

    /// <summary>Publishes the items of a list by their keys, so that listeners can observe a single item.</summary>
    sealed class MappedItems(VuzPath path, object? absent)
    {
        /// <summary>
        /// Holds each key that was ever set, including those whose item has gone. It isn't cleared
        /// when the tree is swapped, so the next Replace also writes the absent value for old keys
        /// to the new tree.
        /// </summary>
        readonly HashSet<string> _keys = [];

        public void Set(VuzTree tree, string key, object? value)
        {
            _keys.Add(key);
            Guard.Run(() => tree.SetData(path + key, value));
        }

        public void Replace<T>(VuzTree tree, IEnumerable<T> items, Func<T, string?> keyOf, Func<T, object?> valueOf)
        {
            // Collecting the items first means that of several items with the same key only the
            // last is published, and once.
            var values = new Dictionary<string, T>();
            foreach (var item in items)
                if (!string.IsNullOrEmpty(keyOf(item))) values[keyOf(item)!] = item;
            // If a and b were published and the new items are b and c, a gets the absent value
            // here, and b and c get theirs below. The loop runs over a copy because Set writes to
            // _keys.
            foreach (var gone in _keys.Where(key => !values.ContainsKey(key)).ToArray()) Set(tree, gone, absent);
            foreach (var (key, item) in values) Set(tree, key, valueOf(item));
        }
    }
}
