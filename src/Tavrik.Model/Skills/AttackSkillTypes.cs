/*
 * Names the skills for the attacking side, numbered from 0 by their place in the list.
 * DefendSkillTypes repeats some of the names with other numbers, so convert between the two by
 * name, not by a cast. Blast is 5 here and 1 there, and a 5 read as a DefendSkillTypes is Shuffle.
 */
namespace Tavrik.Model;

/// <summary>The skills that a pet casts for the attacking side.</summary>
[Record]
public enum AttackSkillTypes
{
    /// <summary>
    /// None is 0 and thus the value of an unset field.
    /// </summary>
    None, CreateBuff, CreateWeapon, PickupFoodForEnergy, UseLastSkill, Blast, BlastCurrent, Attack, AttackAll,
    BlastAll, BlastPenetrate, BlastFullPenetrate, BlastFullPenetrateCurrent, DishToTop, DishBesideTarget,
    FillEmptyPlace, FoodFloating, SameFoodFloating, FoodFloatingUpper, ClearStick, CreateDishLine, CreateDishCross,
    CreateDishDonutLine, CreateDishDonutCross, CreateRainbow, CreateBomb, CreateAirDropBomb, CreateDonut,
    CreateDonutOnDish, CreateBombRobot, Pop3x3, Pop3x3Upper, PopButtomRow, PopFood, PopFoodBesideTarget, PopFoodLine3,
    PopFoodLine3Hori, PopFoodLine3Vert, PopFoodLine3VertButtom, PopFoodCross5, PopFoodOnDefendArea,
    PopFoodOnDefendAreaUp, PopFoodExpandArea, PopFoodExpandAreaCross, PopFoodExpandArea3x3, PopSide,
    PopStickFirstAndBoard, PopStickFirstAndBoardWithBlast, PopTarget, PopTargetButtomUp, PopTargetOnDefendArea,
    PopThick, PopThickWithBlast, PopTopRow, PopObstacle, PopGarbageAndDownTarget, ReplaceSameFood, Shuffle,
    StickFoodBack, StickFoodAttack, StickFoodAttackTarget, UpgradeLineDish, AbsorbSameFoodToStick,
    AbsorbAllFoodToEnergy, Heal, HealWithHolyShield,
}
