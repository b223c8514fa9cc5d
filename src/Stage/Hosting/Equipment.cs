namespace Stage.Hosting;

/// <summary>Everything a host brings to a theatre. What it leaves out is there without a window too.</summary>
public sealed class Equipment
{
    public PictureIndex Pictures { get; init; } = new();
    public IGlyphSource Glyphs { get; init; } = new PlainGlyphs();
    public IAudioOutput Audio { get; init; } = new Silence();
    public IAudioSource Sounds { get; init; } = new Silence();
    public IPlatform Platform { get; init; } = new MemoryPlatform();
}
