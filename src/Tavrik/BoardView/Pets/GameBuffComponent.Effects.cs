using static Stage.Widgets;

namespace Tavrik.Game;

// Animates everything that happens to a buff.
partial class GameBuffComponent
{
    SceneObject? _highLight, _wrap, _holyShield;

    /// <summary>Raises the buff before it attacks.</summary>
    public void ReadyAttackEffect(float scale, float duration)
    {
        if (!Theatre.IsWatched) return;
        Object.ToFront();
        _body.StopMotions();
        _body.Position = default;
        _body.Scale = Vector2.One;
        _body.MoveBy(0, 30, duration);
        _body.ScaleTo(scale, duration).Then(() =>
        {
            _body.MoveTo(0, 0, duration).Delay(0.5f);
            _body.ScaleTo(1, duration).Delay(0.5f);
        });
    }

    public void ScaleUpDownEffect(float scale, float duration)
    {
        if (!Theatre.IsWatched) return;
        _body.StopMotions(MotionKinds.Size);
        _body.Scale = Vector2.One;
        _body.ScaleTo(scale, duration).Loop(2, Repeat.BackAndForth);
    }

    /// <summary>Lets the buff appear by growing to its full size.</summary>
    public void ScaleUpEffect()
    {
        if (!Theatre.IsWatched) return;
        _body.StopMotions(MotionKinds.Size);
        _body.Scale = default;
        _body.ScaleTo(1, 0.5f, Ease.OutBack);
    }

    /// <summary>Highlights the buff, because its ability has just had an effect.</summary>
    public void HighlightEffect(BoardComponent boardView)
    {
        ScaleUpDownEffect(1.7f, 0.2f);
        if (!Theatre.IsWatched || _highLight.Exists()) return;
        _highLight = Attach(StartObject(EffectActorKeys.BuffHighLight), 1);
        _highLight?.DestroyAfter(2);
        Rexes.PlaySound.Invoke(Sounds.Game_BuffEffect);
    }

    public void SetHolyShield(bool holyShield)
    {
        if (!holyShield) _holyShield.Alive()?.Destroy();
        else if (Theatre.IsWatched && !_holyShield.Exists())
            _holyShield = Attach(StartObject(ClientEffectConfig.Default?.Shield_Holy), 1.3f);
    }

    /// <summary>Shows whether the buff is asleep or frozen.</summary>
    public void SetWrap(PieceWrapType wrap, PieceWrapType last)
    {
        _wrap.Alive()?.Destroy();
        if (!Theatre.IsWatched) return;
        _wrap = wrap switch
        {
            PieceWrapType.SleepOneStep => Attach(StartObject(ClientEffectConfig.Default?.Shield_SleepOneStep), 1.1f),
            PieceWrapType.Ice => Attach(Get<BoardComponent>()?.EffectTypes.WrapIceType(), 1.1f),
            _ => null,
        };
        if (last == PieceWrapType.Ice) Rexes.PlaySound.Invoke(Sounds.Game_IcePop);
    }

    /// <summary>
    /// Shakes the buff and destroys it with a burst. Used when it has no hit points left, or when a new weapon replaces it.
    /// </summary>
    public void DamageDestroy(QuorlBoard board, float delay)
    {
        if (Theatre.IsWatched) StartShakeEffect(2, 5, 0.05f);
        this.After(delay, () =>
        {
            StartAround(EffectActorKeys.BuffDestroyed);
            Rexes.PlaySound.Invoke(Sounds.Game_BuffDestroy);
            Object.Destroy();
        });
    }

    /// <summary>Shrinks the buff and destroys it without a burst.</summary>
    public void ScaleZeroDestroy(float delay, float duration)
    {
        if (Theatre.IsWatched) _hpGroup.Active = _attackGroup.Active = false;
        this.StopMotions();
        this.ScaleTo(0, duration, Ease.InQuad).Delay(delay).Then(Object.Destroy);
    }

    /// <summary>Shows dust around a buff that has just landed.</summary>
    public void PlacementDustEffect() => StartAround(EffectActorKeys.PlacementDust);

    /// <summary>Stops all motions and restores the size of the buff.</summary>
    public void ScaleReset()
    {
        this.StopMotions();
        Object.Scale = Vector2.One;
        if (!Theatre.IsWatched) return;
        _body.StopMotions();
        _body.Scale = Vector2.One;
        _body.Position = default;
    }

    void StartShakeEffect(float strength, float rotate, float vibrator)
    {
        var shake = _picture.Object.GetOrAdd<ShakeEffect>();
        (shake.Strengh, shake.Rotate, shake.Vibrator) = (strength, rotate, vibrator);
        shake.StartEffect();
    }

    void StartHit()
    {
        var hit = Image("Effects/Strike2", 70, 70).Center();
        Object.With(hit);
        hit.Object.Scale = new(0.4f);
        hit.ScaleTo(1.2f, 0.2f).Then(() => hit.FadeTo(0, 0.15f).Then(hit.Object.Destroy));
    }

    void StartAround(string effect)
    {
        if (Get<BoardComponent>() is { } board)
            Get<IEffectActorManager>()?.StartBatch(board.EffectSpace, effect, Object.WorldPosition, 1, true);
    }

    SceneObject? StartObject(string? effect) => Get<IEffectActorManager>()?.StartAsObject(effect);

    /// <summary>Puts an effect over the buff. Effects are made for the board, so their size is in cells.</summary>
    SceneObject? Attach(SceneObject? effect, float cells)
    {
        if (effect == null) return null;
        effect.Parent = _body;
        effect.Position = default;
        effect.Scale = new(cells * Camera.UnitsPerCell);
        return effect;
    }
}
