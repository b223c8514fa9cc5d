/*
 * Describes a kind of pet as a data record and answers questions that depend on the kind alone.
 * Instance methods read the record's own fields, while the static tests take a key and look the
 * record up in DataStorage, so a key without a record gives false instead of an exception.
 * PlayerPetItem refers to such a record and adds the player's level.
 */
namespace Tavrik.Model;

/// <summary>A kind of pet: how it is unlocked, its food, and its skills and abilities on either side of the board.</summary>
[Record]
public partial class PetInfo
{
    public bool Enabled;
    public bool Abandoned;
    public CardUnlockMode UnlockMode;
    public int UnlockCharacterLevel;
    public int UnlockRankLevel;
    public RareValue Rare;
    public CardSeries Series;
    public PetFoodType FavorateFood;
    [Key<ValueLevelUpInfo>] public string ScoreRate;
    [Key<StickInfo>] public string PetAsStick;
    public PetFeatureItem Features;
    public SkillUpgradeInfo Upgrades;
    public AttackSkillTypes AttackSkill;
    public SkillIcons AttackSkillIcon;
    public PieceFindOptions AttackFindOption;
    public SkillOpenAreaMode AttackOpenAreaMode;
    public AttackAbilities AttackBuff;
    public SkillUpgradeInfo AttackUpgrades;
    public List<AttackAbilityInfo> AttackAbilities = [];
    [Key<EffectActorInfo>] public string AttackEffectActor;
    public DefendSkillTypes DefendSkill;
    public SkillIcons DefendSkillIcon;
    public PieceFindOptions DefendFindOption;
    public SkillOpenAreaMode DefendCloseAreaMode;
    public DefendAbilities DefendBuff;
    public SkillUpgradeInfo DefendUpgrades;
    public List<DefendAbilityInfo> DefendAbilities = [];
    [Key<EffectActorInfo>] public string DefendEffectActor;
    public int Version;
    public bool SocialAdditionCardEnabled;

    public bool GetIsEnabled() => Enabled && !Abandoned;

    /// <summary>
    /// Any is a wildcard on the pet's side only: a pet that likes Any accepts Sushi, but a pet that
    /// likes Sushi doesn't match when Any is passed.
    /// </summary>
    public bool MatchFood(PetFoodType foodType) => FavorateFood == PetFoodType.Any || FavorateFood == foodType;

    public CardLevelUpInfo? GetCardLevelUpInfo() => QuorlGameConfig.Default?.GetCardLevelUpInfo(Rare);

    /// <summary>
    /// The entry at index Level prices the next level, so the count is the highest level: with 10
    /// entries, level 9 still finds index 9 and level 10 finds none.
    /// </summary>
    public int GetLevelMax() => GetCardLevelUpInfo()?.LevelUps.Count ?? 0;

    public static bool GetPetKeyIsEnabled(string? pet) => DataStorage.GetObject<PetInfo>(pet)?.GetIsEnabled() == true;

    public static bool GetPetKeyIsStick(string? pet) => !string.IsNullOrEmpty(DataStorage.GetObject<PetInfo>(pet)?.PetAsStick);

    /// <summary>Whether a computer opponent can use the pet. Rarer pets require a higher character level.</summary>
    public static bool CanNpcUse(string? pet, int npcCharLevel)
    {
        if (DataStorage.GetObject<PetInfo>(pet) is not { } info || npcCharLevel < info.UnlockCharacterLevel) return false;
        if (info.Rare == RareValue.Normal) return true;
        var common = info.UnlockMode == CardUnlockMode.UnlockInCommonChest;
        // Depends on the numbers behind RareValue. If a rarity had the number 3, the opponent
        // would need level 7 for a pet from common chests and level 5 for others, or
        // UnlockCharacterLevel if that is higher.
        return npcCharLevel >= (int)info.Rare + (common ? 4 : 2);
    }

    /// <summary>Returns the name that belongs to a key. The pet itself needn't exist.</summary>
    public static string GetPetName(string? key) => ClientTextInfo.GetNameOf<PetInfo>(key);

    public static string GetPetName(PetInfo? info) => ClientTextInfo.GetName(info == null ? "???" : DataStorage.GetKey(info));

    /// <summary>Throws an exception unless the pet is enabled.</summary>
    public void AssertIsValid()
    {
        var id = DataStorage.GetDataId(this) ?? throw new InvalidOperationException("PetInfo key is not defined");
        AssertIsEnabled(id);
    }

    /// <summary>
    /// The key serves only for the message. A pet that is abandoned and also not enabled is
    /// reported as abandoned.
    /// </summary>
    internal void AssertIsEnabled(string key)
    {
        if (Abandoned) throw new InvalidOperationException("Pet is abandoned : " + key);
        if (!Enabled) throw new InvalidOperationException("Pet is not enabled : " + key);
    }
}

/// <summary>The food that a pet likes.</summary>
[Record]
public enum PetFoodType
{
    EnergyBall, MeetBall, Sushi, Sausage, Vegetable, Crab, Gel, Any,
}
