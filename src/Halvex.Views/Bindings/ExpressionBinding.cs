using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;
using Jint;

namespace Halvex.EngineVuz;

/// <summary>
/// Evaluates an expression whenever a path that it reads has changed. Each evaluation can read other paths than the
/// last one, so listeners for new paths are added every time.
/// </summary>
sealed class ExpressionBinding : IDisposable
{
    readonly VuzTree _tree;
    readonly ExpressionFunctions _functions;
    readonly Prepared<Acornima.Ast.Script> _expression;
    readonly Action<object?> _effect;
    readonly Action<Exception> _onError;
    readonly string? _tag;
    readonly Dictionary<VuzPath, IDisposable> _watched = [];
    bool _isDisposed;

    public ExpressionBinding(VuzTree tree, ExpressionFunctions functions, Prepared<Acornima.Ast.Script> expression,
        Action<object?> effect, Action<Exception> onError, string? tag)
    {
        (_tree, _functions, _expression, _effect, _onError, _tag) = (tree, functions, expression, effect, onError, tag);
        Update(isFirst: true);
    }

    public void Dispose()
    {
        _isDisposed = true;
        foreach (var listener in _watched.Values) listener.Dispose();
        _watched.Clear();
    }

    void Update(bool isFirst = false)
    {
        // A notification that has already begun can still reach listeners that have just been removed.
        if (_isDisposed) return;
        var reads = new HashSet<VuzPath>();
        try
        {
            var value = _functions.Evaluate(_expression, reads);
            // If none of the paths has ever been set, the object stays as it was built.
            if (!isFirst || reads.Any(path => _tree.GetNode(path) != null)) _effect(value);
        }
        catch (Exception e)
        {
            _onError(e);
        }
        foreach (var path in reads)
            if (!_watched.ContainsKey(path)) _watched.Add(path, _tree.AddDataListener<object?>(path, _ => Update(), _tag));
    }
}
