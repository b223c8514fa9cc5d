using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;

namespace Halvex.EngineVuz;

/// <summary>Whether an object is visible or enabled: set by its id, otherwise by any of its classes.</summary>
sealed class ClassFlag(VuzTree tree, VuzPath? idPath, VuzPath[] classPaths)
{
    public bool IsOn => idPath != null && tree.GetData(idPath) is bool own ? own : classPaths.Any(path => tree.GetData(path) is true);

    /// <summary>Applies the flag whenever it may have changed. A class that nobody has switched yet is on.</summary>
    public DisposeCollector? Listen(Action<bool> apply, string? tag)
    {
        // Before anybody listens, so that the first object of a class keeps what its own code has just switched off.
        foreach (var path in classPaths) tree.SetDefaultData(path, true);
        DisposeCollector? listeners = null;
        if (idPath != null) listeners += tree.AddDataListener<object?>(idPath, Apply, tag);
        foreach (var path in classPaths) listeners += tree.AddDataListener<object?>(path, Apply, tag);
        return listeners;

        void Apply(object? value) => apply(IsOn);
    }
}
