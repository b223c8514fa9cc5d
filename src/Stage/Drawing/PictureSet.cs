namespace Stage;

/// <summary>Drawings that belong together, by index or by the last part of their name: the frames of a piece, the digits.</summary>
public sealed class PictureSet(params string[] keys)
{
    readonly Picture[] _pictures = [.. keys.Select(Theatre.Current.Pictures.Get)];

    public int Count => _pictures.Length;

    /// <summary>Null outside the set.</summary>
    public Picture? this[int index] => index >= 0 && index < _pictures.Length ? _pictures[index] : null;

    public Picture? this[string name] =>
        Array.Find(_pictures, p => p.Key.EndsWith(name, StringComparison.Ordinal)
            && (p.Key.Length == name.Length || p.Key[^(name.Length + 1)] == '/'));
}
