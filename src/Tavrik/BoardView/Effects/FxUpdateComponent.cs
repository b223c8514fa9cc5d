/*
 * Separates a movement from whatever drives it: an updater receives its object with each call, and
 * keeps only the state of the movement.
 */
namespace Tavrik.FxUpdates;

/// <summary>Moves an object a bit each step.</summary>
public interface IFxUpdater
{
    void Start(SceneObject obj);
    void Update(SceneObject obj);
    void Stop(SceneObject obj);
}

public sealed partial class FxUpdateComponent : Component
{
    public void AddUpdater(IFxUpdater updater) => throw new NotImplementedException();
    public void RemoveUpdater(IFxUpdater? updater) => throw new NotImplementedException();
}
