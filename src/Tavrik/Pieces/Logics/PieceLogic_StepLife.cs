namespace Tavrik.Game.PieceLogic;

/// <summary>
/// Limits its piece's life to a number of steps. After that, a dish blasts, a stack loses a layer, and any other piece disappears.
/// </summary>
public sealed class PieceLogic_StepLife : QuorlPieceLogic
{
    int _life;

    public override void OnPieceInfo()
    {
        if (_life == 0) _life = PieceMain.Info.StepLife;
    }

    public void SetStepLife(int life)
    {
        if (life < 1) return;
        _life = life;
        if (PieceMain.Info.StepLifeTurnSmall) PieceMain.SetSmall(_life == 1);
    }

    public override void OnNextStep(QuorlBoard board)
    {
        if (!PieceMain.IsInBoard) return;
        _life--;
        if (_life <= 0) Expire(board);
        else if (_life == 1 && PieceMain.Info.StepLifeTurnSmall) PieceMain.SetSmall(true);
    }

    void Expire(QuorlBoard board)
    {
        var (u, v, next) = (U, V, PieceMain.Info.NextStackPiece);
        if (PieceMain.IsCompondDish) board.QueueDish(PieceMain.TypeId, u, v, PieceMain.CompondDishType, BlastOptions.None, 1);
        else if (string.IsNullOrEmpty(next))
        {
            PieceMain.Pickup(board);
            PieceMain.PieceView.DoPop(board, true);
        }
        else
        {
            var layer = board.GetLayer(PieceMain.Layer);
            PieceMain.Destroy(board);
            layer?.CreatePiece(u, v, next);
        }
    }
}
