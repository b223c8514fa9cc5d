using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>Everything that the samples of a note depend on. Notes that only differ in time and volume have the same tone.</summary>
/// <param name="Length">The length in seconds, or 0 if it makes no difference.</param>
readonly record struct Tone(Voice Voice, int Pitch, int PitchEnd, float Length)
{
    public static Tone Of(Note note)
    {
        var hasLength = note.Voice.Layers.Any(static layer => layer.HoldsWholeNote) || note.Pitch != note.PitchEnd;
        // In music with swing, the lengths of equal notes differ slightly. Rounded to hundredths of a second, they are the same.
        return new(note.Voice, note.Pitch, note.PitchEnd, hasLength ? MathF.Round(note.Length, 2) : 0);
    }

    public int CountSamples()
    {
        var length = Length;
        return (int)(Voice.Layers.Max(layer => layer.Life(length)) * SoundLibrary.Rate) + 1;
    }
}
