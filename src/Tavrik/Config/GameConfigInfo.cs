/*
 * Collects the numbers, switches and piece keys that tune the board in one mutable record. Its
 * settable properties are independent: a setter checks nothing and adjusts no other property, so
 * values that belong together have to be set together. Initializers run at construction, before an
 * object initializer assigns anything, so a value that is left out keeps its start; every bool
 * starts at false. Some strings name a PieceGroup and others a single PieceInfo, and
 * AbilityLevelUp nests records of its own.
 */
namespace Tavrik.Data;

/// <summary>The rule book of the board.</summary>
public sealed partial class GameConfigInfo
{
    public string Key { get; set; } = "";
    /// <summary>
    /// Starts at 5, not 0, so an object initializer that leaves it out keeps 5; to get 0, it must
    /// be assigned explicitly.
    /// </summary>
    public int OverflowPunish { get; set; } = 5;
    public string[] AllLevels { get; set; } = [];
    /// <summary>
    /// Nothing ties this list to AllLevels: a key that is added here isn't added there, so a level
    /// that should stand in both must be written twice.
    /// </summary>
    public string[] MainLevels { get; set; } = [];
    public int DefaultVitalityConsume { get; set; }
    public int AttackInitialDishLength { get; set; } = 2;
    /// <summary>
    /// The two lengths start unequal, 2 for attack against 1 for defence, so equal lengths need an
    /// explicit value.
    /// </summary>
    public int DefendInitialDishLength { get; set; } = 1;
    public bool OptionTwoStepStove { get; set; }
    public bool OptionOverrideFloatingFood { get; set; }
    public bool OptionRemoveButtomLock { get; set; }
    public bool OptionProtectTargetFromDefendArea { get; set; }
    public bool OptionAutoFillEmpty { get; set; }
    public bool OptionCloseDirection { get; set; }
    public bool OptionDishFoodFloating { get; set; }
    public bool MoveDishBlast { get; set; }
    public bool CanMoveFloatingPiece { get; set; }
    public int FillFoodCountEachStep { get; set; } = 3;
    /// <summary>
    /// A fraction rather than a percentage: as a factor, 0.3 turns 50 into 15. A value of 30 would
    /// multiply by thirty, and the setter accepts it.
    /// </summary>
    public float InitialStepShieldMultiplier { get; set; } = 0.3f;
    public bool ShieldAbsorbGroupAttack { get; set; }
    public bool AutoCastMySkill { get; set; }
    /// <summary>
    /// Stored apart from AutoCastMySkill, so all four combinations can occur, among them the
    /// starting one in which both are false.
    /// </summary>
    public bool CanManualCastMySkill { get; set; }
    public bool ShowDefenderCards { get; set; }
    public bool StepTimeUpPunishment { get; set; }
    public bool EnergyPieceSleepOneStep { get; set; }
    public bool BombPieceSleepOneStep { get; set; }
    public bool EnsureOnDishAbility { get; set; }
    /// <summary>
    /// The three StickOverflow switches are separate bools rather than one enum, so several can be
    /// on at once. Code that tests them in turn thereby also decides which one wins.
    /// </summary>
    public bool StickOverflowLost { get; set; }
    public bool StickOverflowClearAll { get; set; }
    public bool StickOverflowReduceStep { get; set; }
    public bool StickFullIndicator { get; set; }
    public bool AutoStickEnabled { get; set; }
    public bool OptionAreaModeEnabled { get; set; }
    public bool OptionCanCreateAttackArea { get; set; }
    /// <summary>
    /// The switches for single causes don't follow OptionAreaModeEnabled or
    /// OptionCanCreateAttackArea: turning those two on leaves each CreateAttackArea switch false
    /// until it is set itself.
    /// </summary>
    public bool CreateAttackAreaFar { get; set; }
    public bool CreateAttackAreaBomb { get; set; }
    public bool CreateAttackAreaStick { get; set; }
    public bool CreateAttackAreaPopTarget { get; set; }
    public bool CreateAttackAreaDish { get; set; }
    public bool CreateAttackAreaRainbow { get; set; }
    public bool CreateAttackAreaSkillPop { get; set; }
    public bool CreateAttackAreaSkillPlace { get; set; }
    public bool OptionScoreGrowArea { get; set; }
    public int BuffCountMax { get; set; } = 8;
    public bool BuffIsUniqueInBoard { get; set; }
    /// <summary>
    /// Attacker, defender and ability buffs each have a sleep switch, so one can be changed without
    /// the other two.
    /// </summary>
    public bool AttackerBuffSleep { get; set; }
    public bool DefenderBuffSleep { get; set; }
    public bool AbilityBuffSleep { get; set; }
    public bool BuffReduceHpEachStep { get; set; }
    public bool BuffShieldAccumulate { get; set; }
    public bool BuffRestAttackTower { get; set; }
    public bool BuffRestAttackStep { get; set; }
    public bool BuffAbilityOrder { get; set; }
    public bool BuffHalfAttackCounter { get; set; }
    /// <summary>
    /// An enum where the neighbouring buff settings are bools or a count. None is assigned
    /// explicitly, so the start doesn't depend on which member has the value 0.
    /// </summary>
    public BuffAutoAttackLevels BuffAttackLevel { get; set; } = BuffAutoAttackLevels.None;
    /// <summary>
    /// Both sides start alike, with 3 and an increase of 1 for each step. In plain arithmetic 3 + 7
    /// × 1 = 10 equals StorageEnergyMax after seven increases, so a change to any of these numbers
    /// shifts that point.
    /// </summary>
    public int AttackerInitialEnergy { get; set; } = 3;
    public int DefenderInitialEnergy { get; set; } = 3;
    public int AttackerIncreaseEnergyEachStep { get; set; } = 1;
    public int DefenderIncreaseEnergyEachStep { get; set; } = 1;
    public int IncreaseEnergyEmptyRound { get; set; } = 1;
    public int IncreaseEnergyRestRounds { get; set; } = 1;
    public int StorageEnergyMax { get; set; } = 10;
    /// <summary>
    /// Setting this doesn't alter DefenderInitialEnergy, which still reads 3 afterwards. Code that
    /// sets up the defender has to look at both.
    /// </summary>
    public bool DefenderInitMaxEnergy { get; set; }
    public bool SameFoodEnergyShare { get; set; }
    public bool StickIncreaseMyEnergyOnly { get; set; }
    public bool PopTowerIncreaseMyEnergy { get; set; }
    public bool PopLandscapeIncreaseMyEnergy { get; set; }
    public bool CloseAreaAddMyEnergy { get; set; }
    public bool CloseAreaAddDefenderEnergy { get; set; }
    public bool FillMyPetsBeforeFinishStep { get; set; }
    public bool FillEnergyBallPetFirst { get; set; }
    public int LightTowerEmitCount { get; set; } = 3;
    public int MaxShield { get; set; } = 50;
    /// <summary>
    /// The score values from here to BoardRainbowTimes start at 0, unlike CloseAreaTimes, which
    /// starts at the neutral factor 1. A product with one factor left at 0 is 0 whatever the others
    /// are, as in 100 × 2 × 0 = 0, so a new configuration has to fill each one that is multiplied
    /// in.
    /// </summary>
    public float BaseScore { get; set; }
    public float BonusTimes { get; set; }
    public float TotalComboTimes { get; set; }
    public float StickCountTimes { get; set; }
    public float RoundStickPopTimes { get; set; }
    public float SpecialTimes { get; set; }
    public float PowerTimes { get; set; }
    public float RainbowTimes { get; set; }
    public float BoardPopTimes { get; set; }
    public float BoardLineDishTimes { get; set; }
    public float BoardCrossDishTimes { get; set; }
    public float BoardRainbowTimes { get; set; }
    /// <summary>
    /// A float like the factors above, so a limit such as 7.5 can be stored as well.
    /// </summary>
    public float ComboTimesMax { get; set; } = 10;
    public float CloseAreaTimes { get; set; } = 1;
    /// <summary>
    /// The four suffixes have an amount each, with no fallback from one to another: filling only
    /// Normal leaves Rare, Epic and Legend at 0.
    /// </summary>
    public int PetDefeatedAddEnergy_Normal { get; set; }
    public int PetDefeatedAddEnergy_Rare { get; set; }
    public int PetDefeatedAddEnergy_Epic { get; set; }
    public int PetDefeatedAddEnergy_Legend { get; set; }
    /// <summary>
    /// Names a PieceGroup, not a single piece, as the type of StonePieces_Object shows; the same
    /// goes for the lock, garbage, ice and vine entries below. A group lists its pieces from the
    /// thinnest to the thickest, so a stack height picks among them.
    /// </summary>
    public string StonePieces { get; set; } = "";
    public PieceGroup? StonePieces_Object => throw new NotImplementedException();
    public string LockPieces { get; set; } = "";
    public PieceGroup? LockPieces_Object => throw new NotImplementedException();
    public string GarbagePieces { get; set; } = "";
    public PieceGroup? GarbagePieces_Object => throw new NotImplementedException();
    public string IcePieces { get; set; } = "";
    public PieceGroup? IcePieces_Object => throw new NotImplementedException();
    public string VinePieces { get; set; } = "";
    public PieceGroup? VinePieces_Object => throw new NotImplementedException();
    /// <summary>
    /// Starts as an empty array, so a loop over it runs zero times without a null check, but an
    /// index has to be compared with Length first.
    /// </summary>
    public string[] FavorateFoods { get; set; } = [];
    /// <summary>
    /// From here to ClosedAreaPiece each string names a single PieceInfo. The keys are plain
    /// strings, so the compiler notices neither a misspelled one nor the key of a group.
    /// </summary>
    public string LeafPiece { get; set; } = "";
    public PieceInfo? LeafPiece_Object => throw new NotImplementedException();
    public string StoneHotPiece { get; set; } = "";
    public PieceInfo? StoneHotPiece_Object => throw new NotImplementedException();
    public string EggClosedPiece { get; set; } = "";
    public PieceInfo? EggClosedPiece_Object => throw new NotImplementedException();
    public string EggOpenedPiece { get; set; } = "";
    public PieceInfo? EggOpenedPiece_Object => throw new NotImplementedException();
    public string PowerPieceDummy { get; set; } = "";
    public PieceInfo? PowerPieceDummy_Object => throw new NotImplementedException();
    public string RainbowPiece { get; set; } = "";
    public PieceInfo? RainbowPiece_Object => throw new NotImplementedException();
    public string DonutPiece { get; set; } = "";
    public PieceInfo? DonutPiece_Object => throw new NotImplementedException();
    public string DishHori { get; set; } = "";
    public PieceInfo? DishHori_Object => throw new NotImplementedException();
    public string DishVert { get; set; } = "";
    public PieceInfo? DishVert_Object => throw new NotImplementedException();
    public string DishAutoLine { get; set; } = "";
    public PieceInfo? DishAutoLine_Object => throw new NotImplementedException();
    public string DishAround { get; set; } = "";
    public PieceInfo? DishAround_Object => throw new NotImplementedException();
    public string BombPiece { get; set; } = "";
    public PieceInfo? BombPiece_Object => throw new NotImplementedException();
    public string BombGarbagePiece { get; set; } = "";
    public PieceInfo? BombGarbagePiece_Object => throw new NotImplementedException();
    public string BubblePiece { get; set; } = "";
    public PieceInfo? BubblePiece_Object => throw new NotImplementedException();
    public string StovePiece { get; set; } = "";
    public PieceInfo? StovePiece_Object => throw new NotImplementedException();
    public string LightSourcePiece { get; set; } = "";
    public PieceInfo? LightSourcePiece_Object => throw new NotImplementedException();
    public string TianGouPiece { get; set; } = "";
    public PieceInfo? TianGouPiece_Object => throw new NotImplementedException();
    public string RobotPieceBlue { get; set; } = "";
    public PieceInfo? RobotPieceBlue_Object => throw new NotImplementedException();
    public string RobotPieceRed { get; set; } = "";
    public PieceInfo? RobotPieceRed_Object => throw new NotImplementedException();
    public string BoarPiece { get; set; } = "";
    public PieceInfo? BoarPiece_Object => throw new NotImplementedException();
    public string MushroomPiece { get; set; } = "";
    public PieceInfo? MushroomPiece_Object => throw new NotImplementedException();
    /// <summary>
    /// The singular name holds a PieceInfo key, while VinePieces, one letter longer, holds a
    /// PieceGroup key. Both are strings, so a mix-up compiles.
    /// </summary>
    public string VinePiece { get; set; } = "";
    public PieceInfo? VinePiece_Object => throw new NotImplementedException();
    public string AttackAreaPiece { get; set; } = "";
    public PieceInfo? AttackAreaPiece_Object => throw new NotImplementedException();
    public string DefendAreaPiece { get; set; } = "";
    public PieceInfo? DefendAreaPiece_Object => throw new NotImplementedException();
    public string ClosedAreaPiece { get; set; } = "";
    public PieceInfo? ClosedAreaPiece_Object => throw new NotImplementedException();
    /// <summary>
    /// Each element carries its own AbilityType, and nothing here keeps the types unique or in
    /// order. A search therefore has to go by that property and not by position, and has to expect
    /// null among the LevelUps that it finds.
    /// </summary>
    public AbilityLevelUpInfo[] AbilityLevelUp { get; set; } = [];
    public bool TestMode { get; set; }
    public string TestLevel { get; set; } = "";
    /// <summary>
    /// Independent of TestMode: setting one doesn't set the other, and SetStepTo100 is a third
    /// switch of its own.
    /// </summary>
    public bool AllTestMode { get; set; }
    public bool SetStepTo100 { get; set; }
    public int TestMaxStickPieces { get; set; }
    public int TestDishPower { get; set; }
    public int AroundCombo { get; set; }
    public int AroundDishNum { get; set; }
    public int AroundDishPop { get; set; }
    public int AroundRainbowPop { get; set; }
    public int AroundRainbowNum { get; set; }
    /// <summary>
    /// Three plain numbers that all start at 0. No setter keeps them in ascending or descending
    /// order, so whoever fills them has to.
    /// </summary>
    public int RankingOne { get; set; }
    public int RankingTwo { get; set; }
    public int RankingThree { get; set; }
    public static GameConfigInfo Default => throw new NotImplementedException();
    public string? GetStoneKey(int stack) => throw new NotImplementedException();
    public string? GetLockKey(int stack) => throw new NotImplementedException();
    public string? GetGarbageKey(int stack) => throw new NotImplementedException();
    public string? GetIceKey(int stack) => throw new NotImplementedException();
    public string? GetVineKey(int stack) => throw new NotImplementedException();
    public string? PrimaryStoneKey => throw new NotImplementedException();
    public string? PrimaryLockKey => throw new NotImplementedException();
    public string? PrimaryGarbageKey => throw new NotImplementedException();
}
