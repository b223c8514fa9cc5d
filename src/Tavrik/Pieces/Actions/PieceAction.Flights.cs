namespace Tavrik.Game.PieceActions;

// Landing is when things happen. Each flight lands once, or the action hears that it never will and goes on without it.
partial class PieceAction
{
    const float CurvePower = 3;

    int _flights;

    /// <summary>Starts a flight, which is given what to do when it lands and when it is lost.</summary>
    delegate IFxUpdater Flight(Action landed, Action lost);

    /// <summary>Where flights set out, in the board's space.</summary>
    protected Vector3 GetOriginLocalPosition() => Request.OriginPosition == OriginPositionTypes.FixedPosition
        ? Request.FixedOriginLocalPosition
        : Board.BoardView.GetOriginPosition(Request.OriginPosition, Request.Side, false);

    /// <summary>Flies a new piece over another one.</summary>
    /// <param name="isBusy">Nothing else may choose that one until then.</param>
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

    /// <summary>Flies an effect onto a piece. That one is busy until then.</summary>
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

    /// <summary>Does something after a delay; the action waits for it.</summary>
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
        // What set out before the game was started over has nothing to do in the new one.
        if (work != null && Board.GameNumber == _game) Run(work);
        else flyer.Alive()?.Destroy();
        if (--_flights == 0) IsFinished = true;
    }

    /// <summary>The effect that flies by itself, at the place where it sets out. There is always something to fly.</summary>
    protected SceneObject CreateProjectile() =>
        EffectHelper.CreateProjectileAtOriginPosition(Board, Request.EffectActorKey, Request.OriginPosition, Request.Side, true)
        ?? new SceneObject("projectile", Board.BoardView.Object) { Position = GetOriginLocalPosition() };

    /// <summary>Lets an effect ride on a flying piece.</summary>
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
