/*
 * Checks the library that turns written recipes of voices and notes into audio clips. Make builds
 * the sound "a" from a recipe and insists that the library reports no problem. Left and PitchAt
 * then turn the clip into numbers and measure the frequency at a given time, so that the notes are
 * judged by what is heard. Other tests compare the reported problems, look at the seam of a loop,
 * and examine the sounds in the content folder.
 */
using Stage.Hosting;
using Stage.Sound;

namespace Stage.Tests.Sound;

public class SoundLibraryTests
{
    /// <summary>
    /// Ends with a line break, so that the text appended by the tests starts on a line of its own.
    /// </summary>
    const string Tone = """
        voice tone
            sine held fade 0.05
        voice wire
            string fade 2

        """;

    /// <summary>
    /// The time picks the note. With steps of 0.5 seconds, 1.2 lies in the third step, Bb3. The
    /// slide from C4 to C5 is near its middle at 0.72, about 370 Hz. A swing of 0.7 stretches the
    /// first half of a one-second beat, so C4 still sounds at 0.62. Part b lasts two bars of 2
    /// seconds, as % repeats a bar, so 4.2 falls into part a.
    /// </summary>
    [Theory]
    [InlineData("tone: A4", 0.2, 440)]
    [InlineData("tone up 12: C4", 0.2, 523.25)]
    [InlineData("wire: F#3", 0.2, 185)]
    [InlineData("wire: E6", 0.2, 1318.5)]
    [InlineData("tone: C4 . Bb3", 1.2, 233.1)]
    [InlineData("tone: C4>C5 - -", 0.72, 370)]
    [InlineData("tempo 120\nchords: | C | Am |\ntone octave 4: | 1 3 5 8 |", 0.65, 329.6)]
    [InlineData("tempo 120\nchords: | C | Am |\ntone octave 4: | 1 3 5 8 |", 2.65, 261.6)]
    [InlineData("tempo 60\nswing 0.7\ntone: | C4 A4 C4 A4 C4 A4 C4 A4 |", 0.62, 261.6)]
    [InlineData("tempo 120\norder b a\npart a\ntone: | C4 |\npart b\ntone: | A4 | % |", 4.2, 261.6)]
    public void TheNoteWrittenIsTheNoteHeard(string notes, double time, double frequency)
    {
        var clip = Make($"{Tone}sound a\nstep 0.5\n{notes}");
        // Neighbouring notes are about 6 percent apart, so a tolerance of 1 percent can't confuse
        // them.
        Assert.InRange(PitchAt(clip, time), frequency * 0.99, frequency * 1.01);
    }

    [Fact]
    public void ARowOfSoundsClimbsItsScale()
    {
        // The name stands for six sounds, but the scale has five notes. The sixth starts over an
        // octave higher, at C5 with 523.3 Hz.
        var book = new SoundLibrary([("pops.txt", $"{Tone}sound Pop1..6\nscale C4 D4 E4 G4 A4\nstep 0.3\ntone: n")]);
        double[] heard = [.. Enumerable.Range(1, 6).Select(step => PitchAt(book.Find($"Pop{step}")!, 0.15))];
        double[] meant = [261.6, 293.7, 329.6, 392, 440, 523.3];
        Assert.All(heard.Zip(meant), pair => Assert.InRange(pair.First, pair.Second * 0.99, pair.Second * 1.01));
    }

    [Fact]
    public void ALoopEndsWhereItBegins()
    {
        // The notes and their echo are longer than the loop.
        var clip = Make($"{Tone}sound a\nloop\nroom 0.4 1\nstep 0.37\nwire: A3 E4\ntone level 0.3 late 0.2: C4 -");
        // Two steps of 0.37 seconds; the echo must not make the clip longer.
        Assert.Equal(0.74, clip.Seconds, 3);
        var left = Left(clip);
        var steps = left.Zip(left.Skip(1), (a, b) => Math.Abs(a - b)).Order().ToArray();
        // The jump from the last sample back to the first may not exceed what 99 percent of
        // neighbouring samples stay within, or the seam would be heard as a click.
        Assert.InRange(Math.Abs(left[0] - left[^1]), 0, steps[steps.Length * 99 / 100]);
        Assert.True(left.Take(200).Any(sample => Math.Abs(sample) > 0.01), "what rang at the end is gone at the beginning");
    }

