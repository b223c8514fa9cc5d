namespace Stage.Sound.Recipes;

/// <summary>Converts names of notes to pitches. Pitches are numbered in semitones; 69 is the A with 440 Hz.</summary>
static class Pitch
{
    public const int MiddleC = 60;

    public static double Frequency(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    /// <summary>Reads a note such as "C4", "F#5" or "Bb3".</summary>
    public static int? Read(string name)
    {
        if (name.Length < 2 || !char.IsAsciiDigit(name[^1]) || ReadClass(name[..^1]) is not { } step) return null;
        return 12 * (name[^1] - '0' + 1) + step;
    }

    /// <summary>Reads a note without its octave, and returns the number of semitones above C.</summary>
    public static int? ReadClass(string name)
    {
        if (name.Length is 0 or > 2) return null;
        var step = "C D EF G A B".IndexOf(name[0]);
        if (step < 0 || name[0] == ' ') return null;
        return name[1..] switch { "" => step, "#" => step + 1, "b" => step - 1, _ => null };
    }
}
