using Halvex.Controlling;

namespace Halvex.Extensions;

/// <summary>Creates controllers by name, and reuses those that are no longer needed.</summary>
public static class ControllerManager
{
    static readonly Dictionary<string, ObjectPool<Controller>> _controllers = new(StringComparer.Ordinal);
    static readonly Dictionary<Type, ObjectPool<Controller>> _ctrlsByType = [];

    static ControllerManager() => ProcessState.OnReset(static () =>
    {
        _controllers.Clear();
        _ctrlsByType.Clear();
    });

    public static void RegisterController<T>(string name) where T : Controller, new()
    {
        ArgumentException.ThrowIfNullOrEmpty(name);
        var pool = new ObjectPool<Controller>(static () => new T());
        _controllers.Add(name, pool);
        _ctrlsByType.Add(typeof(T), pool);
    }

    /// <summary>Returns a controller that nobody else uses, or null if the name isn't registered.</summary>
    public static Controller? GetController(string? name) => _controllers.GetValueOrDefault(name ?? "")?.GetObject();

    public static void RecycleController(Controller? controller)
    {
        if (controller != null) _ctrlsByType.GetValueOrDefault(controller.GetType())?.Recycle(controller);
    }
}
