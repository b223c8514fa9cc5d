namespace Stage;

/// <summary>Starts motions with a single call: <c>card.MoveTo(slot, 0.3f, Ease.OutBack).Then(ShowGlow)</c>.</summary>
public static class Tweens
{
    /// <summary>Moves the object to a position in its parent's coordinates.</summary>
    public static Motion MoveTo(this INode node, Vector3 place, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Place, seconds, ease, _getPlace, _setPlace, _ => new(place, 0));

    /// <summary>Moves the object to a position in its parent's coordinates, without changing its depth.</summary>
    public static Motion MoveTo(this INode node, float x, float y, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Place, seconds, ease, _getPlace, static (o, v) => o.Position = new(v.X, v.Y, o.Z),
            _ => new(x, y, 0, 0));

    /// <summary>Moves the object to the position that the other one has at the beginning, without changing its depth.</summary>
    public static Motion MoveTo(this INode node, INode goal, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Place, seconds, ease, _getWorldPlace, static (o, v) => o.WorldPosition = new(v.X, v.Y, o.WorldZ),
            _ => new(goal.Object.WorldPosition, 0));

    public static Motion MoveBy(this INode node, Vector3 way, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Place, seconds, ease, _getPlace, _setPlace, from => from + new Vector4(way, 0));

    public static Motion MoveBy(this INode node, float x, float y, float seconds, Ease ease = Ease.OutQuad) =>
        node.MoveBy(new Vector3(x, y, 0), seconds, ease);

    public static Motion MoveX(this INode node, float x, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Place, seconds, ease, static o => new(o.X), static (o, v) => o.X = v.X, _ => new(x));

    public static Motion MoveY(this INode node, float y, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Place, seconds, ease, static o => new(o.Y), static (o, v) => o.Y = v.X, _ => new(y));

    public static Motion WorldMoveTo(this INode node, Vector3 place, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Place, seconds, ease, _getWorldPlace, _setWorldPlace, _ => new(place, 0));

    public static Motion WorldMoveBy(this INode node, Vector3 way, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Place, seconds, ease, _getWorldPlace, _setWorldPlace, from => from + new Vector4(way, 0));

    public static Motion ScaleTo(this INode node, float factor, float seconds, Ease ease = Ease.OutQuad) =>
        node.ScaleTo(new Vector2(factor), seconds, ease);

    public static Motion ScaleTo(this INode node, Vector2 factor, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Size, seconds, ease, _getScale, _setScale, _ => new(factor, 0, 0));

    /// <summary>Adds a number to the scale.</summary>
    public static Motion ScaleBy(this INode node, float difference, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Size, seconds, ease, _getScale, _setScale, from => from + new Vector4(difference, difference, 0, 0));

    public static Motion ScaleX(this INode node, float factor, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Size, seconds, ease, static o => new(o.ScaleX), static (o, v) => o.ScaleX = v.X, _ => new(factor));

    /// <summary>Rotates the object to an angle, in the shorter direction.</summary>
    public static Motion RotateTo(this INode node, float degrees, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Rotation, seconds, ease, static o => new(o.Rotation), static (o, v) => o.Rotation = v.X,
            from => from + new Vector4(MathF.IEEERemainder(degrees - from.X, 360)));

    public static Motion RotateBy(this INode node, float degrees, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Rotation, seconds, ease, static o => new(o.Rotation),
            static (o, v) => o.Rotation = v.X, from => from + new Vector4(degrees));

    /// <summary>Rotates the object about the x axis, for example to flip a card.</summary>
    public static Motion TiltTo(this INode node, float degrees, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Rotation, seconds, ease, static o => new(o.Tilt), static (o, v) => o.Tilt = v.X, _ => new(degrees));

    /// <summary>Changes the transparency of the object and everything below it. The colours of the graphics stay the same.</summary>
    public static Motion FadeTo(this INode node, float alpha, float seconds, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Color, seconds, ease, static o => new(o.Alpha), static (o, v) => o.Alpha = v.X, _ => new(alpha));

    public static Motion ColorTo(this Graphic graphic, Color color, float seconds, Ease ease = Ease.OutQuad) =>
        new Motion(graphic.Object, MotionKinds.Color, seconds, new ValueDriver<Graphic>(graphic,
            static g => g.Color.ToVector(), static (g, v) => g.Color = Color.From(v), _ => color.ToVector())).Ease(ease);

    /// <summary>Changes only the alpha of the graphic's colour.</summary>
    public static Motion AlphaTo(this Graphic graphic, float alpha, float seconds, Ease ease = Ease.OutQuad) =>
        new Motion(graphic.Object, MotionKinds.Color, seconds, new ValueDriver<Graphic>(graphic,
            static g => new(g.Color.A), static (g, v) => g.Color = g.Color with { A = v.X }, _ => new(alpha))).Ease(ease);

