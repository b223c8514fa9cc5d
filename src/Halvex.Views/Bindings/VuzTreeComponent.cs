using Halvex.EngineVuz;
using Halvex.Vuz.VirtualDom;

/// <summary>Gives a group of bound objects their own tree, and a common prefix for their ids.</summary>
public sealed class VuzTreeComponent : Component
{
    ExpressionFunctions? _exprEngine;

    public string Id { get; set; } = "";

    public VuzTree Tree { get; } = new();

    public ExpressionFunctions GetExpressionEngine() => _exprEngine ??= VuzComponent.CreateExpressionEngine(Tree);
}
