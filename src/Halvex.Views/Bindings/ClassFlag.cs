using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;

namespace Halvex.EngineVuz;

/// <summary>
/// Whether an object is visible or enabled. The value of its id decides. Without such a value, one of its classes has
/// to be on.
/// </summary>
sealed class ClassFlag(VuzTree tree, VuzPath? idPath, VuzPath[] classPaths)
{
    public bool IsOn => idPath != null && tree.GetData(idPath) is bool own ? own : classPaths.Any(path => tree.GetData(path) is true);

    /// <summary>Passes the flag to a function whenever it may have changed. Classes are on until they are switched off.</summary>
    public DisposeCollector? Listen(Action<bool> apply, string? tag)
    {
        // This has to be done before the listeners are added. Otherwise, the first object of a class would be switched
        // on, even if its own code has just switched it off.
        foreach (var path in classPaths) tree.SetDefaultData(path, true);
        DisposeCollector? listeners = null;
        if (idPath != null) listeners += tree.AddDataListener<object?>(idPath, Apply, tag);
        foreach (var path in classPaths) listeners += tree.AddDataListener<object?>(path, Apply, tag);
        return listeners;

        void Apply(object? value) => apply(IsOn);
    }
}
