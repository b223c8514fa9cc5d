namespace Stage.Sound.Recipes;

/// <summary>The notes of a sound, with everything else that is needed to create it.</summary>
sealed record Recipe(string Key, Note[] Notes)
{
    /// <summary>The seconds after which the sound is repeated, or null if it isn't.</summary>
    public float? LoopLength { get; init; }
    /// <summary>How much louder the sound is than the others, in decibels.</summary>
    public float Loudness { get; init; }
    /// <summary>The volume of the echo. <see cref="RoomTime"/> is its length in seconds.</summary>
    public float Room { get; init; }
    public float RoomTime { get; init; } = 0.5f;
}

/// <summary>A single note. Start and length are in seconds. During this length, the pitch moves from its first to its last value.</summary>
readonly record struct Note(Voice Voice, float Start, float Length, int Pitch, int PitchEnd, float Level, float Pan);
