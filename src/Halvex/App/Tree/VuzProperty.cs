namespace Halvex.Vuz.VirtualDom;

/// <summary>
/// A value at a path, asked from the tree at each read. Making one writes its first value, or the present one again, so that the path
/// exists.
/// </summary>
public sealed class VuzProperty<T> : IVuzProperty<T>
{
    public VuzProperty(VuzTree tree, VuzPath path)
    {
        (Tree, Path) = (tree, path);
        tree.Start(() => Value = Value);
    }

    public VuzProperty(VuzTree tree, VuzPath path, T value)
    {
        (Tree, Path) = (tree, path);
        tree.Start(() => Value = value);
    }

    public VuzTree Tree { get; }
    public VuzPath Path { get; }

    public T Value
    {
        get => Tree.GetData<T>(Path)!;
        set => Tree.SetData(Path, value);
    }

    public void SetValueQueued(T value) => Tree.SetDataQueued(Path, value);

    /// <summary>Lets reads call a getter and writes a setter; with neither, the path holds a value of its own again.</summary>
    public IDisposable SetComputed(Func<T>? getter = null, Action<T>? setter = null) => Tree.SetComputedData(Path, getter, setter);

    /// <summary>Tells the listeners the current value again.</summary>
    public void Update() => Tree.UpdateData(Path);

    public override string ToString() => FormattableString.Invariant($"{Path} = {Value as object ?? "null"}");
}
