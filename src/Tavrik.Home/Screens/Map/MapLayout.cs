namespace Tavrik;

/// <summary>
/// The layout of the map for a series of levels. Positions are the centres of islands, in units of the page, counted
/// from the lower left corner of the sea.
/// </summary>
public sealed partial record MapLayout
{
    /// <summary>The position of an island, and of the ship when it is there.</summary>
    public readonly record struct Berth(Vector2 Island, Vector2 Ship);

    /// <summary>The colour by which the picture of the sea is multiplied.</summary>
    public Color Water { get; init; } = Color.White;

    /// <summary>The picture of the lights between the islands.</summary>
    public required string Light { get; init; }

    /// <summary>The position of the ship at home.</summary>
    public required Vector2 Home { get; init; }

    /// <summary>The levels of the series, in their order.</summary>
    public required IReadOnlyList<Berth> Levels { get; init; }

    /// <summary>Where the way continues to the next series.</summary>
    public required Vector2 NextSeriesPosition { get; init; }

    /// <summary>
    /// The positions of sites, adventures, treasure islands and islands of quests. The content refers to them by their names.
    /// </summary>
    public required IReadOnlyDictionary<string, Vector2> Places { get; init; }

    /// <summary>Decorations between the islands.</summary>
    public required IReadOnlyList<(string Picture, float X, float Y)> Scenery { get; init; }

    /// <summary>The names of all positions. They are the same for each series.</summary>
    public static IReadOnlyCollection<string> PlaceNames => [.. _beach.Places.Keys];

    /// <summary>The maximum number of levels in a series.</summary>
    public static int MaxLevels => _beach.Levels.Count;

    public static MapLayout Get(string? series) => series switch
    {
        "Series_Bamboo" => _bamboo,
        "Series_Reef" => _reef,
        "Series_Terraces" => _terraces,
        "Series_Embers" => _embers,
        _ => _beach,
    };
}
