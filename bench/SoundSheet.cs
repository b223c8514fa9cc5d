using System.Diagnostics;
using System.Text;
using Stage.Hosting;
using Stage.Sound;

/// <summary>
/// Creates all sounds of a folder and prints their measurements, for people who can't listen to them. If there is a
/// second folder, the sounds are written to it as WAV files.
/// </summary>
static class SoundSheet
{
    public static void Print(string recipes, string? output)
    {
        var book = SoundLibrary.Open(recipes);
        foreach (var problem in book.Problems) Console.WriteLine(problem);
        Console.WriteLine("key                       seconds  peak dB   rms dB  centre Hz  pitch Hz   offset   seam  made ms");
        double total = 0;
        foreach (var key in book.Keys)
        {
            var clock = Stopwatch.StartNew();
            var clip = book.Find(key)!;
            var made = clock.Elapsed.TotalMilliseconds;
            total += made;
            Print(clip, made);
            if (output != null) Write(clip, Path.Combine(Directory.CreateDirectory(output).FullName, key + ".wav"));
        }
        Console.WriteLine($"{book.Keys.Count()} sounds in {total:0} ms");
    }

    static void Print(AudioClip clip, double made)
    {
        var samples = clip.Samples.Unpack();
        var left = samples.Where((_, index) => index % 2 == 0).Select(sample => sample / 32768.0).ToArray();
        var peak = samples.Max(sample => Math.Abs((int)sample)) / 32768.0;
        // Uses the loudest tenth of a second, or the whole clip if it is music.
        const int Window = SoundLibrary.Rate / 10;
        var windows = left.Chunk(Window).Select(chunk => chunk.Sum(sample => sample * sample) / Window);
        var power = clip.Seconds > 10 ? left.Average(sample => sample * sample) : windows.Max();
        var seam = Math.Abs(left[0] - left[^1]);
        Console.Write($"{clip.Key,-24}{clip.Seconds,9:0.000}{20 * Math.Log10(peak),9:0.0}{10 * Math.Log10(power),9:0.0}");
        Console.WriteLine($"{Centre(left),11:0}{Pitch(left),10:0.0}{left.Average(),9:0.0000}{seam,7:0.000}{made,9:0.0}");
    }

    /// <summary>Returns the centre of the spectrum. It is calculated from how fast the wave changes.</summary>
    static double Centre(double[] samples)
    {
        double moved = 0, power = 0;
        for (var i = 1; i < samples.Length; i++)
        {
            moved += Math.Pow(samples[i] - samples[i - 1], 2);
            power += samples[i] * samples[i];
        }
        return Math.Asin(Math.Min(Math.Sqrt(moved / power) / 2, 1)) * SoundLibrary.Rate / Math.PI;
    }

    /// <summary>Returns the strongest frequency in the first quarter of a second, with an accuracy of a few cents.</summary>
    static double Pitch(double[] samples)
    {
        var count = Math.Min(samples.Length, SoundLibrary.Rate / 4);
        double best = 0, found = 0;
        for (var frequency = 60.0; frequency < 5000; frequency *= 1.004)
        {
            double real = 0, imaginary = 0, turn = 2 * Math.PI * frequency / SoundLibrary.Rate;
            double cos = Math.Cos(turn), sin = Math.Sin(turn), x = 1, y = 0;
            for (var i = 0; i < count; i++)
            {
                real += samples[i] * x;
                imaginary += samples[i] * y;
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
            var strength = real * real + imaginary * imaginary;
            if (strength > best) (best, found) = (strength, frequency);
        }
        return found;
    }

    static void Write(AudioClip clip, string path)
    {
        using var file = new BinaryWriter(File.Create(path));
        var bytes = clip.Samples.Count * 2;
        file.Write(Encoding.ASCII.GetBytes("RIFF"));
        file.Write(36 + bytes);
        file.Write(Encoding.ASCII.GetBytes("WAVEfmt "));
        file.Write(16);
        file.Write((short)1);
        file.Write((short)SoundLibrary.Channels);
        file.Write(SoundLibrary.Rate);
        file.Write(SoundLibrary.Rate * 2 * SoundLibrary.Channels);
        file.Write((short)(2 * SoundLibrary.Channels));
        file.Write((short)16);
        file.Write(Encoding.ASCII.GetBytes("data"));
        file.Write(bytes);
        foreach (var sample in clip.Samples.Unpack()) file.Write(sample);
    }
}
