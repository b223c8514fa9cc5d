namespace Tavrik.Game;

/// <summary>
/// A skill that looks for cells, marks them while the player aims, and acts on them. Most skills are of this kind: a new one says which
/// cells it wants.
/// </summary>
public abstract class BaseSkill_ChosenCells : QuorlSkill
{
    /// <summary>A card without power can't cast it either.</summary>
    protected virtual bool RequirePower => true;

    /// <summary>It acts on all that it finds, whatever the card's level.</summary>
    protected virtual bool TakesAll => false;

    /// <summary>What to answer when there is no cell.</summary>
    protected abstract SkillStatusCode NotFoundStatusCode { get; }

    /// <summary>The cells, best first; there may be more than it acts on.</summary>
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

    /// <summary>Lets a placer put something on the chosen cells.</summary>
    protected void Place(QuorlBoard board, PieceAction placer, MultiplePieceActionRequest where)
    {
        placer.MultipleRequest = where;
        board.AddPlacer(placer, false);
        Start(placer);
    }

    protected static PieceWrapType SleepIf(bool sleeps) => sleeps ? PieceWrapType.SleepOneStep : PieceWrapType.None;

    protected static Int2 GetCell(QuorlPiece piece) => new(piece.U, piece.V);
}
