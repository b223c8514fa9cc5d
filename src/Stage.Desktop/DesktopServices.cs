using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>Creates the services for a theatre on a desktop.</summary>
public static class DesktopServices
{
    /// <param name="art">The folder with the drawings.</param>
    /// <param name="data">The user's folder for preferences and downloads, or null to keep them in memory.</param>
    /// <param name="centersMarks">Whether Chinese punctuation marks stand in the middle of their squares, as in Taiwan.</param>
    public static HostServices Create(string art, string? data, IAudioSource? sounds = null, Func<bool>? centersMarks = null) => new()
    {
        Pictures = PictureIndex.Scan(art),
        Glyphs = new Font(centersMarks ?? (static () => false)),
        Audio = new SoundOutput(),
        Sounds = sounds ?? new Silence(),
        Platform = new DesktopPlatform(data),
    };
}
