namespace Tavrik.Game.PieceLogic;

/// <summary>
/// Base class of the behaviours that a piece can have. They receive the events of the piece and of the board, even if
/// the piece leaves the board during an event.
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

    /// <summary>Called when the piece is destroyed, possibly more than once. Its view may already be gone.</summary>
    public virtual void OnDestroy() { }

    protected int U => PieceMain.U;
    protected int V => PieceMain.V;

    /// <summary>Returns the piece on the Down layer in the same cell.</summary>
    protected QuorlPiece? GetDownLayerPiece(QuorlBoard board) => board.LayerDown.GetPiece(U, V);

    protected static PopState Pop(QuorlBoard board, QuorlPiece piece, PopSiblingMode siblingMode) =>
        board.PopPiece(piece, PopIntent.Normal, siblingMode);

    /// <summary>Records the tap that the piece reacts to, for replays.</summary>
    protected void RecordClick(QuorlBoard board) => board.RecordStep(ReplayActionType.Click, U, V);

    /// <summary>Records a tap that is the player's action for this step. The pieces skewered before go back onto the board.</summary>
    protected void RecordMove(QuorlBoard board)
    {
        RecordClick(board);
        board.StickMain.UndoStickActions();
    }
}
