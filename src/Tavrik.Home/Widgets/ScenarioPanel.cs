namespace Tavrik;

/// <summary>A picture on the whole page, for stories that a script plays.</summary>
public sealed class ScenarioPanel : VuzBehaviour
{
    Image _image = null!;

    /// <summary>Shows a drawing by its key. If it doesn't exist, nothing changes.</summary>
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
