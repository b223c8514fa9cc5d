namespace Tavrik.Samples;

/// <summary>
/// Shows a single screen or window with a sample player, for example with <c>./shot NAME picture.png --player rich
/// --language zh_tw</c>. The tests run all samples with each player in each language. To add a sample, derive a class
/// from this one and put it next to its screen. It is found automatically.
/// </summary>
public abstract class ScreenSample
{
    public static IReadOnlyList<ScreenSample> All { get; } =
    [
        .. typeof(ScreenSample).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(ScreenSample)) && !type.IsAbstract)
            .Select(static type => (ScreenSample)Activator.CreateInstance(type)!)
            .OrderBy(static sample => sample.Name, StringComparer.Ordinal),
    ];

    /// <summary>The name of the sample and its scene, such as "shop".</summary>
    public abstract string Name { get; }

    /// <summary>Builds the screen in an empty scene. The player's data is already loaded.</summary>
    public abstract void Show();
}
