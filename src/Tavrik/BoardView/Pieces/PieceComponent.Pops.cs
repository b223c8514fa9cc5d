/*
 * Plays the end of a piece's view and, when doDestroy is set, removes its object. DoPop clears
 * running effects, plays the sounds and chooses a pop by the kind's style. Tower, garbage and
 * plant pops share HitPop, which starts an effect and then shrinks the shape. Animated pops chain
 * the destruction to the end of a motion, while stars, smoke and hits go into the board's effect
 * space, so they can outlast the piece. ScaleBeforeCollect destroys nothing and hands over to its
 * caller instead.
 */
namespace Tavrik.Game;

// Animations of pieces that leave the board; each kind has its own.
partial class PieceComponent
{
    /// <summary>Plays the pop animation of the piece's kind.</summary>
    /// <param name="doDestroy">Whether to destroy the view afterwards. A goal that collects the piece still needs it.</param>
    public void DoPop(QuorlBoard board, bool doDestroy)
    {
        if (_piece is not { } piece) return;
        // Old effects have to stop before a pop starts, since StopShapeEffect would also stop the
        // pop's own motion on the shape.
        UnmakeCompondDishPiece();
        StopShapeEffect(true);
        StopDynamicEffect();
        // A kind without info has no sounds or style to look up, so it pops silently in the
        // standard way.
        if (PieceInfoManager.Global.GetInfo(piece.TypeId) is not { } info)
        {
            StandardPop(board, doDestroy);
            return;
        }
        PlaySound(info.PopSound);
        PlaySound(QuorlHelper.GetPopSound(piece.WrapType));
        // Each style's method has to destroy the view itself. A new style needs a case here, or
        // only its sounds play.
        switch (info.PopStyle)
        {
            case PopStyles.Standard: StandardPop(board, doDestroy); break;
            case PopStyles.Food: FoodPop(board, doDestroy); break;
            case PopStyles.Tower: TowerPop(board, doDestroy); break;
            case PopStyles.Garbage: GarbagePop(board, doDestroy); break;
            case PopStyles.Plant: PlantPop(board, doDestroy); break;
            case PopStyles.Gravity: GravityPop(board, doDestroy); break;
            case PopStyles.Unlock: UnlockPop(board, doDestroy); break;
            case PopStyles.Custom: CustomPop(board, doDestroy); break;
        }
    }

    public void StandardPop(QuorlBoard board, bool doDestroy)
    {
        ThrowStars(board);
        if (!doDestroy) return;
        // Without a drawing there is nothing to shrink, so the object goes at once.
        if (Shape is not { } shape || shape.Child("image") == null)
        {
            Object.Destroy();
            return;
        }
        // Takes the same 0.3 seconds as the shape, whose end destroys the object, so both vanish
        // together.
        _powerEffect.Alive()?.ScaleTo(0, 0.3f);
        shape.ScaleTo(0, 0.3f, Ease.InBack).Then(Object.Destroy);
    }

    public void FoodPop(QuorlBoard board, bool doDestroy)
    {
        if (Theatre.IsWatched)
        {
            // Lives in the effect space, because it lasts 1 second and the piece is gone after
            // 0.3. It grows for the first half of that time and then keeps its size.
            var effect = PutEffect(board, () => EffectTypes.PopEffectType(FoodColors.Of(PieceMain.Info)), ShapeOffset);
            effect.Scale = new(0.5f);
            effect.ScaleTo(1.5f, 0.5f);
            effect.DestroyAfter(1);
        }
        StandardPop(board, doDestroy);
    }

    public void TowerPop(QuorlBoard board, bool doDestroy) => HitPop(board, EffectActorKeys.TowerHit, doDestroy);
    public void GarbagePop(QuorlBoard board, bool doDestroy) => HitPop(board, EffectActorKeys.GarbageHit, doDestroy);
    public void PlantPop(QuorlBoard board, bool doDestroy) => HitPop(board, EffectActorKeys.PlantHit, doDestroy);

    public void GarbageEffect(QuorlBoard board) => PlayHit(board, EffectActorKeys.GarbageHit);

    /// <summary>Throws the piece off the board.</summary>
    public void GravityPop(QuorlBoard board, bool doDestroy)
    {
        if (!doDestroy) return;
        // GetOrAdd keeps a second call from adding another updater. Unwatched, there is no fall to
        // show.
        if (Theatre.IsWatched) Object.GetOrAdd<GravityUpdater>();
        else Object.Destroy();
    }

