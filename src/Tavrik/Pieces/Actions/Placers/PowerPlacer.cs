/*
 * Turns one piece into a power piece when ChangeByDummy calls back. FindTarget picks the piece; a
 * food is powered directly, while anything else goes through Replace, which pops its stack and
 * settles a successor in the same cell.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Gives power to a food. Obstacles that are easy to replace are preferred, and become a food first.</summary>
public sealed class PowerPlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        if (FindTarget() is not { } target) return;
        PlaySound(Sounds.Game_PieceFly);
        ChangeByDummy(target, 0, 1, () =>
        {
            PlaySound(Sounds.Game_PieceReplace);
            if (target.IsFood) target.MakePowerPiece();
            else Replace(target);
        });
    }

    /// <summary>
    /// Each search runs only if those before it found nothing: replacement levels 3 down to 1, then
    /// the hinted type if there is one, then a food that isn't an energy piece.
    /// </summary>
    QuorlPiece? FindTarget() =>
        Find(static piece => piece.Info.ReplacementLevel == ReplacementLevels.Level3)
        ?? Find(static piece => piece.Info.ReplacementLevel == ReplacementLevels.Level2)
        ?? Find(static piece => piece.Info.ReplacementLevel == ReplacementLevels.Level1)
        ?? (string.IsNullOrEmpty(Request.TypeHint) ? null : Find(piece => piece.TypeId == Request.TypeHint))
        ?? Find(static piece => piece is { IsFood: true, IsEnergyPiece: false });

    QuorlPiece? Find(Predicate<QuorlPiece> condition) =>
        Board.FindMainPieceRandom(piece => !piece.IsOperating && condition(piece), Request.AreaMode);

    void Replace(QuorlPiece target)
    {
        // Saved first, because the successor needs the cell after the stack has been popped.
        var (u, v) = (target.U, target.V);
        Board.PopWholeStack(target);
        if (CreateSuccessor(target) is not { } food) return;
        Settle(food, Board.LayerMain, u, v);
        if (food.IsFood) food.MakePowerPiece();
    }
}
