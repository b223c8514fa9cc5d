namespace Tavrik.FxUpdates;

/// <summary>Moves an object a little in each step.</summary>
public interface IFxUpdater
{
    /// <summary>Called when it was added to the object.</summary>
    void Start(SceneObject obj);
    void Update(SceneObject obj);

    /// <summary>Called when it was removed or the object is destroyed.</summary>
    void Stop(SceneObject obj);
}
