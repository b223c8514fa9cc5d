namespace Stage.Hosting;

/// <summary>What the machine around the stage offers.</summary>
public interface IPlatform
{
    /// <summary>Folder of this user for preferences and downloads; null keeps everything in memory.</summary>
    string? DataFolder { get; }

    string Clipboard { get; set; }

    /// <summary>The user's language as a tag: "en", "zh-CN".</summary>
    string Language { get; }

    /// <summary>Whether any network is there.</summary>
    bool IsOnline { get; }

    /// <summary>Opens a browser. The stage passes only http and https addresses.</summary>
    void OpenAddress(Uri address);

    /// <summary>
    /// A text field was selected (its place in the window's pixels, y down, for the input method's candidates) or left (none).
    /// </summary>
    void ShowTextInput(Rect? field);
}

/// <summary>A machine that exists only in memory, for tests.</summary>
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
