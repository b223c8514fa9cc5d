using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Halvex.Generators;

/// <summary>
/// Suppresses the compiler's warning that a field of a record isn't initialised. Fields are only set when a record is
/// read, and texts and records can be null.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FieldSuppressor : DiagnosticSuppressor
{
    static readonly SuppressionDescriptor _rule = new("HX2001", "CS8618", "Readers fill a record's fields.");

    public override ImmutableArray<SuppressionDescriptor> SupportedSuppressions => [_rule];

    public override void ReportSuppressions(SuppressionAnalysisContext context)
    {
        foreach (var diagnostic in context.ReportedDiagnostics)
        {
            if (diagnostic.Location.SourceTree is not { } tree) continue;
            var node = tree.GetRoot(context.CancellationToken).FindNode(diagnostic.Location.SourceSpan);
            var symbol = context.GetSemanticModel(tree).GetDeclaredSymbol(node, context.CancellationToken);
            var type = symbol as INamedTypeSymbol ?? symbol?.ContainingType;
            if (type != null && type.GetAttributes().Any(a => a.AttributeClass?.Name == "RecordAttribute"))
                context.ReportSuppression(Suppression.Create(_rule, diagnostic));
        }
    }
}
