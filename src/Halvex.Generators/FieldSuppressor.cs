using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Halvex.Generators;

/// <summary>
/// A record's fields are filled by its reader, not by its constructor, and a text or record that is absent is null by
/// design: no warning that such a field isn't initialised.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FieldSuppressor : DiagnosticSuppressor
{
    static readonly SuppressionDescriptor Rule = new("HX2001", "CS8618", "Readers fill a record's fields.");

    public override ImmutableArray<SuppressionDescriptor> SupportedSuppressions => [Rule];

    public override void ReportSuppressions(SuppressionAnalysisContext context)
    {
        foreach (var diagnostic in context.ReportedDiagnostics)
        {
            if (diagnostic.Location.SourceTree is not { } tree) continue;
            var node = tree.GetRoot(context.CancellationToken).FindNode(diagnostic.Location.SourceSpan);
            var symbol = context.GetSemanticModel(tree).GetDeclaredSymbol(node, context.CancellationToken);
            var type = symbol as INamedTypeSymbol ?? symbol?.ContainingType;
            if (type != null && type.GetAttributes().Any(a => a.AttributeClass?.Name == "RecordAttribute"))
                context.ReportSuppression(Suppression.Create(Rule, diagnostic));
        }
    }
}