    /// <summary>Lets a lock spring open, shake and disappear.</summary>
    public void UnlockPop(QuorlBoard board, bool doDestroy)
    {
        if (!doDestroy) return;
        StopShapeEffect(true);
        if (Shape is not { } shape) return;
        // Each step starts in the Then of the one before, so they never overlap: 0.15 + 1.5 + 0.3
        // = 1.95 seconds until the object is destroyed. A normal piece swells from 0.89 to about
        // 1.6, swings elastically around 1.25 and shrinks to nothing.
        shape.ScaleTo(ShapeSizeScale * 1.8f, 0.15f)
            .Then(() => shape.ScaleTo(ShapeSizeScale * 1.4f, 1.5f, Ease.OutElastic)
                .Then(() => shape.ScaleTo(0, 0.3f, Ease.InQuad)
                    .Then(Object.Destroy)));
    }

    public void CustomPop(QuorlBoard board, bool doDestroy)
    {
        if (doDestroy) Object.Destroy();
    }

    /// <summary>Shrinks the piece without an explosion.</summary>
    public void ScaleInPop(QuorlBoard board, bool doDestroy, float delay)
    {
        if (!doDestroy) return;
        StopShapeEffect(true);
        // The delay only applies to the motion. A view without a shape is destroyed immediately.
        if (Shape is { } shape) shape.ScaleTo(0, 0.3f, Ease.InBack).Delay(delay).Then(Object.Destroy);
        else Object.Destroy();
    }

    /// <summary>Highlights a piece that is about to fly to the goal. Calls the action when the flight should start.</summary>
    public void ScaleBeforeCollect(Action callBack)
    {
        StopShapeEffect(true);
        StopShakeEffect();
        if (Shape is not { } shape)
        {
            // There is nothing to animate, but the piece still has to be collected.
            callBack();
            return;
        }
        shape.Scale = default;
        // The target 1.5 is absolute, not a factor of ShapeSizeScale, so normal and small pieces
        // swell to the same size. The callback comes after 0.4 seconds, and the slow return to the
        // usual size runs on during the flight.
        shape.ScaleTo(1.5f, 0.4f, Ease.OutBack).Then(() =>
        {
            shape.ScaleTo(ShapeSizeScale, 2);
            callBack();
        });
    }

    public void ChangeToGarbageEffect()
    {
        if (Theatre.IsWatched) Put(EffectTypes.MatchPopParticleType(), new(0.5f, -0.5f, -7)).DestroyAfter(5);
    }

    public void StartEffectActor(string name) => StartActor(Object, name, ShapeOffset, false);

    void HitPop(QuorlBoard board, string actorKey, bool doDestroy)
    {
        // The hit plays even if the view stays, because only ScaleInPop looks at doDestroy.
        PlayHit(board, actorKey);
        ScaleInPop(board, doDestroy, 0);
    }

    /// <summary>
    /// Uses a world position, since the parent is the effect space. StartEffectActor passes the
    /// bare offset instead, because its parent is the piece's own object.
    /// </summary>
    void PlayHit(QuorlBoard board, string actorKey) =>
        StartActor(board.BoardView.EffectSpace, actorKey, Object.WorldPosition + ShapeOffset, true);

    static void StartActor(SceneObject parent, string key, Vector3 place, bool global) =>
        VuzMapper.Global.Get<IEffectActorManager>()?.StartBatch(parent, key, place, 1, global);

    // A blast pops many pieces at once, so the number of effects is limited.
    void ThrowStars(QuorlBoard board)
    {
        if (!Theatre.IsWatched) return;
        var space = board.BoardView.EffectSpace;
        // The count is read again before each star, as each one adds a child. With 39 children and
        // three stars wanted, two are thrown, which makes 41, and the smoke is left out, too.
        for (var i = 0; i < PopStarCount && space.ChildCount <= MaxEffectCount; i++)
            PutEffect(board, EffectTypes.PopStarType, default).GetOrAdd<FxUpdateComponent>()
                .AddUpdater(new GravityFxUpdater { Motion = new() { MaxForce = 0.5f, Duration = 1.5f } });
        if (space.ChildCount <= MaxEffectCount) PutEffect(board, EffectTypes.SmokeEffectType, default);
    }

    SceneObject PutEffect(QuorlBoard board, Func<SceneObject> template, Vector3 offset)
    {
        var effect = template();
        effect.Parent = board.BoardView.EffectSpace;
        // "with" binds tighter than "+", so only the offset's Z is replaced: the effect ends up at
        // the object's Z minus 1.
        effect.WorldPosition = Object.WorldPosition + offset with { Z = -1 };
        return effect;
    }
}
