namespace Halvex.Vuz.VirtualDom;

/// <summary>A value at a path, with a copy that a listener keeps up to date. Use this for values that are read very often.</summary>
public sealed class VuzPropertyCached<T> : IVuzProperty<T>, IDisposable
{
    readonly Action _start;
    IDisposable? _listener;
    T _value = default!;

    public VuzPropertyCached(VuzTree tree, VuzPath path) : this(tree, path, () => tree.GetData<T>(path)!) { }

    public VuzPropertyCached(VuzTree tree, VuzPath path, T value) : this(tree, path, () => value) { }

    VuzPropertyCached(VuzTree tree, VuzPath path, Func<T> first)
    {
        (Tree, Path) = (tree, path);
        _start = () =>
        {
            Value = first();
            _listener = tree.AddDataListener<T>(path, value => _value = value);
        };
        tree.AddFirstWrite(_start);
    }

    public VuzTree Tree { get; }
    public VuzPath Path { get; }

    public T Value
    {
        get => _value;
        set
        {
            _value = value;
            Tree.SetData(Path, value);
        }
    }

    public void SetValueQueued(T value) => Tree.SetDataQueued(Path, value);

    /// <summary>Sends the current value to the listeners again.</summary>
    public void Update() => Tree.UpdateData(Path);

    /// <summary>Stops updating the copy.</summary>
    public void Dispose()
    {
        _listener?.Dispose();
        Tree.RemoveFirstWrite(_start);
    }

    public override string ToString() => $"{Path} = {_value as object ?? "null"}";
}
