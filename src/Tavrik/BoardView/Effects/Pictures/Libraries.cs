namespace Tavrik.Game;

/// <summary>Effects by name. Of two with the same name the later one is used.</summary>
public sealed class PrefabLibraryComponent : Component
{
    Dictionary<string, Func<SceneObject>>? _dic;

    public List<(string Name, Func<SceneObject> Build)> PrefabLibrary { get; init; } = [];

    public IEnumerable<KeyValuePair<string, Func<SceneObject>>> Prefabs => EnsureTable();

    public void Inititialize() => EnsureTable();
    public Func<SceneObject>? GetPrefab(string name) => EnsureTable().GetValueOrDefault(name);

    protected override void OnStart() => Inititialize();

    Dictionary<string, Func<SceneObject>> EnsureTable()
    {
        if (_dic != null) return _dic;
        _dic = new(StringComparer.Ordinal);
        foreach (var (name, build) in PrefabLibrary) _dic[name] = build;
        return _dic;
    }
}

/// <summary>Drawings by the last part of their key. Of two with the same name the later one is used.</summary>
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
