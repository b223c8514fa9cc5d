namespace Tavrik.FxUpdates;

/// <summary>Runs the updaters of its object, in the order in which they were added.</summary>
public sealed class FxUpdateComponent : Component
{
    readonly List<IFxUpdater> _updaters = [];

    public void AddUpdater(IFxUpdater updater)
    {
        ArgumentNullException.ThrowIfNull(updater);
        _updaters.Add(updater);
        updater.Start(Object);
    }

    /// <summary>Keeps the object at its current position.</summary>
    public void AddHoldPostion() => AddUpdater(new HoldPositionUpdater());
    public void AddGlobalMoveTo(float x, float y, float z, float duration) => AddUpdater(new GlobalMoveToUpdater(x, y, z, duration));
    public void AddScaleTo(float x, float y, float z, float duration) => AddUpdater(new ScaleToUpdater(x, y, z, duration));
    public void AddDestroy(float duration) => AddUpdater(new DestroyUpdater(duration));
    public void AddCallBack(Action? callBack, float duration) => AddUpdater(new CallBackUpdater(callBack, duration));

    public void RemoveUpdater(IFxUpdater? updater)
    {
        if (updater == null) return;
        updater.Stop(Object);
        _updaters.Remove(updater);
    }

    /// <summary>Removes all updaters of a type.</summary>
    public void RemoveUpdater<T>() where T : IFxUpdater
    {
        foreach (var updater in _updaters.OfType<T>().ToArray()) RemoveUpdater(updater);
    }

    protected override void OnUpdate()
    {
        // An updater may add others, which also run in this step, or destroy the object, which empties the list.
        for (var i = 0; i < _updaters.Count; i++) _updaters[i].Update(Object);
    }

    protected override void OnDestroy()
    {
        IFxUpdater[] updaters = [.. _updaters];
        _updaters.Clear();
        foreach (var updater in updaters) updater.Stop(Object);
    }
}
