namespace Tavrik.FxUpdates;

/// <summary>Moves an object a bit each step.</summary>
public interface IFxUpdater
{
    /// <summary>It was added to the object.</summary>
    void Start(SceneObject obj);
    void Update(SceneObject obj);

    /// <summary>It was removed, or the object goes.</summary>
    void Stop(SceneObject obj);
}
