/*
 * Splits a dotted text into two parts once, on construction, and joins them again for text and
 * hashing. Null parts become empty texts, so the properties are never null, and the parts can't
 * change afterwards, which keeps hash codes stable.
 */
namespace Halvex;

/// <summary>A main name and a field name, which are separated by the last dot of the text.</summary>
public class FieldCode : IEquatable<FieldCode>
{
    const char Splitter = '.';

    public FieldCode(string? code)
    {
        code ??= "";
        // Only the last dot splits: "a.b.c" gives "a.b" and "c", and "abc" gives "abc" and an
        // empty field name.
        var split = code.LastIndexOf(Splitter);
        MainName = split < 0 ? code : code[..split];
        FieldName = split < 0 ? "" : code[(split + 1)..];
    }

    public FieldCode(string? mainName, string? fieldName)
    {
        MainName = mainName ?? "";
        FieldName = fieldName ?? "";
    }

    public string MainName { get; }
    public string FieldName { get; }
    public bool IsEmpty => MainName.Length == 0 && FieldName.Length == 0;

    public static string Combine(string? mainName, string? fieldName) =>
        string.IsNullOrEmpty(fieldName) ? mainName ?? "" : mainName + Splitter + fieldName;

    public static bool HasField(string? str) => str?.Contains(Splitter) ?? false;

    public bool Equals(FieldCode? other) =>
        other?.GetType() == typeof(FieldCode) && MainName == other.MainName && FieldName == other.FieldName;

    public override bool Equals(object? obj) => Equals(obj as FieldCode);
    /// <summary>
    /// Equal codes have equal parts and therefore the same combined text, so their hashes agree.
    /// </summary>
    public override int GetHashCode() => ToString().GetHashCode();
    public override string ToString() => Combine(MainName, FieldName);

    public static bool operator ==(FieldCode? a, FieldCode? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(FieldCode? a, FieldCode? b) => !(a == b);
}
