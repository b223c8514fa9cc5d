using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>
/// Creates a wave, a few samples at a time. It only uses basic arithmetic, so that the result is the same on all machines.
/// </summary>
struct Oscillator(Wave wave)
{
    float _phase;
    uint _noise = 0x9E3779B9;

    /// <param name="samples">Filled with the wave.</param>
    /// <param name="step">The fraction of a period that passes with each sample.</param>
    public void Fill(Span<float> samples, float step)
    {
        if (wave == Wave.Noise)
        {
            foreach (ref var sample in samples) sample = Noise();
            return;
        }
        // Each phase is calculated from the first one and not from the one before, so that the processor can calculate
        // several at the same time.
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

    /// <summary>Returns the sine of a phase from 0 to 1, with an error of about a thousandth.</summary>
    static float Sine(float phase)
    {
        var x = phase - 0.5f;
        var y = 16 * x * MathF.Abs(x) - 8 * x;
        return 0.225f * (y * MathF.Abs(y) - y) + y;
    }

    /// <summary>Distributes a jump over two samples. A sudden jump would add frequencies that don't belong to the note.</summary>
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
