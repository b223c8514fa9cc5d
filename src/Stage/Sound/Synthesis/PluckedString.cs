namespace Stage.Sound.Synthesis;

/// <summary>A plucked string: a burst of noise runs round a loop as long as one wave and softens on its way.</summary>
static class PluckedString
{
    public static void Fill(Span<float> samples, float frequency, float fade)
    {
        // The two-point average that softens the string takes half a sample of the loop's length.
        var period = SoundBook.Rate / frequency - 0.5f;
        var length = (int)(period - 0.2f);
        var rest = period - length;
        var bend = (1 - rest) / (1 + rest);
        var loss = MathF.Pow(10, -3 / (fade * frequency));

        var loop = Burst(length);
        float last = 0, bentIn = 0, bentOut = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            var now = loop[at];
            samples[i] = now;
            var soft = loss * 0.5f * (now + last);
            last = now;
            bentOut = bend * (soft - bentOut) + bentIn;
            bentIn = soft;
            loop[at] = bentOut;
            if (++at == length) at = 0;
        }
    }

    /// <summary>Noise without its sharpest part and without an offset, as from the flesh of a finger.</summary>
    static float[] Burst(int length)
    {
        var burst = new float[length];
        new Oscillator(Recipes.Wave.Noise).Fill(burst, 0);
        for (var round = 0; round < 2; round++)
            for (var i = 0; i < length; i++) burst[i] = 0.5f * (burst[i] + burst[(i + 1) % length]);
        var middle = burst.Average();
        var peak = burst.Max(value => MathF.Abs(value - middle));
        for (var i = 0; i < length; i++) burst[i] = (burst[i] - middle) / peak;
        return burst;
    }
}
