/*
 * Decides which pieces and cells count for the level's goal and which of them a buff should
 * attack. GetIsTargetPiece holds the basic rule; the cell queries apply it to the main and lower
 * layers, and the neighbour, stack and mode queries build on those.
 */
namespace Tavrik.Game;

// Queries about targets, the pieces that count for the level's goal.
partial class QuorlBoard
{
    /// <summary>
    /// Without a LevelGoal, battle towers are the targets. A piece that can't pop or stands in an
    /// invincible cell is ruled out before the goal is asked.
    /// </summary>
    public bool GetIsTargetPiece(QuorlPiece? piece) =>
        piece is { CanPop: true } && !GetIsInvincible(piece.U, piece.V) && (LevelGoal?.IsTargetPiece(piece) ?? piece.Info.IsBattleTower);

    public bool GetIsFoodTargetPiece(QuorlPiece? piece) => LevelGoal != null && piece is { IsFood: true } && GetIsTargetPiece(piece);
    public bool GetIsTargetPieceType(string? typeId, bool isSmall) => LevelGoal?.IsTargetPieceType(typeId, isSmall) == true;

    public bool GetIsTargetMain(int u, int v) => GetIsTargetPiece(_layerMain.GetPiece(u, v));
    public bool GetIsTargetDown(int u, int v) => GetIsTargetPiece(_layerDown.GetPiece(u, v));
    public bool GetIsTarget(int u, int v) => GetIsTargetMain(u, v) || GetIsTargetDown(u, v);
    public bool GetIsTargetOrLandscape(int u, int v) => GetIsTarget(u, v) || GetIsLandscape(u, v);
    public bool GetIsFoodTarget(int u, int v) => GetIsFoodTargetPiece(_layerMain.GetPiece(u, v));

    /// <summary>
    /// A target in the cell's own main layer rules the cell out, while one in its lower layer is
    /// enough by itself. Neighbours count by their main layer.
    /// </summary>
    public bool GetIsBesideTarget(int u, int v) =>
        !GetIsTargetMain(u, v) && (GetIsTargetDown(u, v) || AnyBeside(u, v, GetIsTargetMain));

    public bool GetIsBesideTargetPoppable(int u, int v) => GetIsFoodTarget(u, v) || GetIsBesideTarget(u, v);

    /// <summary>Whether the cell is beside a tower or, depending on the rules, beside any target.</summary>
    public bool GetIsBesideBattleGoal(int u, int v) => Rules.BuffAttackLevel is BuffAutoAttackLevels.None or BuffAutoAttackLevels.Tower
        ? GetIsBesideBattleTower(u, v) : GetIsBesideTargetPoppable(u, v);

    /// <summary>Returns conditions for the cells that a buff of the player attacks automatically, the preferred ones first.</summary>
    public Func<int, int, bool>[] GetBuffTargets(QuorlBuff? buff)
    {
        var level = buff?.HasPetAbility(AttackAbilities.NoOpponentAttackTarget) == true
            ? BuffAutoAttackLevels.AllTargets : Rules.BuffAttackLevel;
        Func<int, int, bool>[] always =
        [
            GetIsBoss, _layerMain.GetIsDefenderBomb, (u, v) => GetIsObstacle(u, v) || GetIsLockedPoppable(u, v),
        ];
        // Array order is the order of preference. A level not listed here gives an empty array,
        // without even the conditions in always.
        return level switch
        {
            BuffAutoAttackLevels.None => always,
            BuffAutoAttackLevels.Tower => [.. always, GetIsBattleTower],
            BuffAutoAttackLevels.AllTargets => [.. always, GetIsTarget],
            _ => [],
        };
    }

    /// <summary>
    /// Unlike GetIsBesideTarget, this accepts neighbours with a target in either layer, each
    /// counted once. A target below the cell and two such neighbours give 3.
    /// </summary>
    public int GetSiblingTargetCount(int u, int v) => (GetIsTargetDown(u, v) ? 1 : 0) + CountBeside(u, v, GetIsTarget);

    public int GetTotalTargetStackCount(int u, int v)
    {
        return Stack(_layerMain.GetPiece(u, v)) + Stack(_layerDown.GetPiece(u, v));

        // Anything that isn't a target adds 0, null included: a main target with StackNum 3 above
        // a lower non-target gives 3.
        int Stack(QuorlPiece? piece) => GetIsTargetPiece(piece) ? piece!.Info.StackNum : 0;
    }

    /// <summary>
    /// For BlockPiece, the same piece must both block and be a target. StickThrough tests just the
    /// main piece for blocking, so a lower target under an empty main cell passes.
    /// </summary>
    public bool GetIsTargetAdvanced(int u, int v, TargetFindModes mode)
    {
        var (piece, below) = (_layerMain.GetPiece(u, v), _layerDown.GetPiece(u, v));
        return mode switch
        {
            TargetFindModes.All => GetIsTarget(u, v),
            TargetFindModes.BlockPiece =>
                piece?.BlockPiece == true && GetIsTargetPiece(piece) || below?.BlockPiece == true && GetIsTargetPiece(below),
            TargetFindModes.StickThrough => piece?.IsBlockingStickUp != true && GetIsTarget(u, v),
            _ => false,
        };
    }
}
