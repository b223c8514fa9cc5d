namespace Tavrik;

/// <summary>Lets an object rock or rotate endlessly while it is visible. The object can still be moved at the same time.</summary>
public sealed class EndlessMotion : Component
{
    Vector2 _shown;

    /// <summary>How far the object moves in both directions.</summary>
    public Vector2 Way { get; init; }

    /// <summary>The time for one movement there and back.</summary>
    public float Seconds { get; init; } = 4;

    /// <summary>The speed of the rotation, in degrees per second.</summary>
    public float Spin { get; init; }

    protected override void OnUpdate()
    {
        if (Spin != 0) Object.Rotation = (float)(Theatre.Time * Spin % 360);
        if (Way == default) return;
        var next = Way * MathF.Sin((float)(Theatre.Time / Seconds % 1) * MathF.Tau);
        Object.Position += new Vector3(next - _shown, 0);
        _shown = next;
    }
}
