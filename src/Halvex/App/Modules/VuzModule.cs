using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace Halvex.EngineVuz;

/// <summary>
/// The base of the application's modules. Constructed in order before the application starts, all awake, then all start, in that same
/// order; each is found by its class through the service mapper.
/// </summary>
public abstract class VuzModule : VuzMapperObject
{
    public static readonly VuzAction AwakeAction = new(VuzTree.Global, "Component.Awake");
    public static readonly VuzAction StartAction = new(VuzTree.Global, "Component.Start");
    public static readonly VuzAction StopAction = new(VuzTree.Global, "Component.Stop");
    public static readonly VuzAction DestroyAction = new(VuzTree.Global, "Component.Destroy");
    public static readonly VuzAction DataReloadedAction = new(VuzTree.Global, "Component.DataReloadedAction");

    // A module lives as long as the process, so nobody keeps these handles.
    protected VuzModule()
    {
        AwakeAction.AddActionListener(OnAwake);
        StartAction.AddActionListener(OnStart);
        StopAction.AddActionListener(OnStop);
        DestroyAction.AddActionListener(OnDestroy);
        DataReloadedAction.AddActionListener(OnDataReloaded);
        Mapper.Provide(GetType(), this);
    }

    protected virtual void OnAwake() { }

    protected virtual void OnStart() { }

    protected virtual void OnStop() { }

    protected virtual void OnDestroy() => Listeners?.Dispose();

    protected virtual void OnDataReloaded() { }
}
