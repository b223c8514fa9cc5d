/*
 * Declares the errors, HX1001 to HX1005, that are reported on declarations which can't be used as
 * records. Parser raises the first three while it reads a symbol. A Finding keeps only the id of
 * its rule, so the ids must stay unique.
 */
using Microsoft.CodeAnalysis;

namespace Halvex.Generators;

/// <summary>The errors that a record's declaration can cause.</summary>
static class Diagnostics
{
    public static readonly DiagnosticDescriptor Shape =
        Rule("HX1001", "A record is a partial, top-level class with a public constructor without arguments",
        "'{0}' must be a partial, top-level, non-generic class with a public constructor without arguments");

    public static readonly DiagnosticDescriptor FieldKind = Rule("HX1002", "Unsupported kind of field",
        "'{0}' is a {1}: a record holds primitives, texts, dates, enumerations, records, abstract bases of records, "
        + "and lists of these; mark others [NotWritten] or [NotInRecord]");

    public static readonly DiagnosticDescriptor EmptyList = Rule("HX1003", "A list starts empty",
        "'{0}' must start as an empty list: add '= []'");

    public static readonly DiagnosticDescriptor KeyUsedTwice = Rule("HX1004", "Key used twice",
        "'{0}' has the key of '{1}'");

    public static readonly DiagnosticDescriptor NoFamily = Rule("HX1005", "A record belongs to a family",
        "The namespace of '{0}' has no formatter of its own name, nor a single one: "
        + "declare one with [RecordFamily], or name one with Family");

    /// <summary>
    /// Placeholders are filled by position, so a message and the arguments passed to Parser.Finding
    /// must change together: FieldKind takes the field's name and its type, EmptyList only the
    /// name.
    /// </summary>
    static DiagnosticDescriptor Rule(string id, string title, string message) =>
        new(id, title, message, "Records", DiagnosticSeverity.Error, isEnabledByDefault: true);
}
