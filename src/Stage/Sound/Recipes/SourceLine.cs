using System.Globalization;

namespace Stage.Sound.Recipes;

/// <summary>A line of a recipe file, without its comment. The file and the number are used in error messages.</summary>
readonly record struct SourceLine(string File, int Number, string Text)
{
    public string FirstWord => Text.Split(' ', 2)[0];

    public RecipeException Error(string problem) => new($"{File}, line {Number}: {problem}");

    public static IEnumerable<SourceLine> Split(string file, string text)
    {
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            number++;
            // A # only begins a comment at the start of a line or after a space. Elsewhere it is a sharp, as in F#4.
            var line = raw.Replace('\t', ' ').Replace('\r', ' ');
            if (line.StartsWith('#')) continue;
            var comment = line.IndexOf(" #", StringComparison.Ordinal);
            line = (comment < 0 ? line : line[..comment]).Trim();
            if (line.Length > 0) yield return new(file, number, line);
        }
    }
}

/// <summary>Thrown when a recipe can't be read. The message contains the file and the line.</summary>
sealed class RecipeException(string message) : FormatException(message);

/// <summary>Reads the words of a line one after the other.</summary>
sealed class Words(SourceLine line, string text)
{
    readonly string[] _words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
    int _next;

    public Words(SourceLine line) : this(line, line.Text) { }

    public bool More => _next < _words.Length;

    public string Next(string what = "a word") =>
        More ? _words[_next++] : throw line.Error($"{what} is missing after \"{_words.LastOrDefault()}\"");

    public float Number() => Number(Next("a number"));

    /// <summary>Reads a constant such as "500", or a change such as "500>2800", which reaches the second number at the end.</summary>
    public Sweep Sweep()
    {
        var ends = Next("a number").Split('>');
        return ends.Length <= 2 ? new(Number(ends[0]), Number(ends[^1])) : throw line.Error("a sweep has two ends");
    }

    public void End()
    {
        if (More) throw line.Error($"\"{_words[_next]}\" is too much here");
    }

    float Number(string word) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : throw line.Error($"\"{word}\" is no number");
}
