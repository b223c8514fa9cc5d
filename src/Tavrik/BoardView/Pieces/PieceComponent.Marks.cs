namespace Tavrik.Game;

// Additions to the shape of a piece: wraps, numbers, marks and smoke.
partial class PieceComponent
{
    const string Smoke = "StoveSmokeEffect", Fan = "Piece_RandomFan(Clone)", Light = "light";

    SceneObject? _wrap, _matchNotice, _hpDigi;
    float _opacity = 1;

    public void UpdateWrap(PieceWrapType wrap, PieceWrapType last, bool withEffect)
    {
        Remove(ref _wrap);
        if (Shape is { } shape)
        {
            var effects = ClientEffectConfig.Default;
            _wrap = wrap switch
            {
                PieceWrapType.Ice => EffectTypes.WrapIceType(),
                PieceWrapType.SleepOneStep => StartObject(effects?.Shield_SleepOneStep),
                PieceWrapType.Light => StartObject(effects?.Wrap_LightSource),
                PieceWrapType.Dark => StartObject(effects?.Wrap_Dark),
                _ => null,
            };
            _wrap?.Parent = shape;
        }
        if (last == PieceWrapType.Ice && withEffect) PlaySound(Sounds.Game_IcePop);
    }

    static SceneObject? StartObject(string? actorKey) => VuzMapper.Global.Get<IEffectActorManager>()?.StartAsObject(actorKey);

    public void UpdateHp(int hp, bool showNumber)
    {
        if (hp > 0 && showNumber) ShowHpDigi(hp);
        else HideHpDigi();
    }

    public void ShowHpDigi(int value)
    {
        if (!_hpDigi.Exists()) _hpDigi = Put(EffectTypes.HpDigiType(), default);
        PlaceHpDigi();
        _hpDigi.Get<DigiSprite>()?.UpdateDigi(value);
    }

    /// <summary>Places the hit points on the upper edge of the cell, or below it in the top row, where the score would cover them.</summary>
    public void PlaceHpDigi()
    {
        if (_hpDigi.Exists()) _hpDigi.Position = new(1.4f, _piece is { V: 0 } ? -0.22f : 0, -4);
    }

    public void HideHpDigi() => Remove(ref _hpDigi);

    /// <summary>Marks a piece of a match on the stick. The longer the match, the brighter the mark.</summary>
    public void ShowMatchNotice(int matchCount)
    {
        if (_matchNotice.Exists()) _matchNotice.Active = true;
        else
        {
            // Behind its piece and those beside it on the stick.
            _matchNotice = Put(EffectTypes.MatchingNoticeType(), ShapeOffset with { Z = 0.2f });
            if (Theatre.IsWatched) _matchNotice.RotateBy(-360, 2, Ease.Linear).Loop();
        }
        if (matchCount >= 3) _matchNotice.Get<RandomSprite>()?.UpdateIndex(Math.Min(matchCount - 3, 4));
    }

    public void HideMatchNotice()
    {
        if (_matchNotice.Exists()) _matchNotice.Active = false;
    }

    /// <summary>Switches to another drawing of the shape.</summary>
    public void SetImageIndex(int index)
    {
        if (Shape is not { } shape) Logs.LogError("shape = null.");
        else if (shape.Child("image") is not { } image) Logs.LogError("shape.image not found.");
        else if (image.Get<RandomSprite>() is not { } sprites) Logs.LogError("shape.image.RandomSprite component not found.");
        else sprites.UpdateIndex(index);
    }

    /// <summary>Shows with smoke how long the food has been on its stove. Level 0 removes the smoke.</summary>
    public void SetStoveSmokeParticle(int level)
    {
        if (IsDestroyed) return;
        if (level == 0)
        {
            RemoveStoveSmokeParticle();
            return;
        }
        if (Object.Child(Smoke) is not { } smoke)
        {
            smoke = Put(EffectTypes.StoveSmokeType(), new(0.5f, -0.5f, -7));
            smoke.Name = Smoke;
        }
        float[] rates = GameConfigInfo.Default.OptionTwoStepStove ? [3, 12] : [1, 3, 12];
        if (level <= rates.Length && smoke.Get<Emitter>() is { } emitter) emitter.Rate = rates[level - 1];
    }

    public void RemoveStoveSmokeParticle() => Object.Child(Smoke)?.Destroy();

    public void AddFloatingParticle() => Put(EffectTypes.FloatingType(), ShapeOffset);

    public void HideDirectionLight() => SetLight(false);

    /// <summary>Flashes to show in which direction a belt moves.</summary>
    public void DirectionIndicate()
    {
        SetLight(true);
        if (GetShapeChildComponent<Sprite>(Light) is not { } light) return;
        light.StopMotions();
        light.Color = Color.White;
        light.AlphaTo(0, 0.7f, Ease.InQuad).Then(DirectionIndicateOff);
    }

    public void DirectionIndicateOff() => SetLight(false);

    void SetLight(bool isOn)
    {
        if (Shape?.Child(Light) is { } light) light.Active = isOn;
    }

    public void HideRandomFan()
    {
        if (Object.Child(Fan) is not { } fan) return;
        LayFan(fan);
        fan.Active = false;
    }

    static void LayFan(SceneObject fan)
    {
        fan.Tilt = -90;
        fan.Position = new(0.5f, -1.22f, 0);
    }

    public void SetRenderOrder(int order)
    {
        if (ImageSprite is { } sprite) sprite.Order = order;
        if (_targetNotice?.FindBelow<Sprite>() is { } frame) frame.Order = order;
        if (_dishEffect?.FindBelow<Sprite>(alsoInactive: true) is { } plate) plate.Order = order;
    }

    public void SetRenderOrderNormal() => SetRenderOrder(0);
    public void SetRenderOrderHighLight() => SetRenderOrder(PieceHighlightRenderOrder);
    public void SetRenderOrderFlying() => SetRenderOrder(PieceFlyingRenderOrder);

    /// <summary>Sets the opacity of the drawing. It stays the same when other animations change or reset the colour.</summary>
    public void SetImageOpacity(float alpha)
    {
        _opacity = alpha;
        ResetColor();
    }

    /// <summary>Fades the drawing back and forth until it is stopped.</summary>
    public void SetImageFadeYoyo(float target, float duration) => SetImageColorYoyo(Color.White with { A = target }, duration);

    public void SetImageColorYoyo(Color color, float duration) =>
        ResetColor()?.ColorTo(color, duration, Ease.Linear).Loop(repeat: Repeat.BackAndForth);

    public void StopImageFadeAnimation() => ResetColor();

    Sprite? ResetColor()
    {
        if (ImageSprite is not { } sprite) return null;
        sprite.StopMotions(MotionKinds.Color);
        sprite.Color = Color.White with { A = _opacity };
        return sprite;
    }
}
