using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>A state variable filter, 12 dB an octave. It stays calm while its frequency moves.</summary>
struct Filter(Pass pass, float focus)
{
    readonly float damping = 1 / focus;
    float first, second, tuned, a1, a2, a3;

    public void Run(Span<float> samples, float cutoff)
    {
        if (pass == Pass.All) return;
        if (cutoff != tuned) Tune(cutoff);
        for (var i = 0; i < samples.Length; i++)
        {
            var input = samples[i];
            var high = input - second;
            var band = a1 * first + a2 * high;
            var low = second + a2 * first + a3 * high;
            first = 2 * band - first;
            second = 2 * low - second;
            samples[i] = pass switch
            {
                Pass.Low => low,
                Pass.Band => band * damping,
                _ => input - damping * band - low,
            };
        }
    }

    void Tune(float cutoff)
    {
        tuned = cutoff;
        var g = MathF.Tan(MathF.PI * Math.Min(cutoff, 20000) / SoundBook.Rate);
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }
}
