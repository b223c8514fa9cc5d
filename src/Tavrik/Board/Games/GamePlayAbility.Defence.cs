namespace Tavrik.Game;

using Pets = IEnumerable<PlayerPetItem>;

// The abilities of the defender's pets and buffs.
partial class GamePlayAbility
{
    public int Defend_DishLength { get; private set; }
    public int Defend_DishPower { get; private set; }
    public float Defend_ScoreMultiplier { get; private set; }
    public int Defend_NoComboPopAddStone { get; private set; }
    public bool Defend_StickOverflowGarbage { get; private set; }
    public bool Defend_CannotPop2StackIce { get; private set; }
    public int Defend_MakeLockIfNoMatch { get; private set; }
    public int Defend_InitialEnergy { get; private set; }
    public int Defend_AddEnergy { get; private set; }
    public int Defend_AddEnergyForHigherOne { get; private set; }
    public bool Defend_AnyFavFoodForEnergy { get; private set; }
    public int Defend_AddGarbageEachStep { get; private set; }
    public int Defend_AddLockEachStep { get; private set; }
    public int Defend_AddBubbleEachStep { get; private set; }
    public int Defend_AddStoneEachStep { get; private set; }
    public int Defend_AddStoneHotEachStep { get; private set; }
    public int Defend_CreateMushroomEachStep { get; private set; }
    public int Defend_AddEggClosedEachStep { get; private set; }
    public int Defend_PickupSameFoodEachStep { get; private set; }
    public int Defend_PickupDishEachStep { get; private set; }
    public int Defend_BlastEachStep { get; private set; }
    public bool Defend_CreateCrossDish { get; private set; }
    public int Defend_CreateDishEachStep { get; private set; }
    public int Defend_DishFoodToStoneEachStep { get; private set; }
    public int Defend_DishFoodToStoneHotEachStep { get; private set; }
    public int Defend_DishFoodToEggClosedEachStep { get; private set; }
    public int Defend_DishFoodToGarbageEachStep { get; private set; }
    public int Defend_DishFoodToBubbleEachStep { get; private set; }
    public int Defend_LockTargetEachStep { get; private set; }
    public int Defend_FillEnergyFoodEachStep { get; private set; }
    public bool Defend_DishFoodToStone { get; private set; }
    public bool Defend_DishBlastingToStone { get; private set; }
    public bool Defend_DishBlastingToBubble { get; private set; }
    public bool Defend_CanNotPierceDish { get; private set; }
    public int Defend_StickOverflowAddEnergy { get; private set; }
    public bool Defend_StickAttackTwice { get; private set; }
    public int Defend_AdditionalStickAttackPower { get; private set; }
    public int Defend_StoveMakeGarbageAddEnergy { get; private set; }
    public int Defend_CreateAdditionalDish { get; private set; }
    public int Defend_DefeatLockTarget { get; private set; }
    public int Defend_UpgradeObstacleOrBoss { get; private set; }
    public int Defend_CreateIceEachStep { get; private set; }
    public int Defend_FreezeFoodEachStep { get; private set; }

