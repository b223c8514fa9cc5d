using Stage.Sound.Recipes;
using Stage.Sound.Synthesis;

namespace Stage.Sound;

/// <summary>
/// All sounds of a folder of recipes, each made when it is first asked for. Any thread may ask, so that long music
/// can be made while something else is shown.
/// </summary>
public sealed class SoundBook
{
    readonly Dictionary<string, Lazy<SoundClip>> _clips;

    /// <summary>What couldn't be read, each with file and line.</summary>
    public IReadOnlyList<string> Problems { get; }

    public IReadOnlyCollection<string> Keys => _clips.Keys;

    public SoundBook(IEnumerable<(string File, string Text)> recipes)
    {
        var reader = new RecipeReader(recipes);
        Problems = reader.Problems;
        _clips = reader.Recipes.ToDictionary(
            pair => pair.Key, pair => new Lazy<SoundClip>(() => Synthesiser.Make(pair.Value)));
    }

    public static SoundBook Open(string folder) => new(
        Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal)
            .Select(file => (Path.GetFileName(file), File.ReadAllText(file))));

    public SoundClip? Find(string key) => _clips.TryGetValue(key, out var clip) ? clip.Value : null;
}
