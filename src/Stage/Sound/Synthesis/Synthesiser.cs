using System.Runtime.InteropServices;
using Stage.Hosting;
using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>
/// Turns a recipe into samples: plays the notes, adds the echo of the room and adjusts the loudness, so that no sound
/// is much louder than the others. All sounds are created in the same memory, one after the other.
/// </summary>
sealed class Synthesiser
{
    const float CommonLoudness = -18;
    const float HighestPeak = 0.8f;

    readonly NotePlayer _player = new();
    float[] _left = [], _right = [];

    public AudioClip Make(Recipe recipe)
    {
        var length = recipe.LoopLength is { } loop
            ? (int)MathF.Round(loop * SoundLibrary.Rate)
            : recipe.Notes.Max(static note => Start(note) + Tone.Of(note).CountSamples())
                + (recipe.Room > 0 ? (int)(recipe.RoomTime * SoundLibrary.Rate) : 0);
        var left = Clear(ref _left, length);
        var right = Clear(ref _right, length);
        Mix(recipe, left, right);
        if (recipe.Room > 0) AddRoom(recipe, left, right);
        RemoveOffset(left, recipe.LoopLength != null);
        RemoveOffset(right, recipe.LoopLength != null);
        if (recipe.LoopLength == null) length = FadeOut(left, right);

        var gain = MathF.Pow(10, (CommonLoudness + recipe.Loudness
            - Loudness.Measure(left, right, whole: recipe.LoopLength != null)) / 20);
        gain = Math.Min(gain, HighestPeak / Math.Max(Peak(left, right), 1e-6f));
        // The result replaces the left channel: two of its samples, with 16 bits each, need as much memory as one number there.
        var samples = MemoryMarshal.Cast<float, short>(left[..length]);
        for (var i = 0; i < length; i++)
            (samples[2 * i], samples[2 * i + 1]) = (Round(left[i] * gain), Round(right[i] * gain));
        return new(recipe.Key, samples, SoundLibrary.Rate, SoundLibrary.Channels);

        static short Round(float sample) => (short)MathF.Round(sample * short.MaxValue);
    }

    static Span<float> Clear(ref float[] samples, int length)
    {
        if (samples.Length < length) samples = new float[length];
        else Array.Clear(samples, 0, length);
        return samples.AsSpan(0, length);
    }

    void Mix(Recipe recipe, Span<float> left, Span<float> right)
    {
        foreach (var notes in recipe.Notes.GroupBy(Tone.Of))
        {
            var samples = _player.Play(notes.Key);
            foreach (var note in notes)
            {
                var angle = (note.Pan + 1) * MathF.PI / 4;
                Add(samples, left, Start(note), note.Level * MathF.Cos(angle));
                Add(samples, right, Start(note), note.Level * MathF.Sin(angle));
            }
        }
    }

    static int Start(Note note) => (int)(note.Start * SoundLibrary.Rate);

    /// <summary>
    /// Adds the samples of a note. If they continue beyond the end, they are added at the beginning, which makes a loop seamless.
    /// </summary>
    static void Add(ReadOnlySpan<float> samples, Span<float> output, int start, float gain)
    {
        while (samples.Length > 0)
        {
            start %= output.Length;
            var count = Math.Min(samples.Length, output.Length - start);
            for (var i = 0; i < count; i++) output[start + i] += samples[i] * gain;
            samples = samples[count..];
            start += count;
        }
    }

    static void AddRoom(Recipe recipe, Span<float> left, Span<float> right)
    {
        var room = new Room(recipe.RoomTime);
        if (recipe.LoopLength != null)
            for (var i = Math.Max(0, left.Length - (int)(2 * recipe.RoomTime * SoundLibrary.Rate)); i < left.Length; i++)
                room.Next(left[i], right[i]);
        for (var i = 0; i < left.Length; i++)
        {
            var (leftEcho, rightEcho) = room.Next(left[i], right[i]);
            left[i] += recipe.Room * leftEcho;
            right[i] += recipe.Room * rightEcho;
        }
    }

    /// <summary>
    /// Removes frequencies below 20 Hz. For a loop, the filter first runs over the end, so that beginning and end still match.
    /// </summary>
    static void RemoveOffset(Span<float> samples, bool loop)
    {
        const float Keep = 1 - 2 * MathF.PI * 20 / SoundLibrary.Rate;
        float input = 0, output = 0;
        if (loop)
            foreach (var sample in samples[Math.Max(0, samples.Length - SoundLibrary.Rate)..])
                (output, input) = (Keep * (output + sample - input), sample);
        for (var i = 0; i < samples.Length; i++)
        {
            (output, input) = (Keep * (output + samples[i] - input), samples[i]);
            samples[i] = output;
        }
    }

    /// <summary>
    /// Removes the silence at the end of a sound, and fades out the last 20 milliseconds before it. Returns the new length.
    /// </summary>
    static int FadeOut(Span<float> left, Span<float> right)
    {
        const int Fade = SoundLibrary.Rate / 50;
        var silence = Peak(left, right) * 0.002f;
        var length = left.Length;
        while (length > Fade && MathF.Abs(left[length - 1]) < silence && MathF.Abs(right[length - 1]) < silence) length--;
        for (var i = Math.Max(length - Fade, 0); i < length; i++)
        {
            left[i] *= (length - 1 - i) / (float)Fade;
            right[i] *= (length - 1 - i) / (float)Fade;
        }
        left[length..].Clear();
        right[length..].Clear();
        return length;
    }

    static float Peak(Span<float> left, Span<float> right)
    {
        var peak = 0f;
        for (var i = 0; i < left.Length; i++) peak = Math.Max(peak, Math.Max(MathF.Abs(left[i]), MathF.Abs(right[i])));
        return peak;
    }
}
