namespace Tavrik.Data;

/// <summary>
/// The game's texts in the player's language. They are looked up at each call. If a text is missing, the text itself is
/// empty, and its record contains the key.
/// </summary>
public static partial class ClientText
{
    static string Text(string key) => DataStorage.GetObject<ClientTextInfo>(key) is { } info ? info.Text! : "";
    static ClientTextInfo Info(string key) =>
        DataStorage.GetObject<ClientTextInfo>(key) ?? new() { Text = key, Description = "", Brief = "" };
}
