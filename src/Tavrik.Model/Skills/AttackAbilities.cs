/*
 * Names the abilities that AttackAbilityInfo entries carry and that StickInfo looks up by
 * equality, on behalf of PlayerStickItem. The enum holds no values itself: the number that an
 * ability yields comes from the level table of the matching entry. The members have no explicit
 * numbers, so each one's number is its place in the list. Inserting, removing or moving a name
 * renumbers those after it.
 */
namespace Tavrik.Model;

/// <summary>The passive abilities of pets and sticks for the attacking side.</summary>
[Record]
public enum AttackAbilities
{
    /// <summary>
    /// None is 0, so an entry whose Ability was never set holds None.
    /// </summary>
    None, AddEnergy, InitialEnergy, AddDishLength, Taunt, AddStickLength, AddSteps, AddGoldRate,
    AddEnergyForHigherOne, AnyFavFoodForEnergy, MoveDish, MoveMatchPiece, BoardMatchPopStick, StickMatchPopBoard,
    StickMatchPopBoardByHp, StickMatchBlastDish, StickOverflowCleanAll, StickOverflowProtect, StickAttackTwice,
    StickAttackClearStick, StickDoubleEnergy, DoubleBonus, FillEmptyPlace, DishBlastThrough, DishFoodFloating,
    CreateDoubleDish, CreateCrossDish, CreateDonutEachStep, PopNearDish, DefeatPopTarget, DefeatedDishLength,
    DefeatedFoodCount, DefeatedAddEnergy, DamagedAddEnergy, ScoreMultiplier, StickPopByHp, StickPopBlast,
    StickTouchGarbage3x3, StickTouchSibling, StickTouchObstacleLink, StickTouchByHp, StickTouchObstacleByHp,
    StickCanAttackLayerDown, ShieldAttackRate, AdditionalPetAttackRate, AdditionalRainbowBonus,
    AdditionalStickTouchPower, AdditionalDishPower, AdditionalDishPowerByHp, AdditionalPopPower,
    /// <summary>
    /// __EachStep takes a number like its neighbours, and so does __NoUse further down. Deleting
    /// either shifts the members after it.
    /// </summary>
    AdditionalStickSiblingPopPower, __EachStep, FillEnergyFoodEachStep, BlastEachStep, AttackEachStep,
    StickFoodAttackEachStep, PopObstacleEachStep, PopFoodEachStep, PopTargetEachStep, FloatFoodEachStep,
    CreateDishEachStep, StickClearEachStep, StickClearWhenPopped, StickPickUpAnywhere, AutoArrangeSkillFood,
    SkipObstacle, SwapPieceAllArea, SwapPieceFreeByHp, SkillCastCreateShield, SkillCastAttack, SkillCastFillCard1,
    SkillCastFillCardAll, SkillCastFillCardAllByCost, SkillCastFillCard1BySeries, SkillCastFillEnergyBall,
    SkillCastAddAttackAll, SkillCastClearStick, UseEnergyBallToBlast, CounterAttack, NoOpponentAttackTarget,
    HolyShield, __NoUse, CrossDishBonus,
}
