namespace Stage.Sound.Recipes;

/// <summary>An instrument: layers that sound together.</summary>
sealed record Voice(string Name, Layer[] Layers);

/// <summary>One wave with its envelope, filter and bends. Times are seconds, pitches semitones.</summary>
sealed record Layer(Wave Wave)
{
    /// <summary>How many times the note's frequency.</summary>
    public float Ratio { get; init; } = 1;
    public float Level { get; init; } = 1;
    public float Attack { get; init; } = 0.0015f;
    public float Hold { get; init; }
    /// <summary>Until it is 60 dB down.</summary>
    public float Fade { get; init; } = 0.3f;
    /// <summary>Sounds as long as the note is written, and fades after it.</summary>
    public bool Held { get; init; }
    /// <summary>Begins this far from the note and settles on it within <see cref="SlideTime"/>.</summary>
    public float Slide { get; init; }
    public float SlideTime { get; init; } = 0.05f;
    public float VibratoRate { get; init; }
    public float Vibrato { get; init; }
    public float TremoloRate { get; init; }
    public float Tremolo { get; init; }
    public Pass Pass { get; init; }
    public Sweep Cutoff { get; init; }
    /// <summary>How narrow the filter is.</summary>
    public float Focus { get; init; } = 0.7f;

    public float Life(float written) => Attack + (Held ? Math.Max(written - Attack, 0) : Hold) + Fade;
}

enum Wave { Sine, Triangle, Square, Saw, Noise, String }

enum Pass { All, Low, High, Band }

/// <summary>A value that moves evenly, as the ear hears it, from one end to the other.</summary>
readonly record struct Sweep(float From, float To)
{
    public float At(float part) => From == To ? From : From * MathF.Pow(To / From, part);
}
