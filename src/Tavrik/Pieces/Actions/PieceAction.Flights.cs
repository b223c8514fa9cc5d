namespace Tavrik.Game.PieceActions;

// Effects of an action apply when its flights land. Each flight either lands once or is reported as lost.
partial class PieceAction
{
    const float CurvePower = 3;

    int _flights;

    /// <summary>Starts a flight, which gets a callback for landing and one for being lost.</summary>
    delegate IFxUpdater Flight(Action landed, Action lost);

    /// <summary>Where flights start, in the board's space.</summary>
    protected Vector3 GetOriginLocalPosition() => Request.OriginPosition == OriginPositionTypes.FixedPosition
        ? Request.FixedOriginLocalPosition
        : Board.BoardView.GetOriginPosition(Request.OriginPosition, Request.Side, false);

    /// <summary>Lets a new piece fly to another one.</summary>
    /// <param name="isBusy">No other action may choose that piece until the flight has landed.</param>
    protected void FlyOnto(QuorlPiece target, QuorlPiece piece, float duration, Action land, bool isBusy = true)
    {
        var flyer = piece.PieceView.Object;
        Launch(flyer, isBusy ? target : null, land, (landed, lost) =>
            EffectHelper.CurveMoveToGoal(Board, flyer, target.PieceView.Object, 1, duration, CurvePower, landed, lost));
    }

    protected void FlyTo(Vector3 position, QuorlPiece piece, float duration, Action land)
    {
        var flyer = piece.PieceView.Object;
        Launch(flyer, null, land,
            (landed, lost) => EffectHelper.CurveMoveToGoal(Board, flyer, position, 1, duration, CurvePower, landed, lost));
    }

    /// <summary>Lets an effect fly to a piece, which is busy until it lands.</summary>
    protected void FlyOnto(QuorlPiece target, SceneObject effect, float duration, Action land) =>
        Launch(effect, target, land,
            (landed, lost) => EffectHelper.CurveMoveToPiece(Board, effect, target, 1, duration, CurvePower, landed, lost));

    protected void FlyTo(int u, int v, SceneObject effect, float duration, Action land) =>
        Launch(effect, null, land,
            (landed, lost) => EffectHelper.CurveMoveToUV(Board, effect, u, v, 1, duration, CurvePower, landed, lost));

    void Launch(SceneObject flyer, QuorlPiece? busy, Action land, Flight fly)
    {
        fly(() => End(flyer, busy, land), () => End(flyer, busy, null));
        _flights++;
        if (busy != null) busy.IsOperating = true;
    }

    /// <summary>Calls back after a delay. The action isn't finished before.</summary>
    protected void After(QuorlPiece piece, float delay, Action action)
    {
        if (delay <= 0)
        {
            action();
            return;
        }
        var waiting = piece.PieceView.Object;
        waiting.After(delay, () => End(waiting, null, action)).OnLost(() => End(waiting, null, null));
        _flights++;
    }

    void End(SceneObject flyer, QuorlPiece? busy, Action? work)
    {
        if (busy != null) busy.IsOperating = false;
        // Flights from before a restart must not affect the new game.
        if (work != null && Board.GameNumber == _game) Run(work);
        else flyer.Alive()?.Destroy();
        if (--_flights == 0) IsFinished = true;
    }

    /// <summary>Creates the flying effect at its start. Never null.</summary>
    protected SceneObject CreateProjectile() =>
        EffectHelper.CreateProjectileAtOriginPosition(Board, Request.EffectActorKey, Request.OriginPosition, Request.Side, true)
        ?? new SceneObject("projectile", Board.BoardView.Object) { Position = GetOriginLocalPosition() };

    /// <summary>Attaches an effect to a flying piece.</summary>
    protected SceneObject? AddEffect(QuorlPiece piece, string? actorKey)
    {
        if (EffectHelper.CreateProjectile(Board, actorKey, true) is not { } effect) return null;
        effect.SetParent(piece.PieceView.Object);
        effect.Position = PieceComponent.ShapeOffset;
        return effect;
    }

    protected static void Impact(SceneObject? effect)
    {
        if (!effect.Exists()) return;
        effect.Send("Impact");
        effect.DestroyAfter(2);
    }

    protected static void PlaySound(string? key)
    {
        if (!string.IsNullOrEmpty(key)) Rexes.PlaySound.Invoke(key);
    }
}
