namespace Tavrik.Game;

// Animates moves that the model has already made.
partial class PieceComponent
{
    bool _wrongWaving;

    /// <summary>Lets the piece slide to its position. X and Y are the distance from which it comes.</summary>
    public void FakeMove(float x, float y, float duration, Ease ease)
    {
        var place = Object.Position;
        Object.Position = place + new Vector3(x, y, 0);
        Object.MoveTo(place, duration, ease);
    }

    /// <summary>Lets the piece slide to its position from another cell.</summary>
    public void FakeMove(QuorlBoard board, int uFrom, int vFrom, float duration, Ease ease)
    {
        if (_piece is not { } piece || board.GetLayer(piece.Layer) is not { } layer) return;
        var place = Object.Position;
        Object.Position = layer.GetPiecePosition(uFrom, vFrom);
        Object.MoveTo(place, duration, ease);
    }

    public void FakePushForce(float offsetX, float offsetY, float duration)
    {
        StopShapeEffect(true);
        Shape?.MoveBy(offsetX, offsetY, duration).Loop(2, Repeat.BackAndForth);
    }

    /// <summary>Moves the arrow of a belt to the next cell and turns it there. The arrow then jumps back to its own cell.</summary>
    public void DirectionMove(QuorlBoard board, Int2 target, float rotation, float size)
    {
        if (Shape?.Child("image") is not { } image || _piece is not { } piece) return;
        var (place, angle) = (image.Position, image.Rotation);
        var step = BoardMathHelper.GetUVOffset(piece.Info.Direction);
        var duration = board.LayerDirection.MoveDownDuration;
        image.MoveBy(step.U * size, -step.V * size, duration, Ease.OutBack)
            .Then(() => image.RotateBy(rotation, duration * 0.75f, Ease.InOutQuad).Then(() =>
            {
                image.StopMotions();
                (image.Position, image.Rotation) = (place, angle);
            }));
    }

    /// <summary>Squashes the piece a little when it lands.</summary>
    public void ScaleSqueeze()
    {
        if (!Theatre.IsWatched) return;
        this.StopMotions();
        Object.Scale = Vector2.One;
        Squeeze(new(1.3f, 0.75f), -0.2f, -0.25f, Ease.OutQuad)
            .Then(() => Squeeze(new(1.1f, 0.9f), -0.07f, -0.1f, Ease.InQuad));
    }

    Motion Squeeze(Vector2 scale, float x, float y, Ease ease)
    {
        this.ScaleTo(scale, 0.12f, ease).Loop(2, Repeat.BackAndForth);
        return this.MoveBy(x, y, 0.12f, ease).Loop(2, Repeat.BackAndForth);
    }

    /// <summary>Shakes the piece to show that an action isn't possible.</summary>
    public void WrongEffect(float strength, float duration)
    {
        if (_wrongWaving) return;
        _wrongWaving = true;
        this.StopMotions();
        var place = Object.Position;
        Object.X += strength;
        this.MoveTo(place, duration, Ease.OutElastic).Then(() => _wrongWaving = false).OnStopped(() => _wrongWaving = false);
    }

    public void SmallShake(float strength)
    {
        if (ShapeImage is not { } image) return;
        image.StopMotions(complete: true);
        image.Shake(strength, 1);
    }

    /// <summary>Shakes the piece until <see cref="StopShakeEffect"/> is called.</summary>
    public void StartShakeEffect(float strengh, float rotate, float vibrator)
    {
        if (ShapeImage?.GetOrAdd<ShakeEffect>() is not { } shake) return;
        (shake.Strengh, shake.Rotate, shake.Vibrator) = (strengh, rotate, vibrator);
        shake.StartEffect();
    }

    public void StopShakeEffect() => ShapeImage?.Get<ShakeEffect>()?.StopEffect();

    public void HitEffect()
    {
        if (Shape is { } shape) StartActor(shape, EffectActorKeys.BossHit, default, false);
        PlaySound(Sounds.Game_GarbageTouch);
        SmallShake(0.3f);
    }

    /// <summary>Animates a boss that is about to create clones.</summary>
    public void BossTianGouSkill()
    {
        StartShakeEffect(0.1f, 10, 0.1f);
        if (Object.Child(0) is not { } body) return;
        body.ScaleBy(0.5f, 0.3f).Then(() => body.After(0.5f, () => body.ScaleTo(ShapeSizeScale, 0.3f).Then(StopShakeEffect)));
    }

    public void SetFloating(float offset, float duration)
    {
        if (ShapeImage is not { } image) return;
        var isNew = image.Get<FloatingEffect>() == null;
        var floating = image.GetOrAdd<FloatingEffect>();
        (floating.Offset, floating.Duration) = (offset, duration);
        if (!isNew) floating.StartEffect();
    }

    public void StopFloatingEffect() => ShapeImage?.Get<FloatingEffect>()?.StopEffect();

    /// <summary>Flips the fan up and down again. Calls the action when the fan is up.</summary>
    public void DoRandomFan(Action? callBack)
    {
        if (Object.Child(Fan) is not { } fan) return;
        LayFan(fan);
        fan.Active = true;
        fan.TiltTo(0, 0.4f).Then(() =>
        {
            callBack?.Invoke();
            fan.After(0.4f, () => fan.TiltTo(-90, 0.4f).Then(() => fan.Active = false));
        });
    }
}
