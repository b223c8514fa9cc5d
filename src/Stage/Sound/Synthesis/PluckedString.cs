namespace Stage.Sound.Synthesis;

/// <summary>A plucked string: its shape runs round a loop as long as one wave and softens on its way.</summary>
static class PluckedString
{
    public static void Fill(Span<float> samples, float frequency, float fade)
    {
        // The two-point average that softens the string takes half a sample of the loop's length.
        var period = Math.Max(SoundLibrary.Rate / frequency - 0.5f, 3);
        var length = (int)(period - 0.2f);
        var rest = period - length;
        var bend = (1 - rest) / (1 + rest);
        var loss = MathF.Pow(10, -3 / (fade * frequency));

        var loop = Pluck(length);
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

    /// <summary>What the bridge feels of a string pulled aside near its end, rounded by the flesh of a finger.</summary>
    static float[] Pluck(int length)
    {
        const float Place = 0.18f;
        var shape = new float[length];
        for (var i = 0; i < length; i++) shape[i] = i < Place * length ? 1 : 0;
        for (var round = 0; round < 2; round++)
        {
            var last = shape[^1];
            for (var i = 0; i < length; i++) (shape[i], last) = (0.5f * (shape[i] + last), shape[i]);
        }
        var middle = shape.Average();
        for (var i = 0; i < length; i++) shape[i] -= middle;
        // As strong as a sine of the same level.
        var strength = MathF.Sqrt(2 * shape.Average(value => value * value));
        for (var i = 0; i < length; i++) shape[i] /= strength;
        return shape;
    }
}
