/*
 * Sends a new donut from the origin to each piece the energy search returns, and swaps it in when
 * its flight ends and Land runs.
 */
namespace Tavrik.Game.PieceActions;

public sealed class DonutPlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        foreach (var target in FindPiecesToReplaceEnergy())
        {
            var donut = Create(Rules.DonutPiece);
            donut.SetWrap(Request.WrapType, true);
            ShowAtOrigin(donut, Board.LayerMain);
            if (Board.GameResult == GameResults.None) Board.Count(static stats => stats.DonutMade++);
            PlaySound(Sounds.Game_PieceFly);
            FlyOnto(target, donut, DefaultDishPlaceDuration, () => Land(target, donut));
        }
    }

    void Land(QuorlPiece target, QuorlPiece donut)
    {
        // The target stays in play during the flight, so it may be gone by now; then the donut is
        // dropped.
        if (!target.IsInBoard)
        {
            donut.PieceView.Destroy();
            return;
        }
        // Copied before the target's stack is popped, since the donut needs them afterwards.
        var (u, v, isFloating) = (target.U, target.V, target.IsFloating);
        PlaySound(Sounds.Game_PieceReplace);
        Board.PopWholeStack(target);
        Settle(donut, Board.LayerMain, u, v);
        OpenArea(u, v);
        if (isFloating) donut.StartFloating();
        Announce(donut, GuiTypes.DonutPlaced);
    }
}
