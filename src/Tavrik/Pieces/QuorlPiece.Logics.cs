namespace Tavrik.Game;

public partial class QuorlPiece
{
    public T AddLogic<T>() where T : QuorlPieceLogic, new() => throw new NotImplementedException();
    public T? GetLogic<T>() where T : QuorlPieceLogic => throw new NotImplementedException();
    public T GetOrAddLogic<T>() where T : QuorlPieceLogic, new() => throw new NotImplementedException();
    public void Send_OnPieceInfo() => throw new NotImplementedException();
    public void Send_DirectionIndicate() => throw new NotImplementedException();
    public void Send_OnDestroy() => throw new NotImplementedException();
    public void Send_OnInitialize(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnPieceAction(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnPiecePopped(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnPieceCollect(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnDirectionAction(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnPositionUpdated(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnSlowTick(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnClickInteraction(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnNextStep(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnNewStep(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnUndoBoard(QuorlBoard board) => throw new NotImplementedException();
    public void Send_OnReduceHp(QuorlBoard board) => throw new NotImplementedException();
    public void Send_DirectionMove(QuorlBoard board) => throw new NotImplementedException();
}
