using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>The equipment that a theatre gets on a desktop.</summary>
public static class DesktopEquipment
{
    /// <param name="art">Folder with the drawings.</param>
    /// <param name="data">Folder of this user for preferences and downloads; null keeps them in memory.</param>
    public static Equipment Create(string art, string? data, IAudioSource? sounds = null) => new()
    {
        Pictures = PictureIndex.Scan(art),
        Glyphs = new Font(),
        Audio = new SoundOutput(),
        Sounds = sounds ?? new Silence(),
        Platform = new DesktopPlatform(data),
    };
}
