namespace Tavrik.Game;

using Pets = IEnumerable<PlayerPetItem>;

// The abilities of the player's pets and buffs.
partial class GamePlayAbility
{
    public int Attack_AdditionalPopPower { get; private set; }
    public int Attack_AdditionalDishPower { get; private set; }
    public int Attack_AdditionalDishPowerByHp { get; private set; }
    public int Attack_AdditionalRainbowBonus { get; private set; }
    public int Attack_AdditionalStickTouchPower { get; private set; }
    public int Attack_AdditionalStickSiblingPopPower { get; private set; }
    public float Attack_ScoreRate { get; private set; }
    public int Attack_DishLength { get; private set; }
    public float Attack_ScoreMultiplier { get; private set; }
    public bool Attack_MoveDish { get; private set; }
    public int Attack_MoveMatchPiece { get; private set; }
    public bool Attack_BoardMatchPopStick { get; private set; }
    public int Attack_StickMatchPopBoard { get; private set; }
    public int Attack_StickMatchPopBoardByHp { get; private set; }
    public int Attack_StickMatchBlastDish { get; private set; }
    public bool Attack_StickOverflowCleanAll { get; private set; }
    public bool Attack_CrossDishBonus { get; private set; }
    public int Attack_InitialEnergy { get; private set; }
    public bool Attack_DoubleBonus { get; private set; }
    public int Attack_AddEnergy { get; private set; }
    public int Attack_AddEnergyForHigherOne { get; private set; }
    public bool Attack_AnyFavFoodForEnergy { get; private set; }
    public bool Attack_FillEmptyPlace { get; private set; }
    public int Attack_DishBlastThough { get; private set; }
    public bool Attack_DishFoodFloating { get; private set; }
    public bool Attack_CreateCrossDish { get; private set; }
    public int Attack_CreateAdditionalDish { get; private set; }
    public bool Attack_PopNearDish { get; private set; }
    public int Attack_PopObstacleEachStep { get; private set; }
    public int Attack_PopFoodEachStep { get; private set; }
    public int Attack_PopTargetEachStep { get; private set; }
    public int Attack_FloatFoodEachStep { get; private set; }
    public int Attack_BlastEachStep { get; private set; }
    public int Attack_FillEnergyFoodEachStep { get; private set; }
    public int Attack_CreateDonutEachStep { get; private set; }
    public int Attack_CreateDishEachStep { get; private set; }
    public int Attack_StickFoodAttackEachStep { get; private set; }
    public int Attack_DefeatPopTarget { get; private set; }
    public bool Attack_StickTouchGarbage3x3 { get; private set; }
    public int Attack_StickTouchSibling { get; private set; }
    public bool Attack_StickTouchGarbageLink { get; private set; }
    public bool Attack_StickTouchByHp { get; private set; }
    public bool Attack_StickTouchObstacleByHp { get; private set; }
    public bool Attack_StickTouchClearStick { get; private set; }
    public bool Attack_StickClearEachStep { get; private set; }
    public bool Attack_StickClearWhenPopped { get; private set; }
    public bool Attack_StickPickUpAnywhere { get; private set; }
    public bool Attack_StickAttackTwice { get; private set; }
    public bool Attack_StickDoubleEnergy { get; private set; }
    public bool Attack_AutoArrangeSkillFood { get; private set; }
    public bool Attack_SwapPieceAllArea { get; private set; }
    public bool Attack_SwapPieceFreeByHp { get; private set; }
    public bool Attack_SkipObstacle { get; private set; }

