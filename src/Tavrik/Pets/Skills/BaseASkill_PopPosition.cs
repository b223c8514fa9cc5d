namespace Tavrik.Game;

/// <summary>Pops each cell as many times as the card's power says.</summary>
public abstract class BaseASkill_PopPosition : BaseSkill_ChosenCells
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.CanNotUse;

    /// <summary>Whether the skill also pops targets that are protected because they are outside the attack area.</summary>
    protected virtual bool SkipDefend => true;

    /// <summary>Whether the neighbours are hit at the end, as often as the cell itself. Otherwise, they are hit with each pop.</summary>
    protected virtual bool MultipleSiblingPop => false;

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        Aim(board, cells);
        for (var i = 0; i < cells.Length; i++)
        {
            var cell = cells[i];
            FlyEffectTo(board, cell, () => Pop(board, cell), Duration, i);
        }
    }

    void Pop(QuorlBoard board, Int2 cell)
    {
        board.PopPositionMultiple(cell.U, cell.V, SkillPower, Intent, MultipleSiblingPop, SkipDefend,
            (piece, pos) => OnPopped(board, piece, pos));
        board.BoardView.PlaySound_Compo();
    }
}
