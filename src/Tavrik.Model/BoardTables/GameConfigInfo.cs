namespace Tavrik.Data;

/// <summary>The rules of the board: all switches, numbers and keys that can be configured.</summary>
public sealed partial class GameConfigInfo : ConfigRecord
{
    public string Key = "";
    public int OverflowPunish = 5;
    /// <summary>The keys of all levels, in order.</summary>
    public string[] AllLevels = [];
    public string[] MainLevels = [];
    public int DefaultVitalityConsume;
    public int AttackInitialDishLength = 2;
    /// <summary>The number of cells that the blasts of the defender's dishes reach, without abilities.</summary>
    public int DefendInitialDishLength = 1;

    /// <summary>Whether food on a stove burns in its third step there, and not only in the fifth.</summary>
    public bool OptionTwoStepStove;
    /// <summary>Whether obstacles replace floating food first.</summary>
    public bool OptionOverrideFloatingFood;
    /// <summary>Whether locks leave the bottom row at the start of each step.</summary>
    public bool OptionRemoveButtomLock;
    /// <summary>
    /// Whether targets outside the attack area can only be popped by the stick, bombs, some skills and pops that start
    /// in the attack area.
    /// </summary>
    public bool OptionProtectTargetFromDefendArea;
    /// <summary>Whether free cells of the attack area are filled with food when all pieces have fallen.</summary>
    public bool OptionAutoFillEmpty;
    /// <summary>Whether closing a row also closes its cells that contain belts.</summary>
    public bool OptionCloseDirection;
    /// <summary>Whether dishes float as soon as they are made. This requires the ability DishFloating.</summary>
    public bool OptionDishFoodFloating;
    /// <summary>Whether the player can swap a dish with a neighbour, which makes it blast.</summary>
    public bool MoveDishBlast;
    /// <summary>Whether the player can swap floating pieces with their neighbours.</summary>
    public bool CanMoveFloatingPiece;
    /// <summary>The number of free cells that are filled with food at the start of each step.</summary>
    public int FillFoodCountEachStep = 3;
    public float InitialStepShieldMultiplier = 0.3f;

    /// <summary>Whether a shield takes all hits of a group attack.</summary>
    public bool ShieldAbsorbGroupAttack;
    /// <summary>Whether the player's pets cast their ready skills automatically at the end of each step.</summary>
    public bool AutoCastMySkill;
    /// <summary>Whether the window with a pet's skill contains a button to cast it.</summary>
    public bool CanManualCastMySkill;
    public bool ShowDefenderCards;
    /// <summary>
    /// Whether the pieces skewered in a step go back onto the board when its time is up. Otherwise, the matches on the
    /// stick still pop.
    /// </summary>
    public bool StepTimeUpPunishment;
    /// <summary>Whether dishes, rainbows and donuts that skills make sleep for one step.</summary>
    public bool EnergyPieceSleepOneStep;
    /// <summary>Whether bombs that skills make sleep for one step.</summary>
    public bool BombPieceSleepOneStep;
    /// <summary>Whether skills and abilities that change the content of dishes make a new dish if there is none.</summary>
    public bool EnsureOnDishAbility;

    /// <summary>Whether an overflow drops no pieces if the stick comes from a pet. The player only loses this stick.</summary>
    public bool StickOverflowLost;
    /// <summary>Whether an overflow drops all pieces on the stick, and not only the four lowest ones.</summary>
    public bool StickOverflowClearAll;
    /// <summary>Whether an overflow costs one of the remaining steps. Otherwise, it ends the current step.</summary>
    public bool StickOverflowReduceStep;
    /// <summary>Whether a full stick without a match waits for the player. Otherwise, it ends the step.</summary>
    public bool StickFullIndicator;
    /// <summary>Whether a tap on the empty stick plays the best hint.</summary>
    public bool AutoStickEnabled;

    public bool OptionAreaModeEnabled;
    /// <summary>Whether the attack area can grow at all.</summary>
    public bool OptionCanCreateAttackArea;
    /// <summary>
    /// Whether all matches on the board add their cells to the attack area, and not only those that touch it. The next
    /// options say what else adds cells.
    /// </summary>
    public bool CreateAttackAreaFar;
    public bool CreateAttackAreaBomb;
    public bool CreateAttackAreaStick;
    public bool CreateAttackAreaPopTarget;
    public bool CreateAttackAreaDish;
    public bool CreateAttackAreaRainbow;
    public bool CreateAttackAreaSkillPop;
    public bool CreateAttackAreaSkillPlace;
    /// <summary>Whether the attack area grows with the score, row by row from the bottom.</summary>
    public bool OptionScoreGrowArea;

    public int BuffCountMax = 8;
    /// <summary>Whether another buff of the same pet only restores the strength of the first one.</summary>
    public bool BuffIsUniqueInBoard;
    /// <summary>Whether new buffs of the player sleep for one step.</summary>
    public bool AttackerBuffSleep;
    /// <summary>Whether new buffs of the defender sleep for one step.</summary>
    public bool DefenderBuffSleep;
    /// <summary>Whether the abilities of a buff have no effect while it sleeps.</summary>
    public bool AbilityBuffSleep;
    /// <summary>Whether all buffs except shields lose a hit point in each turn.</summary>
    public bool BuffReduceHpEachStep;
    /// <summary>Whether a new shield is added to the existing one. Otherwise, only the stronger one counts.</summary>
    public bool BuffShieldAccumulate;
    /// <summary>Whether the player's buffs attack pieces on the board if the defender has too few buffs to attack.</summary>
    public bool BuffRestAttackTower;
    /// <summary>
    /// Whether the defender's buffs attack the player's special pieces, or else the remaining steps, if the player has
    /// too few buffs to attack.
    /// </summary>
    public bool BuffRestAttackStep;
    /// <summary>Whether buffs with an ability stand behind those without one.</summary>
    public bool BuffAbilityOrder;
    /// <summary>Whether buffs strike back with only half of their attack.</summary>
    public bool BuffHalfAttackCounter;
    /// <summary>The pieces on the board that buffs attack if there are no bosses, bombs or obstacles.</summary>
    public BuffAutoAttackLevels BuffAttackLevel = BuffAutoAttackLevels.None;

