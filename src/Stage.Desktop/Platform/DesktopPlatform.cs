using System.Net.NetworkInformation;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>The services of a desktop system.</summary>
/// <param name="dataFolder">
/// The user's folder for preferences and downloads, or null to keep them in memory.
/// </param>
public sealed class DesktopPlatform(string? dataFolder) : IPlatform
{
    public string? DataFolder => dataFolder;

    public string Clipboard
    {
        get => Sdl.GetClipboardText();
        set => Sdl.SetClipboardText(value);
    }

    public string Language { get; } = Sdl.GetLanguage() ?? "en";

    public bool IsOnline => NetworkInterface.GetIsNetworkAvailable();

    public void OpenAddress(Uri address)
    {
        // Other addresses could start a program or open a file.
        if (address.IsAbsoluteUri && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps))
            Sdl.OpenUrl(address.AbsoluteUri);
        else Log.Warning($"Not a web address: {address}");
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
