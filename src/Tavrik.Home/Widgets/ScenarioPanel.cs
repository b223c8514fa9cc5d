using static Stage.Widgets;

namespace Tavrik;

/// <summary>Shows a picture over the whole page, for a scene that a script plays.</summary>
public sealed class ScenarioPanel : VuzBehaviour
{
    Image _image = null!;

    /// <summary>Shows the drawing with that key; without one, everything stays as it is.</summary>
    public void SetImage(string name)
    {
        if (Theatre.Pictures.Find(name) is not { } picture) return;
        _image.Picture = picture;
        Active = true;
    }

    public void CloseImage() => Active = false;

    protected override void Build()
    {
        Object.Size = new(500, 890);
        Object.With(_image = Image().Fill());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        CloseImage();
    }
}
