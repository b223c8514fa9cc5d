/*
 * Replaces a piece picked by FindOption with the obstacle named by PieceKey. OnStart starts the
 * replacement and hands the new piece to OnPieceCreated; OnPiecePlaced then removes the attack
 * area at its cell, if ClosesArea is set, and announces it.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Replaces a random piece with an obstacle.</summary>
public abstract class ObstaclePlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected const string StartSound = Sounds.Game_Garbage;

    protected abstract string? PieceKey { get; }
    protected abstract string? PlacedEvent { get; }
    protected virtual PieceFindOptions FindOption => Request.FindOption;
    protected virtual bool PrefersFloating => Rules.OptionOverrideFloatingFood;
    protected virtual bool ClosesArea => true;

    protected override void OnStart()
    {
        var piece = PrefersFloating ? Replace(PieceFindAdditonalFlags.NotEnergy | PieceFindAdditonalFlags.Floating) : null;
        // Searches without the floating flag if the first search wasn't tried or gave nothing, so
        // a lack of floating pieces alone doesn't stop the placement.
        piece ??= Replace(PieceFindAdditonalFlags.NotEnergy);
        if (piece != null) OnPieceCreated(piece);
    }

    QuorlPiece? Replace(PieceFindAdditonalFlags flag) => ReplacePiece(FindOption, flag, PieceKey, Request.Duration, StartSound, null);

    /// <summary>Called when the new piece has started to fly.</summary>
    protected virtual void OnPieceCreated(QuorlPiece piece) { }

    protected override void OnPiecePlaced(QuorlPiece piece)
    {
        if (ClosesArea) Board.RemoveAttackArea(piece.U, piece.V, Request.OpenAreaMode);
        Announce(piece, PlacedEvent);
    }
}
