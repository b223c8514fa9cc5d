namespace Tavrik.Game;

/// <summary>Pops pieces, all at the same time. As in a match, targets outside the attack area can be protected.</summary>
public abstract class BaseASkill_PopPiece : BaseSkill_ChosenCells
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.CanNotUse;

    protected abstract IEnumerable<QuorlPiece> FindPieces(QuorlBoard board);

    protected sealed override IEnumerable<Int2> FindPositions(QuorlBoard board) => FindPieces(board).Select(GetCell);

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells) FlyEffectTo(board, cell, () => Pop(board, cell));
    }

    void Pop(QuorlBoard board, Int2 cell)
    {
        var pops = 0;
        for (var i = 0; i < SkillPower; i++)
        {
            var state = board.PopPosition(cell.U, cell.V);
            if (!state.Success) continue;
            OnPopped(board, state.Piece!, cell);
            pops++;
        }
        board.HandleSimplePopScore(pops, cell.U, cell.V);
        board.BoardView.PlaySound_Compo();
    }

    // Doesn't call the base method, because these pops never blast, even if the player has paid for that.
    protected override void OnPopped(QuorlBoard board, QuorlPiece piece, Int2 pos)
    {
        if (GameConfigInfo.Default.CreateAttackAreaSkillPop) board.CreateAttackArea(pos.U, pos.V, SkillAreaMode, false, false);
    }
}
