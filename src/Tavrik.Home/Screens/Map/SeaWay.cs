using static Stage.Widgets;

namespace Tavrik;

/// <summary>The way from island to island: lights float where the player has sailed, pale dots lead to where it goes on.</summary>
sealed class SeaWay : Component
{
    const float LightWidth = 32, LightHeight = 35, DotSize = 11, Spacing = 36, Shore = 78;

    readonly List<SceneObject> _lights = [];

    /// <param name="reached">How many islands the player has reached.</param>
    public void Show(SeaChart chart, int reached)
    {
        Vector2[] stops = [.. chart.Levels.Select(static level => level.Island), chart.Onward];
        foreach (var old in _lights) old.Destroy();
        _lights.Clear();
        for (var i = 1; i < stops.Length && i <= reached; i++)
            foreach (var place in Between(stops[i - 1], stops[i]))
                Add(i < reached ? Image(chart.Light, LightWidth, LightHeight) : Image("Map/Dot", DotSize, DotSize), place);
        Twinkle();
    }

    /// <summary>Places along a slight bow that leaves both shores free.</summary>
    static IEnumerable<Vector2> Between(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var free = way.Length() - 2 * Shore;
        var count = Math.Max(1, (int)(free / Spacing) + 1);
        var side = new Vector2(-way.Y, way.X) / way.Length();
        for (var i = 0; i < count; i++)
        {
            var along = count == 1 ? 0.5f : (Shore + free * i / (count - 1)) / way.Length();
            yield return Vector2.Lerp(from, to, along) + side * (MathF.Sin(along * MathF.PI) * 16 - 8);
        }
    }

    void Add(Image light, Vector2 place)
    {
        Object.With(light);
        light.Object.Position = new(place, 0);
        _lights.Add(light.Object);
    }

    /// <summary>A gleam runs along the way towards the newest island, again and again.</summary>
    void Twinkle()
    {
        for (var i = 0; i < _lights.Count; i++) Gleam(_lights[i], i * 0.12f);

        void Gleam(SceneObject light, float delay) => light.Pulse(0.3f, 0.5f).Delay(delay)
            .Then(() => Gleam(light, _lights.Count * 0.12f + 2));
    }
}
