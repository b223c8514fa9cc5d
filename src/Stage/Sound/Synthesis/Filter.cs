using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>A state variable filter, 12 dB an octave. It stays calm while its frequency moves.</summary>
struct Filter(Pass pass, float focus)
{
    readonly float _damping = 1 / focus;
    float _first, _second;

    public void Run(Span<float> samples, float cutoff)
    {
        if (pass == Pass.All) return;
        var g = MathF.Tan(MathF.PI * Math.Min(cutoff, 20000) / SoundClip.Rate);
        var a1 = 1 / (1 + g * (g + _damping));
        var a2 = g * a1;
        var a3 = g * a2;
        for (var i = 0; i < samples.Length; i++)
        {
            var input = samples[i];
            var high = input - _second;
            var band = a1 * _first + a2 * high;
            var low = _second + a2 * _first + a3 * high;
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
}
