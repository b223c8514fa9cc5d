namespace Stage.Sound.Recipes;

/// <summary>An instrument. All its layers are played together.</summary>
sealed record Voice(string Name, Layer[] Layers);

/// <summary>A wave with its envelope, filter and changes of pitch. Times are in seconds, pitches in semitones.</summary>
sealed record Layer(Wave Wave)
{
    /// <summary>The factor between the note's frequency and that of the layer.</summary>
    public float Ratio { get; init; } = 1;
    public float Level { get; init; } = 1;
    public float Attack { get; init; } = 0.0015f;
    public float Hold { get; init; }
    /// <summary>The time until the layer is 60 dB quieter.</summary>
    public float Fade { get; init; } = 0.3f;
    /// <summary>
    /// Whether the layer keeps its volume for the whole length of the note. Otherwise, it does so for the time <see cref="Hold"/>.
    /// </summary>
    public bool HoldsWholeNote { get; init; }
    /// <summary>
    /// The difference between the pitch at the start and that of the note, which is reached after <see cref="SlideTime"/>.
    /// </summary>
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

    public float Life(float written) => Attack + (HoldsWholeNote ? Math.Max(written - Attack, 0) : Hold) + Fade;
}

enum Wave { Sine, Triangle, Square, Saw, Noise, String }

enum Pass { All, Low, High, Band }

/// <summary>A value that changes from one number to another. It changes by a constant factor, which sounds even to the ear.</summary>
readonly record struct Sweep(float From, float To)
{
    public float At(float part) => From == To ? From : From * MathF.Pow(To / From, part);
}
