/*
 * Gives the attacker's totals names that the rest of the game can read. CalulateAbility fills the
 * _attack array, indexed by each ability's number, and most properties look there on each read, so
 * they follow a recalculation without an update of their own. For an absent ability Sum gives 0,
 * Has gives false and GetRate gives 1. Attack_ScoreRate and Attack_DishLength are stored instead,
 * and the latter must be set after the array is filled, because it reads a sum from it.
 */
namespace Tavrik.Game;

// The abilities of the player's pets and buffs.
partial class GamePlayAbility
{
    /// <summary>
    /// Sum cuts the finished total to an int towards zero, so a total of 1.8 counts as 1.
    /// </summary>
    public int Attack_AdditionalPopPower => Sum(AttackAbilities.AdditionalPopPower);
    public int Attack_AdditionalDishPower => Sum(AttackAbilities.AdditionalDishPower);
    public int Attack_AdditionalDishPowerByHp => Sum(AttackAbilities.AdditionalDishPowerByHp);
    public int Attack_AdditionalRainbowBonus => Sum(AttackAbilities.AdditionalRainbowBonus);
    public int Attack_AdditionalStickTouchPower => Sum(AttackAbilities.AdditionalStickTouchPower);
    public int Attack_AdditionalStickSiblingPopPower => Sum(AttackAbilities.AdditionalStickSiblingPopPower);
    /// <summary>
    /// Comes from the pets alone, because CalulateAbility doesn't pass the buffs to GetScoreRate.
    /// It keeps its value until the next recalculation.
    /// </summary>
    public float Attack_ScoreRate { get; private set; }
    /// <summary>
    /// The set-up's AttackerDishLength plus the total of AddDishLength: a length of 5 and a total
    /// of -1 give 4.
    /// </summary>
    public int Attack_DishLength { get; private set; }
    /// <summary>
    /// GetRate adds 1, so the ability holds only the extra share: a total of 0.5 gives the factor
    /// 1.5.
    /// </summary>
    public float Attack_ScoreMultiplier => GetRate(AttackAbilities.ScoreMultiplier);
    /// <summary>
    /// Has asks whether the entry is null, not how large it is, so a present ability with a total
    /// of 0 still gives true.
    /// </summary>
    public bool Attack_MoveDish => Has(AttackAbilities.MoveDish);
    public int Attack_MoveMatchPiece => Sum(AttackAbilities.MoveMatchPiece);
    public bool Attack_BoardMatchPopStick => Has(AttackAbilities.BoardMatchPopStick);
    public int Attack_StickMatchPopBoard => Sum(AttackAbilities.StickMatchPopBoard);
    public int Attack_StickMatchPopBoardByHp => Sum(AttackAbilities.StickMatchPopBoardByHp);
    public int Attack_StickMatchBlastDish => Sum(AttackAbilities.StickMatchBlastDish);
    public bool Attack_StickOverflowCleanAll => Has(AttackAbilities.StickOverflowCleanAll);
    public bool Attack_CrossDishBonus => Has(AttackAbilities.CrossDishBonus);
    public int Attack_InitialEnergy => Sum(AttackAbilities.InitialEnergy);
    public bool Attack_DoubleBonus => Has(AttackAbilities.DoubleBonus);
    public int Attack_AddEnergy => Sum(AttackAbilities.AddEnergy);
    public int Attack_AddEnergyForHigherOne => Sum(AttackAbilities.AddEnergyForHigherOne);
    public bool Attack_AnyFavFoodForEnergy => Has(AttackAbilities.AnyFavFoodForEnergy);
    public bool Attack_FillEmptyPlace => Has(AttackAbilities.FillEmptyPlace);
    public int Attack_DishBlastThough => Sum(AttackAbilities.DishBlastThrough);
    public bool Attack_DishFoodFloating => Has(AttackAbilities.DishFoodFloating);
    public bool Attack_CreateCrossDish => Has(AttackAbilities.CreateCrossDish);
    /// <summary>
    /// Reads CreateDoubleDish, so a change to that ability shows up here and in
    /// Attack_CreateDishEachStep.
    /// </summary>
    public int Attack_CreateAdditionalDish => Sum(AttackAbilities.CreateDoubleDish);
    public bool Attack_PopNearDish => Has(AttackAbilities.PopNearDish);
    public int Attack_PopObstacleEachStep => Sum(AttackAbilities.PopObstacleEachStep);
    public int Attack_PopFoodEachStep => Sum(AttackAbilities.PopFoodEachStep);
    public int Attack_PopTargetEachStep => Sum(AttackAbilities.PopTargetEachStep);
    public int Attack_FloatFoodEachStep => Sum(AttackAbilities.FloatFoodEachStep);
    public int Attack_BlastEachStep => Sum(AttackAbilities.BlastEachStep);
    public int Attack_FillEnergyFoodEachStep => Sum(AttackAbilities.FillEnergyFoodEachStep);
    public int Attack_CreateDonutEachStep => Sum(AttackAbilities.CreateDonutEachStep);
    /// <summary>
    /// Already contains Attack_CreateAdditionalDish, so a caller that adds it again counts it
    /// twice: totals of 1 and 2 give 3 here.
    /// </summary>
    public int Attack_CreateDishEachStep => Sum(AttackAbilities.CreateDishEachStep) + Attack_CreateAdditionalDish;
    public int Attack_StickFoodAttackEachStep => Sum(AttackAbilities.StickFoodAttackEachStep);
    public int Attack_DefeatPopTarget => Sum(AttackAbilities.DefeatPopTarget);
    public bool Attack_StickTouchGarbage3x3 => Has(AttackAbilities.StickTouchGarbage3x3);
    public int Attack_StickTouchSibling => Sum(AttackAbilities.StickTouchSibling);
    public bool Attack_StickTouchGarbageLink => Has(AttackAbilities.StickTouchObstacleLink);
    public bool Attack_StickTouchByHp => Has(AttackAbilities.StickTouchByHp);
    public bool Attack_StickTouchObstacleByHp => Has(AttackAbilities.StickTouchObstacleByHp);
    /// <summary>
    /// The ability behind this has another name, StickAttackClearStick, which differs from the
    /// StickTouch abilities above.
    /// </summary>
    public bool Attack_StickTouchClearStick => Has(AttackAbilities.StickAttackClearStick);
    public bool Attack_StickClearEachStep => Has(AttackAbilities.StickClearEachStep);
    public bool Attack_StickClearWhenPopped => Has(AttackAbilities.StickClearWhenPopped);
    public bool Attack_StickPickUpAnywhere => Has(AttackAbilities.StickPickUpAnywhere);
    public bool Attack_StickAttackTwice => Has(AttackAbilities.StickAttackTwice);
    public bool Attack_StickDoubleEnergy => Has(AttackAbilities.StickDoubleEnergy);
    public bool Attack_AutoArrangeSkillFood => Has(AttackAbilities.AutoArrangeSkillFood);
    public bool Attack_SwapPieceAllArea => Has(AttackAbilities.SwapPieceAllArea);
    public bool Attack_SwapPieceFreeByHp => Has(AttackAbilities.SwapPieceFreeByHp);
    public bool Attack_SkipObstacle => Has(AttackAbilities.SkipObstacle);
}
