namespace Tavrik.Model;

/// <summary>A kind of pet: how it is unlocked, what it eats, and what it can do on either side of the board.</summary>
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
}

/// <summary>What a pet likes to eat.</summary>
[Record]
public enum PetFoodType
{
    EnergyBall, MeetBall, Sushi, Sausage, Vegetable, Crab, Gel, Any,
}
