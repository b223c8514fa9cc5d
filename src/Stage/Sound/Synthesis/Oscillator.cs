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
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] = wave switch
            {
                Wave.Sine => Sine(_phase),
                Wave.Triangle => 4 * MathF.Abs(_phase < 0.75f ? _phase - 0.25f : _phase - 1.25f) * -1 + 1,
                Wave.Square => (_phase < 0.5f ? 1 : -1) + Corner(_phase, step) - Corner((_phase + 0.5f) % 1, step),
                Wave.Saw => 2 * _phase - 1 - Corner(_phase, step),
                _ => Noise(),
            };
            _phase += step;
            if (_phase >= 1) _phase -= (int)_phase;
        }
    }

    /// <summary>The sine of a part of a turn; its error is below a thousandth.</summary>
    static float Sine(float phase)
    {
        var x = phase < 0.5f ? phase : phase - 1;
        var y = 8 * x - 16 * x * MathF.Abs(x);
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
