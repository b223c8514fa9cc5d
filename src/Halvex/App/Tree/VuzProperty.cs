namespace Halvex.Vuz.VirtualDom;

/// <summary>
/// A value at a path, which is read from the tree each time. The constructor writes the given or the current value, so
/// that the path exists.
/// </summary>
public sealed class VuzProperty<T> : IVuzProperty<T>
{
    public VuzProperty(VuzTree tree, VuzPath path)
    {
        (Tree, Path) = (tree, path);
        tree.AddFirstWrite(() => Value = Value);
    }

    public VuzProperty(VuzTree tree, VuzPath path, T value)
    {
        (Tree, Path) = (tree, path);
        tree.AddFirstWrite(() => Value = value);
    }

    public VuzTree Tree { get; }
    public VuzPath Path { get; }

    public T Value
    {
        get => Tree.GetData<T>(Path)!;
        set => Tree.SetData(Path, value);
    }

    public void SetValueQueued(T value) => Tree.SetDataQueued(Path, value);

    /// <summary>Replaces the value by a getter, a setter or both. If both are null, the path stores a value again.</summary>
    public IDisposable SetComputed(Func<T>? getter = null, Action<T>? setter = null) => Tree.SetComputedData(Path, getter, setter);

    /// <summary>Sends the current value to the listeners again.</summary>
    public void Update() => Tree.UpdateData(Path);

    public override string ToString() => $"{Path} = {Value as object ?? "null"}";
}
