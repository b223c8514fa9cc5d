/*
 * Answers questions about a piece by combining the fixed data in Info with what can change during
 * a game, such as the wrap, the attack and whether an action is using the piece. Nothing is
 * cached, so an answer can differ between two calls when that state changes in between. Until
 * InitializePieceInfo has run, Info is PieceInfo.Empty and the answers come from that. AddLogics
 * reads several of these properties once to choose the piece's logics, and quest conditions use
 * them to decide which pieces count.
 */
namespace Tavrik.Game;

// Queries about a piece for the rules.
partial class QuorlPiece
{
    public string TypeId => Info.Key;

    /// <summary>The kind that counts for goals. All layers of a stack have the same one.</summary>
    public string PrimaryTypeId => Info.PrimaryStackPiece is { Length: > 0 } primary ? primary : Info.Key;

    public BombTypes BombType => Info.BombType;
    public bool IsFood => Info.IsFood;
    public bool IsStove => Info.IsStove;
    public bool IsLock => Info.IsLock;
    public bool IsBoss => Info.IsBoss;
    public bool PopInstead => Info.PopInstead;
    public bool MakeFloating => Info.MakeFloating;
    public bool ShouldRemoveFromLayerDown => Info.ShouldRemoveFromLayerDown;
    public bool DisablePopLayerDown => Info.DisablePopLayerDown;
    public bool CanPop => Info.CanPop;
    public bool CanPopNeignbor => Info.CanPopNeignbor;
    public bool CanPopByBlast => Info.CanPopByBlast;
    public bool CanMatch => Info.CanMatch;
    public bool CanMatchAll => Info.CanMatchAll;
    public bool CanJump => Info.CanJump;

    public bool IsSpawnPoint => Info.SpawnLibrary != SpawnLibraryType.None;
    /// <summary>
    /// This comes from the kind, while IsCompondDish below depends on the dish type that the piece
    /// itself carries. Code that means both has to check both.
    /// </summary>
    public bool IsBlastingDish => Info.DishType != DishTypes.None;
    public bool IsRainbow => Info.SpecialType == SpecialPieceType.RainBow;
    public bool IsGarbage => Info.SpecialType == SpecialPieceType.Garbage;
    public bool IsDirectionChain => Info.SpecialType == SpecialPieceType.DirectionChain;
    public bool IsDirectionSlider => Info.SpecialType == SpecialPieceType.DirectionSlider;
    public bool IsArea => Info.SpecialType is SpecialPieceType.SwapArea or SpecialPieceType.DragArea or SpecialPieceType.LineArea;
    /// <summary>
    /// Compares the primary key directly, without the fallback to the piece's own key that
    /// PrimaryTypeId has.
    /// </summary>
    public bool IsStone => Info.PrimaryStackPiece == GameConfigInfo.Default.PrimaryStoneKey;
    public bool IsBubble => TypeId == GameConfigInfo.Default.BubblePiece;

    public bool IsCompondDish => CompondDishType != DishTypes.None;
    public bool IsEnergyPiece => IsCompondDish || IsRainbow || IsPowerPiece || BombType != BombTypes.None;
    /// <summary>
    /// Wrapped food and compound dishes are still IsFood, but not pure. IsAttackableFood below
    /// leaves the decision to the wrap and does accept compound dishes.
    /// </summary>
    public bool IsPureFood => IsFood && WrapType == PieceWrapType.None && !IsCompondDish;
    public bool IsAttackableFood => IsFood && QuorlHelper.IsAttackable(WrapType);
    /// <summary>
    /// A wrap can turn any kind into an obstacle, so this can change when the wrap does.
    /// Info.IsObstacle gives the answer for the kind alone.
    /// </summary>
    public bool IsObstacle => Info.IsObstacle || QuorlHelper.IsObstacle(WrapType);
    public bool IsBossOrAnyObstacle => IsObstacle || IsBoss || IsGarbage || Info.IsLandscape;
    /// <summary>
    /// Defending wins: a bomb whose wrap counts as an obstacle is a defender and not an attacker. A
    /// piece can also be neither.
    /// </summary>
    public bool IsAttackerPiece => (IsEnergyPiece || IsFloating) && !IsDefenderPiece;
    public bool IsDefenderPiece => IsObstacle || IsBoss || IsGarbage;
    /// <summary>
    /// ReduceHp checks this first. An invincible piece still shows the hit and tells its logics,
    /// but keeps its hit points.
    /// </summary>
    public bool IsInvicible => Info.Invincible || QuorlHelper.GetIsInvincible(WrapType);

