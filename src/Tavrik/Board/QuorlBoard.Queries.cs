/*
 * Answers questions about a cell by asking the layers and combining their answers. The upper layer
 * holds covers and locks, the main layer the pieces in play and the lower one the floor; areas and
 * directions have layers of their own. Many queries first rule out cells for which GetIsInvincible
 * is true, then ask the layers where such a piece counts. The queries for neighbours pass one of
 * these tests to AnyBeside or CountBeside.
 */
namespace Tavrik.Game;

// Queries about a cell on all layers. Most return false if the piece can't be destroyed, for example under an unbreakable lock.
partial class QuorlBoard
{
    public bool ContainsPiece(int u, int v) =>
        _layerUp.GetPiece(u, v) != null || _layerMain.GetPiece(u, v) != null || _layerDown.GetPiece(u, v) != null;

    public bool GetIsLocked(int u, int v) => _layerUp.GetIsLocked(u, v);
    public bool GetIsHolding(int u, int v) =>
        _layerDirection.GetIsHolding(u, v) || _layerDown.GetIsHolding(u, v) || _layerUp.GetIsHolding(u, v);
    /// <summary>
    /// A deadly lock protects the cell. Any other cover makes it destructible, even above an
    /// invincible main piece, because the cover is there to be hit first. The floor isn't asked.
    /// </summary>
    public bool GetIsInvincible(int u, int v) =>
        _layerUp.GetIsLockedDeadly(u, v) || _layerUp.GetPiece(u, v) == null && _layerMain.GetIsInvincible(u, v);

    public bool GetIsFood(int u, int v) => !GetIsInvincible(u, v) && _layerMain.GetIsFood(u, v);
    public bool GetIsFloating(int u, int v) => !GetIsInvincible(u, v) && _layerMain.GetIsFloating(u, v);
    public bool GetIsWrapped(int u, int v) => !GetIsInvincible(u, v) && _layerMain.GetIsWrapped(u, v);
    public bool GetIsAttackableFood(int u, int v) => !GetIsInvincible(u, v) && _layerMain.GetPiece(u, v)?.IsAttackableFood == true;
    public bool GetIsSleeping(int u, int v) => _layerMain.GetIsSleeping(u, v);
    /// <summary>
    /// An empty main cell passes only if the floor doesn't block pieces. A food passes only without
    /// a wrap and if it isn't an energy piece.
    /// </summary>
    public bool GetIsEmptyOrSimpleFood(int u, int v) => !GetIsInvincible(u, v) && (_layerMain.GetPiece(u, v) is { } piece
        ? piece is { IsFood: true, IsEnergyPiece: false, WrapType: PieceWrapType.None }
        : !_layerDown.GetBlockPiece(u, v));

    public bool GetIsEnergyPiece(int u, int v) =>
        !GetIsInvincible(u, v) && (_layerMain.GetIsEnergyPiece(u, v) || _layerUp.GetIsEnergyPiece(u, v));
    public bool GetIsAttackerPiece(int u, int v) =>
        !GetIsInvincible(u, v) && (_layerMain.GetIsAttackerPiece(u, v) || _layerUp.GetIsAttackerPiece(u, v));
    public bool GetIsDefenderPiece(int u, int v) =>
        !GetIsInvincible(u, v) && (_layerMain.GetIsDefenderPiece(u, v) || _layerUp.GetIsDefenderPiece(u, v));

    public bool GetIsObstacle(int u, int v) => !GetIsInvincible(u, v) && (_layerMain.GetIsObstacle(u, v) || _layerUp.GetIsObstacle(u, v));
    public bool GetIsBesideObstacle(int u, int v) => AnyBeside(u, v, GetIsObstacle);
    /// <summary>
    /// An obstacle isn't near itself: the cell must be free of one while at least one of its four
    /// sides has one.
    /// </summary>
    public bool GetIsNearObstacle(int u, int v) => !GetIsObstacle(u, v) && GetIsBesideObstacle(u, v);
    /// <summary>
    /// Also asks the floor, which GetIsObstacle leaves out.
    /// </summary>
    public bool GetIsAnyObstacle(int u, int v) => !GetIsInvincible(u, v)
        && (_layerMain.GetIsAnyObstacle(u, v) || _layerDown.GetIsAnyObstacle(u, v) || _layerUp.GetIsAnyObstacle(u, v));

