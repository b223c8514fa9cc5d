using Stage.Hosting;
using Stage.Sound.Recipes;
using Stage.Sound.Synthesis;

namespace Stage.Sound;

/// <summary>
/// All sounds of a folder of recipes, each made when it is first asked for, or before that by <see cref="Prepare"/>.
/// Any thread may ask.
/// </summary>
public sealed class SoundLibrary : IAudioSource
{
    public const int Rate = 44100;
    public const int Channels = 2;

    readonly Dictionary<string, Lazy<AudioClip>> _clips;
    readonly Lazy<AudioClip>[] _shortestFirst;

    /// <summary>What couldn't be read, each with file and line.</summary>
    public IReadOnlyList<string> Problems { get; }

    public IReadOnlyCollection<string> Keys => _clips.Keys;

    public SoundLibrary(IEnumerable<(string File, string Text)> recipes)
    {
        var reader = new RecipeReader(recipes);
        Problems = reader.Problems;
        var made = reader.Recipes.Values.Distinct().ToDictionary(
            recipe => recipe, recipe => new Lazy<AudioClip>(() => Synthesiser.Make(recipe)));
        _clips = reader.Recipes.ToDictionary(pair => pair.Key, pair => made[pair.Value]);
        _shortestFirst = [.. made.OrderBy(pair => pair.Key.Notes.Length).Select(pair => pair.Value)];
    }

    public static SoundLibrary Open(string folder) => new(
        Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal)
            .Select(file => (Path.GetFileName(file), File.ReadAllText(file))));

    public AudioClip? Find(string key) => _clips.TryGetValue(key, out var clip) ? clip.Value : null;

    public Task<AudioClip?> FindLater(string key) =>
        _clips.TryGetValue(key, out var clip) && !clip.IsValueCreated ? Task.Run(() => Find(key)) : Task.FromResult(Find(key));

    /// <summary>Makes everything in the background, clicks before music, so that no first sound costs a frame.</summary>
    public Task Prepare() => Task.Run(() =>
    {
        foreach (var clip in _shortestFirst) _ = clip.Value;
    });
}
