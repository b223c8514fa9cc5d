using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>Draws a wave, a few samples at a time. Plain arithmetic, so every machine draws the same.</summary>
struct Oscillator(Wave wave)
{
    float _phase;
    uint _noise = 0x9E3779B9;

    /// <param name="samples">Filled with the wave.</param>
    /// <param name="step">Turns per sample.</param>
    public void Fill(Span<float> samples, float step)
    {
        if (wave == Wave.Noise)
        {
            foreach (ref var sample in samples) sample = Noise();
            return;
        }
        // Each place in the turn is counted from the first, so that the processor needn't wait for the one before.
        for (var i = 0; i < samples.Length; i++) samples[i] = Part(_phase + step * i);
        _phase = Part(_phase + step * samples.Length);
        switch (wave)
        {
            case Wave.Sine:
                foreach (ref var sample in samples) sample = Sine(sample);
                break;
            case Wave.Triangle:
                foreach (ref var sample in samples) sample = Triangle(sample);
                break;
            case Wave.Square:
                foreach (ref var sample in samples)
                    sample = (sample < 0.5f ? 1 : -1) + Corner(sample, step) - Corner(Part(sample + 0.5f), step);
                break;
            case Wave.Saw:
                foreach (ref var sample in samples) sample = 2 * sample - 1 - Corner(sample, step);
                break;
        }
    }

    static float Part(float turns) => turns - MathF.Floor(turns);

    static float Triangle(float phase) => 1 - 4 * MathF.Abs(phase < 0.75f ? phase - 0.25f : phase - 1.25f);

    /// <summary>The sine of a part of a turn; its error is below a thousandth.</summary>
    static float Sine(float phase)
    {
        var x = phase - 0.5f;
        var y = 16 * x * MathF.Abs(x) - 8 * x;
        return 0.225f * (y * MathF.Abs(y) - y) + y;
    }

    /// <summary>Rounds a jump over two samples: a sharp one would ring at pitches nobody wrote.</summary>
    static float Corner(float phase, float step)
    {
        if (phase < step)
        {
            var x = phase / step;
            return x + x - x * x - 1;
        }
        if (phase > 1 - step)
        {
            var x = (phase - 1) / step;
            return x * x + x + x + 1;
        }
        return 0;
    }

    float Noise()
    {
        _noise ^= _noise << 13;
        _noise ^= _noise >> 17;
        _noise ^= _noise << 5;
        return (int)_noise / 2147483648f;
    }
}
