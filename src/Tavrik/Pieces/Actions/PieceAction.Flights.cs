namespace Tavrik.Game.PieceActions;

// An action is finished when the last of its flights has landed.
partial class PieceAction
{
    const float CurvePower = 3;

    /// <summary>Returns the position in the board's space where flights start.</summary>
    protected Vector3 GetOriginLocalPosition() => Request.OriginPosition == OriginPositionTypes.FixedPosition
        ? Request.FixedOriginLocalPosition
        : Board.BoardView.GetOriginPosition(Request.OriginPosition, Request.Side, false);

    /// <summary>Lets a new piece fly to another one.</summary>
    /// <param name="isBusy">Whether no other action can choose the target until the flight has ended.</param>
    protected void FlyOnto(QuorlPiece target, QuorlPiece piece, float duration, Action land, bool isBusy = true)
    {
        var flyer = piece.PieceView.Object;
        _flights.Launch(flyer, (landed, lost) =>
            EffectHelper.CurveMoveToGoal(Board, flyer, target.PieceView.Object, 1, duration, CurvePower, landed, lost),
            land, isBusy ? target : null);
    }

    protected void FlyTo(Vector3 position, QuorlPiece piece, float duration, Action land) =>
        FlyTo(position, piece.PieceView.Object, duration, land);

    protected void FlyTo(Vector3 position, SceneObject flyer, float duration, Action land) =>
        _flights.Launch(flyer,
            (landed, lost) => EffectHelper.CurveMoveToGoal(Board, flyer, position, 1, duration, CurvePower, landed, lost), land);

    /// <summary>Lets an effect fly to a piece. No other action can choose that piece until the flight has ended.</summary>
    protected void FlyOnto(QuorlPiece target, SceneObject effect, float duration, Action land) =>
        _flights.Launch(effect,
            (landed, lost) => EffectHelper.CurveMoveToPiece(Board, effect, target, 1, duration, CurvePower, landed, lost), land, target);

    protected void FlyTo(int u, int v, SceneObject effect, float duration, Action land) =>
        _flights.Launch(effect,
            (landed, lost) => EffectHelper.CurveMoveToUV(Board, effect, u, v, 1, duration, CurvePower, landed, lost), land);

    /// <summary>Calls an action after a delay. Until then, this action isn't finished.</summary>
    protected void After(QuorlPiece piece, float delay, Action action) => _flights.After(piece.PieceView.Object, delay, action);
    protected void After(float delay, Action action) => _flights.After(Board.BoardView.Object, delay, action);

    /// <summary>Creates the effect that flies, in its starting position.</summary>
    protected SceneObject CreateProjectile() =>
        EffectHelper.CreateProjectileAtOriginPosition(Board, Request.EffectActorKey, Request.OriginPosition, Request.Side, true);

    /// <summary>Attaches an effect to a flying piece.</summary>
    protected SceneObject? AddEffect(QuorlPiece piece, string? actorKey)
    {
        if (EffectHelper.CreateProjectile(Board, actorKey, true) is not { } effect) return null;
        effect.SetParent(piece.PieceView.Object);
        effect.Position = PieceComponent.ShapeOffset;
        return effect;
    }

    protected static void Impact(SceneObject? effect) => EffectHelper.Impact(effect);

    protected static void PlaySound(string? key)
    {
        if (!string.IsNullOrEmpty(key)) Rexes.PlaySound.Invoke(key);
    }
}
