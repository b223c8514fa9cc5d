using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;
using Jint;

namespace Halvex.EngineVuz;

/// <summary>
/// Evaluates the expressions in binding texts. They are written in JavaScript and read a tree with get("Path")
/// and getBool("Path", otherwise).
/// </summary>
public sealed class ExpressionFunctions
{
    readonly VuzTree _tree;
    readonly Engine _engine = new(options => options.LimitRecursion(100).MaxStatements(10_000));
    HashSet<VuzPath>? _reads;

    public ExpressionFunctions(VuzTree tree)
    {
        _tree = tree;
        _engine.SetValue("get", new Func<string?, object?>(Get));
        _engine.SetValue("getBool", new Func<string?, object?, object?>((path, otherwise) => GetBool(Get(path), otherwise)));
    }

    /// <summary>Returns the value if it is a bool, and the other one if it isn't.</summary>
    public static object? GetBool(object? value, object? otherwise) => value is bool ? value : otherwise;

    /// <summary>Parses an expression once, so that it can be evaluated often.</summary>
    public static Prepared<Acornima.Ast.Script> Compile(string expression) => Engine.PrepareScript(expression);

    /// <summary>Returns the current value of an expression, and adds the paths that it has read to the set.</summary>
    public object? Evaluate(in Prepared<Acornima.Ast.Script> expression, HashSet<VuzPath> reads)
    {
        // The expression can read a value whose getter evaluates another expression.
        var outer = _reads;
        _reads = reads;
        try
        {
            return _engine.Evaluate(expression).ToObject();
        }
        finally
        {
            _reads = outer;
        }
    }

    object? Get(string? path)
    {
        _reads?.Add(path);
        return _tree.GetData(path);
    }
}
