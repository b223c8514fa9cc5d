/*
 * Answers questions about single cells for the refill passes, pops and area rules, without
 * changing the piece map. The queries go through GetPiece, whose null for a missing piece makes a
 * property pattern fail, so callers can pass coordinates beyond the edge, as the neighbour checks
 * at the end do. Patterns on Info ask about the piece's kind, while the others ask the piece
 * itself, whose answer can differ from its kind's. Area queries compare type ids with those in the
 * game configuration, and the neighbour queries build on them.
 */
namespace Tavrik.Game;

// Queries about the piece in a cell. Most return false if the cell is empty or outside the layer.
partial class BoardLayer
{
    static GameConfigInfo Rules => GameConfigInfo.Default;

    /// <summary>
    /// On LayerDown, a true result keeps refilling, wind and random filling from putting a piece
    /// into the cell above it.
    /// </summary>
    public bool GetBlockPiece(int u, int v) => GetPiece(u, v) is { BlockPiece: true };
    /// <summary>
    /// Only looks at the kind. IsHeld asks the piece instead, so the two can disagree about the
    /// same cell.
    /// </summary>
    public bool GetIsHolding(int u, int v) => GetPiece(u, v) is { Info.IsHolding: true };
    public bool GetIsOutSide(int u, int v) => GetPiece(u, v) is { Info.IsOutSide: true };
    /// <summary>
    /// The refill asks LayerDown about row v + 1, so that a piece directly above such a cell can
    /// leave the board before the last row.
    /// </summary>
    public bool GetIsBottom(int u, int v) => GetPiece(u, v) is { Info.IsBottom: true };
    public bool GetBlockStickUp(int u, int v) => GetPiece(u, v) is { IsBlockingStickUp: true };
    public bool GetBlockBlast(int u, int v) => GetPiece(u, v) is { BlockBlast: true };
    /// <summary>
    /// None can mean either that there is no piece or that its kind has this mode.
    /// </summary>
    public DishBlockMode GetBlockBlastMode(int u, int v) => GetPiece(u, v)?.Info.BlockBlastMode ?? DishBlockMode.None;

    public bool GetIsFood(int u, int v) => GetPiece(u, v) is { IsFood: true };
    /// <summary>
    /// The cell must hold a food in both cases: with withDish false, an empty cell or an obstacle
    /// that isn't food still gives false.
    /// </summary>
    public bool GetIsFood(int u, int v, bool withDish) => GetPiece(u, v) is { IsFood: true } food && food.IsCompondDish == withDish;
    public bool GetIsEnergyPiece(int u, int v) => GetPiece(u, v) is { IsEnergyPiece: true };
    public bool GetIsFloating(int u, int v) => GetPiece(u, v) is { IsFloating: true };
    public bool GetCanPutInStick(int u, int v) => GetPiece(u, v) is { CanPutInStick: true };
    public bool GetCanMove(int u, int v) => GetPiece(u, v) is { Info.CanDrag: true };

    public bool GetIsLocked(int u, int v) => GetPiece(u, v) is { IsLock: true };
    /// <summary>
    /// Together with GetIsLockedDeadly, this splits the locked pieces by CanPop, so exactly one of
    /// the two is true for a locked piece.
    /// </summary>
    public bool GetIsLockedPoppable(int u, int v) => GetPiece(u, v) is { IsLock: true, CanPop: true };
    public bool GetIsLockedDeadly(int u, int v) => GetPiece(u, v) is { IsLock: true, CanPop: false };
    public bool GetIsWrapped(int u, int v) => GetPiece(u, v) is { WrapType: not PieceWrapType.None };
    public bool GetIsSleeping(int u, int v) => GetPiece(u, v) is { WrapType: PieceWrapType.SleepOneStep };
    public bool GetIsInvincible(int u, int v) => GetPiece(u, v) is { IsInvicible: true };

    public bool GetIsObstacle(int u, int v) => GetPiece(u, v) is { IsObstacle: true };
    public bool GetIsAnyObstacle(int u, int v) => GetPiece(u, v) is { IsBossOrAnyObstacle: true };
    public bool GetIsLandscape(int u, int v) => GetPiece(u, v) is { Info.IsLandscape: true };
    public bool GetIsBattleTower(int u, int v) => GetPiece(u, v) is { Info.IsBattleTower: true };
    public bool GetIsAttackerBomb(int u, int v) => GetPiece(u, v) is { BombType: BombTypes.Bomb };
    public bool GetIsDefenderBomb(int u, int v) => GetPiece(u, v) is { BombType: BombTypes.GarbageBomb };

    /// <param name="canNotReplace">Excludes pieces that an action is changing.</param>
    public bool GetIsGarbage(int u, int v, bool canNotReplace) =>
        GetPiece(u, v) is { IsGarbage: true } piece && !(canNotReplace && piece.IsOperating);
    /// <inheritdoc cref="GetIsGarbage"/>
    public bool GetIsBoss(int u, int v, bool canNotReplace) =>
        GetPiece(u, v) is { IsBoss: true } piece && !(canNotReplace && piece.IsOperating);
    /// <summary>
    /// Pieces that an action is changing never count here, whereas GetIsGarbage and GetIsBoss leave
    /// that choice to the caller.
    /// </summary>
    public bool GetIsAttackerPiece(int u, int v) => GetPiece(u, v) is { IsAttackerPiece: true, IsOperating: false };
    public bool GetIsDefenderPiece(int u, int v) => GetPiece(u, v) is { IsDefenderPiece: true, IsOperating: false };

