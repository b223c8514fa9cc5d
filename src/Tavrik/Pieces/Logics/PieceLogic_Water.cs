/*
 * Growth takes two steps, with _readyToUpgrade carrying the state between them. If a plant is
 * found in step 1, the water shakes; in step 2 it stops and the plants grow; step 3 searches
 * again. ForEachPlace runs the search or the growth on three layers of the water's cell and its
 * four neighbours.
 */
namespace Tavrik.Game.PieceLogic;

/// <summary>Finds plants around it in one step and lets them grow in the next.</summary>
public sealed class PieceLogic_Water : QuorlPieceLogic
{
    bool _readyToUpgrade;

    public override void OnNewStep(QuorlBoard board)
    {
        if (!PieceMain.IsInBoard) return;
        if (_readyToUpgrade)
        {
            _readyToUpgrade = false;
            PieceMain.PieceView.StopShakeEffect();
            if (ForEachPlace(board, CheckUpgradePlant)) PieceMain.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
        }
        else if (ForEachPlace(board, ContainsUpgradablePlants))
        {
            _readyToUpgrade = true;
            PieceMain.PieceView.StartShakeEffect(0.01f, 5, 0.09f);
        }
    }

    bool ForEachPlace(QuorlBoard board, Func<QuorlBoard, BoardLayer, int, int, bool> visit)
    {
        var any = false;
        foreach (var cell in SiblingHelper.GetSibling4AndSelf(U, V))
        {
            // The operator |= calls visit even if any is already true. With ||, growth would stop
            // after the first plant.
            any |= visit(board, board.LayerMain, cell.U, cell.V);
            any |= visit(board, board.LayerDown, cell.U, cell.V);
            any |= visit(board, board.LayerUp, cell.U, cell.V);
        }
        return any;
    }

    public static bool ContainsUpgradablePlants(QuorlBoard board, BoardLayer layer, int u, int v) =>
        layer.GetPiece(u, v)?.Info.IsPlant == true;

    public static bool CheckUpgradePlant(QuorlBoard board, BoardLayer layer, int u, int v)
    {
        // A plant that is marked as grown in this step is skipped, so a second water beside it
        // doesn't advance it again.
        if (layer.GetPiece(u, v) is not { Info.IsPlant: true } plant || plant.GetLogic<PieceLogic_Plant>() is { IncreasedRound: true })
            return false;
        // The next stage is the plant's PrevStackPiece. If it can't be created, the plant stays as
        // it is.
        if (board.CreatePiece(plant.Info.PrevStackPiece) is not { } grown) return false;
        plant.Destroy(board);
        layer.SetPiece(u, v, grown);
        grown.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
        if (grown.GetLogic<PieceLogic_Plant>() is { } logic) logic.IncreasedRound = true;
        return true;
    }
}
