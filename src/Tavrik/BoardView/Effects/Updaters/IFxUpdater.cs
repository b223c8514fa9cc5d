namespace Tavrik.FxUpdates;

/// <summary>Moves an object a little in each step.</summary>
public interface IFxUpdater
{
    /// <summary>Called when the updater is added to an object.</summary>
    void Start(SceneObject obj);
    void Update(SceneObject obj);

    /// <summary>Called when the updater is removed or its object destroyed.</summary>
    void Stop(SceneObject obj);
}
