namespace Stage.Desktop;

/// <summary>A picture's figure with the places in the atlas where it has been painted so far.</summary>
sealed class Painting(Figure figure)
{
    readonly Dictionary<(int Level, bool Grey), Region> _regions = [];
    int _edition;

    public Figure Figure => figure;

    /// <summary>The regions by size and colour; forgotten when the atlas has started anew.</summary>
    public Dictionary<(int Level, bool Grey), Region> RegionsOf(int currentEdition)
    {
        if (_edition != currentEdition) _regions.Clear();
        _edition = currentEdition;
        return _regions;
    }
}
