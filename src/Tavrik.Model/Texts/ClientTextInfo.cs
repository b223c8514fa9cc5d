namespace Tavrik.Model;

/// <summary>A text that players read.</summary>
[Record("42fcebb5-dd48-4e4c-ab8c-6553728e650f")]
public partial class ClientTextInfo
{
    public string Text;
    public string Description;
    public string Brief;
    public float FontSizeRate;
    public bool NeedTraslate;

    static readonly ProcessValue<HashSet<string>> _reported = new();

    /// <summary>The text of a registered type, which lies under the type's key.</summary>
    public static ClientTextInfo? GetTextInfoByType(Type type) => DataStorage.GetObject<ClientTextInfo>(ObjectType.GetTypeInfo(type)?.Key);

    /// <summary>The text of a kind of condition with its values; empty if there is none.</summary>
    public static string GetTextFormatByType(Type type, params object?[] arguments)
    {
        if (GetTextInfoByType(type) is not { } text) return "";
        return arguments.Length > 0 ? text.GetTextFormat(arguments) : text.Text ?? "";
    }

    public static ClientTextInfo? GetTextInfoByEnumValue(Enum? value) =>
        value == null ? null : DataStorage.GetObject<ClientTextInfo>($"{value.GetType().FullName}.{value}");

    /// <summary>The text of a member of an enumeration, or its name.</summary>
    public static string GetTextByEnumValue(Enum value) => GetTextInfoByEnumValue(value)?.Text ?? value.ToString();

    /// <summary>The name of a record, which lies under the record's key; also for a key under which there is none.</summary>
    public static string GetNameOf<T>(string? key) where T : class => GetName(DataStorage.GetKey(DataStorage.GetObject<T>(key)) ?? key);

    internal static string GetName(string? key) => DataStorage.GetObject<ClientTextInfo>(key)?.Text ?? "miss-text:" + ReportMissing(key);

    public string GetTextFormat(params object?[] arguments) => Format(Text, arguments);
    public string GetDescriptionFormat(params object?[] arguments) => Format(Description, arguments);
    public string GetBriefFormat(params object?[] arguments) => Format(Brief, arguments);

    // A missing text or wrong placeholders must not stop the game: the key is shown, and the mistake is logged once.
    string Format(string? text, object?[] arguments)
    {
        try
        {
            if (text != null) return string.Format(CountedWords.Instance, text, arguments);
        }
        catch (FormatException)
        {
        }
        var key = DataStorage.GetKey(this);
        if (text == null) return ReportMissing(key);
        ReportOnce($"Placeholders don't fit: {key} \"{text}\"");
        return text;
    }

    /// <summary>Logs a missing text, once, and gives its key to show instead.</summary>
    static string ReportMissing(string? key)
    {
        ReportOnce("Missing text: " + key);
        return key ?? "";
    }

    static void ReportOnce(string message)
    {
        if ((_reported.Value ??= []).Add(message)) Logs.LogWarning(message);
    }
}
