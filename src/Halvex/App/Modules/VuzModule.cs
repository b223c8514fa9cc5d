using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace Halvex.EngineVuz;

/// <summary>
/// The base class of the application's modules. Create all modules before the application starts. In the order in which
/// they were created, all of them awake, and then all of them start. The service mapper finds each module by its class.
/// </summary>
public abstract class VuzModule : VuzMapperObject
{
    public static readonly VuzAction AwakeAction = new(VuzTree.Global, "Component.Awake");
    public static readonly VuzAction StartAction = new(VuzTree.Global, "Component.Start");
    public static readonly VuzAction StopAction = new(VuzTree.Global, "Component.Stop");
    public static readonly VuzAction DestroyAction = new(VuzTree.Global, "Component.Destroy");
    public static readonly VuzAction DataReloadedAction = new(VuzTree.Global, "Component.DataReloadedAction");

    // The handles aren't stored, because modules exist until the process ends.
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
