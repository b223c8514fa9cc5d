namespace Tavrik;

/// <summary>Highlights a position on the board with shrinking rings while a lesson explains it.</summary>
public sealed class HighlightCircleComponent : VuzBehaviour
{
    const int Order = 110;

    // The ring that the next one follows, or null if nothing is highlighted.
    SceneObject? _ring;

    // The position in the world. Changes only affect the next ring.
    public float PosX { get; set; }
    public float PosY { get; set; }
    public float PosZ { get; set; }

    public void HighlightPos()
    {
        if (_ring == null) CreateHighlight();
    }

    /// <summary>Stops the highlight after the current ring.</summary>
    public void CancelHighlightPos() => _ring = null;

    void CreateHighlight()
    {
        var ring = _ring = new SceneObject("Highlight", Object) { WorldPosition = new(PosX, PosY, PosZ), Scale = new(3), Alpha = 0 };
        ring.Add(new Sprite("Effects/Ring", Order) { Color = Palette.Lantern });
        ring.FadeTo(1, 0.3f);
        ring.ScaleTo(1.2f, 0.7f).Then(() => ring.FadeTo(0, 0.3f).Then(() =>
        {
            ring.Destroy();
            if (ring == _ring) CreateHighlight();
        }));
    }
}