    public bool ShouldRemoveAtBottom => Info.ShouldRemoveAtBottom || QuorlHelper.ShouldRemoveAtBottom(WrapType);
    public bool CanPopLayerDown => !DisablePopLayerDown && !IsSmall && (IsFood || IsRainbow || BombType != BombTypes.None);
    /// <summary>
    /// AddLogics also reads this, once, so the wrap at that moment decides whether the piece gets
    /// the logic for sticks.
    /// </summary>
    public bool CanPutInStick => Info.CanPutInStick && QuorlHelper.CanPutInStick(WrapType) && !IsOperating;
    public bool CanAttack => Info.CanAttack && Attack > 0 && IsInBoard && !AttackedThisTurn && QuorlHelper.CanAttack(WrapType);
    public bool CanUserEdit => true;

    /// <summary>
    /// A wrap that ignores the stick overrules both the kind and the exact variant below.
    /// </summary>
    public bool StickTouchPop => !QuorlHelper.IgnoreStick(WrapType) && (Info.StickTouchPop || QuorlHelper.StickTouchPop(WrapType));
    public bool StickTouchPopExactly =>
        !QuorlHelper.IgnoreStick(WrapType) && (Info.StickTouchPopExactly || QuorlHelper.StickTouchPop(WrapType));
    /// <summary>
    /// With only the exact flag set, the result is true for an exact position and false otherwise.
    /// With StickTouchPop set, the position doesn't matter.
    /// </summary>
    public bool GetStickTouchPop(bool exactPosition) => StickTouchPop || exactPosition && StickTouchPopExactly;

    /// <summary>
    /// For this and the next four properties, a dynamic piece replaces the kind's fixed value, even
    /// if its answer is false.
    /// </summary>
    public bool IsBlockingStickUp => _dynamicPiece?.IsBlockingStickUp ?? Info.IsBlockingStickUp;
    public bool IsBlockingStickPan => _dynamicPiece?.IsBlockingStickPan ?? Info.IsBlockingStickPan;
    public bool IsHolding => _dynamicPiece?.IsHolding ?? Info.IsHolding;
    public bool BlockPiece => _dynamicPiece?.BlockPiece ?? Info.BlockPiece;
    public bool BlockBlast => _dynamicPiece?.BlockBlast ?? Info.BlockBlast;

    /// <summary>
    /// The parameter selects which flag of the kind applies, but a wrap that pops by neighbors is
    /// enough in both cases.
    /// </summary>
    public bool CanPopByNeignbor(bool powerSibling) =>
        (powerSibling ? Info.CanPopByPowerSibling : Info.CanPopByNeignbor) || QuorlHelper.CanPopByNeignbor(WrapType);

    /// <summary>
    /// Both pieces must be able to match, even if one is a rainbow. Kinds are compared by TypeId,
    /// so layers of one stack with different keys don't match. The overload below checks only the
    /// kind, not CanMatch.
    /// </summary>
    public bool MatchTo(QuorlPiece? other) =>
        other != null && CanMatch && other.CanMatch && (IsRainbow || other.IsRainbow || TypeId == other.TypeId);

    /// <summary>Whether the piece can continue a run of the given kind.</summary>
    public bool MatchTo(string? typeId) =>
        TypeId == typeId || IsRainbow || CanMatchAll || typeId == GameConfigInfo.Default.RainbowPiece || PieceInfo.CanPieceMatchAll(typeId);

    public bool MatchCrystal(CrystalColor color) => !IsLock && Info.Crystal == color;

    /// <summary>Whether the piece itself reacts to a tap. Otherwise, the stick moves to it.</summary>
    public bool GetHasClickInteraction(QuorlBoard board) =>
        Info.ClickInteraction || IsBlastingDish || IsFloating && !board.GetIsLocked(U, V)
        || (IsFood || IsRainbow) && GamePlays.Ability.Attack_StickPickUpAnywhere;
}
