namespace Halvex;

/// <summary>
/// The WELL512a generator. Recorded games are replayed with it, so every output must stay the same bit for bit: the
/// arithmetic wraps at 32 bits, and each float operation is rounded to single precision on its own.
/// </summary>
public sealed class RandomWELL
{
    const int N = 16;
    const uint MantissaBits = 0x007FFFFF;
    const float MantissaStep = 1f / (MantissaBits + 1);

    readonly uint[] _state = new uint[N];
    int _index;
    int _seed;

    /// <summary>Seeds from the clock.</summary>
    public RandomWELL() : this(ClockSeed) { }

    public RandomWELL(int seed) => srand(seed);

    internal static int ClockSeed => Fold(LocalTime.UtcNow.Ticks);

    /// <summary>The seed of this sequence, without its sign bit.</summary>
    public int srand() => _seed;

    /// <summary>Starts the sequence of that seed; the sign bit doesn't count.</summary>
    public void srand(int seed)
    {
        _seed = seed & int.MaxValue;
        _index = 0;
        _state[0] = (uint)_seed;
        for (var i = 1; i < N; i++)
        {
            var last = _state[i - 1];
            _state[i] = unchecked(1812433253 * (last ^ (last >> 30)) + (uint)i) & int.MaxValue;
        }
    }

    /// <summary>The next 32 bits. All other operations draw exactly once.</summary>
    public uint rand_()
    {
        var a = _state[_index];
        var c = _state[(_index + 13) & 15];
        var b = a ^ c ^ (a << 16) ^ (c << 15);
        c = _state[(_index + 9) & 15];
        c ^= c >> 11;
        a = _state[_index] = b ^ c;
        var d = a ^ ((a << 5) & 0xDA442D20);
        _index = (_index + 15) & 15;
        a = _state[_index];
        return _state[_index] = a ^ b ^ d ^ (a << 2) ^ (b << 18) ^ (c << 28);
    }

    /// <summary>Not negative.</summary>
    public int rand() => (int)(rand_() & int.MaxValue);

    /// <summary>In (0, 1].</summary>
    public float frand() => ((rand_() & MantissaBits) + 1) * MantissaStep;

    /// <summary>In [0, 1).</summary>
    public float frand2() => (rand_() & MantissaBits) * MantissaStep;

    /// <summary>In (min, max].</summary>
    public float Range(float min, float max)
    {
        var span = (float)(max - min);
        var offset = (float)(span * frand());
        return (float)(offset + min);
    }

    /// <summary>
    /// In [min, max) for a min of 0. With another, rounding can reach max, and a range across 0 yields 0 twice as often.
    /// </summary>
    public int Range(int min, int max)
    {
        var span = (float)unchecked(max - min);
        var offset = (float)(frand2() * span);
        return (int)(float)(offset + (float)min);
    }

    static int Fold(long ticks) => (int)ticks ^ (int)(ticks >> 32);
}
