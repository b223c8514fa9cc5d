namespace Tavrik;

/// <summary>
/// Where everything lies on the map while a series of the main line is played. Places are the middles of islands, counted from the
/// lower left of the sea.
/// </summary>
public sealed partial record SeaChart
{
    /// <summary>An island, and where the ship lies at it.</summary>
    public readonly record struct Berth(Vector2 Island, Vector2 Ship);

    /// <summary>What the colour of the sea is multiplied with.</summary>
    public Color Water { get; init; } = Color.White;

    /// <summary>What lights the way.</summary>
    public required string Light { get; init; }

    /// <summary>Where the ship lies when it is at home.</summary>
    public required Vector2 Home { get; init; }

    /// <summary>The levels of the series, in their order.</summary>
    public required IReadOnlyList<Berth> Levels { get; init; }

    /// <summary>Where the way leads on to the next series.</summary>
    public required Vector2 Onward { get; init; }

    /// <summary>Sites, adventures, treasure islands and those of quests, by the names that content uses.</summary>
    public required IReadOnlyDictionary<string, Vector2> Places { get; init; }

    /// <summary>What lies between the islands: nobody lands there.</summary>
    public required IReadOnlyList<(string Picture, float X, float Y)> Scenery { get; init; }

    /// <summary>The names of all places: every chart has the same ones.</summary>
    public static IReadOnlyCollection<string> PlaceNames => [.. Beach.Places.Keys];

    public static SeaChart Of(string? series) => series == "Series_Bamboo" ? Bamboo : Beach;
}
