/*
 * Turns annotated types into generated source in two passes. The first handles each parsed record
 * alone: it reports the parser's findings and writes the record's own file. The second waits for
 * all records and families together, because a key used twice or a record's family can only be
 * judged with the whole set in view. It sorts the records into their families, then writes one
 * file per family, and a second one if a member has a message.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;

namespace Halvex.Generators;

/// <summary>Generates the code for all records, type families and messages.</summary>
[Generator]
public sealed class RecordGenerator : IIncrementalGenerator
{
    /// <summary>
    /// Findings carry only a rule's id, so a rule that the parser reports has to be listed here;
    /// looking up an unknown id throws.
    /// </summary>
    static readonly Dictionary<string, DiagnosticDescriptor> _rules =
        new[] { Diagnostics.Shape, Diagnostics.FieldKind, Diagnostics.EmptyList }.ToDictionary(rule => rule.Id);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var records = context.SyntaxProvider.ForAttributeWithMetadataName("Halvex.RecordAttribute", (_, _) => true, Parser.ParseRecord);
        var families =
            context.SyntaxProvider.ForAttributeWithMetadataName("Halvex.RecordFamilyAttribute", (_, _) => true, Parser.ParseFamily);

        context.RegisterSourceOutput(records, (output, parsed) =>
        {
            foreach (var finding in parsed.Findings)
                output.ReportDiagnostic(Diagnostic.Create(_rules[finding.Id],
                    finding.Place.ToLocation(), finding.Arguments.ToArray<object>()));
            // Enums get no file here, but they still reach Register and join a family.
            if (parsed.Type is { IsEnum: false } type) output.AddSource(type.FullName + ".g.cs", RecordWriter.Write(type));
        });

        context.RegisterSourceOutput(records.Collect().Combine(families.Collect()), (output, all) =>
            Register(output, all.Left.Where(p => p.Type != null).Select(p => p.Type!).ToList(), all.Right));
    }

    static void Register(SourceProductionContext output, List<TypeModel> types, ImmutableArray<FamilyModel> families)
    {
        var owners = new Dictionary<string, TypeModel>();
        var members = families.ToDictionary(family => family, _ => new List<TypeModel>());
        // The ordinal order keeps diagnostics and member lists independent of the order in which
        // the records arrive.
        foreach (var type in types.OrderBy(type => type.FullName, StringComparer.Ordinal))
        {
            if (owners.TryGetValue(type.Key, out var owner))
                output.ReportDiagnostic(Diagnostic.Create(Diagnostics.KeyUsedTwice, type.Place.ToLocation(), type.Name, owner.FullName));
            // The latest type becomes the owner: if A, B and C share a key, B is reported against
            // A, and C against B.
            owners[type.Key] = type;

            var family = FamilyOf(type, families);
            if (family != null) members[family].Add(type);
            // If a record names a formatter without a family, this formatter's own code has to register the record.
            else if (type.Family == null)
                output.ReportDiagnostic(Diagnostic.Create(Diagnostics.NoFamily, type.Place.ToLocation(), type.Name));
        }
        foreach (var family in families)
        {
            output.AddSource(family.FullName + ".g.cs", FamilyWriter.Write(family, members[family]));
            if (members[family].Any(type => type.Message != null))
                output.AddSource($"{family.Namespace}.{family.Marker}Messages.g.cs", ProtocolWriter.Write(family, members[family]));
        }
    }

    static FamilyModel? FamilyOf(TypeModel type, ImmutableArray<FamilyModel> families)
    {
        if (type.Family != null) return families.FirstOrDefault(family => family.FullName == type.Family);
        var near = families.Where(family => family.Namespace == type.Namespace).ToList();
        if (near.Count == 1) return near[0];
        // With several families in the namespace, its last part decides: "Game.Shop" selects
        // "ShopFormatter". Without a dot, LastIndexOf gives -1, so the whole namespace is used.
        var named = type.Namespace.Substring(type.Namespace.LastIndexOf('.') + 1) + "Formatter";
        return near.FirstOrDefault(family => family.Name == named);
    }
}
