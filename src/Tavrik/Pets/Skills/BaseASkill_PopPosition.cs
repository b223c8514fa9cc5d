namespace Tavrik.Game;

/// <summary>Pops cells, each as often as the card has power.</summary>
public abstract class BaseASkill_PopPosition : BaseSkill_ChosenCells
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.CanNotUse;

    /// <summary>The defence doesn't protect its targets from it.</summary>
    protected virtual bool SkipDefend => true;

    /// <summary>The neighbours are hit with the same power, once the cell itself is done.</summary>
    protected virtual bool MultipleSiblingPop => false;

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        Aim(board, cells);
        for (var i = 0; i < cells.Length; i++)
        {
            var cell = cells[i];
            Strike(board, cell, () => Pop(board, cell), i);
        }
    }

    void Pop(QuorlBoard board, Int2 cell)
    {
        board.PopPositionMultiple(cell.U, cell.V, SkillPower, Intent, MultipleSiblingPop, SkipDefend,
            (piece, pos) => OnPopped(board, piece, pos));
        board.BoardView.PlaySound_Compo();
    }
}
