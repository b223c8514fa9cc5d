/*
 * Builds a voice from the lines of its block, one layer for each line. Such a line begins with the
 * name of a wave, which is followed by settings in any order, each with the numbers it needs; what
 * isn't mentioned keeps the default of Layer. The first mistake throws a RecipeException, so a
 * voice is read completely or not at all.
 */
namespace Stage.Sound.Recipes;

/// <summary>Reads the layers below a "voice" line, such as "sine x 4 level 0.3 fade 0.2".</summary>
static class VoiceReader
{
    public static Voice Read(SourceLine header, string name, IEnumerable<SourceLine> lines)
    {
        Layer[] layers = [.. lines.Select(ReadLayer)];
        return layers.Length > 0 ? new(name, layers) : throw header.Error("a voice needs a layer");
    }

    static Layer ReadLayer(SourceLine line)
    {
        var words = new Words(line);
        var layer = new Layer(ReadWave(line, words.Next()));
        // Each setting replaces the layer with a changed copy. If a word is repeated, the last one
        // wins, and as there is one Pass and one Cutoff, "high" also replaces an earlier "low".
        while (words.More)
            layer = words.Next() switch
            {
                "x" => layer with { Ratio = Positive(words.Number()) },
                "level" => layer with { Level = words.Number() },
                "attack" => layer with { Attack = Time(words.Number()) },
                "hold" => layer with { Hold = Time(words.Number()) },
                "fade" => layer with { Fade = Positive(Time(words.Number())) },
                "held" => layer with { HoldsWholeNote = true },
                "slide" => layer with { Slide = words.Number(), SlideTime = Positive(Time(words.Number())) },
                "vibrato" => layer with { VibratoRate = words.Number(), Vibrato = words.Number() },
                "tremolo" => layer with { TremoloRate = words.Number(), Tremolo = words.Number() },
                "low" => layer with { Pass = Pass.Low, Cutoff = Cutoff() },
                "high" => layer with { Pass = Pass.High, Cutoff = Cutoff() },
                "band" => layer with { Pass = Pass.Band, Cutoff = Cutoff() },
                "focus" => layer with { Focus = Positive(words.Number()) },
                var other => throw line.Error($"a layer has no \"{other}\""),
            };
        return layer;

        float Positive(float value) => value > 0 ? value : throw line.Error("this must be more than 0");

        // 0 passes here, so settings that need more, such as "fade", add Positive.
        float Time(float value) => value is >= 0 and <= 20 ? value : throw line.Error("a time is 0 to 20 seconds");

        Sweep Cutoff()
        {
            // "500" gives a sweep with both ends at 500. Both ends are checked, which also keeps
            // Sweep.At from dividing by 0.
            var sweep = words.Sweep();
            return sweep is { From: >= 20 and <= 20000, To: >= 20 and <= 20000 }
                ? sweep
                : throw line.Error("a filter works from 20 to 20000 Hz");
        }
    }

    static Wave ReadWave(SourceLine line, string word) => word switch
    {
        "sine" => Wave.Sine,
        "triangle" => Wave.Triangle,
        "square" => Wave.Square,
        "saw" => Wave.Saw,
        "noise" => Wave.Noise,
        "string" => Wave.String,
        _ => throw line.Error($"\"{word}\" is no wave: sine, triangle, square, saw, noise or string"),
    };
}
