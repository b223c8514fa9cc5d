namespace Halvex;

/// <summary>
/// The random numbers for everything that can be replayed. The same seed and the same calls return the same numbers on
/// every machine. Don't improve anything here, or recorded games would take another course.
/// </summary>
public sealed class SeededRandom
{
    readonly RandomWELL _rnd;
    int _seed;

    /// <summary>Uses the clock as the seed.</summary>
    public SeededRandom() : this(RandomWELL.ClockSeed) { }

    public SeededRandom(int seed)
    {
        _seed = seed;
        _rnd = new RandomWELL(seed);
    }

    /// <summary>The seed that was last set. Setting it starts the seed's sequence from the beginning.</summary>
    public int Seed
    {
        get => _seed;
        set
        {
            _seed = value;
            _rnd.srand(value);
        }
    }

    /// <summary>Returns a number from 0 up to, but not including, 1.</summary>
    public float NextFloat() => _rnd.frand2();

    /// <summary>Returns a number that isn't negative.</summary>
    public int NextInt() => _rnd.rand();

    /// <inheritdoc cref="RandomWELL.Range(float, float)"/>
    public float Range(float min, float max) => _rnd.Range(min, max);

    /// <inheritdoc cref="RandomWELL.Range(int, int)"/>
    public int Range(int min, int max) => _rnd.Range(min, max);
}
