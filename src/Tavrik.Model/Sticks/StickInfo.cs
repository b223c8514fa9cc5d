namespace Tavrik.Model;

/// <summary>A kind of stick, with its length and its abilities.</summary>
[Record]
public partial class StickInfo
{
    public int ImageIndex;
    public int StickLength;
    public StickMatchPopMode MatchPopMode;
    public bool LimitOneEnergy;
    public bool IsStartupStick;
    [Key<ValueLevelUpInfo>] public string ReduceScore;
    public List<AttackAbilityInfo> AttackAbilities = [];
    public List<DefendAbilityInfo> DefendAbilities = [];

    // Without a mode, the first entry with the ability counts.
    public bool HasAttackAbility(AttackAbilities ability, bool? staticMode = null) => Find(ability, staticMode) != null;
    public bool HasDefendAbility(DefendAbilities ability, bool? staticMode = null) => Find(ability, staticMode) != null;

    public float? GetAttackAbilityValue(AttackAbilities ability, int level, RareValue rare, bool? staticMode = null) =>
        Find(ability, staticMode)?.GetValue(level, rare);

    public float? GetDefendAbilityValue(DefendAbilities ability, int level, RareValue rare, bool? staticMode = null) =>
        Find(ability, staticMode)?.GetValue(level, rare);

    AttackAbilityInfo? Find(AttackAbilities ability, bool? staticMode) =>
        AttackAbilities.Find(a => a.Ability == ability && a.StaticMode == (staticMode ?? a.StaticMode));

    DefendAbilityInfo? Find(DefendAbilities ability, bool? staticMode) =>
        DefendAbilities.Find(a => a.Ability == ability && a.StaticMode == (staticMode ?? a.StaticMode));

    /// <summary>Returns the points that the attacker loses if the given pet defends as this stick.</summary>
    public float GetScoreReduce(PlayerPetItem petItem)
    {
        // Unlike in other tables, the first value is for level 0.
        var reduce = GetReduceScoreObject()?.GetValue(petItem.Level) ?? 1;
        return (float)Math.Round((double)(reduce * petItem.GetScoreRate() * 1000));
    }
}

/// <summary>How a match on the stick pops.</summary>
[Record]
public enum StickMatchPopMode
{
    Normal, ManualPop, ManualOnePop,
}
