/*
 * Builds a tone by adding up the layers of its voice. Each layer is made in short blocks that pass
 * from the oscillator through the filter and the envelope into the sum, while a plucked string is
 * made whole beforehand and then takes the same path. The oscillator and filter live as long as
 * their layer, so their state runs on from block to block.
 */
using Stage.Sound.Recipes;

namespace Stage.Sound.Synthesis;

/// <summary>Creates the samples of single notes, one after the other in the same memory.</summary>
sealed class NotePlayer
{
    /// <summary>The number of samples after which pitch, filter and envelope change. They last a third of a millisecond.</summary>
    const int Block = 16;

    float[] _samples = [], _wave = [];

    /// <summary>Returns the samples of a tone. They are overwritten by the next call.</summary>
    public ReadOnlySpan<float> Play(Tone tone)
    {
        var count = tone.CountSamples();
        if (_samples.Length < count) (_samples, _wave) = (new float[count], new float[count]);
        var samples = _samples.AsSpan(0, count);
        samples.Clear();
        foreach (var layer in tone.Voice.Layers) Add(layer, tone, samples);
        return samples;
    }

    void Add(Layer layer, in Tone tone, Span<float> output)
    {
        var life = layer.Life(tone.Length);
        var count = Math.Min((int)(life * SoundLibrary.Rate), output.Length);
        var wave = _wave.AsSpan(0, count);
        var oscillator = new Oscillator(layer.Wave);
        var filter = new Filter(layer.Pass, layer.Focus);
        // At this time the slide has ended and adds nothing. Layers without bends keep this
        // frequency, and a string is filled with it once.
        var frequency = Frequency(layer, tone, layer.SlideTime);
        var bends = layer.Slide != 0 || layer.Vibrato != 0 || tone.Pitch != tone.PitchEnd;
        if (layer.Wave == Wave.String) PluckedString.Fill(wave, frequency, layer.Fade);

        var before = 0f;
        for (var at = 0; at < count; at += Block)
        {
            var time = (float)at / SoundLibrary.Rate;
            var block = wave.Slice(at, Math.Min(Block, count - at));
            if (bends) frequency = Frequency(layer, tone, time);
            // Below half a period per sample, the two smoothed corners of a jump can't overlap.
            if (layer.Wave != Wave.String) oscillator.Fill(block, Math.Min(frequency / SoundLibrary.Rate, 0.45f));
            filter.Run(block, layer.Cutoff.At(time / life));

            // This is the level at the end of the block. The samples rise or fall evenly towards
            // it from the previous level, starting at 0, so that the steps between blocks aren't
            // heard.
            var after = layer.Level * Envelope(layer, life, time + (float)Block / SoundLibrary.Rate);
            var rise = (after - before) / Block;
            var sum = output.Slice(at, block.Length);
            for (var i = 0; i < sum.Length; i++) sum[i] += block[i] * (before + rise * i);
            before = after;
        }
    }

    static float Frequency(Layer layer, in Tone tone, float time)
    {
        double pitch = tone.Pitch;
        // A length of 0 would give 0 / 0 at the start. After the length, the pitch stays at its
        // end.
        if (tone.Length > 0) pitch += (tone.PitchEnd - tone.Pitch) * Math.Min(time / tone.Length, 1);
        // The slide slows down as it arrives: halfway through, only a quarter of it is left.
        if (layer.Slide != 0 && time < layer.SlideTime) pitch += layer.Slide * Math.Pow(1 - time / layer.SlideTime, 2);
        if (layer.Vibrato != 0)
            pitch += layer.Vibrato * Math.Sin(2 * Math.PI * layer.VibratoRate * time) * Math.Min(time / 0.2, 1);
        return layer.Ratio * (float)Pitch.Frequency(pitch);
    }

    static float Envelope(Layer layer, float life, float time)
    {
        // The last block can end after the layer does, where the fading curve would become
        // negative.
        if (time >= life) return 0;
        var level = 1f;
        if (time < layer.Attack)
        {
            var part = time / layer.Attack;
            level = part * part * (3 - 2 * part);
        }
        // The curve is lowered by a thousandth, so that it ends in complete silence.
        var fading = (time - (life - layer.Fade)) / layer.Fade;
        // Halfway through the fade, the factor is already down to about 0.03.
        if (fading > 0) level *= (MathF.Pow(10, -3 * fading) - 0.001f) / 0.999f;
        if (layer.Tremolo != 0) level *= 1 - layer.Tremolo * (0.5f - 0.5f * MathF.Cos(2 * MathF.PI * layer.TremoloRate * time));
        return level;
    }
}
