namespace Tavrik;

/// <summary>Measures the speed of the pointer over the last three steps.</summary>
sealed class PointerSpeed
{
    readonly Vector2[] _moves = new Vector2[3];
    Vector2 _last;
    int _next;

    /// <summary>The average speed, in units per step.</summary>
    public Vector2 Average => (_moves[0] + _moves[1] + _moves[2]) / 3;

    public void Add(Vector2 place)
    {
        _moves[_next] = place - _last;
        _next = (_next + 1) % _moves.Length;
        _last = place;
    }
}
