namespace Tavrik.Data;

/// <summary>A kind of piece: where it lies, what it does, and what can be done to it.</summary>
public sealed partial class PieceInfo : ConfigRecord
{
    /// <summary>The kind of a piece that has none yet.</summary>
    public static readonly PieceInfo Empty = new();

    public string Key = "";
    public string Name = "";
    /// <summary>Name of its drawing; empty means the key.</summary>
    public string ResourceKey = "";

    /// <summary>The only layer that it can lie on.</summary>
    public LayerId Layer = LayerId.None;
    /// <summary>Priority for being turned into food with power.</summary>
    public ReplacementLevels ReplacementLevel = ReplacementLevels.None;
    public PieceEnterEffect EnterEffect = PieceEnterEffect.SizeUp;
    public PopStyles PopStyle = PopStyles.Standard;
    public PieceSides DefaultSide = PieceSides.None;

    /// <summary>Hits that it takes.</summary>
    public int HpMax;
    /// <summary>Its life in steps. Then it turns into the next thinner kind or disappears.</summary>
    public int StepLife;
    public int Attack;
    public int GroupAttack;
    /// <summary>Small in its last step.</summary>
    public bool StepLifeTurnSmall;
    public int ExtraBaseScore;

    public string CreationSound = "";
    public string PopSound = "";

    /// <summary>The number that pets know this food by, from 1.</summary>
    public int FavorateFoodIndex;
    public CrystalColor Crystal = CrystalColor.None;
    /// <summary>Matches, goes onto the stick, feeds pets.</summary>
    public bool IsFood;

    /// <summary>The stick can't rise past it, nor touch it.</summary>
    public bool IsBlockingStickUp;
    /// <summary>The stick can't move onto its cell from the side.</summary>
    public bool IsBlockingStickPan;
    public bool IsLock;
    /// <summary>The attack area can't open here.</summary>
    public bool IsOutSide;
    /// <summary>Pieces that leave at the bottom also leave above this one.</summary>
    public bool IsBottom;
    /// <summary>Pops when the stick reaches it.</summary>
    public bool StickTouchPop;
    /// <summary>Pops only when the stick was sent to its very cell.</summary>
    public bool StickTouchPopExactly;

    /// <summary>Nothing falls from its cell.</summary>
    public bool IsHolding;
    /// <summary>It stays where it is and nothing falls into its cell.</summary>
    public bool BlockPiece;
    public bool BlockBlast;
    /// <summary>How it stops the blast of a dish.</summary>
    public DishBlockMode BlockBlastMode = DishBlockMode.None;

    /// <summary>Leaves the board when it arrives at the bottom.</summary>
    public bool ShouldRemoveAtBottom;
    /// <summary>Counts for the goal when it leaves there.</summary>
    public bool CollectAtBottom;
    /// <summary>Pops with the food that pops above it.</summary>
    public bool ShouldRemoveFromLayerDown;
    /// <summary>Pops nothing below it.</summary>
    public bool DisablePopLayerDown;

    public bool CanPutInStick;
    public bool CanMatch;
    /// <summary>Counts as any food.</summary>
    public bool CanMatchAll;

    public bool CanPop;
    /// <summary>Its pop hits its four neighbours.</summary>
    public bool CanPopNeignbor;
    /// <summary>Is hit by the pop of a neighbour.</summary>
    public bool CanPopByNeignbor;
    public bool CanPopByPowerSibling;
    public bool CanPopByBlast;
    public bool Invincible;
    public bool PopOnAttackAreaOpen;
    /// <summary>A cover that is hit in place of what lies under it.</summary>
    public bool PopInstead;

    public bool DoSwapAction;
    public bool DoDeliverAction;
    /// <summary>Heats what stands on it.</summary>
    public bool IsStove;
    /// <summary>The food above it floats.</summary>
    public bool MakeFloating;
    public bool CanJump;
    public bool CanDrag;
    public bool IsSpring;
    /// <summary>Reacts to a tap.</summary>
    public bool ClickInteraction;
    public bool RandomFan;

    public bool IsObstacle;
    public bool IsBoss;
    public bool IsLandscape;
    public bool IsPlant;
    public bool IsBattleTower;
    public bool CanAttack;
    public bool CanCounterAttack;
    /// <summary>Keeps its row from being closed.</summary>
    public bool AgainstCloseArea;

    public bool FoodFreeze;
    public bool PopByHeat;
    public bool PopCreateAttackArea;
    public bool AbsorbLightSource;
    /// <summary>What it becomes when heat pops it.</summary>
    public string PopByHeatReplacement = "";

    public SpecialPieceType SpecialType = SpecialPieceType.None;
    public DirectionType Direction = DirectionType.None;
    public DirectionType DirectionSource = DirectionType.None;
    /// <summary>Makes it a spawn point of that library.</summary>
    public SpawnLibraryType SpawnLibrary = SpawnLibraryType.None;
    /// <summary>Makes it a blasting dish of that shape.</summary>
    public DishTypes DishType = DishTypes.None;
    /// <summary>Makes the food above it small, or normal again.</summary>
    public SizerTypes Sizer = SizerTypes.None;
    public RotationModes RotationMode = RotationModes.None;
    public BombTypes BombType = BombTypes.None;

    public PieceCloneModes CloneMode = PieceCloneModes.None;
    /// <summary>It clones itself only onto this kind.</summary>
    public string CloneSource = "";
    /// <summary>The kind of a clone; empty means the same kind.</summary>
    public string CloneTarget = "";
    /// <summary>Of this kind, what a clone replaces pops.</summary>
    public string ClonePop = "";
    public bool CloneInDefenseArea;
    /// <summary>Clones made at once.</summary>
    public int CloneAutoNum;
    /// <summary>Turns between clones.</summary>
    public int CloneAutoAround;

    /// <summary>The stack family that names this kind, if any.</summary>
    public PieceGroup? Group { get; internal set; }

    /// <summary>The kind's place in its group, from 1; 0 without one.</summary>
    public int StackNum { get; internal set; }

    /// <summary>The next thinner kind of the family.</summary>
    public string? NextStackPiece => Group?.GetPieceKey(StackNum - 1);

    /// <summary>The next thicker kind of the family.</summary>
    public string? PrevStackPiece => Group?.GetPieceKey(StackNum + 1);

    public string PrimaryStackPiece => Group is { FirstIsPrimary: true, PrimaryKey: { } primary } ? primary : Key;

    public PieceInfo? NextStackPiece_Object => Find(NextStackPiece);
    public PieceInfo? PrevStackPiece_Object => Find(PrevStackPiece);
    public PieceInfo? PrimaryStackPiece_Object => Find(PrimaryStackPiece);
    public PieceInfo? PopByHeatReplacement_Object => Find(PopByHeatReplacement);
    public PieceInfo? CloneSource_Object => Find(CloneSource);
    public PieceInfo? CloneTarget_Object => Find(CloneTarget);
    public PieceInfo? ClonePop_Object => Find(ClonePop);

    public static bool CanPieceMatchAll(string? typeId) => Find(typeId) is { CanMatchAll: true };

    public override string ToString() => Key;

    static PieceInfo? Find(string? key) => PieceInfoManager.Global.GetInfo(key);
}
