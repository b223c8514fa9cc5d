/*
 * Describes a kind of piece through public fields, and links it to related kinds by key. Relations
 * are stored as strings and resolved on each read through Find, which asks
 * PieceInfoManager.Global, so they follow the table's current content. Group and StackNum place
 * the kind in its stack family and have to be set together, because the neighbours are computed
 * from both. The fields stay writable, also on the shared Empty instance, so a write there shows
 * up wherever Empty is used.
 */
namespace Tavrik.Data;

/// <summary>A kind of piece.</summary>
public sealed partial class PieceInfo : ConfigRecord
{
    /// <summary>What a piece is before it gets its kind.</summary>
    public static readonly PieceInfo Empty = new();

    /// <summary>
    /// Identifies the kind in lookups, and also names its drawing while ResourceKey isn't filled.
    /// </summary>
    public string Key = "";
    public string Name = "";
    public string ResourceKey = "";
    public LayerId Layer = LayerId.None;
    public ReplacementLevels ReplacementLevel = ReplacementLevels.None;
    public PieceEnterEffect EnterEffect = PieceEnterEffect.SizeUp;
    public PopStyles PopStyle = PopStyles.Standard;
    public PieceSides DefaultSide = PieceSides.None;
    public int HpMax;
    public int StepLife;
    public int Attack;
    public int GroupAttack;
    public bool StepLifeTurnSmall;
    public int ExtraBaseScore;
    public string CreationSound = "";
    public string PopSound = "";
    public int FavorateFoodIndex;
    public CrystalColor Crystal = CrystalColor.None;
    public bool IsFood;
    public bool IsBlockingStickUp;
    public bool IsBlockingStickPan;
    public bool IsLock;
    public bool IsOutSide;
    public bool IsBottom;
    public bool StickTouchPop;
    public bool StickTouchPopExactly;
    public bool IsHolding;
    public bool BlockPiece;
    public bool BlockBlast;
    /// <summary>
    /// Separate from the bool BlockBlast above: changing one leaves the other as it was, so code
    /// that edits a kind has to consider both.
    /// </summary>
    public DishBlockMode BlockBlastMode = DishBlockMode.None;
    public bool ShouldRemoveAtBottom;
    public bool CollectAtBottom;
    public bool ShouldRemoveFromLayerDown;
    public bool DisablePopLayerDown;
    public bool CanPutInStick;
    public bool CanMatch;
    public bool CanMatchAll;
    public bool CanPop;
    public bool CanPopNeignbor;
    public bool CanPopByNeignbor;
    public bool CanPopByPowerSibling;
    public bool CanPopByBlast;
    public bool Invincible;
    public bool PopOnAttackAreaOpen;
    public bool PopInstead;
    public bool DoSwapAction;
    public bool DoDeliverAction;
    public bool IsStove;
    public bool MakeFloating;
    public bool CanJump;
    public bool CanDrag;
    public bool IsSpring;
    public bool ClickInteraction;
    public bool RandomFan;
    public bool IsObstacle;
    public bool IsBoss;
    public bool IsLandscape;
    public bool IsPlant;
    public bool IsBattleTower;
    public bool CanAttack;
    public bool CanCounterAttack;
    public bool AgainstCloseArea;
    public bool FoodFreeze;
    public bool PopByHeat;
    public bool PopCreateAttackArea;
    public bool AbsorbLightSource;
    /// <summary>
    /// Holds a key, not the kind itself; PopByHeatReplacement_Object looks it up, as the clone keys
    /// below are looked up by their own _Object properties.
    /// </summary>
    public string PopByHeatReplacement = "";
    public SpecialPieceType SpecialType = SpecialPieceType.None;
    public DirectionType Direction = DirectionType.None;
    public DirectionType DirectionSource = DirectionType.None;
    public SpawnLibraryType SpawnLibrary = SpawnLibraryType.None;
    public DishTypes DishType = DishTypes.None;
    public SizerTypes Sizer = SizerTypes.None;
    public RotationModes RotationMode = RotationModes.None;
    public BombTypes BombType = BombTypes.None;
    public PieceCloneModes CloneMode = PieceCloneModes.None;
    public string CloneSource = "";
    public string CloneTarget = "";
    public string ClonePop = "";
    public bool CloneInDefenseArea;
    public int CloneAutoNum;
    public int CloneAutoAround;

    /// <summary>The stack family that names this kind, if any.</summary>
    public PieceGroup? Group { get; internal set; }

    /// <summary>The kind's place in its group, from 1; 0 without one.</summary>
    public int StackNum { get; internal set; }

    /// <summary>The next thinner kind of the family.</summary>
    public string? NextStackPiece => Group?.GetPieceKey(StackNum - 1);

    /// <summary>The next thicker kind of the family.</summary>
    public string? PrevStackPiece => Group?.GetPieceKey(StackNum + 1);

    /// <summary>
    /// Takes the group's primary key only if there is a group, its FirstIsPrimary is true and its
    /// PrimaryKey isn't null. In every other case the kind counts as its own primary, so callers
    /// get a key even without a family.
    /// </summary>
    public string PrimaryStackPiece => Group is { FirstIsPrimary: true, PrimaryKey: { } primary } ? primary : Key;

    /// <summary>
    /// Next means thinner: a kind with StackNum 3 asks its group for 2 here, and for 4 in
    /// PrevStackPiece_Object. The result can be null, for example when the key has no record.
    /// </summary>
    public PieceInfo? NextStackPiece_Object => Find(NextStackPiece);
    public PieceInfo? PrevStackPiece_Object => Find(PrevStackPiece);
    public PieceInfo? PrimaryStackPiece_Object => Find(PrimaryStackPiece);
    public PieceInfo? PopByHeatReplacement_Object => Find(PopByHeatReplacement);
    public PieceInfo? CloneSource_Object => Find(CloneSource);
    public PieceInfo? CloneTarget_Object => Find(CloneTarget);
    public PieceInfo? ClonePop_Object => Find(ClonePop);

    /// <summary>
    /// Takes a key, so callers needn't look up the kind first. The pattern fails on null, so an
    /// unknown key gives false and not an exception.
    /// </summary>
    public static bool CanPieceMatchAll(string? typeId) => Find(typeId) is { CanMatchAll: true };

    /// <summary>
    /// Makes a kind show up as its key wherever it is joined to a string.
    /// </summary>
    public override string ToString() => Key;

    /// <summary>
    /// Accepts null because a kind without a group has no neighbour keys. It leaves mustGet at
    /// false, and its nullable result passes the check on to the caller.
    /// </summary>
    static PieceInfo? Find(string? key) => PieceInfoManager.Global.GetInfo(key);
}