    public bool GetIsBoss(int u, int v) => !GetIsInvincible(u, v) && _layerMain.GetIsBoss(u, v, true);
    public bool GetIsBesideBoss(int u, int v) => AnyBeside(u, v, GetIsBoss);

    public bool GetIsLockedPoppable(int u, int v) => _layerUp.GetIsLockedPoppable(u, v);
    public bool GetIsBesideLockPoppable(int u, int v) => AnyBeside(u, v, GetIsLockedPoppable);
    public int GetLockStackCount(int u, int v) => _layerUp.GetPiece(u, v) is { IsLock: true } cover ? cover.Info.StackNum : 0;

    public bool GetIsLandscapeMain(int u, int v) => !GetIsInvincible(u, v) && _layerMain.GetIsLandscape(u, v);
    public bool GetIsLandscapeDown(int u, int v) => !GetIsInvincible(u, v) && _layerDown.GetIsLandscape(u, v);
    public bool GetIsLandscape(int u, int v) => GetIsLandscapeMain(u, v) || GetIsLandscapeDown(u, v);
    /// <summary>
    /// Looks only at the four sides, so unlike GetIsNearObstacle, it can also be true for a cell
    /// that is landscape itself.
    /// </summary>
    public bool GetIsNearLandscape(int u, int v) => AnyBeside(u, v, GetIsLandscape);
    public bool GetIsBesideLandscape(int u, int v) => GetIsNearLandscape(u, v);
    /// <summary>
    /// Ranges from 0 to 5. The cell itself counts only with landscape on its floor, but neighbours
    /// count with either layer: a floor landscape with two such neighbours gives 3.
    /// </summary>
    public int GetSiblingLandscapeCount(int u, int v) => (GetIsLandscapeDown(u, v) ? 1 : 0) + CountBeside(u, v, GetIsLandscape);

    public bool GetIsBattleTowerMain(int u, int v) => _layerMain.GetIsBattleTower(u, v);
    public bool GetIsBattleTowerDown(int u, int v) => _layerDown.GetIsBattleTower(u, v);
    public bool GetIsBattleTower(int u, int v) => GetIsBattleTowerMain(u, v) || GetIsBattleTowerDown(u, v);
    /// <summary>
    /// A tower on the cell's own floor counts as beside, one on its main layer rules the cell out.
    /// For the neighbours, only the main layer matters.
    /// </summary>
    public bool GetIsBesideBattleTower(int u, int v) =>
        !GetIsBattleTowerMain(u, v) && (GetIsBattleTowerDown(u, v) || AnyBeside(u, v, GetIsBattleTowerMain));

    public bool GetCanAttack(int u, int v) => _layerMain.GetCanAttack(u, v) || _layerDown.GetCanAttack(u, v);
    public bool GetCanCounterAttack(int u, int v) => _layerMain.GetCanCounterAttack(u, v) || _layerDown.GetCanCounterAttack(u, v);
    /// <summary>
    /// The sum leaves out the cover, while GetTotalStackCount adds up all three layers.
    /// </summary>
    public int GetPieceAttackValue(int u, int v) => _layerMain.GetPieceAttackValue(u, v) + _layerDown.GetPieceAttackValue(u, v);
    public int GetTotalStackCount(int u, int v) =>
        _layerUp.GetTotalStackCount(u, v) + _layerMain.GetTotalStackCount(u, v) + _layerDown.GetTotalStackCount(u, v);