    /// <summary>
    /// Lines count from 1 and include remarks. Where something is missing, be it a layer, notes or
    /// a part named in the order, the line is that of the voice's or sound's heading.
    /// </summary>
    [Theory]
    [InlineData("sound a\n  # quiet\n  banjo: C4", "a.txt, line 3: there is no voice \"banjo\"")]
    [InlineData("voice a\n  sine fade soon", "a.txt, line 2: \"soon\" is no number")]
    [InlineData("voice a\n  sine low 5", "a.txt, line 2: a filter works from 20 to 20000 Hz")]
    [InlineData("voice a\n  sine\nsound b\n  a: H4", "a.txt, line 4: \"H4\" is no note")]
    [InlineData("voice a\n  sine\nsound b\n  tempo 90\n  a: | C4 |\n  | C4 D4 E4 F4 G4 |",
        "a.txt, line 6: 5 notes don't divide the bar \"C4 D4 E4 F4 G4\"")]
    [InlineData("voice a\n  sine\nsound b\n  a: 3", "a.txt, line 4: a number needs chords")]
    [InlineData("voice a\n  sine\nsound b\n  order x\n  a: C4", "a.txt, line 3: the order names part x, which doesn't exist")]
    [InlineData("voice a\n  sine\nsound b\n  a: C4\n  a:", "a.txt, line 5: there are no notes here")]
    [InlineData("voice a", "a.txt, line 1: a voice needs a layer")]
    [InlineData("sound b", "a.txt, line 1: a sound needs a line of notes")]
    [InlineData("C4 D4", "a.txt, line 1: a file begins with \"voice\" or \"sound\"")]
    public void AProblemNamesItsLineAndLeavesTheRest(string recipe, string problem)
    {
        var book = new SoundLibrary([("a.txt", recipe), ("b.txt", $"{Tone}sound good\ntone: C4")]);
        Assert.Equal([problem], book.Problems);
        // The mistake in one file must not keep the other from loading.
        Assert.NotNull(book.Find("good"));
    }

    [Fact]
    public async Task SoundsThatAreCreatedTogetherAreTheSameAsSingleOnes()
    {
        (string, string)[] recipes =
        [
            ("a.txt", $"{Tone}sound a\nroom 0.4 1\nwire: C4 E4"),
            ("b.txt", "sound b\nwire: C4 . C4\ntone: E4\nsound c\nstep 0.1\ntone: A4"),
        ];
        var together = new SoundLibrary(recipes);
        await together.Prepare();
        // Builds a new library for each key, so the sound compared here was made without the
        // others.
        Assert.All(together.Keys, key =>
            Assert.Equal(new SoundLibrary(recipes).Find(key)!.Samples.Unpack(), together.Find(key)!.Samples.Unpack()));
    }

    [Fact]
    public void EverySoundOfTheGameIsCleanAndLoudEnough()
    {
        var book = SoundLibrary.Open(ContentFolder());
        Assert.Empty(book.Problems);
        Parallel.ForEach(book.Keys, key => book.Find(key));
        Assert.All(book.Keys, key =>
        {
            var samples = Left(book.Find(key)!);
            // Peaks are measured against a full scale of 1. The average near zero rules out a
            // constant offset, and ends that nearly meet rule out a click where a clip repeats.
            Assert.InRange(samples.Max(Math.Abs), 0.03, 0.81);
            Assert.InRange(samples.Average(), -0.002, 0.002);
            Assert.InRange(Math.Abs(samples[0] - samples[^1]), 0, 0.01);
        });
    }

    static AudioClip Make(string recipe)
    {
        var book = new SoundLibrary([("test.txt", recipe)]);
        Assert.Empty(book.Problems);
        return book.Find("a")!;
    }

    /// <summary>
    /// The channels are interleaved, so every sample whose index divides by their number belongs to
    /// the first. The division brings them into the range from -1 to 1.
    /// </summary>
    static double[] Left(AudioClip clip) =>
        [.. clip.Samples.Unpack().Where((_, index) => index % clip.Channels == 0).Select(sample => sample / 32768.0)];

    /// <summary>Measures the frequency. A sound is most similar to itself when it is shifted by one wave.</summary>
    static double PitchAt(AudioClip clip, double time)
    {
        var samples = Left(clip);
        var start = (int)(time * clip.SampleRate);
        // Compares 2000 samples with those lying shift further on, so the clip must go on for
        // about 2400 samples after the given time. Only the shifted part's power is divided out,
        // because the other part is the same for all shifts. The tiny summand avoids dividing by
        // zero in silence.
        double Likeness(int shift)
        {
            double same = 0, power = 0;
            for (var i = start; i < start + 2000; i++)
            {
                same += samples[i] * samples[i + shift];
                power += samples[i + shift] * samples[i + shift];
            }
            return same / Math.Sqrt(power + 1e-9);
        }
        var likeness = Enumerable.Range(0, 400).Select(Likeness).ToArray();
        // Very small shifts are left out, because a sound resembles itself there whatever its
        // pitch.
        var best = likeness.Skip(20).Max();
        // Shifts by two or three waves fit almost as well, so the first good peak is taken, not
        // the best one, which might be an octave too low. The range ends at 398 to keep the right
        // neighbour inside the array.
        var peak = Enumerable.Range(20, 379).First(shift => likeness[shift] > 0.97 * best
            && likeness[shift] >= likeness[shift - 1] && likeness[shift] >= likeness[shift + 1]);
        // A parabola through the highest point and its two neighbours gives the exact position of the top.
        var (a, b, c) = (likeness[peak - 1], likeness[peak], likeness[peak + 1]);
        // With heights 0.8, 1 and 0.9 the top lies 0.17 to the right of the peak. Whole shifts are
        // too coarse for high notes: for a wave of 30 samples, one sample is already 3 percent.
        return clip.SampleRate / (peak + 0.5 * (a - c) / (a - 2 * b + c));
    }

    static string ContentFolder()
    {
        // Climbs from the folder of the test program until one contains content/sounds, and throws
        // if it passes the root.
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder != null && !Directory.Exists(Path.Combine(folder.FullName, "content", "sounds"))) folder = folder.Parent;
        return Path.Combine(folder?.FullName ?? throw new DirectoryNotFoundException("content/sounds"), "content", "sounds");
    }
}
