namespace Tavrik.Game;

/// <summary>A number that rises, or sinks if the distance is negative, and shrinks away.</summary>
public sealed partial class PopScoreComponent : Component
{
    public float DistanceY { get; set; } = 10;
    public float Duration { get; set; } = 2;

    protected override void OnStart()
    {
        Object.Scale = default;
        this.ScaleTo(1, 0.2f, Ease.OutBack)
            .Then(() => this.MoveBy(0, DistanceY, Duration)
                .Then(() => this.ScaleTo(0, 0.2f, Ease.InQuad)
                    .Then(Object.Destroy)));
    }
}