    public static Motion MaterialTo(this Graphic graphic, Color color, float seconds, Ease ease = Ease.OutQuad) =>
        new Motion(graphic.Object, MotionKinds.Material, seconds, new ValueDriver<Graphic>(graphic,
            static g => g.Material.ToVector(), static (g, v) => g.Material = Color.From(v), _ => color.ToVector())).Ease(ease);

    /// <summary>Changes a number from one value to another and passes it to a function in each step.</summary>
    public static Motion Animate(this INode node, float from, float to, float seconds, Action<float> set, Ease ease = Ease.OutQuad) =>
        Tween(node.Object, MotionKinds.Value, seconds, ease, _ => new(from), (_, v) => set(v.X), _ => new(to));

    /// <summary>
    /// Shakes the object around its position. <paramref name="vibrato"/> is the number of swings per second.
    /// <paramref name="randomness"/> is the range in degrees in which their direction varies.
    /// </summary>
    public static Motion Shake(this INode node, float strength, float seconds,
        float vibrato = 10, float randomness = 90, bool fades = true) =>
        new(node.Object, MotionKinds.Place, seconds,
            new ShakeDriver(strength, MathF.Max(1, vibrato * seconds), randomness, fades, turns: false));

    /// <summary>Shakes the rotation of the object by up to <paramref name="degrees"/>.</summary>
    public static Motion ShakeTurn(this INode node, float degrees, float seconds, float vibrato = 10, bool fades = true) =>
        new(node.Object, MotionKinds.Rotation, seconds,
            new ShakeDriver(degrees, MathF.Max(1, vibrato * seconds), randomness: 0, fades, turns: true));

    /// <summary>Enlarges the object by a fraction of its size and shrinks it back.</summary>
    public static Motion Pulse(this INode node, float strength = 0.1f, float seconds = 0.3f) =>
        new(node.Object, MotionKinds.Size, seconds, new PulseDriver(strength));

    /// <summary>Moves the object along a curve to another one, even if that one is moving.</summary>
    public static Motion FlyTo(this INode node, INode goal, float seconds, float bend = 3, Ease ease = Ease.InQuad) =>
        new Motion(node.Object, MotionKinds.Place, seconds, new CurveDriver(goal, goal.Object.WorldPosition, bend)).Ease(ease);

    /// <summary>Moves the object along a curve to a position in the world.</summary>
    public static Motion FlyTo(this INode node, Vector3 goal, float seconds, float bend = 3, Ease ease = Ease.InQuad) =>
        new Motion(node.Object, MotionKinds.Place, seconds, new CurveDriver(null, goal, bend)).Ease(ease);

    /// <summary>Calls a function in each step, with the seconds since the start, until it returns true.</summary>
    public static Motion Fly(this INode node, Func<SceneObject, float, bool> step) =>
        new(node.Object, MotionKinds.Value, 0, new FlightDriver(step));

    /// <summary>Calls an action after a time, unless the object is destroyed before.</summary>
    public static Motion After(this INode node, float seconds, Action action) =>
        new Motion(node.Object, MotionKinds.Call, seconds, new CallDriver()).Then(action);

    /// <summary>Calls an action repeatedly. The first call comes after the given time.</summary>
    public static Motion Every(this INode node, float seconds, Action action)
    {
        var steps = Math.Max(1, (int)MathF.Round(seconds * 60));
        var passed = 0;
        return new(node.Object, MotionKinds.Call, 0, new FlightDriver((owner, _) =>
        {
            if (++passed % steps == 0) owner.Theatre.Guard(action, node);
            return false;
        }));
    }

    public static void DestroyAfter(this INode node, float seconds) => node.After(seconds, node.Object.Destroy);

    /// <summary>Stops the motions that change the object's position, rotation or size, unless other kinds are given.</summary>
    public static void StopMotions(this INode node, MotionKinds kinds = MotionKinds.Placement, bool complete = false) =>
        node.Object.Theatre.Motions.Stop(node.Object, kinds, complete);

    static Motion Tween(SceneObject node, MotionKinds kind, float seconds, Ease ease,
        Func<SceneObject, Vector4> get, Action<SceneObject, Vector4> set, Func<Vector4, Vector4> end) =>
        new Motion(node, kind, seconds, new ValueDriver<SceneObject>(node, get, set, end)).Ease(ease);

    static readonly Func<SceneObject, Vector4> _getPlace = static o => new(o.Position, 0);
    static readonly Action<SceneObject, Vector4> _setPlace = static (o, v) => o.Position = new(v.X, v.Y, v.Z);
    static readonly Func<SceneObject, Vector4> _getWorldPlace = static o => new(o.WorldPosition, 0);
    static readonly Action<SceneObject, Vector4> _setWorldPlace = static (o, v) => o.WorldPosition = new(v.X, v.Y, v.Z);
    static readonly Func<SceneObject, Vector4> _getScale = static o => new(o.Scale, 0, 0);
    static readonly Action<SceneObject, Vector4> _setScale = static (o, v) => o.Scale = new(v.X, v.Y);
}
