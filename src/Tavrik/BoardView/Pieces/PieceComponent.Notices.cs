/*
 * Draws attention to a piece with frames, colour, scaling and short nudges. The focus frame, the
 * blocking notice and the lesson frame have separate fields, so hiding one leaves the others
 * alone. ShowFocus, ShowMoveFocus and ShowFocusShort share the focus frame through
 * ShowTargetNotice, and HideFocus undoes the scale, colour and frame of all three. Scales are
 * multiples of ShapeSizeScale, the size to which HideFocus returns the shape.
 */
namespace Tavrik.Game;

// Animations that draw the player's attention to a piece.
partial class PieceComponent
{
    SceneObject? _targetNotice, _blockingNotice, _lessonFrame;

    public void ShowFocus()
    {
        // The target is based on the resting scale and not on the present one, so repeated calls
        // don't make the piece grow further.
        Shape?.ScaleTo(ShapeSizeScale * 1.2f, 0.1f);
        ShowTargetNotice(EffectTypes.TargetNoticeType);
    }

    /// <summary>Shows the frame of a lesson. Hints and the pointer don't hide it.</summary>
    public void ShowLessonFrame()
    {
        if (!_lessonFrame.Exists()) _lessonFrame = Put(EffectTypes.LessonNoticeType(), ShapeOffset);
    }

    public void HideLessonFrame() => Remove(ref _lessonFrame);

    public void ShowMoveFocus()
    {
        Shape?.ScaleTo(ShapeSizeScale * 1.2f, 0.1f);
        // This loop has no count. It goes on until ResetColor stops it, which HideFocus does.
        ImageSprite?.ColorTo(new(0.5f, 0.5f, 0.5f), 0.5f, Ease.Linear).Loop(repeat: Repeat.BackAndForth);
        ShowTargetNotice(EffectTypes.MoveNoticeType);
    }

    public void HideFocus()
    {
        Shape?.ScaleTo(ShapeSizeScale, 0.1f);
        ResetColor();
        // The frame is only switched off, so that the next focus can use it again.
        if (_targetNotice.Exists()) _targetNotice.Active = false;
    }

    /// <summary>
    /// Removes the frame as well, so the next focus builds a new one from its own template.
    /// </summary>
    public void DisableFocus()
    {
        HideFocus();
        Remove(ref _targetNotice);
    }

    public void ShowFocusShort(float delay) => this.After(delay, () =>
    {
        Shape?.ScaleTo(ShapeSizeScale * 1.4f, 0.3f, Ease.OutBack);
        // HideFocus waits for the frame's motion to end. The frame swings back and forth because
        // it is kept for later use and must not stay enlarged.
        ShowTargetNotice(EffectTypes.TargetNoticeType).ScaleTo(1.2f, 0.3f).Loop(2, Repeat.BackAndForth).Then(HideFocus);
    });

    /// <summary>Nudges the piece in a direction, as a hint for a possible move.</summary>
    public void HintEffect(DirectionType direction, bool focus)
    {
        // MoveBy starts from the present position, so an effect that is still running has to end
        // first. This happens even when the direction is None.
        StopShapeEffect(true);
        if (Shape is not { } shape || direction == DirectionType.None) return;
        // V counts rows downward while y grows upward, hence the minus sign below: an offset of U
        // 0, V 1 moves the shape by 0 and -0.2.
        var way = BoardMathHelper.GetUVOffset(direction);
        var nudge = shape.MoveBy(way.U * 0.2f, -way.V * 0.2f, 0.15f).Loop(4, Repeat.BackAndForth);
        if (!focus) return;
        ShowFocus();
        nudge.Then(HideFocus);
    }

    /// <summary>Flashes the piece, because it blocks the stick's way to the side.</summary>
    public void ShowSideBlockingNotice()
    {
        // A call during a flash keeps the notice and skips its growth from zero; only the flash
        // starts again.
        if (!_blockingNotice.Exists())
        {
            _blockingNotice = Put(EffectTypes.BlockingNoticeType(), ShapeOffset);
            _blockingNotice.Scale = default;
            _blockingNotice.ScaleTo(1, 0.1f);
        }
        if (_blockingNotice.FindBelow<Sprite>() is not { } sprite) return;
        // Stops the earlier fade, which would otherwise remove the notice in the middle of the new
        // flash. Each flash waits 0.2 seconds, fades for 0.5 and then removes the notice.
        sprite.StopMotions(MotionKinds.Material);
        sprite.Material = Color.White;
        sprite.MaterialTo(Color.Transparent, 0.5f).Delay(0.2f).Then(() => Remove(ref _blockingNotice));
    }

    /// <summary>Lets a dish pulse, to remind the player of it.</summary>
    public void DishTipsBitMove()
    {
        if (Theatre.IsWatched && _dishEffect.Alive()?.Child("tips") is { } tips)
            tips.ScaleTo(0.7f, 0.1f).Loop(2, Repeat.BackAndForth);
    }

    public void RainbowHaloEffect()
    {
        if (Object.Parent is not { } parent || !Theatre.IsWatched) return;
        var halo = EffectTypes.RainbowHaloEffectType();
        // The halo hangs on the piece's parent, so it doesn't move, scale or disappear with the
        // piece.
        halo.Parent = parent;
        // The new Z applies to ShapeOffset alone, before the addition, so the halo ends up 5 in
        // front of the piece's own Z.
        halo.Position = Object.Position + ShapeOffset with { Z = -5 };
        StartEffectActor(EffectActorKeys.ShowRainbow);
    }

    SceneObject ShowTargetNotice(Func<SceneObject> template)
    {
        // An existing frame is used whatever the template is. After ShowFocus, ShowMoveFocus shows
        // the same frame again unless DisableFocus has removed it.
        if (!_targetNotice.Exists()) _targetNotice = Put(template(), ShapeOffset);
        _targetNotice.Active = true;
        return _targetNotice;
    }
}
