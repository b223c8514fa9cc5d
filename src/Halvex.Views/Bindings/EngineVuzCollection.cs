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

    // Returns the objects of a copy, because objects may be added or removed during a loop.
    public IEnumerator<SceneObject> GetEnumerator() => _gameObjs.ToList().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => $"[{_gameObjs.Count} game objects]";
}
