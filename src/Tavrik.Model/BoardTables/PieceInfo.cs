namespace Tavrik.Data;

/// <summary>A kind of piece: its layer, its behaviour, and what can be done to it.</summary>
public sealed partial class PieceInfo : ConfigRecord
{
    /// <summary>The kind of a piece that has none yet.</summary>
    public static readonly PieceInfo Empty = new();

    public string Key = "";
    public string Name = "";
    /// <summary>The name of its drawing. If it is empty, the key is used.</summary>
    public string ResourceKey = "";

    /// <summary>The only layer on which it can be.</summary>
    public LayerId Layer = LayerId.None;
    /// <summary>How readily it is replaced when a special piece is made.</summary>
    public ReplacementLevels ReplacementLevel = ReplacementLevels.None;
    public PieceEnterEffect EnterEffect = PieceEnterEffect.SizeUp;
    public PopStyles PopStyle = PopStyles.Standard;
    public PieceSides DefaultSide = PieceSides.None;

    /// <summary>The number of hits that it takes to pop it.</summary>
    public int HpMax;
    /// <summary>The number of steps after which it disappears or becomes thinner. 0 means that it stays.</summary>
    public int StepLife;
    public int Attack;
    public int GroupAttack;
    /// <summary>Whether it is small in its last step.</summary>
    public bool StepLifeTurnSmall;
    public int ExtraBaseScore;

    public string CreationSound = "";
    public string PopSound = "";

    /// <summary>The food's number in PetFoodType, or 0 if no pet likes it.</summary>
    public int FavorateFoodIndex;
    public CrystalColor Crystal = CrystalColor.None;
    /// <summary>
    /// Whether skills, goals and other rules treat it as food. Matches depend on <see cref="CanMatch"/>, and the stick
    /// on <see cref="CanPutInStick"/>.
    /// </summary>
    public bool IsFood;

    /// <summary>Whether the stick stops below it, without hitting it.</summary>
    public bool IsBlockingStickUp;
    /// <summary>Whether the stick can't enter its cell from the side.</summary>
    public bool IsBlockingStickPan;
    public bool IsLock;
    /// <summary>Whether its cell can't belong to the attack area.</summary>
    public bool IsOutSide;
    /// <summary>Whether the cell above it counts as the bottom for pieces that leave the board there.</summary>
    public bool IsBottom;
    /// <summary>Whether the stick hits it on its way.</summary>
    public bool StickTouchPop;
    /// <summary>Whether the stick only hits it if the player has chosen its cell.</summary>
    public bool StickTouchPopExactly;

    /// <summary>Whether no piece falls out of its cell.</summary>
    public bool IsHolding;
    /// <summary>Whether it doesn't move, and no piece falls into its cell.</summary>
    public bool BlockPiece;
    public bool BlockBlast;
    /// <summary>How it stops the blast of a dish.</summary>
    public DishBlockMode BlockBlastMode = DishBlockMode.None;

    /// <summary>Whether it leaves the board when it reaches the bottom.</summary>
    public bool ShouldRemoveAtBottom;
    /// <summary>Whether it counts for the goal when it leaves the board at the bottom.</summary>
    public bool CollectAtBottom;
    /// <summary>Whether it pops together with the food above it.</summary>
    public bool ShouldRemoveFromLayerDown;
    /// <summary>Whether the piece below it doesn't pop together with it.</summary>
    public bool DisablePopLayerDown;

    public bool CanPutInStick;
    public bool CanMatch;
    /// <summary>Whether it matches any food.</summary>
    public bool CanMatchAll;

    public bool CanPop;
    /// <summary>Whether its pop also hits the four neighbouring cells.</summary>
    public bool CanPopNeignbor;
    /// <summary>Whether the pop of a neighbour hits it.</summary>
    public bool CanPopByNeignbor;
    public bool CanPopByPowerSibling;
    public bool CanPopByBlast;
    public bool Invincible;
    public bool PopOnAttackAreaOpen;
    /// <summary>Whether it takes the hits on its cell, and so protects the pieces below it.</summary>
    public bool PopInstead;

    public bool DoSwapAction;
    public bool DoDeliverAction;
    /// <summary>Whether it heats the piece above it.</summary>
    public bool IsStove;
    /// <summary>Whether the food above it floats.</summary>
    public bool MakeFloating;
    public bool CanJump;
    public bool CanDrag;
    public bool IsSpring;
    /// <summary>Whether it reacts to taps.</summary>
    public bool ClickInteraction;
    public bool RandomFan;

    public bool IsObstacle;
    public bool IsBoss;
    public bool IsLandscape;
    public bool IsPlant;
    public bool IsBattleTower;
    public bool CanAttack;
    public bool CanCounterAttack;
    /// <summary>Whether it prevents its own row and the one below from closing.</summary>
    public bool AgainstCloseArea;

    public bool FoodFreeze;
    public bool PopByHeat;
    public bool PopCreateAttackArea;
    public bool AbsorbLightSource;
    /// <summary>The kind that appears when heat has popped it.</summary>
    public string PopByHeatReplacement = "";

    public SpecialPieceType SpecialType = SpecialPieceType.None;
    public DirectionType Direction = DirectionType.None;
    public DirectionType DirectionSource = DirectionType.None;
    /// <summary>The library from which it creates pieces. None means that it isn't a spawn point.</summary>
    public SpawnLibraryType SpawnLibrary = SpawnLibraryType.None;
    /// <summary>The shape of its blast. None means that it isn't a blasting dish.</summary>
    public DishTypes DishType = DishTypes.None;
    /// <summary>Whether it makes the food above it small, or large again.</summary>
    public SizerTypes Sizer = SizerTypes.None;
    public RotationModes RotationMode = RotationModes.None;
    public BombTypes BombType = BombTypes.None;

    public PieceCloneModes CloneMode = PieceCloneModes.None;
    /// <summary>The only kind that its clones replace. If it is empty, they appear in free cells or replace food.</summary>
    public string CloneSource = "";
    /// <summary>
    /// The kind of its clones. If it is empty, they are of the same kind, but only the modes for food and the mode
    /// Random make any.
    /// </summary>
    public string CloneTarget = "";
    /// <summary>
    /// The only kind that clones replace if <see cref="CloneSource"/> is empty. If both are the same, the replaced
    /// piece pops instead of just disappearing.
    /// </summary>
    public string ClonePop = "";
    public bool CloneInDefenseArea;
    /// <summary>The number of clones that it makes at once in the mode Random.</summary>
    public int CloneAutoNum;
    /// <summary>The number of steps between clones in the mode Random.</summary>
    public int CloneAutoAround;

    /// <summary>The group that contains this kind, or null.</summary>
    public PieceGroup? Group { get; internal set; }

    /// <summary>The kind's thickness, which is its position in the group, starting at 1. It is 0 without a group.</summary>
    public int StackNum { get; internal set; }

    /// <summary>The next thinner kind in the group.</summary>
    public string? NextStackPiece => Group?.GetPieceKey(StackNum - 1);

    /// <summary>The next thicker kind in the group.</summary>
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
