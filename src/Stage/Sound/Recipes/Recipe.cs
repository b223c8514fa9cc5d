namespace Stage.Sound.Recipes;

/// <summary>A sound ready to be made: every note at its time.</summary>
sealed record Recipe(string Key, Note[] Notes)
{
    /// <summary>Seconds until a loop starts over; null for a sound that ends.</summary>
    public float? LoopLength { get; init; }
    /// <summary>Decibels above or below the common loudness.</summary>
    public float Loudness { get; init; }
    /// <summary>How much of the room is heard, and how long it rings.</summary>
    public float Room { get; init; }
    public float RoomTime { get; init; } = 0.5f;
}

/// <summary>A voice played once. Start and length are seconds; the pitch glides to its end over the length.</summary>
readonly record struct Note(Voice Voice, float Start, float Length, int Pitch, int PitchEnd, float Level, float Pan);
