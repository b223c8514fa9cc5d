/*
 * Packs samples and expects exactly the same ones back, both at once and through a reader in small
 * pieces.
 */
using Stage.Sound;

namespace Stage.Tests.Sound;

public class PackedSamplesTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void SamplesAreTheSameAfterUnpacking(int channels)
    {
        var random = new Random(1);
        // A smooth wave, silence, the widest possible jumps and noise: 13004 samples, an even
        // number as two channels need.
        short[] samples =
        [
            .. Enumerable.Range(0, 5000).Select(i => (short)(9000 * Math.Sin(i / 40.0))),
            .. new short[3000],
            short.MaxValue, short.MinValue, short.MaxValue, short.MinValue,
            .. Enumerable.Range(0, 5000).Select(_ => (short)random.Next(short.MinValue, short.MaxValue + 1)),
        ];
        var packed = new PackedSamples(samples, channels);
        Assert.Equal(samples, packed.Unpack());

        var reader = packed.GetReader();
        // The samples don't divide evenly into such parts, so the last read is shorter.
        var part = new short[999];
        var read = new List<short>();
        for (int count; (count = reader.Read(part)) > 0;) read.AddRange(part[..count]);
        Assert.Equal(samples, read);
    }
}
