/*
 * Filters samples in place and carries its state from one call of Run to the next, so that a sound
 * can be filtered in consecutive blocks without a jump between them. The coefficients are only
 * recalculated when the cutoff changes.
 */
using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>A state variable filter with 12 dB per octave. It stays stable while its frequency changes.</summary>
struct Filter(Pass pass, float focus)
{
    readonly float _damping = 1 / focus;
    float _first, _second, _tuned, _a1, _a2, _a3;

    public void Run(Span<float> samples, float cutoff)
    {
        if (pass == Pass.All) return;
        if (cutoff != _tuned) Tune(cutoff);
        for (var i = 0; i < samples.Length; i++)
        {
            var input = samples[i];
            var high = input - _second;
            var band = _a1 * _first + _a2 * high;
            var low = _second + _a2 * _first + _a3 * high;
            _first = 2 * band - _first;
            _second = 2 * low - _second;
            samples[i] = pass switch
            {
                Pass.Low => low,
                Pass.Band => band * _damping,
                _ => input - _damping * band - low,
            };
        }
    }

    void Tune(float cutoff)
    {
        _tuned = cutoff;
        // The limit keeps the angle below a quarter turn, where the tangent would jump to negative
        // values.
        var g = MathF.Tan(MathF.PI * Math.Min(cutoff, 20000) / SoundLibrary.Rate);
        _a1 = 1 / (1 + g * (g + _damping));
        _a2 = g * _a1;
        _a3 = g * _a2;
    }
}
