/*
 * Pairs a condition with its reward. A missing condition and LvCondition_Empty both count as none,
 * and IsMet then returns true without reading the player's data.
 */
namespace Tavrik.Model;

/// <summary>A condition with the reward for meeting it.</summary>
[Record("0685cce1-73fa-432f-aab0-d7c2e6f97891")]
public partial class LevelConditionInfo
{
    public LevelCondition Condition;
    public CurrencyTypes RewardType;
    public int RewardValue;
    public ChestQuality ChestType;

    public bool HasCondition => Condition is not (null or LvCondition_Empty);

    public bool IsMet(GameDataCache player) => !HasCondition || Condition.TestCondition(player);
}
