/*
 * Flies an ice piece from the origin to an unwrapped piece and, on arrival, destroys the flying
 * piece and wraps the target in ice instead.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Freezes a random piece. The piece stays in play while the ice is flying.</summary>
public sealed class FreezePlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        if (FindMainPiece(static piece => piece.WrapType == PieceWrapType.None, Request.FindOption,
            PieceFindAdditonalFlags.NotEnergy) is not { } target) return;
        var ice = Create(Rules.GetIceKey(1));
        ShowAtOrigin(ice, Board.LayerMain);
        PlaySound(Sounds.Game_Garbage);
        After(ice, Request.Delay, () => FlyOnto(target, ice, Request.Duration, () =>
        {
            ice.PieceView.Destroy();
            // The target may have left the board during the delay or flight; then the ice just
            // vanishes.
            if (!target.IsInBoard) return;
            target.SetWrap(PieceWrapType.Ice, true);
            Pulse(target);
        }, isBusy: false));
    }
}
