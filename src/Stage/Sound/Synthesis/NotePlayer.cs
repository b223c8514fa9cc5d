using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>Creates the samples of single notes. If a note occurs several times, its samples are used again.</summary>
sealed class NotePlayer
{
    /// <summary>The number of samples after which pitch, filter and envelope change. They last a third of a millisecond.</summary>
    const int Block = 16;

    readonly Dictionary<(Voice, int, int, float), float[]> _played = [];

    public float[] Play(in Note note)
    {
        // In music with swing, the lengths of equal notes differ slightly. They are rounded to hundredths of a second,
        // so that their samples can be used again.
        var length = note.Voice.Layers.Any(layer => layer.HoldsWholeNote) || note.Pitch != note.PitchEnd
            ? MathF.Round(note.Length, 2)
            : 0;
        var key = (note.Voice, note.Pitch, note.PitchEnd, length);
        if (_played.TryGetValue(key, out var samples)) return samples;
        samples = new float[(int)(note.Voice.Layers.Max(layer => layer.Life(length)) * SoundLibrary.Rate) + 1];
        foreach (var layer in note.Voice.Layers) Add(layer, note, length, samples);
        return _played[key] = samples;
    }

    static void Add(Layer layer, in Note note, float length, float[] output)
    {
        var life = layer.Life(length);
        var count = Math.Min((int)(life * SoundLibrary.Rate), output.Length);
        var wave = new float[count];
        var oscillator = new Oscillator(layer.Wave);
        var filter = new Filter(layer.Pass, layer.Focus);
        var frequency = Frequency(layer, note, length, layer.SlideTime);
        var bends = layer.Slide != 0 || layer.Vibrato != 0 || note.Pitch != note.PitchEnd;
        if (layer.Wave == Wave.String) PluckedString.Fill(wave, frequency, layer.Fade);

        var before = 0f;
        for (var at = 0; at < count; at += Block)
        {
            var time = (float)at / SoundLibrary.Rate;
            var block = wave.AsSpan(at, Math.Min(Block, count - at));
            if (bends) frequency = Frequency(layer, note, length, time);
            if (layer.Wave != Wave.String) oscillator.Fill(block, Math.Min(frequency / SoundLibrary.Rate, 0.45f));
            filter.Run(block, layer.Cutoff.At(time / life));

            var after = layer.Level * Envelope(layer, life, time + (float)Block / SoundLibrary.Rate);
            var rise = (after - before) / Block;
            var sum = output.AsSpan(at, block.Length);
            for (var i = 0; i < sum.Length; i++) sum[i] += block[i] * (before + rise * i);
            before = after;
        }
    }

    static float Frequency(Layer layer, in Note note, float length, float time)
    {
        double pitch = note.Pitch;
        if (note.PitchEnd != note.Pitch && length > 0) pitch += (note.PitchEnd - note.Pitch) * Math.Min(time / length, 1);
        if (layer.Slide != 0 && time < layer.SlideTime) pitch += layer.Slide * Math.Pow(1 - time / layer.SlideTime, 2);
        if (layer.Vibrato != 0)
            pitch += layer.Vibrato * Math.Sin(2 * Math.PI * layer.VibratoRate * time) * Math.Min(time / 0.2, 1);
        return layer.Ratio * (float)Pitch.Frequency(pitch);
    }

    static float Envelope(Layer layer, float life, float time)
    {
        if (time >= life) return 0;
        var level = 1f;
        if (time < layer.Attack)
        {
            var part = time / layer.Attack;
            level = part * part * (3 - 2 * part);
        }
        // The curve is lowered by a thousandth, so that it ends in complete silence.
        var fading = (time - (life - layer.Fade)) / layer.Fade;
        if (fading > 0) level *= (MathF.Pow(10, -3 * fading) - 0.001f) / 0.999f;
        if (layer.Tremolo != 0) level *= 1 - layer.Tremolo * (0.5f - 0.5f * MathF.Cos(2 * MathF.PI * layer.TremoloRate * time));
        return level;
    }
}
