/*
 * Turns the text of recipe files into recipes by key and a list of problems, all within the
 * constructor. The text is cut into blocks that run from one "voice" or "sound" line to the next,
 * and each block is read inside Try, so a RecipeException ends that block and reading goes on with
 * the next. Voices are collected in a dictionary, in which the ScoreReader made for each sound
 * looks them up. The score is then built once for each key of the sound.
 */
using System.Globalization;

namespace Stage.Sound.Recipes;

/// <summary>
/// Reads the files with recipes. Voices and sounds with mistakes are left out and reported, so that all others can
/// still be played.
/// </summary>
sealed class RecipeReader
{
    readonly Dictionary<string, Voice> _voices = [];
    readonly Dictionary<string, Recipe> _recipes = [];
    readonly List<string> _problems = [];

    public IReadOnlyDictionary<string, Recipe> Recipes => _recipes;
    public IReadOnlyList<string> Problems => _problems;

    public RecipeReader(IEnumerable<(string File, string Text)> files)
    {
        // The list is needed because both loops go through the blocks, which would otherwise be
        // split again.
        var blocks = files.SelectMany(file => Blocks(file.File, file.Text)).ToList();
        // Voices are read first, because the sounds of all files can use them.
        foreach (var block in blocks.Where(block => block[0].FirstWord == "voice")) Try(() => ReadVoice(block));
        foreach (var block in blocks.Where(block => block[0].FirstWord != "voice")) Try(() => ReadSound(block));
    }

    static IEnumerable<List<SourceLine>> Blocks(string file, string text)
    {
        List<SourceLine>? block = null;
        foreach (var line in SourceLine.Split(file, text))
        {
            // Lines ahead of the first "voice" or "sound" form a block of their own, which
            // ReadSound reports.
            if (block != null && line.FirstWord is not ("voice" or "sound"))
            {
                block.Add(line);
                continue;
            }
            if (block != null) yield return block;
            block = [line];
        }
        if (block != null) yield return block;
    }

    void Try(Action read)
    {
        try
        {
            read();
        }
        catch (RecipeException problem)
        {
            _problems.Add(problem.Message);
        }
    }

    void ReadVoice(List<SourceLine> block)
    {
        var words = new Words(block[0]);
        words.Next();
        var name = words.Next("the voice's name");
        words.End();
        if (!_voices.TryAdd(name, VoiceReader.Read(block[0], name, block.Skip(1))))
            throw block[0].Error($"there is a voice {name} already");
    }

    void ReadSound(List<SourceLine> block)
    {
        var header = block[0];
        if (header.FirstWord != "sound") throw header.Error("a file begins with \"voice\" or \"sound\"");
        var words = new Words(header);
        words.Next();
        var name = words.Next("the sound's key");
        var score = new ScoreReader(_voices, header);
        foreach (var line in block.Skip(1)) score.Read(line);
        // "Pop1..3" builds the same score three times, with the numbers 1 to 3. Keys added before
        // a duplicate is met are kept.
        foreach (var (key, number) in Keys(header, name)) Add(header, key, score.Build(key, number));
        // The line can contain further names for the same sound.
        while (words.More) Add(header, words.Next(), _recipes[Keys(header, name).First().Key]);
    }

    void Add(SourceLine header, string key, Recipe recipe)
    {
        if (!_recipes.TryAdd(key, recipe)) throw header.Error($"there is a sound {key} already");
    }

    /// <summary>Returns a single key, or several for a name such as "Pop1..3": Pop1, Pop2 and Pop3.</summary>
    static IEnumerable<(string Key, int Number)> Keys(SourceLine header, string name)
    {
        // For "Pop1..12", dots is 4 and the stem is "Pop", which leaves "1" for first and "12" for
        // last. A name without dots counts as number 1.
        var dots = name.IndexOf("..", StringComparison.Ordinal);
        if (dots < 0) return [(name, 1)];
        var stem = name[..dots].TrimEnd([.. "0123456789"]);
        if (!int.TryParse(name[stem.Length..dots], out var first) || !int.TryParse(name[(dots + 2)..], out var last)
            || first < 1 || last < first || last > 99)
            throw header.Error($"\"{name}\" is no row of sounds, such as Pop1..12");
        return Enumerable.Range(first, last - first + 1)
            .Select(number => (stem + number.ToString(CultureInfo.InvariantCulture), number));
    }
}
