namespace Tavrik.Game;

/// <summary>Emits growing copies of its drawing, like rings.</summary>
public sealed class ScaleUpComponent : Component
{
    /// <summary>The key of the drawing.</summary>
    public string? Sprite { get; set; }
    public Color Color { get; set; } = Color.White;
    public int Order { get; set; }
    public float TimeSpan { get; set; } = 0.3f;
    public float Duration { get; set; } = 0.5f;
    public float ScaleFrom { get; set; }
    public float ScaleTo { get; set; } = 1;

    public void Create()
    {
        var ring = new SceneObject("Ring", Object) { Scale = new(ScaleFrom) };
        var sprite = ring.Add(new Sprite { Key = Sprite, Color = Color, Order = Order });
        ring.ScaleTo(ScaleTo, Duration, Ease.Linear).Then(ring.Destroy);
        sprite.AlphaTo(0, Duration / 2).Delay(Duration / 2);
    }

    protected override void OnStart()
    {
        if (!Theatre.IsWatched) return;
        Create();
        this.Every(TimeSpan, Create);
    }
}

/// <summary>Rotates its object clockwise for as long as it exists.</summary>
public sealed class RotatorComponent : Component
{
    /// <summary>The time for a full rotation, in seconds.</summary>
    public float Duration { get; set; } = 2;

    protected override void OnStart()
    {
        if (Theatre.IsWatched) this.RotateBy(-360, Duration, Ease.Linear).Loop(100_000);
    }
}

/// <summary>Creates copies at intervals.</summary>
public sealed class RepeatCreateComponent : Component
{
    double _last;
    int _made;

    public Func<SceneObject>? CreateType { get; set; }
    public float Duration { get; set; } = 0.3f;

    /// <summary>The number of copies after the first one, or 0 for no limit.</summary>
    public int Count { get; set; }
    public Vector3 Offset { get; set; }

    public void CreateNew()
    {
        if (CreateType?.Invoke() is not { } made) return;
        made.Parent = Object;
        made.Position = Offset;
    }

    protected override void OnStart() => CreateNew();

    protected override void OnUpdate()
    {
        if (Theatre.Time - _last <= Duration) return;
        _last = Theatre.Time;
        if (Count > 0 && _made++ >= Count) return;
        CreateNew();
    }

    protected override void OnDestroy() => Object.DestroyChildren();
}
