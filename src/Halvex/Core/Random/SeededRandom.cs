namespace Halvex;

/// <summary>
/// The random source of everything that is replayed: the same seed and the same calls give the same numbers on any
/// machine. Nothing in it may be improved, or old games play differently.
/// </summary>
public sealed class SeededRandom
{
    readonly RandomWELL _rnd;
    int _seed;

    /// <summary>Seeds from the clock.</summary>
    public SeededRandom() : this(RandomWELL.ClockSeed) { }

    public SeededRandom(int seed)
    {
        _seed = seed;
        _rnd = new RandomWELL(seed);
    }

    /// <summary>The seed as it was last set; setting it starts its sequence anew.</summary>
    public int Seed
    {
        get => _seed;
        set
        {
            _seed = value;
            _rnd.srand(value);
        }
    }

    /// <summary>In [0, 1).</summary>
    public float NextFloat() => _rnd.frand2();

    /// <summary>Not negative.</summary>
    public int NextInt() => _rnd.rand();

    /// <inheritdoc cref="RandomWELL.Range(float, float)"/>
    public float Range(float min, float max) => _rnd.Range(min, max);

    /// <inheritdoc cref="RandomWELL.Range(int, int)"/>
    public int Range(int min, int max) => _rnd.Range(min, max);
}