    /// <summary>The number of energy balls at the start of a game.</summary>
    public int AttackerInitialEnergy = 3;
    public int DefenderInitialEnergy = 3;
    public int AttackerIncreaseEnergyEachStep = 1;
    public int DefenderIncreaseEnergyEachStep = 1;
    /// <summary>The number of additional energy balls after a step in which the side's pets got no energy from food.</summary>
    public int IncreaseEnergyEmptyRound = 1;
    /// <summary>The number of additional energy balls in each of the last steps.</summary>
    public int IncreaseEnergyRestRounds = 1;
    /// <summary>The number of energy balls that a side can store, without abilities.</summary>
    public int StorageEnergyMax = 10;
    /// <summary>Whether the defender's pets have full energy at the start.</summary>
    public bool DefenderInitMaxEnergy;
    /// <summary>Whether a food gives energy to all pets that like it, and not only to the first one.</summary>
    public bool SameFoodEnergyShare;
    /// <summary>Whether food that pops on the stick gives no energy to the defender's pets.</summary>
    public bool StickIncreaseMyEnergyOnly;
    /// <summary>Whether a popped tower gives energy to all of the player's pets.</summary>
    public bool PopTowerIncreaseMyEnergy;
    /// <summary>Whether a popped landscape gives energy to all of the player's pets.</summary>
    public bool PopLandscapeIncreaseMyEnergy;
    /// <summary>Whether the food in a row that closes gives energy to the player's pets.</summary>
    public bool CloseAreaAddMyEnergy;
    /// <summary>Whether the food in a row that closes gives energy to the defender's pets.</summary>
    public bool CloseAreaAddDefenderEnergy;
    /// <summary>Whether the player already draws new pets at the end of a step, and not only at the start of the next one.</summary>
    public bool FillMyPetsBeforeFinishStep;
    /// <summary>
    /// Whether the player's new energy balls go to a pet that eats energy balls before they are stored. The defender's always do.
    /// </summary>
    public bool FillEnergyBallPetFirst;
    /// <summary>The number of light sources that a light tower sends out when it is hit.</summary>
    public int LightTowerEmitCount = 3;
    /// <summary>The maximum strength of shields and of healed buffs.</summary>
    public int MaxShield = 50;

    /// <summary>The points for a pop without any bonus. A bonus of 0.5 adds half of them.</summary>
    public float BaseScore;
    /// <summary>The factor for all points after the level is cleared.</summary>
    public float BonusTimes;
    /// <summary>The bonus for each match and blast that came before.</summary>
    public float TotalComboTimes;
    /// <summary>The bonus for each piece after the third in a match on the stick.</summary>
    public float StickCountTimes;
    /// <summary>The bonus for each match that has already popped on the stick in this step.</summary>
    public float RoundStickPopTimes;
    public float SpecialTimes;
    /// <summary>The bonus for each piece with power in the match.</summary>
    public float PowerTimes;
    /// <summary>The bonus for each rainbow in the match.</summary>
    public float RainbowTimes;
    /// <summary>The bonus of a match on the board for each match and blast on the board in this step.</summary>
    public float BoardPopTimes;
    public float BoardLineDishTimes;
    public float BoardCrossDishTimes;
    public float BoardRainbowTimes;
    /// <summary>The maximum factor of all these bonuses, except for matches on the stick.</summary>
    public float ComboTimesMax = 10;
    /// <summary>The factor for each cell of a row that closes.</summary>
    public float CloseAreaTimes = 1;

    public int PetDefeatedAddEnergy_Normal;
    public int PetDefeatedAddEnergy_Rare;
    public int PetDefeatedAddEnergy_Epic;
    public int PetDefeatedAddEnergy_Legend;

    /// <summary>The keys of groups. Each contains the same piece in different thicknesses, starting with the thinnest.</summary>
    public string StonePieces = "";
    public string LockPieces = "";
    public string GarbagePieces = "";
    public string IcePieces = "";
    public string VinePieces = "";
    /// <summary>The foods in the order of PetFoodType. Index 0 is unused.</summary>
    public string[] FavorateFoods = [];

    public string LeafPiece = "";
    public string StoneHotPiece = "";
    public string EggClosedPiece = "";
    public string EggOpenedPiece = "";
    /// <summary>The picture that flies to a piece in order to change it.</summary>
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

    /// <summary>The mark of the cells in the attack area.</summary>
    public string AttackAreaPiece = "";
    /// <summary>The mark of the cells where players can't build when they set up a defence.</summary>
    public string DefendAreaPiece = "";
    /// <summary>The floor of closed rows.</summary>
    public string ClosedAreaPiece = "";

    public AbilityLevelUpInfo[] AbilityLevelUp = [];

    public bool TestMode;
    public string TestLevel = "";
    public bool AllTestMode;
    public bool SetStepTo100;
    public int TestMaxStickPieces;
    public int TestDishPower;

    /// <summary>The points that the events of a step add to its rating.</summary>
    public int AroundCombo;
    public int AroundDishNum;
    public int AroundDishPop;
    public int AroundRainbowPop;
    public int AroundRainbowNum;
    /// <summary>The points that a step must exceed for a rating of 1, 2 or 3.</summary>
    public int RankingOne;
    public int RankingTwo;
    public int RankingThree;
}
