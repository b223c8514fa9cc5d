/*
 * Gives the defender's totals names that the rest of the game can read. The values come from the
 * _defence array, which CalulateAbility fills from the defender's pets and buffs, separately from
 * the attacker's. Nothing is stored here, so each read reflects the last recalculation. Numbers
 * without an ability are 0 and flags are false, except where a property adds a base value of its
 * own.
 */
namespace Tavrik.Game;

// The abilities of the defender's pets and buffs.
partial class GamePlayAbility
{
    /// <summary>
    /// The base length comes from the default game configuration, while the attacker's comes from
    /// the game's set-up. It is added on each read, so it needs no recalculation.
    /// </summary>
    public int Defend_DishLength => GameConfigInfo.Default.DefendInitialDishLength + Sum(DefendAbilities.AddDishLength);
    /// <summary>
    /// The 1 is the power without any ability, so a total of 2 gives 3.
    /// </summary>
    public int Defend_DishPower => Sum(DefendAbilities.AddDishPower) + 1;
    /// <summary>
    /// ScoreMultiplier divides by this, so a higher value lowers the attacker's points: totals of
    /// 0.5 for the attacker and 0.25 for the defender give 1.5 / 1.25 = 1.2. A result of 0 or less
    /// is replaced by 1 there, which avoids a division by zero.
    /// </summary>
    public float Defend_ScoreMultiplier => GetRate(DefendAbilities.ScoreMultiplier);
    public int Defend_NoComboPopAddStone => Sum(DefendAbilities.NoComboPopAddStone);
    public bool Defend_StickOverflowGarbage => Has(DefendAbilities.StickOverflowGarbage);
    public bool Defend_CannotPop2StackIce => Has(DefendAbilities.CannotPop2StackIce);
    public int Defend_MakeLockIfNoMatch => Sum(DefendAbilities.MakeLockIfNoMatch);
    public int Defend_InitialEnergy => Sum(DefendAbilities.InitialEnergy);
    public int Defend_AddEnergy => Sum(DefendAbilities.AddEnergy);
    public int Defend_AddEnergyForHigherOne => Sum(DefendAbilities.AddEnergyForHigherOne);
    public bool Defend_AnyFavFoodForEnergy => Has(DefendAbilities.AnyFavFoodForEnergy);
    public int Defend_AddGarbageEachStep => Sum(DefendAbilities.AddGarbageEachStep);
    public int Defend_AddLockEachStep => Sum(DefendAbilities.AddLockEachStep);
    public int Defend_AddBubbleEachStep => Sum(DefendAbilities.AddBubbleEachStep);
    public int Defend_AddStoneEachStep => Sum(DefendAbilities.AddStoneEachStep);
    public int Defend_AddStoneHotEachStep => Sum(DefendAbilities.AddStoneHotEachStep);
    public int Defend_CreateMushroomEachStep => Sum(DefendAbilities.CreateMushroomEachStep);
    public int Defend_AddEggClosedEachStep => Sum(DefendAbilities.AddEggClosedEachStep);
    public int Defend_PickupSameFoodEachStep => Sum(DefendAbilities.PickUpSameFoodEachStep);
    public int Defend_PickupDishEachStep => Sum(DefendAbilities.PickUpDishEachStep);
    public int Defend_BlastEachStep => Sum(DefendAbilities.BlastEachStep);
    public bool Defend_CreateCrossDish => Has(DefendAbilities.CreateCrossDish);
    public int Defend_CreateDishEachStep => Sum(DefendAbilities.CreateDishEachStep);
    public int Defend_DishFoodToStoneEachStep => Sum(DefendAbilities.DishFoodToStoneEachStep);
    public int Defend_DishFoodToStoneHotEachStep => Sum(DefendAbilities.DishFoodToStoneHotEachStep);
    public int Defend_DishFoodToEggClosedEachStep => Sum(DefendAbilities.DishFoodToEggClosedEachStep);
    public int Defend_DishFoodToGarbageEachStep => Sum(DefendAbilities.DishFoodToGarbageEachStep);
    public int Defend_DishFoodToBubbleEachStep => Sum(DefendAbilities.DishFoodToBubbleEachStep);
    public int Defend_LockTargetEachStep => Sum(DefendAbilities.LockTargetEachStep);
    public int Defend_FillEnergyFoodEachStep => Sum(DefendAbilities.FillEnergyFoodEachStep);
    /// <summary>
    /// Independent of Defend_DishFoodToStoneEachStep: this flag and that number come from two
    /// abilities, and having one doesn't imply the other.
    /// </summary>
    public bool Defend_DishFoodToStone => Has(DefendAbilities.DishFoodToStone);
    public bool Defend_DishBlastingToStone => Has(DefendAbilities.DishBlastingToStone);
    public bool Defend_DishBlastingToBubble => Has(DefendAbilities.DishBlastingToBubble);
    public bool Defend_CanNotPierceDish => Has(DefendAbilities.CanNotPierceDish);
    public int Defend_StickOverflowAddEnergy => Sum(DefendAbilities.StickOverflowAddEnergy);
    public bool Defend_StickAttackTwice => Has(DefendAbilities.StickAttackTwice);
    public int Defend_AdditionalStickAttackPower => Sum(DefendAbilities.AdditionalStickAttackPower);
    public int Defend_StoveMakeGarbageAddEnergy => Sum(DefendAbilities.StoveMakeGarbageAddEnergy);
    /// <summary>
    /// Not included in Defend_CreateDishEachStep, unlike the attacker's counterpart, so code that
    /// needs both must read both.
    /// </summary>
    public int Defend_CreateAdditionalDish => Sum(DefendAbilities.CreateDoubleDishAndBomb);
    public int Defend_DefeatLockTarget => Sum(DefendAbilities.DefeatLockTarget);
    public int Defend_UpgradeObstacleOrBoss => Sum(DefendAbilities.UpgrageObstacleOrBoss);
    public int Defend_CreateIceEachStep => Sum(DefendAbilities.CreateIceEachStep);
    public int Defend_FreezeFoodEachStep => Sum(DefendAbilities.FreezeFoodEachStep);
}
