using Stage.Hosting;
using Stage.Sound.Recipes;
using Stage.Sound.Synthesis;

namespace Stage.Sound;

/// <summary>
/// All sounds of a folder with recipes. A sound is created when it is first requested, or earlier by
/// <see cref="Prepare"/>. Can be used from any thread.
/// </summary>
public sealed class SoundLibrary : IAudioSource
{
    public const int Rate = 44100;
    public const int Channels = 2;

    readonly Dictionary<string, Lazy<AudioClip>> _clips;
    readonly Lazy<AudioClip>[] _shortestFirst;

    /// <summary>The mistakes in the recipes, each with its file and line.</summary>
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

    public Task<AudioClip?> FindAsync(string key) =>
        _clips.TryGetValue(key, out var clip) && !clip.IsValueCreated ? Task.Run(() => Find(key)) : Task.FromResult(Find(key));

    /// <summary>
    /// Creates all sounds in the background, starting with the short ones, so that playing them later doesn't delay a frame.
    /// </summary>
    public Task Prepare() => Task.Run(() =>
    {
        foreach (var clip in _shortestFirst) _ = clip.Value;
    });
}
