namespace Tavrik.Game;

/// <summary>Finds drawings by the last part of their keys. If two have the same name, the later one is used.</summary>
public sealed class SpriteLibraryComponent : Component
{
    Dictionary<string, Picture>? _dic;

    public List<Picture> SpriteLibrary { get; init; } = [];

    public void Inititialize()
    {
        if (_dic != null) return;
        _dic = new(StringComparer.Ordinal);
        foreach (var picture in SpriteLibrary) _dic[picture.Key[(picture.Key.LastIndexOf('/') + 1)..]] = picture;
    }

    public Picture? GetSprite(string name)
    {
        Inititialize();
        return _dic!.GetValueOrDefault(name);
    }

    protected override void OnStart() => Inititialize();
}
