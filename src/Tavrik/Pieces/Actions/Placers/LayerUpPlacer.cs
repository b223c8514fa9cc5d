/*
 * Sends one covering piece to each cell the request finds and puts it on the upper layer. OnStart
 * calls Place per cell, and Place schedules Land after the delay and the flight, so the cell is
 * checked on arrival. Subclasses supply the piece key.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Base class of placers that cover cells, for example with locks.</summary>
public abstract class LayerUpPlacer : PieceAction
{
    protected LayerUpPlacer(QuorlBoard board, PieceActionRequest request) : base(board, request) =>
        request.AdditionalFlag = PieceFindAdditonalFlags.LayerUpEmpty;

    protected abstract string? GetPieceKey();

    protected override void OnStart()
    {
        foreach (var cell in FindPositionsByRequest()) Place(cell.U, cell.V);
    }

    void Place(int u, int v)
    {
        var piece = Create(GetPieceKey());
        ShowAtOrigin(piece, Board.LayerUp);
        PlaySound(Sounds.Game_Garbage);
        After(piece, Request.Delay, () =>
            FlyTo(Board.BoardView.GetPiecePosition(u, v, false), piece, DefaultDishPlaceDuration, () => Land(piece, u, v)));
    }

    void Land(QuorlPiece piece, int u, int v)
    {
        // A lock stays if its StackNum is above the request's power: with power 2, a lock of 3
        // stays, while one of 2 can be replaced.
        var old = Board.LayerUp.GetPiece(u, v);
        // Spawn points aren't replaced, because the board might run out of food without them.
        if (old is { IsSpawnPoint: true } || old is { IsLock: true } && old.Info.StackNum > Request.Power || Board.GetIsAreaClosed(u, v))
        {
            piece.PieceView.Destroy();
            return;
        }
        old?.FallOff(Board);
        Settle(piece, Board.LayerUp, u, v);
        Board.RemoveAttackArea(u, v, Request.OpenAreaMode);
        Announce(piece, GuiTypes.LockPlaced);
    }
}
