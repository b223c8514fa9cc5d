namespace Stage.Desktop;

/// <summary>A picture's figure, with all places in the atlas where it has been painted.</summary>
sealed class Painting(Figure figure)
{
    readonly Dictionary<(int Level, bool Grey), Lazy<Region>> _regions = [];
    int _edition;

    public Figure Figure => figure;

    /// <summary>Returns the places in the atlas by size and colour. When the atlas has been cleared, they are cleared, too.</summary>
    public Dictionary<(int Level, bool Grey), Lazy<Region>> RegionsOf(int currentEdition)
    {
        if (_edition != currentEdition) _regions.Clear();
        _edition = currentEdition;
        return _regions;
    }
}
