namespace Tavrik;

/// <summary>Lets something rock to and fro or turn for ever, as long as it is seen. Whatever else moves it isn't disturbed.</summary>
public sealed class Adrift : Component
{
    Vector2 _shown;

    /// <summary>How far it swings to either side.</summary>
    public Vector2 Way { get; init; }

    /// <summary>Seconds there and back.</summary>
    public float Seconds { get; init; } = 4;

    /// <summary>Degrees a second.</summary>
    public float Spin { get; init; }

    protected override void OnUpdate()
    {
        if (Spin != 0) Object.Turn = (float)(Theatre.Time * Spin % 360);
        if (Way == default) return;
        var next = Way * MathF.Sin((float)(Theatre.Time / Seconds % 1) * MathF.Tau);
        Object.Position += new Vector3(next - _shown, 0);
        _shown = next;
    }
}
