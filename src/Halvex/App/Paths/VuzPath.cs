namespace Halvex.Vuz;

/// <summary>A path in a <see cref="VirtualDom.VuzTree"/>, such as "GameData.Levels.[3]". Paths are immutable.</summary>
public sealed class VuzPath : IEquatable<VuzPath>
{
    public static readonly VuzPath Empty = new();

    readonly string _raw;
    readonly PathItem[] _items;
    readonly int _hash;

    public VuzPath() : this("", []) { }

    public VuzPath(string? path) : this(path ?? "", string.IsNullOrEmpty(path) ? [] : Array.ConvertAll(path.Split('.'), PathItem.Parse)) { }

    VuzPath(string raw, PathItem[] items)
    {
        _raw = raw;
        _items = items;
        _hash = raw.GetHashCode();
    }

    public int Count => _items.Length;
    public PathItem this[int index] => _items[index];
    public IReadOnlyList<PathItem> Items => Array.AsReadOnly(_items);

    public VuzPath Append(PathItem item) => new(Join(item.ToString()), [.. _items, item]);

    public VuzPath Append(VuzPath path)
    {
        ArgumentNullException.ThrowIfNull(path);
        return new(Join(path._raw), [.. _items, .. path._items]);
    }

    public VuzPath Append(string? path) => Append(new VuzPath(path));
    public VuzPath Append(int index) => Append(new PathItem(null, index));

    public static VuzPath operator +(VuzPath? left, string? right) => (left ?? Empty).Append(right);
    public static VuzPath operator +(VuzPath? left, int right) => (left ?? Empty).Append(right);

    public static implicit operator VuzPath(string? path) => new(path);

    /// <summary>Paths are equal when their texts are.</summary>
    public bool Equals(VuzPath? other) => other is not null && _hash == other._hash && _raw == other._raw;
    public override bool Equals(object? obj) => Equals(obj as VuzPath);
    public override int GetHashCode() => _hash;
    public override string ToString() => _raw;

    public static bool operator ==(VuzPath? left, VuzPath? right) => left is null ? right is null : left.Equals(right);
    public static bool operator !=(VuzPath? left, VuzPath? right) => !(left == right);

    string Join(string text) => _raw.Length == 0 ? text : _raw + "." + text;
}

/// <summary>The path at which something happened in a tree.</summary>
public class VuzPathEventArgs(VuzPath path) : EventArgs
{
    public VuzPath Path { get; } = path;
}

/// <summary>The path at which something happened in a tree, and the value or arguments.</summary>
public sealed class VuzPathValueEventArgs(VuzPath path, object? value) : VuzPathEventArgs(path)
{
    public object? Value { get; } = value;
}
