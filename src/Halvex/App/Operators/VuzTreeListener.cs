using Halvex.Vuz.VirtualDom;

namespace Halvex.Vuz.Operators;

/// <summary>Passes on the values at a path of a tree.</summary>
public sealed class VuzTreeListener<T> : VuzSourceListener<T>
{
    readonly VuzTree _model;
    readonly VuzPath _path;
    readonly IDisposable _registration;

    public VuzTreeListener(VuzTree tree, VuzPath path, string? tag = null)
    {
        _model = tree;
        _path = path;
        _registration = tree.AddDataListener<T>(path, HandleCallBack, tag);
    }

    public override IVuzHandle Push()
    {
        HandleCallBack(_model.GetData<T>(_path)!);
        return this;
    }

    protected override void Detach() => _registration.Dispose();
}
