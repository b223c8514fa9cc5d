/*
 * Wraps a text as a value type whose equality and hash depend on the exact text, while sorting
 * uses the rules of the invariant culture. New ids come from Generate, which both Create methods
 * call.
 */
using System.Globalization;

namespace Halvex;

/// <summary>A local id, which is a short text. It can be generated at random.</summary>
public readonly struct Loid(string? id) : IFormattable, IComparable, IComparable<Loid>, IEquatable<Loid>
{
    public static readonly Loid Empty = new("");

    const string Chars = "abcdefghijklmnopqrstuvwxyz1234567890";

    readonly string? _id = id;

    /// <summary>
    /// A default Loid skips the constructor and holds null, so this makes it equal to Empty.
    /// </summary>
    public string Id => _id ?? "";

    public static string Generate(int len)
    {
        if (len < 0) throw new OverflowException("An id has no negative length.");
        return RandomHelper.Unseeded.GetString(Chars, len);
    }

    public static Loid Create(int len) => new(Generate(len));
    /// <summary>
    /// The length counts only the random part: the prefix "ab" and 4 give seven characters.
    /// </summary>
    public static Loid Create(string? prefix, int len) => new(prefix + "-" + Generate(len));

    public int CompareTo(Loid other) => CultureInfo.InvariantCulture.CompareInfo.Compare(Id, other.Id);

    /// <summary>
    /// Compares display texts, so a boxed Loid has brackets on both sides.
    /// </summary>
    public int CompareTo(object? obj) =>
        obj == null ? -1 : CultureInfo.InvariantCulture.CompareInfo.Compare(ToString(), obj.ToString());

    public bool Equals(Loid other) => Id == other.Id;
    public override bool Equals(object? obj) => obj is Loid other && Equals(other);
    public override int GetHashCode() => Id.GetHashCode();
    public override string ToString() => "(" + Id + ")";
    public string ToString(string? format, IFormatProvider? formatProvider) => ToString();

    public static bool operator ==(Loid a, Loid b) => a.Equals(b);
    public static bool operator !=(Loid a, Loid b) => !a.Equals(b);
}
