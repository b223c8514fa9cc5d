namespace Tavrik;

/// <summary>
/// The way between the islands. Lights mark the part that the player has already sailed, pale dots lead to the next island, and
/// mist covers the islands after it.
/// </summary>
sealed class MapPath : Component
{
    const float LightWidth = 32, LightHeight = 35, DotSize = 11, Spacing = 36, Shore = 78;

    // The lights grow for a moment, one after the other towards the newest island. Then there is a pause.
    const float GleamStep = 0.12f, GleamTime = 0.5f, GleamRest = 2, GleamSize = 0.3f;

    readonly List<SceneObject> _lights = [];
    readonly SceneObject _mist = new("Mist");

    /// <param name="reached">How many islands the player has reached.</param>
    public void Show(MapLayout layout, int reached)
    {
        foreach (var old in _lights) old.Destroy();
        _lights.Clear();
        Vector2[] stops = [.. layout.Levels.Select(static level => level.Island), layout.NextSeriesPosition];
        for (var i = 1; i < stops.Length && i <= reached; i++)
            foreach (var place in Between(stops[i - 1], stops[i]))
                Add(i < reached ? Image(layout.Light, LightWidth, LightHeight) : Image("Map/Dot", DotSize, DotSize), place);
        _mist.DestroyChildren();
        for (var i = reached + 1; i < layout.Levels.Count; i++) Cover(stops[i], i);
    }

    protected override void Build() => Object.With(_mist);

    protected override void OnUpdate()
    {
        var time = (float)(Theatre.Time % (_lights.Count * GleamStep + GleamTime + GleamRest));
        for (var i = 0; i < _lights.Count; i++)
        {
            var gleam = Math.Clamp((time - i * GleamStep) / GleamTime, 0, 1);
            _lights[i].Scale = new(1 + GleamSize * MathF.Sin(gleam * MathF.PI));
        }
    }

    /// <summary>Returns positions on a slightly curved line between two islands, at some distance from both.</summary>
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

    void Cover(Vector2 place, int index)
    {
        var fog = Image("Map/Fog", 170, 100);
        fog.Object.Position = new(place, 0);
        fog.Object.Alpha = 0.5f;
        fog.Object.Add(new EndlessMotion { Way = new(index % 2 == 0 ? 10 : -10, 0), Seconds = 9 + index });
        fog.Object.AddTip(ClientText.Map_NextInFog);
        _mist.With(fog);
    }

    void Add(Image light, Vector2 place)
    {
        Object.With(light);
        light.Object.Position = new(place, 0);
        _lights.Add(light.Object);
    }
}
