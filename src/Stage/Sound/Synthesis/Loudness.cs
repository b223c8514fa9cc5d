namespace Stage.Sound.Synthesis;

/// <summary>Measures how loud a sound seems, according to ITU-R BS.1770. The ear hears high sounds better than low ones.</summary>
static class Loudness
{
    const int Window = SoundLibrary.Rate / 10;

    /// <summary>Returns the loudness in decibels, either of the whole sound or of its loudest tenth of a second.</summary>
    public static float Measure(ReadOnlySpan<float> left, ReadOnlySpan<float> right, bool whole)
    {
        var ears = new[] { new Ear(), new Ear() };
        double sum = 0, loudest = 0, window = 0;
        var powers = new float[Window];
        for (var i = 0; i < left.Length; i++)
        {
            var power = ears[0].Power(left[i]) + ears[1].Power(right[i]);
            sum += power;
            window += power - powers[i % Window];
            powers[i % Window] = power;
            loudest = Math.Max(loudest, window);
        }
        return (float)(10 * Math.Log10(Math.Max(whole ? sum / left.Length : loudest / Window, 1e-12)) - 0.7);
    }

    /// <summary>
    /// The two filters of the recommendation for 44.1 kHz: a high shelf, which stands for the effect of the head, and a high pass.
    /// </summary>
    struct Ear
    {
        double _x1, _x2, _y1, _y2, _z1, _z2;

        public float Power(float x)
        {
            var y = 1.5308412300 * x - 2.6509799952 * _x1 + 1.1690790799 * _x2 + 1.6636551133 * _y1 - 0.7125954281 * _y2;
            var z = y - 2 * _y1 + _y2 + 1.9891696736 * _z1 - 0.9891990358 * _z2;
            (_x2, _x1, _y2, _y1, _z2, _z1) = (_x1, x, _y1, y, _z1, z);
            return (float)(z * z);
        }
    }
}
