namespace Halvex.Extensions.Engine;

/// <summary>The game's language: the player's choice, or the system's by default.</summary>
public static class LocalizationManager
{
    const string Key = "Language";

    /// <summary>The languages that the game's data can contain.</summary>
    public static readonly IReadOnlyList<string> LanguageCodes = ["zh_cn", "zh_tw", "en_us", "en_uk", "jp"];

    static Preferences Preferences => Theatre.Current.Preferences;

    public static string Language
    {
        get
        {
            var stored = Preferences.GetText(Key);
            // Other names are ignored, because the name becomes part of file names.
            if (LanguageCodes.Contains(stored)) return stored;
            return Language = GetLanguageCode(Theatre.Current.Platform.Language);
        }
        set => Preferences.Set(Key, value);
    }

    /// <summary>Returns the game's language for that of the system, which is a tag such as "zh-TW".</summary>
    public static string GetLanguageCode(string systemLanguage)
    {
        var parts = systemLanguage.Split('-', '_');
        if (!parts[0].Equals("zh", StringComparison.OrdinalIgnoreCase)) return "en_us";
        if (parts.Contains("Hans", StringComparer.OrdinalIgnoreCase)) return "zh_cn";
        return parts.Skip(1).Any(part => part.ToUpperInvariant() is "HANT" or "TW" or "HK" or "MO") ? "zh_tw" : "zh_cn";
    }

    /// <summary>Whether the current language is in a list, separated by white space.</summary>
    internal static bool IsIn(string codes) => codes.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Contains(Language);
}
