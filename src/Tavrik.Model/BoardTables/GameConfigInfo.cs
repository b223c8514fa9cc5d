namespace Tavrik.Data;

/// <summary>The rules of the board: all switches, numbers and keys that can be configured.</summary>
public sealed partial class GameConfigInfo : ConfigRecord
{
    public string Key = "";
    public int OverflowPunish = 5;
    /// <summary>Every level in its order.</summary>
    public string[] AllLevels = [];
    public string[] MainLevels = [];
    public int DefaultVitalityConsume;
    public int AttackInitialDishLength = 2;
    /// <summary>Reach of the defender's dishes before his abilities.</summary>
    public int DefendInitialDishLength = 1;

    /// <summary>Food on a stove burns in its third step there instead of its fifth.</summary>
    public bool OptionTwoStepStove;
    /// <summary>Obstacles land on floating food first.</summary>
    public bool OptionOverrideFloatingFood;
    /// <summary>Locks leave the bottom row at every new step.</summary>
    public bool OptionRemoveButtomLock;
    /// <summary>Targets can't be popped in the defend area.</summary>
    public bool OptionProtectTargetFromDefendArea;
    /// <summary>Food appears on the player's empty cells once everything has fallen.</summary>
    public bool OptionAutoFillEmpty;
    /// <summary>Closing a row takes its direction cells too.</summary>
    public bool OptionCloseDirection;
    /// <summary>Dishes float as soon as they are made.</summary>
    public bool OptionDishFoodFloating;
    /// <summary>Dishes may be dragged, and blast where they are dropped.</summary>
    public bool MoveDishBlast;
    /// <summary>Floating pieces may be dragged.</summary>
    public bool CanMoveFloatingPiece;
    /// <summary>Foods placed on empty cells at every new step.</summary>
    public int FillFoodCountEachStep = 3;
    public float InitialStepShieldMultiplier = 0.3f;

    /// <summary>A shield takes every hit of a group attack.</summary>
    public bool ShieldAbsorbGroupAttack;
    /// <summary>The player's ready skills are cast after his step.</summary>
    public bool AutoCastMySkill;
    /// <summary>The player may cast a ready skill himself.</summary>
    public bool CanManualCastMySkill;
    public bool ShowDefenderCards;
    /// <summary>A step whose time runs out is lost, and with it what was pierced, instead of popping it.</summary>
    public bool StepTimeUpPunishment;
    /// <summary>Dishes and rainbows made by skills sleep for a step.</summary>
    public bool EnergyPieceSleepOneStep;
    /// <summary>Bombs made by skills sleep for a step.</summary>
    public bool BombPieceSleepOneStep;
    /// <summary>A defender's ability that fills dishes makes one when there is none.</summary>
    public bool EnsureOnDishAbility;

    /// <summary>What a full stick drops is lost instead of popped.</summary>
    public bool StickOverflowLost;
    /// <summary>A full stick drops everything, not only its four lowest pieces.</summary>
    public bool StickOverflowClearAll;
    /// <summary>An overflow costs a step of the counter and the turn goes on, instead of ending it.</summary>
    public bool StickOverflowReduceStep;
    /// <summary>A full stick without a match waits for the player instead of ending the step.</summary>
    public bool StickFullIndicator;
    /// <summary>A tap on an empty stick plays the best hint.</summary>
    public bool AutoStickEnabled;

    public bool OptionAreaModeEnabled;
    /// <summary>Without it nothing opens the attack area.</summary>
    public bool OptionCanCreateAttackArea;
    /// <summary>What a match on the board pops opens the attack area; below, what else does.</summary>
    public bool CreateAttackAreaFar;
    public bool CreateAttackAreaBomb;
    public bool CreateAttackAreaStick;
    public bool CreateAttackAreaPopTarget;
    public bool CreateAttackAreaDish;
    public bool CreateAttackAreaRainbow;
    public bool CreateAttackAreaSkillPop;
    public bool CreateAttackAreaSkillPlace;
    /// <summary>The score opens the attack area row by row, from the bottom.</summary>
    public bool OptionScoreGrowArea;

    public int BuffCountMax = 8;
    /// <summary>A pet has one buff at most; making it again heals it.</summary>
    public bool BuffIsUniqueInBoard;
    /// <summary>New buffs of the player sleep for a step.</summary>
    public bool AttackerBuffSleep;
    /// <summary>New buffs of the defender sleep for a step.</summary>
    public bool DefenderBuffSleep;
    /// <summary>A sleeping buff lends no abilities.</summary>
    public bool AbilityBuffSleep;
    /// <summary>Buffs lose a hit point each turn.</summary>
    public bool BuffReduceHpEachStep;
    /// <summary>Shields add up; otherwise the larger one stays.</summary>
    public bool BuffShieldAccumulate;
    /// <summary>Left-over hits of the player's buffs strike the board.</summary>
    public bool BuffRestAttackTower;
    /// <summary>Left-over hits of the defender's buffs strike an energy piece, or take a step.</summary>
    public bool BuffRestAttackStep;
    /// <summary>Buffs with abilities stand behind those without.</summary>
    public bool BuffAbilityOrder;
    /// <summary>Buffs strike back with half their attack.</summary>
    public bool BuffHalfAttackCounter;
    /// <summary>What automatic attacks of buffs may strike.</summary>
    public BuffAutoAttackLevels BuffAttackLevel = BuffAutoAttackLevels.None;