    public bool GetAgainstCloseArea(int u, int v) =>
        _layerMain.GetAgainstCloseArea(u, v) || _layerDown.GetAgainstCloseArea(u, v) || _layerUp.GetAgainstCloseArea(u, v);
    public bool GetBlockPiece(int u, int v) =>
        _layerMain.GetBlockPiece(u, v) || _layerDown.GetBlockPiece(u, v) || _layerUp.GetBlockPiece(u, v);
    public bool GetBlockStickUp(int u, int v) =>
        _layerMain.GetBlockStickUp(u, v) || _layerDown.GetBlockStickUp(u, v) || _layerUp.GetBlockStickUp(u, v);
    public bool GetBlockBlast(int u, int v) =>
        _layerMain.GetBlockBlast(u, v) || _layerDown.GetBlockBlast(u, v) || _layerUp.GetBlockBlast(u, v);

    /// <summary>
    /// The strictest layer wins, in the order Full, After, None. If the main layer says After and
    /// the floor says Full, the result is Full.
    /// </summary>
    public DishBlockMode GetBlockBlastMode(int u, int v)
    {
        var (main, down, up) = (_layerMain.GetBlockBlastMode(u, v), _layerDown.GetBlockBlastMode(u, v), _layerUp.GetBlockBlastMode(u, v));
        if (main == DishBlockMode.Full || down == DishBlockMode.Full || up == DishBlockMode.Full) return DishBlockMode.Full;
        return main == DishBlockMode.After || down == DishBlockMode.After
            || up == DishBlockMode.After ? DishBlockMode.After : DishBlockMode.None;
    }

    public bool GetIsInAttackArea(int u, int v) => _layerArea.GetIsInAttackArea(u, v);
    public bool GetIsInDefendArea(int u, int v) => _layerArea.GetIsInDefendArea(u, v);
    public bool GetIsBesideAttackArea(int u, int v) => _layerArea.GetIsBesideAttackArea(u, v);
    public bool GetIsInOrBesideAttackArea(int u, int v) => _layerArea.GetIsInOrBesideAttackArea(u, v);
    public bool GetIsInOrNearAttackArea(int u, int v) => _layerArea.GetIsInOrNearAttackArea(u, v);
    public bool GetIsBesideDefendArea(int u, int v) => _layerArea.GetIsBesideDefendArea(u, v);
    public bool GetIsAreaClosed(int u, int v) => _layerDown.GetIsAreaClosed(u, v);

    /// <summary>Whether a fighting piece can be placed in a cell.</summary>
    public bool GetCanPlaceAttackerPiece(int u, int v, bool includeEmptyPlace, bool includeObstacle)
    {
        // Blocked and locked cells are refused first, so neither flag can allow them.
        if (GetBlockPiece(u, v) || GetIsLocked(u, v)) return false;
        if (_layerMain.GetPiece(u, v) is not { } piece) return includeEmptyPlace;
        // Energy pieces and bosses are refused even with includeObstacle, which only admits
        // obstacles that can't go onto the stick.
        return !piece.IsEnergyPiece && !piece.IsBoss && (piece.CanPutInStick || includeObstacle && piece.IsObstacle);
    }

    /// <summary>
    /// Tests the four sides without diagonals and stops at the first hit. At the rim it asks for
    /// cells outside the board, such as u = -1 for u = 0, so a test has to cope with these.
    /// </summary>
    static bool AnyBeside(int u, int v, Func<int, int, bool> test) => test(u - 1, v) || test(u + 1, v) || test(u, v - 1) || test(u, v + 1);

    /// <summary>
    /// Asks all four sides, so the result is from 0 to 4.
    /// </summary>
    static int CountBeside(int u, int v, Func<int, int, bool> test) =>
        (test(u - 1, v) ? 1 : 0) + (test(u + 1, v) ? 1 : 0) + (test(u, v - 1) ? 1 : 0) + (test(u, v + 1) ? 1 : 0);
}
