using System.Net.NetworkInformation;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>What the desktop around the window offers.</summary>
/// <param name="dataFolder">Folder of this user for preferences and downloads, created if missing; null keeps them in memory.</param>
public sealed class DesktopPlatform(string? dataFolder) : IPlatform
{
    public string? DataFolder { get; } = dataFolder is null ? null : Directory.CreateDirectory(dataFolder).FullName;

    public string Clipboard
    {
        get => Sdl.GetClipboardText();
        set => Sdl.SetClipboardText(value);
    }

    public string Language { get; } = Sdl.GetLanguage() ?? "en";

    public bool IsOnline => NetworkInterface.GetIsNetworkAvailable();

    public void OpenAddress(Uri address)
    {
        // Anything else could start a program or open a file.
        if (address.IsAbsoluteUri && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps))
            Sdl.OpenUrl(address.AbsoluteUri);
        else
            Log.Warning($"Not a web address: {address}");
    }

    public void ShowTextInput(Rect? field)
    {
        if (field is { } place)
        {
            Sdl.SetTextInputRect(((int)place.X, (int)place.Y, (int)place.Width, (int)place.Height));
            Sdl.StartTextInput();
        }
        else
        {
            Sdl.StopTextInput();
        }
    }
}
