namespace Tavrik.Game.PieceLogic;

/// <summary>
/// The conduct of a piece: it hears what happens to the piece and on the board. Pieces that left the board during a broadcast still
/// hear it to its end.
/// </summary>
public abstract class QuorlPieceLogic
{
    public QuorlPiece PieceMain { get; set; } = null!;

    public virtual void OnPieceInfo() { }
    public virtual void OnInitialize(QuorlBoard board) { }
    public virtual void OnPieceAction(QuorlBoard board) { }
    public virtual void OnPiecePopped(QuorlBoard board) { }
    public virtual void OnPieceCollect(QuorlBoard board) { }
    public virtual void OnDirectionAction(QuorlBoard board) { }
    public virtual void OnPositionUpdated(QuorlBoard board) { }
    public virtual void OnSlowTick(QuorlBoard board) { }
    public virtual void OnClickInteraction(QuorlBoard board) { }
    public virtual void OnNextStep(QuorlBoard board) { }
    public virtual void OnNewStep(QuorlBoard board) { }
    public virtual void OnUndoBoard(QuorlBoard board) { }
    public virtual void OnReduceHp(QuorlBoard board) { }
    public virtual void DirectionMove(QuorlBoard board) { }
    public virtual void DirectionIndicate() { }

    /// <summary>May come a second time, when the view is gone.</summary>
    public virtual void OnDestroy() { }

    protected int U => PieceMain.U;
    protected int V => PieceMain.V;

    /// <summary>What lies under the piece.</summary>
    protected QuorlPiece? GetPieceBelow(QuorlBoard board) => board.LayerDown.GetPiece(U, V);

    protected static PopState Pop(QuorlBoard board, QuorlPiece piece, PopSiblingMode siblingMode) =>
        board.PopPiece(piece, PopIntent.Normal, siblingMode, true, false, true, false);

    /// <summary>Notes the tap that the piece reacts to, so that a recorded game repeats it.</summary>
    protected void RecordClick(QuorlBoard board) => board.RecordStep(ReplayActionType.Click, U, V);

    /// <summary>The tap is the player's move in this step: what the stick has taken goes back.</summary>
    protected void RecordMove(QuorlBoard board)
    {
        RecordClick(board);
        board.StickMain.UndoStickActions();
    }
}
