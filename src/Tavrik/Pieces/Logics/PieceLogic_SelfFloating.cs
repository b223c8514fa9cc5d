namespace Tavrik.Game.PieceLogic;

/// <summary>Lets its piece float during the player's turn, either in every step or while the floor below makes it float.</summary>
public sealed class PieceLogic_SelfFloating : QuorlPieceLogic
{
    public bool IsSelfFloating { get; private set; }

    public override void OnInitialize(QuorlBoard board) => CheckStep(board);
    public override void OnNewStep(QuorlBoard board) => CheckStep(board);
    public override void OnUndoBoard(QuorlBoard board) => CheckStep(board);
    public override void OnNextStep(QuorlBoard board) => PieceMain.StopFloating();

    public void SetSelfFloating()
    {
        IsSelfFloating = true;
        PieceMain.StartFloating();
    }

    public void CheckStep(QuorlBoard board)
    {
        if (!PieceMain.IsInBoard) return;
        if (IsSelfFloating || GetDownLayerPiece(board)?.MakeFloating == true) PieceMain.StartFloating();
        else PieceMain.StopFloating();
    }
}
