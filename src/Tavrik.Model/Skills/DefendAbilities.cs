/*
 * Names the abilities that DefendAbilityInfo entries carry and that StickInfo matches by equality.
 * It is a separate list from AttackAbilities, and the same name can have another number there. The
 * numbers follow the order of the names, so a change in the middle renumbers the rest.
 */
namespace Tavrik.Model;

/// <summary>The passive abilities of pets and sticks for the defending side.</summary>
[Record]
public enum DefendAbilities
{
    /// <summary>
    /// The first five names, None to Taunt, have the same numbers 0 to 4 as in AttackAbilities.
    /// After that the lists diverge: 5 is AdditionalHp here and AddStickLength there, and
    /// AddEnergyForHigherOne is 10 here and 8 there.
    /// </summary>
    None, AddEnergy, InitialEnergy, AddDishLength, Taunt, AdditionalHp, ReduceStep, NoComboPopAddStone,
    MakeLockIfNoMatch, AddDishPower, AddEnergyForHigherOne, AnyFavFoodForEnergy, CannotPop2StackIce,
    CreateDoubleDishAndBomb, DefeatLockTarget, DefeatedLockTarget, DefeatedMakeGarbage, DefeatedMakeGarbageBottom,
    DefeatedAddEnergy, DefeatedMakeGarbageBomb, DefeatedMakeBubble, DamagedLockTarget, DamagedMakeGarbage,
    DamagedAddEnergy, StickOverflowAddEnergy, StickOverflowGarbage, StoveMakeGarbageAddEnergy,
    CreateAdditionDishOrBomb, CreateCrossDish, ProtectGold, DishFoodToStone, ScoreMultiplier, StickTouchPower,
    StickAttackSibling, ShieldAttackRate, __EachStep, BlastEachStep, FillEnergyFoodEachStep, AddGarbageEachStep,
    AddLockEachStep, AddStoneEachStep, AddStoneHotEachStep, AddBubbleEachStep, AddEggClosedEachStep,
    FreezeFoodEachStep, PickUpSameFoodEachStep, PickUpDishEachStep, CreateDishEachStep, LockTargetEachStep,
    CreateIceEachStep, CreateMushroomEachStep, DishFoodToStoneEachStep, DishFoodToStoneHotEachStep,
    DishFoodToEggClosedEachStep, DishFoodToBubbleEachStep, DishFoodToGarbageEachStep, SkillCastCreateShield,
    SkillCastAttack, SkillCastFillCard1, SkillCastFillCard1BySeries, SkillCastFillCardAll, SkillCastFillCardAllByCost,
    SkillCastFillEnergyBall, SkillCastAddAttackAll, StickAttackTwice, AdditionalStickAttackPower, CounterAttack,
    UpgrageObstacleOrBoss, HolyShield, __NoUse, CanNotPierceDish, DishBlastingToStone, DishBlastingToBubble,
    AvoidDirectAttack,
}