    void CalculateDefence(Pets pets, Pets? buffs)
    {
        Defend_DishLength = GameConfigInfo.Default.DefendInitialDishLength + Sum(DefendAbilities.AddDishLength, pets, buffs);
        Defend_DishPower = Sum(DefendAbilities.AddDishPower, pets, buffs) + 1;
        Defend_ScoreMultiplier = GameDataCache.GetAbilityRateValue(DefendAbilities.ScoreMultiplier, pets, buffs);
        Defend_NoComboPopAddStone = Sum(DefendAbilities.NoComboPopAddStone, pets, buffs);
        Defend_StickOverflowGarbage = GameDataCache.HasAbility(DefendAbilities.StickOverflowGarbage, pets, buffs);
        Defend_CannotPop2StackIce = GameDataCache.HasAbility(DefendAbilities.CannotPop2StackIce, pets, buffs);
        Defend_MakeLockIfNoMatch = Sum(DefendAbilities.MakeLockIfNoMatch, pets, buffs);
        Defend_InitialEnergy = Sum(DefendAbilities.InitialEnergy, pets, buffs);
        Defend_AddEnergy = Sum(DefendAbilities.AddEnergy, pets, buffs);
        Defend_AddEnergyForHigherOne = Sum(DefendAbilities.AddEnergyForHigherOne, pets, buffs);
        Defend_AnyFavFoodForEnergy = GameDataCache.HasAbility(DefendAbilities.AnyFavFoodForEnergy, pets, buffs);
        Defend_AddGarbageEachStep = Sum(DefendAbilities.AddGarbageEachStep, pets, buffs);
        Defend_AddLockEachStep = Sum(DefendAbilities.AddLockEachStep, pets, buffs);
        Defend_AddBubbleEachStep = Sum(DefendAbilities.AddBubbleEachStep, pets, buffs);
        Defend_AddStoneEachStep = Sum(DefendAbilities.AddStoneEachStep, pets, buffs);
        Defend_AddStoneHotEachStep = Sum(DefendAbilities.AddStoneHotEachStep, pets, buffs);
        Defend_CreateMushroomEachStep = Sum(DefendAbilities.CreateMushroomEachStep, pets, buffs);
        Defend_AddEggClosedEachStep = Sum(DefendAbilities.AddEggClosedEachStep, pets, buffs);
        Defend_PickupSameFoodEachStep = Sum(DefendAbilities.PickUpSameFoodEachStep, pets, buffs);
        Defend_PickupDishEachStep = Sum(DefendAbilities.PickUpDishEachStep, pets, buffs);
        Defend_BlastEachStep = Sum(DefendAbilities.BlastEachStep, pets, buffs);
        Defend_CreateCrossDish = GameDataCache.HasAbility(DefendAbilities.CreateCrossDish, pets, buffs);
        Defend_CreateDishEachStep = Sum(DefendAbilities.CreateDishEachStep, pets, buffs);
        Defend_DishFoodToStoneEachStep = Sum(DefendAbilities.DishFoodToStoneEachStep, pets, buffs);
        Defend_DishFoodToStoneHotEachStep = Sum(DefendAbilities.DishFoodToStoneHotEachStep, pets, buffs);
        Defend_DishFoodToEggClosedEachStep = Sum(DefendAbilities.DishFoodToEggClosedEachStep, pets, buffs);
        Defend_DishFoodToGarbageEachStep = Sum(DefendAbilities.DishFoodToGarbageEachStep, pets, buffs);
        Defend_DishFoodToBubbleEachStep = Sum(DefendAbilities.DishFoodToBubbleEachStep, pets, buffs);
        Defend_LockTargetEachStep = Sum(DefendAbilities.LockTargetEachStep, pets, buffs);
        Defend_FillEnergyFoodEachStep = Sum(DefendAbilities.FillEnergyFoodEachStep, pets, buffs);
        Defend_DishFoodToStone = GameDataCache.HasAbility(DefendAbilities.DishFoodToStone, pets, buffs);
        Defend_DishBlastingToStone = GameDataCache.HasAbility(DefendAbilities.DishBlastingToStone, pets, buffs);
        Defend_DishBlastingToBubble = GameDataCache.HasAbility(DefendAbilities.DishBlastingToBubble, pets, buffs);
        Defend_CanNotPierceDish = GameDataCache.HasAbility(DefendAbilities.CanNotPierceDish, pets, buffs);
        Defend_StickOverflowAddEnergy = Sum(DefendAbilities.StickOverflowAddEnergy, pets, buffs);
        Defend_StickAttackTwice = GameDataCache.HasAbility(DefendAbilities.StickAttackTwice, pets, buffs);
        Defend_AdditionalStickAttackPower = Sum(DefendAbilities.AdditionalStickAttackPower, pets, buffs);
        Defend_StoveMakeGarbageAddEnergy = Sum(DefendAbilities.StoveMakeGarbageAddEnergy, pets, buffs);
        Defend_CreateAdditionalDish = Sum(DefendAbilities.CreateDoubleDishAndBomb, pets, buffs);
        Defend_DefeatLockTarget = Sum(DefendAbilities.DefeatLockTarget, pets, buffs);
        Defend_UpgradeObstacleOrBoss = Sum(DefendAbilities.UpgrageObstacleOrBoss, pets, buffs);
        Defend_CreateIceEachStep = Sum(DefendAbilities.CreateIceEachStep, pets, buffs);
        Defend_FreezeFoodEachStep = Sum(DefendAbilities.FreezeFoodEachStep, pets, buffs);
    }
}
