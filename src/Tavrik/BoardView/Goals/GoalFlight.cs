namespace Tavrik.Game;

/// <summary>Moves collected pieces from their cells to the goal's counter, which changes when they land.</summary>
static class GoalFlight
{
    public static void Start(QuorlBoard board, QuorlPiece piece, Vector3 goal, float duration, Action landed)
    {
        var view = piece.PieceView;
        view.SetRenderOrderFlying();
        piece.Collected = true;
        view.DoPop(board, false);
        view.Object.SetParent(board.BoardView.Object, keepWorldPlace: true);
        view.ScaleBeforeCollect(() =>
        {
            if (view.Theatre.IsWatched) LeaveTrail(view);
            view.Object.GetOrAdd<FxUpdateComponent>().AddUpdater(new GlobalCurvedGoalUpdater(goal.X, goal.Y, -15, 1, duration, Land, Lose));
        });

        void Land()
        {
            Rexes.PlaySound.Invoke(Sounds.Game_PieceScoring);
            Guard.Run(() => piece.Send_OnPieceCollect(board));
            view.Object.Destroy();
            landed();
        }

        // The counter also has to change if the flight is lost, because the piece has already been counted.
        void Lose()
        {
            if (!board.BoardView.Object.IsDestroyed) landed();
        }
    }

    static void LeaveTrail(PieceComponent view) =>
        new SceneObject("Trail", view.Object) { Position = PieceComponent.ShapeOffset with { Z = 0.1f } }
            .Add(new Emitter(EffectStyles.Trail) { Order = PieceComponent.PieceFlyingRenderOrder - 1 });

    public static bool HasEnoughScore(QuorlBoard? board) => board != null && GamePlays.Setup.GetStarByScore((int)board.TotalScore) > 0;
}
