namespace Stage.Sound.Recipes;

/// <summary>Notes by name. A pitch is counted in semitones, the A of 440 Hz is 69.</summary>
static class Pitch
{
    public const int MiddleC = 60;

    public static double Frequency(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    /// <summary>Reads "C4", "F#5" or "Bb3".</summary>
    public static int? Read(string name)
    {
        if (name.Length < 2 || !char.IsAsciiDigit(name[^1]) || ReadClass(name[..^1]) is not { } step) return null;
        return 12 * (name[^1] - '0' + 1) + step;
    }

    /// <summary>Reads a name without its octave: semitones above C.</summary>
    public static int? ReadClass(string name)
    {
        if (name.Length is 0 or > 2) return null;
        var step = "C D EF G A B".IndexOf(name[0]);
        if (step < 0 || name[0] == ' ') return null;
        return name[1..] switch { "" => step, "#" => step + 1, "b" => step - 1, _ => null };
    }
}
