namespace Stage.Sound.Synthesis;

/// <summary>Simulates a plucked string: a wave runs round in a loop and becomes softer each time.</summary>
static class PluckedString
{
    public static void Fill(Span<float> samples, float frequency, float fade)
    {
        // The average of two samples, which softens the wave, also delays it by half a sample. The loop is shorter by this time.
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

    /// <summary>Returns the wave of a string that is plucked near its end, smoothed as if by a finger.</summary>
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
        // Makes the string as loud as a sine with the same level.
        var strength = MathF.Sqrt(2 * shape.Average(value => value * value));
        for (var i = 0; i < length; i++) shape[i] /= strength;
        return shape;
    }
}
