namespace Tavrik.Game;

/// <summary>Lets its object bob up and down.</summary>
public sealed class FloatingEffect : Component
{
    Vector3 _origin;
    bool _up;

    /// <summary>The time for each direction, in seconds.</summary>
    public float Duration { get; set; }
    public float Offset { get; set; }

    public void StartEffect()
    {
        StopEffect();
        DoEffect();
    }

    public void StopEffect()
    {
        this.StopMotions();
        if (HasStarted) Object.Position = _origin;
    }

    public void DoEffect()
    {
        if (!Theatre.IsWatched) return;
        var y = _origin.Y + (_up ? Offset : 0);
        _up = !_up;
        // A motion takes at least one step.
        this.MoveTo(_origin with { Y = y }, MathF.Max(Duration, Theatre.StepTime), Ease.InOutQuad).Then(DoEffect);
    }

    protected override void OnStart()
    {
        _origin = Object.Position;
        DoEffect();
    }
}
