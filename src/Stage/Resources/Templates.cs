namespace Stage;

/// <summary>Functions that build views, by the keys that data and scripts name them with.</summary>
public sealed class Templates() : ResourceIndex<Func<SceneObject>>("template", _ => static () => new("Missing"))
{
    /// <summary>A new one of that kind; a plain empty object when the key is unknown.</summary>
    public SceneObject Build(string key) => Get(key)();
}
