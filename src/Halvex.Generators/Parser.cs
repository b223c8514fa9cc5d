/*
 * Turns the symbols of attributed declarations into plain models that can be compared by value, so
 * that unchanged declarations don't cause new work. ParseRecord checks the shape of a class,
 * classifies its public fields through Fields, Parse and KindOf, and then reads the attributes for
 * key, family and message role. Problems are collected in one list along the way, and a single one
 * is enough to return findings in place of a model. ParseFamily handles the declaration of a
 * formatter separately.
 */
using System.Security.Cryptography;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Halvex.Generators;

/// <summary>Converts declarations to models.</summary>
static class Parser
{
    static readonly SymbolDisplayFormat _fullName = SymbolDisplayFormat.FullyQualifiedFormat;

    public static Parsed ParseRecord(GeneratorAttributeSyntaxContext context, CancellationToken _)
    {
        var symbol = (INamedTypeSymbol)context.TargetSymbol;
        var findings = new List<Finding>();
        var isEnum = symbol.TypeKind == TypeKind.Enum;
        if (!isEnum && !HasRecordShape(symbol)) findings.Add(Finding(Diagnostics.Shape, symbol, symbol.Name));

        // Fields is lazy and adds its findings only while it is enumerated. ToList must therefore
        // run before the count is checked, or errors in fields would go unnoticed.
        var fields = isEnum ? [] : Fields(symbol, findings).ToList();
        if (findings.Count > 0) return new Parsed(null, new(findings));

        var attribute = context.Attributes[0];
        var ns = symbol.ContainingNamespace.ToDisplayString();
        // Without an explicit text argument, the value is null and the key comes from the full
        // name. Renaming such a type or moving it to another namespace changes its key.
        var key = attribute.ConstructorArguments.FirstOrDefault().Value as string ?? DeriveKey(ns + "." + symbol.Name);
        var family = attribute.NamedArguments.FirstOrDefault(a => a.Key == "Family").Value.Value as INamedTypeSymbol;
        return new Parsed(
            new TypeModel(ns, symbol.Name, key, family?.ToDisplayString(), isEnum,
                Has(symbol, "SingletonAttribute"), new(fields), Message(symbol),
                Place.Of(symbol)),
            new([]));
    }

    public static FamilyModel ParseFamily(GeneratorAttributeSyntaxContext context, CancellationToken _) =>
        new(context.TargetSymbol.ContainingNamespace.ToDisplayString(), context.TargetSymbol.Name,
            (string)context.Attributes[0].ConstructorArguments[0].Value!);

    static MessageModel? Message(INamedTypeSymbol symbol)
    {
        // This attribute is checked first, so it wins if a type has both. A type with neither has
        // no message role.
        if (Has(symbol, "NotificationAttribute")) return new(null, 0);
        return Find(symbol, "RequestAttribute") is { } request
            ? new(TypeArgument(request), (int)request.ConstructorArguments[0].Value!) : null;
    }

    /// <summary>
    /// Each declaration of the class must be partial, not just one. A class that declares no
    /// constructor passes, because its implicit one is public and has no parameters.
    /// </summary>
    static bool HasRecordShape(INamedTypeSymbol symbol) =>
        symbol is { TypeKind: TypeKind.Class, IsAbstract: false, IsStatic: false, ContainingType: null, Arity: 0 }
        && symbol.InstanceConstructors.Any(c => c.Parameters.Length == 0 && c.DeclaredAccessibility == Accessibility.Public)
        && symbol.DeclaringSyntaxReferences.All(r => r.GetSyntax() is TypeDeclarationSyntax t
            && t.Modifiers.Any(SyntaxKind.PartialKeyword));

    static IEnumerable<FieldModel> Fields(INamedTypeSymbol symbol, List<Finding> findings)
    {
        foreach (var field in symbol.GetMembers().OfType<IFieldSymbol>())
        {
            if (field.IsStatic || field.IsConst || field.DeclaredAccessibility != Accessibility.Public
                || Has(field, "NotInRecordAttribute")) continue;
            if (Parse(field) is { } model)
            {
                // The model is still returned, so that the remaining fields are checked too and
                // all errors appear at once.
                if (model.IsList && !StartsAsList(field)) findings.Add(Finding(Diagnostics.EmptyList, field, field.Name));
                yield return model;
            }
            else findings.Add(Finding(Diagnostics.FieldKind, field, field.Name, field.Type.ToDisplayString()));
        }
    }

