/*
 * Finds target pieces when the action starts and replaces each with a new piece of the subclass's
 * PieceKey. Subclasses supply the key, sounds and event, and can extend OnPiecePlaced, for example
 * to call Explode.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Turns foods near the top into bombs or robots.</summary>
public abstract class BaseEnergyPiecePlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected abstract string PieceKey { get; }
    protected virtual string? PlaceEventKey => null;
    protected virtual string SoundStart => Sounds.Game_FlyBy;
    protected virtual string? SoundPlaced => null;

    protected override void OnStart()
    {
        // Rows 0 to 3 pass this condition; a piece with V = 4 doesn't.
        foreach (var target in FindPiecesToReplaceEnergy(static piece => piece.V < 4))
        {
            var piece = Create(PieceKey);
            // Attack and wrap are set before the new piece is handed over to ReplacePiece.
            piece.Attack = Request.Power;
            piece.SetWrap(Request.WrapType, true);
            ReplacePiece(target, piece, DefaultDishPlaceDuration, SoundStart, SoundPlaced);
        }
    }

    protected override void OnPiecePlaced(QuorlPiece piece)
    {
        // Without an event key the placement stays unannounced.
        if (PlaceEventKey != null) Announce(piece, PlaceEventKey);
    }

    protected void Explode(QuorlPiece piece) => Pop(piece, PopIntent.Bomb);
}
