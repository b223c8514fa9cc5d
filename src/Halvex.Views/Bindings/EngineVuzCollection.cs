using System.Collections;

namespace Halvex.EngineVuz;

/// <summary>The objects that share an id or a class.</summary>
public sealed class EngineVuzCollection : IEnumerable<SceneObject>
{
    readonly HashSet<SceneObject> _gameObjs = [];

    public void Add(SceneObject? obj)
    {
        if (obj != null) _gameObjs.Add(obj);
    }

    public bool Remove(SceneObject? obj) => obj != null && _gameObjs.Remove(obj);

    // A copy: what is done with the objects may make some come or go.
    public IEnumerator<SceneObject> GetEnumerator() => _gameObjs.ToList().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => FormattableString.Invariant($"[{_gameObjs.Count} game objects]");
}
