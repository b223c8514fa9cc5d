namespace Tavrik.Samples;

/// <summary>
/// A screen or a window by itself, with a sample player: <c>./shot NAME picture.png --player rich --language zh_tw</c> shows it, and the
/// tests run every one with each player in each language. A class beside its screen that derives from this is found by itself.
/// </summary>
public abstract class ScreenSample
{
    public static IReadOnlyList<ScreenSample> All { get; } =
    [
        .. typeof(ScreenSample).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(ScreenSample)) && !type.IsAbstract)
            .Select(static type => (ScreenSample)Activator.CreateInstance(type)!)
            .OrderBy(static sample => sample.Name, StringComparer.Ordinal),
    ];

    /// <summary>The name of its scene, such as "shop".</summary>
    public abstract string Name { get; }

    /// <summary>Builds the screen in the empty scene; the player's data is there.</summary>
    public abstract void Show();
}