    void CalculateAttack(Pets pets, Pets? buffs)
    {
        Attack_AdditionalPopPower = Sum(AttackAbilities.AdditionalPopPower, pets, buffs);
        Attack_AdditionalDishPower = Sum(AttackAbilities.AdditionalDishPower, pets, buffs);
        Attack_AdditionalDishPowerByHp = Sum(AttackAbilities.AdditionalDishPowerByHp, pets, buffs);
        Attack_AdditionalRainbowBonus = Sum(AttackAbilities.AdditionalRainbowBonus, pets, buffs);
        Attack_AdditionalStickTouchPower = Sum(AttackAbilities.AdditionalStickTouchPower, pets, buffs);
        Attack_AdditionalStickSiblingPopPower = Sum(AttackAbilities.AdditionalStickSiblingPopPower, pets, buffs);
        Attack_ScoreRate = GameDataCache.GetScoreRate(pets);
        Attack_DishLength = GameMode.AttackerDishLength + Sum(AttackAbilities.AddDishLength, pets, buffs);
        Attack_ScoreMultiplier = GameDataCache.GetAbilityRateValue(AttackAbilities.ScoreMultiplier, pets, buffs);
        Attack_MoveDish = GameDataCache.HasAbility(AttackAbilities.MoveDish, pets, buffs);
        Attack_MoveMatchPiece = Sum(AttackAbilities.MoveMatchPiece, pets, buffs);
        Attack_BoardMatchPopStick = GameDataCache.HasAbility(AttackAbilities.BoardMatchPopStick, pets, buffs);
        Attack_StickMatchPopBoard = Sum(AttackAbilities.StickMatchPopBoard, pets, buffs);
        Attack_StickMatchPopBoardByHp = Sum(AttackAbilities.StickMatchPopBoardByHp, pets, buffs);
        Attack_StickMatchBlastDish = Sum(AttackAbilities.StickMatchBlastDish, pets, buffs);
        Attack_StickOverflowCleanAll = GameDataCache.HasAbility(AttackAbilities.StickOverflowCleanAll, pets, buffs);
        Attack_CrossDishBonus = GameDataCache.HasAbility(AttackAbilities.CrossDishBonus, pets, buffs);
        Attack_InitialEnergy = Sum(AttackAbilities.InitialEnergy, pets, buffs);
        Attack_DoubleBonus = GameDataCache.HasAbility(AttackAbilities.DoubleBonus, pets, buffs);
        Attack_AddEnergy = Sum(AttackAbilities.AddEnergy, pets, buffs);
        Attack_AddEnergyForHigherOne = Sum(AttackAbilities.AddEnergyForHigherOne, pets, buffs);
        Attack_AnyFavFoodForEnergy = GameDataCache.HasAbility(AttackAbilities.AnyFavFoodForEnergy, pets, buffs);
        Attack_FillEmptyPlace = GameDataCache.HasAbility(AttackAbilities.FillEmptyPlace, pets, buffs);
        Attack_DishBlastThough = Sum(AttackAbilities.DishBlastThrough, pets, buffs);
        Attack_DishFoodFloating = GameDataCache.HasAbility(AttackAbilities.DishFoodFloating, pets, buffs);
        Attack_CreateCrossDish = GameDataCache.HasAbility(AttackAbilities.CreateCrossDish, pets, buffs);
        Attack_CreateAdditionalDish = Sum(AttackAbilities.CreateDoubleDish, pets, buffs);
        Attack_PopNearDish = GameDataCache.HasAbility(AttackAbilities.PopNearDish, pets, buffs);
        Attack_PopObstacleEachStep = Sum(AttackAbilities.PopObstacleEachStep, pets, buffs);
        Attack_PopFoodEachStep = Sum(AttackAbilities.PopFoodEachStep, pets, buffs);
        Attack_PopTargetEachStep = Sum(AttackAbilities.PopTargetEachStep, pets, buffs);
        Attack_FloatFoodEachStep = Sum(AttackAbilities.FloatFoodEachStep, pets, buffs);
        Attack_BlastEachStep = Sum(AttackAbilities.BlastEachStep, pets, buffs);
        Attack_FillEnergyFoodEachStep = Sum(AttackAbilities.FillEnergyFoodEachStep, pets, buffs);
        Attack_CreateDonutEachStep = Sum(AttackAbilities.CreateDonutEachStep, pets, buffs);
        Attack_CreateDishEachStep = Sum(AttackAbilities.CreateDishEachStep, pets, buffs) + Attack_CreateAdditionalDish;
        Attack_StickFoodAttackEachStep = Sum(AttackAbilities.StickFoodAttackEachStep, pets, buffs);
        Attack_DefeatPopTarget = Sum(AttackAbilities.DefeatPopTarget, pets, buffs);
        Attack_StickTouchGarbage3x3 = GameDataCache.HasAbility(AttackAbilities.StickTouchGarbage3x3, pets, buffs);
        Attack_StickTouchSibling = Sum(AttackAbilities.StickTouchSibling, pets, buffs);
        Attack_StickTouchGarbageLink = GameDataCache.HasAbility(AttackAbilities.StickTouchObstacleLink, pets, buffs);
        Attack_StickTouchByHp = GameDataCache.HasAbility(AttackAbilities.StickTouchByHp, pets, buffs);
        Attack_StickTouchObstacleByHp = GameDataCache.HasAbility(AttackAbilities.StickTouchObstacleByHp, pets, buffs);
        Attack_StickTouchClearStick = GameDataCache.HasAbility(AttackAbilities.StickAttackClearStick, pets, buffs);
        Attack_StickClearEachStep = GameDataCache.HasAbility(AttackAbilities.StickClearEachStep, pets, buffs);
        Attack_StickClearWhenPopped = GameDataCache.HasAbility(AttackAbilities.StickClearWhenPopped, pets, buffs);
        Attack_StickPickUpAnywhere = GameDataCache.HasAbility(AttackAbilities.StickPickUpAnywhere, pets, buffs);
        Attack_StickAttackTwice = GameDataCache.HasAbility(AttackAbilities.StickAttackTwice, pets, buffs);
        Attack_StickDoubleEnergy = GameDataCache.HasAbility(AttackAbilities.StickDoubleEnergy, pets, buffs);
        Attack_AutoArrangeSkillFood = GameDataCache.HasAbility(AttackAbilities.AutoArrangeSkillFood, pets, buffs);
        Attack_SwapPieceAllArea = GameDataCache.HasAbility(AttackAbilities.SwapPieceAllArea, pets, buffs);
        Attack_SwapPieceFreeByHp = GameDataCache.HasAbility(AttackAbilities.SwapPieceFreeByHp, pets, buffs);
        Attack_SkipObstacle = GameDataCache.HasAbility(AttackAbilities.SkipObstacle, pets, buffs);
    }
}
