/*
 * Shows the decorations of the map and keeps them moving. Show removes what an earlier layout
 * left, places the pictures and spreads the gleams over the water. Koi and floating things get an
 * EndlessMotion, while OnUpdate works out the dolphin and the gleams from Theatre.Time, so their
 * progress isn't stored between steps.
 */
namespace Tavrik;

/// <summary>The decorations between the islands. Some of them move, a dolphin leaps, and the water gleams here and there.</summary>
sealed class MapScenery : Component
{
    const int GleamCount = 14;
    const float Height = 1500, GleamTime = 2.4f, LeapTime = 1.3f, LeapEvery = 6;

    // Each gleam starts at a different time, and appears at a new position each time.
    readonly List<(Image Picture, float Delay)> _gleams = [];
    SceneObject? _dolphin;
    Vector3 _dolphinPlace;

    public void Show(MapLayout layout)
    {
        foreach (var old in Object.Children) old.Destroy();
        _gleams.Clear();
        _dolphin = null;
        foreach (var (picture, x, y) in layout.Scenery)
        {
            var thing = Image(picture).Object;
            thing.Position = new(x, y, 0);
            Object.With(thing);
            switch (picture)
            {
                case "Map/Dolphin": (_dolphin, _dolphinPlace) = (thing, thing.Position); break;
                case "Map/Koi": thing.Add(new EndlessMotion { Way = new(36, 6), Seconds = 14 }); break;
                case "Map/Raft" or "Map/Lilies" or "Map/Buoy" or "Map/Crate" or "Map/Barrel" or "Map/TeaBoat" or "Map/EmptyBoat":
                    thing.Add(new EndlessMotion { Way = new(0, 3) });
                    break;
            }
        }
        for (var i = 0; i < GleamCount; i++)
        {
            // The delays are spread evenly over one cycle: 2.4 s / 14 puts about 0.17 s between
            // one gleam and the next.
            _gleams.Add((Image("Effects/Spark", 15, 15), GleamTime * i / GleamCount));
            Object.With(_gleams[i].Picture);
            PutSomewhere(_gleams[i].Picture);
        }
    }

    protected override void OnUpdate()
    {
        foreach (var (picture, delay) in _gleams)
        {
            var time = (float)((Theatre.Time + delay) % GleamTime);
            // The remainder is below one step just after it wraps. The sine below is then close to
            // 0, so the jump to a new place can't be seen.
            if (time < Theatre.StepTime) PutSomewhere(picture);
            picture.Object.Alpha = 0.6f * MathF.Sin(time / GleamTime * MathF.PI);
        }
        // The quotient runs up to 6 / 1.3, about 4.6. Leap caps it at 1, where alpha is 0, so the
        // dolphin is hidden for the last 4.7 s of each 6 s.
        if (_dolphin != null) Leap(_dolphin, (float)(Theatre.Time % LeapEvery) / LeapTime);
    }

    void PutSomewhere(Image gleam) =>
        gleam.Object.Position = new(Theatre.Random.NextSingle() * PageWidth, Theatre.Random.NextSingle() * Height, 0);

    /// <summary>Moves the dolphin in an arc out of the water and back.</summary>
    void Leap(SceneObject dolphin, float progress)
    {
        progress = MathF.Min(progress, 1);
        dolphin.Position = _dolphinPlace + new Vector3(90 * progress, 60 * MathF.Sin(progress * MathF.PI), 0);
        dolphin.Rotation = 34 - 68 * progress;
        dolphin.Alpha = MathF.Min(1, 6 * MathF.Min(progress, 1 - progress));
    }
}
