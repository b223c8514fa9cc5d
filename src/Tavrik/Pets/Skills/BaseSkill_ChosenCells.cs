namespace Tavrik.Game;

/// <summary>
/// A skill that searches for cells, highlights them while the player aims, and acts on them. Most skills are of this
/// kind. Derived classes choose the cells.
/// </summary>
public abstract class BaseSkill_ChosenCells : QuorlSkill
{
    /// <summary>Whether the skill can only be cast if the card has power.</summary>
    protected virtual bool RequirePower => true;

    /// <summary>Whether the skill acts on all cells that it finds. Otherwise, their number depends on the card's level.</summary>
    protected virtual bool TakesAll => false;

    /// <summary>The code to return if the skill finds no cell.</summary>
    protected abstract SkillStatusCode NotFoundStatusCode { get; }

    /// <summary>Returns cells in order of preference. There can be more than the skill acts on.</summary>
    protected abstract IEnumerable<Int2> FindPositions(QuorlBoard board);
    protected abstract void Act(QuorlBoard board, Int2[] cells);

    protected virtual void Aim(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells) board.BoardView.ShowSkillAiming(cell.U, cell.V, true);
    }

    protected sealed override SkillStatusCode OnCheckSkill(QuorlBoard board) =>
        !IsValid ? SkillStatusCode.ValueNotValid : Choose(board).Length > 0 ? SkillStatusCode.Success : NotFoundStatusCode;

    protected sealed override void OnShowSkillAiming(QuorlBoard board)
    {
        if (IsValid) Aim(board, Choose(board));
    }

    protected sealed override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (!IsValid) return SkillStatusCode.ValueNotValid;
        if (Choose(board) is not { Length: > 0 } cells) return NotFoundStatusCode;
        Act(board, cells);
        return SkillStatusCode.Success;
    }

    bool IsValid => TakesAll || SkillValue >= 1 && (SkillPower >= 1 || !RequirePower);

    Int2[] Choose(QuorlBoard board) => TakesAll ? [.. FindPositions(board)] : [.. FindPositions(board).Take(GetPieceCountMax())];

    /// <summary>Starts a placer that adds pieces to the chosen cells.</summary>
    protected void Place(QuorlBoard board, PieceAction placer, MultiplePieceActionRequest where)
    {
        placer.MultipleRequest = where;
        board.AddPlacer(placer, false);
        Start(placer);
    }

    protected static PieceWrapType SleepIf(bool sleeps) => sleeps ? PieceWrapType.SleepOneStep : PieceWrapType.None;

    protected static Int2 GetCell(QuorlPiece piece) => new(piece.U, piece.V);
}
