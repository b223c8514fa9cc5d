namespace Stage.Sound;

/// <summary>
/// Samples that take a third of their memory, without any loss. Each one is predicted from the three before it, and only
/// the difference is stored.
/// </summary>
public sealed class PackedSamples
{
    readonly int _channels;
    readonly uint[] _bits;

    /// <param name="samples">Interleaved if there is more than one channel.</param>
    public PackedSamples(ReadOnlySpan<short> samples, int channels)
    {
        (Count, _channels) = (samples.Length, channels);
        // The reader always takes 32 bits at once, so there have to be enough of them after the last sample.
        _bits = new uint[Write(samples, null) / 32 + 2];
        Write(samples, _bits);
    }

    /// <summary>The number of samples in all channels.</summary>
    public int Count { get; }

    /// <summary>Returns a reader that begins with the first sample.</summary>
    public Reader GetReader() => new(this);

    public short[] Unpack()
    {
        var samples = new short[Count];
        GetReader().Read(samples);
        return samples;
    }

    /// <summary>Returns the number of bits. Without an array, they are only counted.</summary>
    int Write(ReadOnlySpan<short> samples, uint[]? bits)
    {
        var channels = new Channel[_channels];
        var end = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            ref var channel = ref channels[at];
            if (++at == channels.Length) at = 0;
            var difference = samples[i] - channel.Expected;
            // Small differences become small numbers: 0, -1, 1, -2, 2 and so on.
            var code = (uint)(difference << 1 ^ difference >> 31);
            // The high bits are written as a number of zeros, followed by a one.
            var low = channel.LowBits;
            end += (int)(code >> low);
            if (bits != null) Put(bits, end, 1 | (ulong)code << 1 & (2ul << low) - 1);
            end += 1 + low;
            channel.Add(samples[i], code);
        }
        return end;
    }

    static void Put(uint[] bits, int at, ulong value)
    {
        value <<= at & 31;
        bits[at >> 5] |= (uint)value;
        bits[(at >> 5) + 1] |= (uint)(value >> 32);
    }

    /// <summary>Unpacks samples in their order.</summary>
    public sealed class Reader
    {
        readonly PackedSamples _samples;
        readonly Channel[] _channels;
        int _count, _at;

        internal Reader(PackedSamples samples) => (_samples, _channels) = (samples, new Channel[samples._channels]);

        /// <summary>Fills the target with the next samples. Returns their number, which is smaller at the end.</summary>
        public int Read(Span<short> target)
        {
            var count = Math.Min(target.Length, _samples.Count - _count);
            for (var i = 0; i < count; i++)
            {
                ref var channel = ref _channels[_count++ % _channels.Length];
                uint high = 0, next;
                for (; (next = Peek()) == 0; high += 32) _at += 32;
                var zeros = BitOperations.TrailingZeroCount(next);
                _at += zeros + 1;
                var low = channel.LowBits;
                var code = high + (uint)zeros << low | Peek() & (1u << low) - 1;
                _at += low;
                target[i] = (short)(channel.Expected + ((int)(code >> 1) ^ -(int)(code & 1)));
                channel.Add(target[i], code);
            }
            return count;
        }

        uint Peek() => (uint)((_samples._bits[_at >> 5] | (ulong)_samples._bits[(_at >> 5) + 1] << 32) >> (_at & 31));
    }

    /// <summary>What the writer and the reader know about the samples so far.</summary>
    struct Channel
    {
        int _last, _second, _third;
        // Sixteen times the average of the last codes.
        uint _average;

        /// <summary>The next sample, if the curve through the last three continues.</summary>
        public readonly int Expected => 3 * (_last - _second) + _third;

        /// <summary>The number of bits that most codes have at least.</summary>
        public readonly int LowBits => BitOperations.Log2(_average >> 4 | 1);

        public void Add(short sample, uint code)
        {
            (_third, _second, _last) = (_second, _last, sample);
            _average += code - (_average >> 4);
        }
    }
}
