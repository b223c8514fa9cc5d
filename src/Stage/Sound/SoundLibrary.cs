using System.Collections.Concurrent;
using Stage.Hosting;
using Stage.Sound.Recipes;
using Stage.Sound.Synthesis;

namespace Stage.Sound;

/// <summary>
/// All sounds of a folder with recipes. A sound is created when it is first requested, or earlier by
/// <see cref="Prepare"/>. Can be used from any thread.
/// </summary>
public sealed class SoundLibrary(IEnumerable<(string File, string Text)> recipes) : IAudioSource
{
    public const int Rate = 44100;
    public const int Channels = 2;

    // Reading the recipes takes 25 milliseconds. The first sound is only needed after the start.
    readonly Lazy<RecipeReader> _reader = new(() => new(recipes));
    readonly ConcurrentDictionary<Recipe, Lazy<AudioClip>> _clips = new();

    /// <summary>The mistakes in the recipes, each with its file and line.</summary>
    public IReadOnlyList<string> Problems => _reader.Value.Problems;

    public IEnumerable<string> Keys => _reader.Value.Recipes.Keys;

    public static SoundLibrary Open(string folder) => new(
        Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal)
            .Select(file => (Path.GetFileName(file), File.ReadAllText(file))));

    public AudioClip? Find(string key) => GetClip(key)?.Value;

    public Task<AudioClip?> FindAsync(string key) =>
        GetClip(key) is { IsValueCreated: false } ? Task.Run(() => Find(key)) : Task.FromResult(Find(key));

    /// <summary>
    /// Creates all sounds in the background, starting with the short ones, so that playing them later doesn't delay a
    /// frame. Also logs the mistakes in the recipes.
    /// </summary>
    public Task Prepare() => Task.Run(() =>
    {
        foreach (var problem in Problems) Log.Warning(problem);
        // Only one thread uses the synthesiser at a time. If another thread needs the next sound earlier, this one waits for it.
        var synthesiser = new Synthesiser();
        foreach (var recipe in _reader.Value.Recipes.Values.OrderBy(static recipe => recipe.Notes.Length))
            _ = GetClip(recipe, synthesiser).Value;
    });

    Lazy<AudioClip>? GetClip(string key) => _reader.Value.Recipes.TryGetValue(key, out var recipe) ? GetClip(recipe) : null;

    // Several keys can share a recipe.
    Lazy<AudioClip> GetClip(Recipe recipe, Synthesiser? synthesiser = null) => _clips.GetOrAdd(
        recipe, static (recipe, synthesiser) => new(() => (synthesiser ?? new()).Make(recipe)), synthesiser);
}
