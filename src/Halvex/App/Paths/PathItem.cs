using System.Globalization;

namespace Halvex.Vuz;

/// <summary>A part of a path: a name, or a position in a list.</summary>
public readonly struct PathItem(string? key, int index) : IEquatable<PathItem>
{
    public static readonly PathItem Empty = new("", -1);
    public static readonly PathItem WildCard = new("*", -1);

    // Stored, because a path is created once but used for thousands of lookups.
    readonly int _hash = key?.GetHashCode() ?? index;

    /// <summary>The name, or null if this is a position.</summary>
    public string? Key { get; } = key;

    /// <summary>The position, or -1 if this is a name.</summary>
    public int Index { get; } = index;

    public bool Equals(PathItem other) => _hash == other._hash && Index == other.Index && Key == other.Key;
    public override bool Equals(object? obj) => obj is PathItem other && Equals(other);
    public override int GetHashCode() => _hash;
    public override string ToString() => Key ?? string.Create(CultureInfo.InvariantCulture, $"[{Index}]");

    public static bool operator ==(PathItem left, PathItem right) => left.Equals(right);
    public static bool operator !=(PathItem left, PathItem right) => !left.Equals(right);

    internal static PathItem Parse(string segment) =>
        segment is ['[', .., ']']
        && int.TryParse(segment.AsSpan(1, segment.Length - 2), NumberStyles.Integer, CultureInfo.InvariantCulture, out var index)
        && index >= 0
            ? new(null, index)
            : new(segment, -1);
}
