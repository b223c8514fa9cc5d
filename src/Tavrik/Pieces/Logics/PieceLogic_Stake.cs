namespace Tavrik.Game.PieceLogic;

/// <summary>Blocks the stick and falling pieces. A tap opens the way until the next step begins.</summary>
public sealed class PieceLogic_Stake : QuorlPieceLogic, IDynamicPiece
{
    bool _pressed;

    public bool IsBlockingStickUp => !_pressed;
    public bool IsBlockingStickPan => !_pressed;
    public bool IsHolding => false;
    public bool BlockPiece => !_pressed;
    public bool BlockBlast => false;

    public override void OnClickInteraction(QuorlBoard board)
    {
        if (_pressed || GetDownLayerPiece(board)?.IsFood == true) return;
        RecordMove(board);
        _pressed = true;
        board.FinishStep();
    }

    public override void OnNewStep(QuorlBoard board) => _pressed = false;
}
