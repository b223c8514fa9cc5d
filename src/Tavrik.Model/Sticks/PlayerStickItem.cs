/*
 * Answers questions about a player's stick by resolving its key to a StickInfo and adding the
 * player's own level.
 */
namespace Tavrik.Model;

/// <summary>A stick that a player owns.</summary>
[Record]
public partial class PlayerStickItem
{
    [Key<StickInfo>] public string Stick;
    public int Level;
    public int CardNum;

    /// <summary>
    /// The buffMode must equal the entry's StaticMode. The result is null without a stick, a
    /// matching entry or a level table.
    /// </summary>
    public float? GetStickAttackAbility(AttackAbilities ability, RareValue rare, bool buffMode) =>
        GetStickObject()?.GetAttackAbilityValue(ability, Level, rare, buffMode);

    public float? GetStickDefendAbility(DefendAbilities ability, RareValue rare, bool buffMode) =>
        GetStickObject()?.GetDefendAbilityValue(ability, Level, rare, buffMode);

    /// <summary>
    /// Comparing with true makes a stick that can't be resolved count as lacking the ability.
    /// </summary>
    public bool HasStickAttackAbility(AttackAbilities ability, bool buffMode) =>
        GetStickObject()?.HasAttackAbility(ability, buffMode) == true;
    public bool HasStickDefendAbility(DefendAbilities ability, bool buffMode) =>
        GetStickObject()?.HasDefendAbility(ability, buffMode) == true;
}
