/*
 * Splits a text into two keys once, on construction, and joins them again for text and hashing.
 * Null keys become empty texts, and neither key can change afterwards, so hash codes stay stable.
 */
namespace Halvex;

/// <summary>A main key and an element key, which are separated by the first "|" of the text.</summary>
public class KeyCode : IEquatable<KeyCode>
{
    public const char Splitter = '|';

    public KeyCode(string? fullCode)
    {
        // The limit of 2 keeps further separators in the element key: "a|b|c" gives "a" and "b|c".
        var parts = (fullCode ?? "").Split(Splitter, 2);
        MainKey = parts[0];
        ElementKey = parts.Length > 1 ? parts[1] : "";
    }

    public KeyCode(string? mainKey, string? elementKey)
    {
        // A separator in the main key would make the combined text split at a different place when
        // it is parsed again. The element key may contain one.
        if (HasElement(mainKey)) throw new ArgumentException(nameof(mainKey));
        MainKey = mainKey ?? "";
        ElementKey = elementKey ?? "";
    }

    public string MainKey { get; }
    public string ElementKey { get; }
    public bool IsEmpty => MainKey.Length == 0 && ElementKey.Length == 0;

    public static string Combine(string? mainKey, string? elementKey) =>
        string.IsNullOrEmpty(elementKey) ? mainKey ?? "" : mainKey + Splitter + elementKey;

    public static bool HasElement(string? keyString) => keyString?.Contains(Splitter) ?? false;

    public bool Equals(KeyCode? other) =>
        other?.GetType() == typeof(KeyCode) && MainKey == other.MainKey && ElementKey == other.ElementKey;

    public override bool Equals(object? obj) => Equals(obj as KeyCode);
    public override int GetHashCode() => ToString().GetHashCode();
    public override string ToString() => Combine(MainKey, ElementKey);

    public static bool operator ==(KeyCode? a, KeyCode? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(KeyCode? a, KeyCode? b) => !(a == b);
}
