/*
 * Focuses a cell, flies a projectile to it and, on arrival, clears the focus and pops the cell.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Pops a cell once for each point of power.</summary>
public sealed class PositionPopper(QuorlBoard board, PieceActionRequest request, int u, int v) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        var effect = CreateProjectile();
        Board.ShowPieceFocus(u, v);
        FlyTo(u, v, effect, Request.Duration, () =>
        {
            Board.HidePieceFocus(u, v);
            Impact(effect);
            var pops = 0;
            // Power below 1 still tries one pop. Failed tries aren't counted: with power 3 and two
            // successes, pops is 2.
            for (var i = 0; i < Math.Max(Request.Power, 1); i++)
                if (Board.PopPosition(u, v, PopIntent.Normal, Request.SiblingMode, Request.PopOptions).Success) pops++;
            if (pops > 1) Board.BoardView.CreateReduceHpPop(u, v, pops);
            Board.BoardView.PlaySound_Compo();
        });
    }
}
