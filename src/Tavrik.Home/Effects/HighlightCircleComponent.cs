namespace Tavrik;

/// <summary>Rings close in on a place of the board, again and again, while a lesson speaks of it.</summary>
public sealed class HighlightCircleComponent : VuzBehaviour
{
    const int Order = 110;

    bool _isLit;

    // The place in the world. A ring that has begun stays where it is.
    public float PosX { get; set; }
    public float PosY { get; set; }
    public float PosZ { get; set; }

    public void HighlightPos()
    {
        if (_isLit) return;
        _isLit = true;
        CreateHighlight();
    }

    /// <summary>Lets the last ring end.</summary>
    public void CancelHighlightPos() => _isLit = false;

    void CreateHighlight()
    {
        var ring = new SceneObject("Highlight", Object) { WorldPosition = new(PosX, PosY, PosZ), Scale = new(3), Alpha = 0 };
        ring.Add(new Sprite("Effects/Ring", Order) { Color = Palette.Lantern });
        ring.FadeTo(1, 0.3f);
        ring.ScaleTo(1.2f, 0.7f).Then(() => ring.FadeTo(0, 0.3f).Then(() =>
        {
            ring.Destroy();
            if (_isLit) CreateHighlight();
        }));
    }
}