    static FieldModel? Parse(IFieldSymbol field)
    {
        var keyTarget = Find(field, "KeyAttribute") is { } key ? TypeArgument(key) : null;
        var secret = Has(field, "SecretAttribute");
        // This comes before the check of the type, so a field that isn't written may have any
        // type.
        if (Has(field, "NotWrittenAttribute"))
            return new(field.Name, FieldKind.NotWritten, false, field.Type.ToDisplayString(_fullName), null, keyTarget, secret);

        // Only one level is unwrapped. A List of int gives the item type int, but a List of Lists
        // gives a List as its item type, for which KindOf returns null, and the field is reported.
        var isList = field.Type is INamedTypeSymbol { Name: "List", Arity: 1 };
        var type = isList ? ((INamedTypeSymbol)field.Type).TypeArguments[0] : field.Type;
        return KindOf(type) is not var (kind, readWrite) ? null
            : new(field.Name, kind, isList, type.ToDisplayString(_fullName), readWrite, keyTarget, secret);
    }

    /// <summary>
    /// The order of the cases matters: an enumeration with the record attribute is still an Enum,
    /// and an abstract class with it is a Record, not a Base. For primitives, the second value is
    /// the type's name in the framework, such as "Int32" for int.
    /// </summary>
    static (FieldKind Kind, string? ReadWrite)? KindOf(ITypeSymbol type) => type.SpecialType switch
    {
        SpecialType.System_Boolean or SpecialType.System_SByte or SpecialType.System_Byte or SpecialType.System_Int16
            or SpecialType.System_UInt16 or SpecialType.System_Int32 or SpecialType.System_UInt32 or SpecialType.System_Int64
            or SpecialType.System_UInt64 or SpecialType.System_Single or SpecialType.System_Double or SpecialType.System_String
            or SpecialType.System_DateTime => (FieldKind.Primitive, type.Name),
        SpecialType.System_Object => (FieldKind.Base, null),
        _ when type.TypeKind == TypeKind.Enum => (FieldKind.Enum, null),
        _ when Has(type, "RecordAttribute") => (FieldKind.Record, null),
        _ when type is { TypeKind: TypeKind.Class, IsAbstract: true } => (FieldKind.Base, null),
        _ => null,
    };

    // Readers add items to the list that the constructor has created, so there must be one.
    static bool StartsAsList(IFieldSymbol field) =>
        field.DeclaringSyntaxReferences[0].GetSyntax() is VariableDeclaratorSyntax { Initializer: not null };

    static bool Has(ISymbol symbol, string attribute) => Find(symbol, attribute) != null;

    /// <summary>
    /// The name leaves out type parameters, so a generic attribute is found as well. Only the last
    /// part of its namespace is compared.
    /// </summary>
    static AttributeData? Find(ISymbol symbol, string attribute) =>
        symbol.GetAttributes()
            .FirstOrDefault(a => a.AttributeClass is { } c && c.Name == attribute && c.ContainingNamespace.Name == "Halvex");

    /// <summary>
    /// The attribute must be generic, as its first type argument is read without a check.
    /// </summary>
    static string TypeArgument(AttributeData attribute) => attribute.AttributeClass!.TypeArguments[0].ToDisplayString(_fullName);

    static Finding Finding(DiagnosticDescriptor rule, ISymbol symbol, params string[] arguments) =>
        new(rule.Id, Place.Of(symbol), new(arguments));

    /// <summary>
    /// An MD5 hash has 16 bytes, exactly the size of a Guid. The same name gives the same key in
    /// every build, which GetHashCode wouldn't guarantee.
    /// </summary>
    static string DeriveKey(string fullName)
    {
        using var md5 = MD5.Create();
        return new Guid(md5.ComputeHash(Encoding.UTF8.GetBytes(fullName))).ToString();
    }
}
