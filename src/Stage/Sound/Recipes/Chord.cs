namespace Stage.Sound.Recipes;

/// <summary>A chord, whose notes are numbered in recipes: 1 is the root, 3 the third and 8 the next higher root.</summary>
readonly record struct Chord(int Root, int Third, int Fifth, int Seventh)
{
    public static Chord? Read(string name)
    {
        var length = name.Length > 1 && name[1] is '#' or 'b' ? 2 : 1;
        if (Pitch.ReadClass(name[..Math.Min(length, name.Length)]) is not { } root) return null;
        return name[length..] switch
        {
            "" or "maj7" => new(root, 4, 7, 11),
            "6" => new(root, 4, 7, 9),
            "7" => new(root, 4, 7, 10),
            "m" or "m7" => new(root, 3, 7, 10),
            "m6" => new(root, 3, 7, 9),
            "sus" => new(root, 5, 7, 10),
            "dim" => new(root, 3, 6, 9),
            _ => null,
        };
    }

    /// <summary>
    /// Returns the pitch of a note of the chord. The root is between the G below the octave's C and the F sharp above it.
    /// </summary>
    public int Tone(int degree, int octave)
    {
        ReadOnlySpan<int> steps = [0, 2, Third, 5, Fifth, 9, Seventh];
        var root = Root > 6 ? Root - 12 : Root;
        return 12 * (octave + 1) + root + 12 * ((degree - 1) / 7) + steps[(degree - 1) % 7];
    }
}
