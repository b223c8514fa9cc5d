namespace Tavrik.FxUpdates;

/// <summary>Moves its object a little aside and then to a position in the world, where it is destroyed.</summary>
public sealed class PieceScoreUpdater(float x, float y, Action? callBack) : IFxUpdater
{
    const float Depth = -20;

    public void Start(SceneObject obj)
    {
        var random = obj.Theatre.Random;
        var aside = new Vector3((random.NextSingle() - 0.5f) * 5, (random.NextSingle() - 0.5f) * 5, Depth);
        obj.WorldMoveBy(aside, 0.3f, Ease.OutCubic).Then(() =>
        {
            var delay = random.NextSingle() * 0.3f;
            obj.WorldMoveTo(new(x, y, Depth), 1, Ease.InOutCubic).Delay(delay);
            obj.ScaleTo(0.7f, 1, Ease.InOutCubic).Delay(delay).Then(() =>
            {
                callBack?.Invoke();
                obj.Destroy();
            });
        });
    }

    public void Update(SceneObject obj) { }
    public void Stop(SceneObject obj) => obj.StopMotions();
}

/// <summary>Shakes its object until it is removed.</summary>
public sealed class ShakeUpdater(float timeSpan, float offset, float rotation) : IFxUpdater
{
    public void Start(SceneObject obj)
    {
        obj.Shake(offset, timeSpan, 5);
        obj.ShakeTurn(rotation, timeSpan, 5);
    }

    public void Update(SceneObject obj) { }
    public void Stop(SceneObject obj) => obj.StopMotions();
}