    public bool GetCanAttack(int u, int v) => GetPiece(u, v) is { CanAttack: true };
    public bool GetCanCounterAttack(int u, int v) => GetPiece(u, v) is { Info.CanCounterAttack: true };
    public bool GetAgainstCloseArea(int u, int v) => GetPiece(u, v) is { Info.AgainstCloseArea: true };
    public int GetPieceAttackValue(int u, int v) => GetPiece(u, v)?.Attack ?? 0;
    public int GetTotalStackCount(int u, int v) => GetPiece(u, v)?.TotalStackCount ?? 0;

    public SpecialPieceType GetSpecialPieceType(int u, int v) => GetPiece(u, v)?.Info.SpecialType ?? SpecialPieceType.None;
    public bool GetIsSpawnPoint(int u, int v) => GetPiece(u, v) is { IsSpawnPoint: true };
    /// <summary>
    /// Spawn relies on None to recognise a cell without a spawn point, which it then fills only in
    /// the top row and only if the level allows it.
    /// </summary>
    public SpawnLibraryType GetSpawnLibrary(int u, int v) => GetPiece(u, v)?.Info.SpawnLibrary ?? SpawnLibraryType.None;
    public SpawnLibraryType GetCreationLibrary(int u, int v) => GetSpawnLibrary(u, v);
    public bool GetIsDirectionChain(int u, int v) => GetPiece(u, v) is { IsDirectionChain: true };
    /// <summary>
    /// Sliding refills skip cells for which this is true on LayerDirection, so nothing falls or
    /// spawns into them.
    /// </summary>
    public bool GetIsDirectionSlider(int u, int v) => GetPiece(u, v) is { IsDirectionSlider: true };
    public DirectionType GetPieceDirection(int u, int v) => GetPiece(u, v)?.Info.Direction ?? DirectionType.None;

    public bool GetIsArea(int u, int v) => GetPiece(u, v) is { IsArea: true };
    /// <summary>
    /// The piece is checked before the ids are compared, so an empty cell can't match even if the
    /// configured id is null.
    /// </summary>
    public bool GetIsAreaClosed(int u, int v) => GetPiece(u, v) is { } piece && piece.TypeId == Rules.ClosedAreaPiece;
    public bool GetIsInAttackArea(int u, int v) => GetPiece(u, v) is { } piece && piece.TypeId == Rules.AttackAreaPiece;
    /// <summary>
    /// As a plain negation, this is also true for empty cells and for those outside the layer.
    /// </summary>
    public bool GetIsInDefendArea(int u, int v) => !GetIsInAttackArea(u, v);
    /// <summary>
    /// True without a piece, too; only a piece of the configured DefendAreaPiece kind makes it
    /// false.
    /// </summary>
    public bool GetIsDefenseEditArea(int u, int v) => GetPiece(u, v) is not { } piece || piece.TypeId != Rules.DefendAreaPiece;
    public bool GetIsInOrBesideAttackArea(int u, int v) => GetIsInAttackArea(u, v) || GetIsBesidePiece(u, v, Rules.AttackAreaPiece);
    public bool GetIsInOrNearAttackArea(int u, int v) => GetIsInAttackArea(u, v) || GetIsNearPiece(u, v, Rules.AttackAreaPiece);
    /// <summary>
    /// Cells of the attack area itself are excluded, even if they have neighbours in it.
    /// GetIsInOrBesideAttackArea includes them.
    /// </summary>
    public bool GetIsBesideAttackArea(int u, int v) => !GetIsInAttackArea(u, v) && GetIsBesidePiece(u, v, Rules.AttackAreaPiece);

    /// <summary>Whether a cell of the attack area borders on the defender's part of the board. The top row always counts.</summary>
    public bool GetIsBesideDefendArea(int u, int v) => v == 0 || GetIsInAttackArea(u, v) && GetIsBesideEmpty(u, v);

    /// <summary>
    /// Neighbours beyond the edge don't count: for u = 0, the cell at u = -1 is not empty but
    /// outside.
    /// </summary>
    public bool GetIsBesideEmpty(int u, int v) => IsEmpty(u - 1, v) || IsEmpty(u + 1, v) || IsEmpty(u, v - 1) || IsEmpty(u, v + 1);

    /// <summary>Whether one of the four neighbours is of the given kind.</summary>
    public bool GetIsBesidePiece(int u, int v, string? typeId) =>
        GetPieceTypeId(u - 1, v) == typeId || GetPieceTypeId(u + 1, v) == typeId
            || GetPieceTypeId(u, v - 1) == typeId || GetPieceTypeId(u, v + 1) == typeId;

    /// <summary>Whether one of the eight neighbours is of the given kind.</summary>
    public bool GetIsNearPiece(int u, int v, string? typeId) =>
        GetIsBesidePiece(u, v, typeId)
        || GetPieceTypeId(u - 1, v - 1) == typeId || GetPieceTypeId(u + 1, v - 1) == typeId
        || GetPieceTypeId(u - 1, v + 1) == typeId || GetPieceTypeId(u + 1, v + 1) == typeId;

    /// <summary>
    /// Needs the bounds check because GetPiece returns null outside the layer as well. Without it,
    /// each cell at the border would seem to have an empty neighbour.
    /// </summary>
    bool IsEmpty(int u, int v) => IsInBoardUV(u, v) && GetPiece(u, v) == null;
}
