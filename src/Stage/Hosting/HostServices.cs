namespace Stage.Hosting;

/// <summary>The services that a host provides to a theatre. Missing ones have defaults that work without a window.</summary>
public sealed class HostServices
{
    /// <summary>By default, there are no drawings. Placeholders are shown without a warning.</summary>
    public PictureIndex Pictures { get; init; } = new() { OnMissing = static _ => { } };
    public IGlyphSource Glyphs { get; init; } = new PlainGlyphs();
    public IAudioOutput Audio { get; init; } = new Silence();
    public IAudioSource Sounds { get; init; } = new Silence();
    public IPlatform Platform { get; init; } = new MemoryPlatform();
}
