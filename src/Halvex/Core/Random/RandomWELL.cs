namespace Halvex;

/// <summary>
/// The random number generator WELL512a. Recorded games are replayed with it, so all results must stay exactly the
/// same. That is why calculations wrap at 32 bits, and each float operation is rounded to single precision.
/// </summary>
public sealed class RandomWELL
{
    const int N = 16;
    const uint MantissaBits = 0x007FFFFF;
    const float MantissaStep = 1f / (MantissaBits + 1);

    readonly uint[] _state = new uint[N];
    int _index;
    int _seed;

    /// <summary>Uses the clock as the seed.</summary>
    public RandomWELL() : this(ClockSeed) { }

    public RandomWELL(int seed) => srand(seed);

    internal static int ClockSeed => Fold(LocalTime.UtcNow.Ticks);

    /// <summary>Returns the seed of the current sequence, without its sign bit.</summary>
    public int srand() => _seed;

    /// <summary>Starts the sequence of a seed. The sign bit is ignored.</summary>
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

    /// <summary>Returns the next 32 bits. All other methods call this one exactly once.</summary>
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

    /// <summary>Returns a number that isn't negative.</summary>
    public int rand() => (int)(rand_() & int.MaxValue);

    /// <summary>Returns a number above 0 and up to 1.</summary>
    public float frand() => ((rand_() & MantissaBits) + 1) * MantissaStep;

    /// <summary>Returns a number from 0 up to, but not including, 1.</summary>
    public float frand2() => (rand_() & MantissaBits) * MantissaStep;

    /// <summary>Returns a number above min and up to max, apart from rounding.</summary>
    public float Range(float min, float max)
    {
        var span = (float)(max - min);
        var offset = (float)(span * frand());
        return (float)(offset + min);
    }

    /// <summary>
    /// Returns a number from min up to, but not including, max. This is only exact if min is 0. For other ranges,
    /// rounding can return max, and 0 is twice as likely if the range contains numbers on both sides of it.
    /// </summary>
    public int Range(int min, int max)
    {
        var span = (float)unchecked(max - min);
        var offset = (float)(frand2() * span);
        return (int)(float)(offset + (float)min);
    }

    static int Fold(long ticks) => (int)ticks ^ (int)(ticks >> 32);
}
