namespace Tavrik.Game.PieceLogic;

/// <summary>The conduct of a piece: it hears what happens to the piece and on the board.</summary>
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
    public virtual void OnDestroy() { }
}