    /// <summary>Energy balls at the start of a game.</summary>
    public int AttackerInitialEnergy = 3;
    public int DefenderInitialEnergy = 3;
    public int AttackerIncreaseEnergyEachStep = 1;
    public int DefenderIncreaseEnergyEachStep = 1;
    /// <summary>Extra balls after a step that gave the side's pets no energy.</summary>
    public int IncreaseEnergyEmptyRound = 1;
    /// <summary>Extra balls in the last steps.</summary>
    public int IncreaseEnergyRestRounds = 1;
    /// <summary>Energy balls that a side can keep.</summary>
    public int StorageEnergyMax = 10;
    /// <summary>The defender's pets start with full energy.</summary>
    public bool DefenderInitMaxEnergy;
    /// <summary>A favourite food feeds every pet that likes it, not only the first.</summary>
    public bool SameFoodEnergyShare;
    /// <summary>What pops on the stick feeds no pets of the defender.</summary>
    public bool StickIncreaseMyEnergyOnly;
    /// <summary>A popped tower feeds all of the player's pets.</summary>
    public bool PopTowerIncreaseMyEnergy;
    /// <summary>A popped landscape feeds all of the player's pets.</summary>
    public bool PopLandscapeIncreaseMyEnergy;
    /// <summary>Food taken by a closing row feeds the player's pets.</summary>
    public bool CloseAreaAddMyEnergy;
    /// <summary>Food taken by a closing row feeds the defender's pets.</summary>
    public bool CloseAreaAddDefenderEnergy;
    /// <summary>Lost pets are replaced at the end of a step instead of at the next.</summary>
    public bool FillMyPetsBeforeFinishStep;
    /// <summary>New energy balls go to pets without a favourite food before they are kept.</summary>
    public bool FillEnergyBallPetFirst;
    /// <summary>Light sources that a hit light tower sends out.</summary>
    public int LightTowerEmitCount = 3;
    /// <summary>Cap of every shield.</summary>
    public int MaxShield = 50;

    /// <summary>The score of one simple pop. Everything below multiplies it.</summary>
    public float BaseScore;
    /// <summary>For everything after the level is cleared.</summary>
    public float BonusTimes;
    /// <summary>For each pop of the combo so far.</summary>
    public float TotalComboTimes;
    /// <summary>For each piece beyond three in a run on the stick.</summary>
    public float StickCountTimes;
    /// <summary>For each run that popped earlier in the round.</summary>
    public float RoundStickPopTimes;
    public float SpecialTimes;
    /// <summary>For each power piece in the run.</summary>
    public float PowerTimes;
    /// <summary>For each rainbow in the run.</summary>
    public float RainbowTimes;
    /// <summary>For each match on the board in the round.</summary>
    public float BoardPopTimes;
    public float BoardLineDishTimes;
    public float BoardCrossDishTimes;
    public float BoardRainbowTimes;
    /// <summary>Cap of a combo's factor.</summary>
    public float ComboTimesMax = 10;
    /// <summary>For a closed row.</summary>
    public float CloseAreaTimes = 1;

    public int PetDefeatedAddEnergy_Normal;
    public int PetDefeatedAddEnergy_Rare;
    public int PetDefeatedAddEnergy_Epic;
    public int PetDefeatedAddEnergy_Legend;

    /// <summary>Groups of kinds, thinnest first.</summary>
    public string StonePieces = "";
    public string LockPieces = "";
    public string GarbagePieces = "";
    public string IcePieces = "";
    public string VinePieces = "";
    /// <summary>Foods by the number that pets know them by, from 1.</summary>
    public string[] FavorateFoods = [];

    public string LeafPiece = "";
    public string StoneHotPiece = "";
    public string EggClosedPiece = "";
    public string EggOpenedPiece = "";
    /// <summary>Only shown in flight.</summary>
    public string PowerPieceDummy = "";
    public string RainbowPiece = "";
    public string DonutPiece = "";
    public string DishHori = "";
    public string DishVert = "";
    /// <summary>The dish that blasts as a cross.</summary>
    public string DishAutoLine = "";
    public string DishAround = "";
    public string BombPiece = "";
    public string BombGarbagePiece = "";
    public string BubblePiece = "";
    public string StovePiece = "";
    public string LightSourcePiece = "";
    public string TianGouPiece = "";
    public string RobotPieceBlue = "";
    public string RobotPieceRed = "";
    public string BoarPiece = "";
    public string MushroomPiece = "";
    public string VinePiece = "";

    /// <summary>Marks the cells that belong to the player.</summary>
    public string AttackAreaPiece = "";
    /// <summary>Marks the cells where a defender may not build.</summary>
    public string DefendAreaPiece = "";
    /// <summary>Covers the cells of a closed row.</summary>
    public string ClosedAreaPiece = "";

    public AbilityLevelUpInfo[] AbilityLevelUp = [];

    public bool TestMode;
    public string TestLevel = "";
    public bool AllTestMode;
    public bool SetStepTo100;
    public int TestMaxStickPieces;
    public int TestDishPower;

    /// <summary>Points for the rating of a round.</summary>
    public int AroundCombo;
    public int AroundDishNum;
    public int AroundDishPop;
    public int AroundRainbowPop;
    public int AroundRainbowNum;
    /// <summary>Points above which a round has rank 1, 2 and 3.</summary>
    public int RankingOne;
    public int RankingTwo;
    public int RankingThree;
}
