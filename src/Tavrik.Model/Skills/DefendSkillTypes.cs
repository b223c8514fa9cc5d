/*
 * Names the skills for the defending side, numbered from 0 by their place in the list. The order
 * differs from that of AttackSkillTypes even for shared names: CreateBuff is 2 here and 1 there. A
 * number therefore means nothing without knowing which side it belongs to.
 */
namespace Tavrik.Model;

/// <summary>The skills that a pet casts for the defending side.</summary>
[Record]
public enum DefendSkillTypes
{
    /// <summary>
    /// A name added at the end of the list leaves the existing numbers as they are.
    /// </summary>
    None, Blast, CreateBuff, CreateWeapon, PickupFoodForEnergy, Shuffle, UseLastSkill, CreateGarbage,
    CreateGarbageBottom, CreateStone, CreateStoneHot, CreateBubble, CreateGarbageBomb, CreateTianGou, CreateDishStone,
    CreateDishGarbage, CreateDishStoneHotLine, CreateDishStoneHotCross, CreateDishBubble, CreateEggClosedOnDish,
    CreateStoneOnDish, CreateGarbageOnDish, CreateBubbleOnDish, CreateStoneHotOnDish, CreateStove, CreateIce,
    CreateBombRobot, CreateAirDropBomb, CreateVine, FreezeFood, Lock, LockVertLine3, LockVertLine3Buttom, LockCross5,
    LockOnAttackArea, LockOnBoundary, LockOnBoundaryCross, LockUpper, LockTarget, LockTargetOnAttackArea,
    LockTargetButtomUp, LockSide, LockThick, MakeFoodSmall, ForcePushFoodToStick, PickUpFood, CreateEggClosed,
    CreateEggOpened, DishToBottom, RemoveDish, RemoveLineDish, RemoveCrossDish, RemoveAllDish, RemoveAllLineDish,
    RemoveAllCrossDish, DownGradeDish, BlastAllOneLenghWithBubble, Heal, HealWithHolyShield, AbsorbAllFoodToEnergy,
}
