namespace Stage.Hosting;

/// <summary>The services of the operating system.</summary>
public interface IPlatform
{
    /// <summary>The user's folder for preferences and downloads, or null to keep everything in memory.</summary>
    string? DataFolder { get; }

    string Clipboard { get; set; }

    /// <summary>The user's language as a tag such as "en" or "zh-CN".</summary>
    string Language { get; }

    /// <summary>Whether the machine is connected to a network.</summary>
    bool IsOnline { get; }

    /// <summary>Opens an address in the browser. The stage only passes http and https addresses.</summary>
    void OpenAddress(Uri address);

    /// <summary>
    /// Starts text input for a text field, or ends it with null. The area of the field is in pixels of the window, with
    /// y growing downwards. The input method shows its suggestions beside it.
    /// </summary>
    void ShowTextInput(Rect? field);
}

/// <summary>A platform for tests that keeps everything in memory.</summary>
public sealed class MemoryPlatform : IPlatform
{
    public string? DataFolder { get; init; }
    public string Clipboard { get; set; } = "";
    public string Language { get; set; } = "en";
    public bool IsOnline { get; set; } = true;
    public List<Uri> OpenedAddresses { get; } = [];
    public Rect? TextInput { get; private set; }

    public void OpenAddress(Uri address) => OpenedAddresses.Add(address);

    public void ShowTextInput(Rect? field) => TextInput = field;
}
