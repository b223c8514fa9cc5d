/*
 * Changes the size of a piece's shape, at once or as a motion. Each method first calls
 * StopShapeEffect, so a new motion starts from a known place and never competes with an older one.
 * Sizes are based on ShapeSizeScale, which depends on whether the piece is small.
 */
namespace Tavrik.Game;

partial class PieceComponent
{
    /// <summary>Stops all motions of the shape and resets its position and rotation.</summary>
    public void StopShapeEffect(bool resetScale)
    {
        if (Shape is not { } shape) return;
        // Motions stop first, or they would overwrite the values set below.
        shape.StopMotions();
        shape.Position = ShapeOffset;
        if (resetScale) shape.Scale = ShapeSizeScale;
        shape.Rotation = 0;
    }

    public void ScaleUpDownEffect(float scale, float duration, int times, float delay)
    {
        StopShapeEffect(true);
        if (Theatre.IsWatched) Shape?.ScaleTo(ShapeSizeScale * scale, duration).Delay(delay).Loop(times, Repeat.BackAndForth);
    }

    public void ScaleUpDownRepeatedly(float scale, float duration, float delay) => ScaleUpDownEffect(scale, duration, 0, delay);

    public void ScaleToZero(float duration) => ScaleShape(default, duration, true);
    public void ScaleToOrigin(float duration) => ScaleShape(ShapeSizeScale, duration, false);

    /// <summary>
    /// ScaleToZero resets the scale and so shrinks from full size. ScaleToOrigin keeps it and grows
    /// from the current size.
    /// </summary>
    void ScaleShape(Vector2 scale, float duration, bool resetScale)
    {
        StopShapeEffect(resetScale);
        if (Shape is not { } shape) return;
        if (duration > 0) shape.ScaleTo(scale, duration, Ease.Linear);
        else shape.Scale = scale;
    }

    public void ScaleTo(float scale)
    {
        StopShapeEffect(false);
        if (Shape is { } shape) shape.Scale = ShapeSizeScale * scale;
    }

    public void SetSmall(bool small)
    {
        StopShapeEffect(true);
        Shape?.ScaleTo(small ? ShapeScale_Small : ShapeScale_Normal, 0.5f, Ease.OutBack);
    }

    /// <summary>Animates a new piece that grows or falls in, then shows its number.</summary>
    public void ScaleEnterEffect(float duration, float delay)
    {
        StopShapeEffect(true);
        if (Shape is not { } shape) return;
        // Hides the number from 1 up, but ShowHp brings it back only from 2 up, so a piece with 1
        // stays without.
        if (_piece is { Hp: > 0 }) HideHpDigi();
        if (_piece?.Info.EnterEffect == PieceEnterEffect.SizeDown)
        {
            if (delay <= 0) ComeDown();
            else
            {
                shape.Scale = default;
                // Scaling from 0 to 0 is just a timer that keeps the piece invisible. With a delay
                // of 0.5 it comes down after 0.6 seconds.
                shape.ScaleTo(0, 0.1f).Delay(delay).Then(ComeDown);
            }
        }
        else
        {
            shape.Scale = default;
            shape.ScaleTo(ShapeSizeScale, duration, Ease.OutBack).Delay(delay).Then(ShowHp);
        }

        void ComeDown()
        {
            shape.Scale = ShapeSizeScale * 2;
            shape.ScaleTo(ShapeSizeScale, duration, Ease.OutBack).Then(ShowHp);
        }

        void ShowHp()
        {
            if (_piece is { Hp: > 1 } piece) ShowHpDigi(piece.Hp);
        }
    }
}
