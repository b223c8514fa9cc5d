namespace Tavrik.Data;

/// <summary>A kind of piece.</summary>
public sealed partial class PieceInfo
{
    public static readonly PieceInfo Empty = new();
    public string Key { get; set; } = "";
    public string Name { get; set; } = "";
    public string ResourceKey { get; set; } = "";
    public LayerId Layer { get; set; } = LayerId.None;
    public ReplacementLevels ReplacementLevel { get; set; } = ReplacementLevels.None;
    public PieceEnterEffect EnterEffect { get; set; } = PieceEnterEffect.SizeUp;
    public PopStyles PopStyle { get; set; } = PopStyles.Standard;
    public PieceSides DefaultSide { get; set; } = PieceSides.None;
    public int HpMax { get; set; }
    public int StepLife { get; set; }
    public int Attack { get; set; }
    public int GroupAttack { get; set; }
    public bool StepLifeTurnSmall { get; set; }
    public int ExtraBaseScore { get; set; }
    public string CreationSound { get; set; } = "";
    public string PopSound { get; set; } = "";
    public int FavorateFoodIndex { get; set; }
    public CrystalColor Crystal { get; set; } = CrystalColor.None;
    public bool IsFood { get; set; }
    public bool IsBlockingStickUp { get; set; }
    public bool IsBlockingStickPan { get; set; }
    public bool IsLock { get; set; }
    public bool IsOutSide { get; set; }
    public bool IsBottom { get; set; }
    public bool StickTouchPop { get; set; }
    public bool StickTouchPopExactly { get; set; }
    public bool IsHolding { get; set; }
    public bool BlockPiece { get; set; }
    public bool BlockBlast { get; set; }
    public DishBlockMode BlockBlastMode { get; set; } = DishBlockMode.None;
    public bool ShouldRemoveAtBottom { get; set; }
    public bool CollectAtBottom { get; set; }
    public bool ShouldRemoveFromLayerDown { get; set; }
    public bool DisablePopLayerDown { get; set; }
    public bool CanPutInStick { get; set; }
    public bool CanMatch { get; set; }
    public bool CanMatchAll { get; set; }
    public bool CanPop { get; set; }
    public bool CanPopNeignbor { get; set; }
    public bool CanPopByNeignbor { get; set; }
    public bool CanPopByPowerSibling { get; set; }
    public bool CanPopByBlast { get; set; }
    public bool Invincible { get; set; }
    public bool PopOnAttackAreaOpen { get; set; }
    public bool PopInstead { get; set; }
    public bool DoSwapAction { get; set; }
    public bool DoDeliverAction { get; set; }
    public bool IsStove { get; set; }
    public bool MakeFloating { get; set; }
    public bool CanJump { get; set; }
    public bool CanDrag { get; set; }
    public bool IsSpring { get; set; }
    public bool ClickInteraction { get; set; }
    public bool RandomFan { get; set; }
    public bool IsObstacle { get; set; }
    public bool IsBoss { get; set; }
    public bool IsLandscape { get; set; }
    public bool IsPlant { get; set; }
    public bool IsBattleTower { get; set; }
    public bool CanAttack { get; set; }
    public bool CanCounterAttack { get; set; }
    public bool AgainstCloseArea { get; set; }
    public bool FoodFreeze { get; set; }
    public bool PopByHeat { get; set; }
    public bool PopCreateAttackArea { get; set; }
    public bool AbsorbLightSource { get; set; }
    public string PopByHeatReplacement { get; set; } = "";
    public SpecialPieceType SpecialType { get; set; } = SpecialPieceType.None;
    public DirectionType Direction { get; set; } = DirectionType.None;
    public DirectionType DirectionSource { get; set; } = DirectionType.None;
    public SpawnLibraryType SpawnLibrary { get; set; } = SpawnLibraryType.None;
    public DishTypes DishType { get; set; } = DishTypes.None;
    public SizerTypes Sizer { get; set; } = SizerTypes.None;
    public RotationModes RotationMode { get; set; } = RotationModes.None;
    public BombTypes BombType { get; set; } = BombTypes.None;
    public PieceCloneModes CloneMode { get; set; } = PieceCloneModes.None;
    public string CloneSource { get; set; } = "";
    public string CloneTarget { get; set; } = "";
    public string ClonePop { get; set; } = "";
    public bool CloneInDefenseArea { get; set; }
    public int CloneAutoNum { get; set; }
    public int CloneAutoAround { get; set; }
    public PieceGroup? Group { get; set; }
    public int StackNum { get; set; }
    public string? NextStackPiece => throw new NotImplementedException();
    public string? PrevStackPiece => throw new NotImplementedException();
    public string PrimaryStackPiece => throw new NotImplementedException();
    public PieceInfo? NextStackPiece_Object => throw new NotImplementedException();
    public PieceInfo? PrevStackPiece_Object => throw new NotImplementedException();
    public PieceInfo? PrimaryStackPiece_Object => throw new NotImplementedException();
    public PieceInfo? PopByHeatReplacement_Object => throw new NotImplementedException();
    public PieceInfo? CloneSource_Object => throw new NotImplementedException();
    public PieceInfo? CloneTarget_Object => throw new NotImplementedException();
    public PieceInfo? ClonePop_Object => throw new NotImplementedException();
    public static bool CanPieceMatchAll(string? typeId) => throw new NotImplementedException();
    public SceneObject? CreatePieceShape() => throw new NotImplementedException();
}
