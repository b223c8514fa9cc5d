namespace Tavrik.Model;

/// <summary>A text for players, with a description and a short form.</summary>
[Record("42fcebb5-dd48-4e4c-ab8c-6553728e650f")]
public partial class ClientTextInfo
{
    public string Text;
    public string Description;
    public string Brief;
    public float FontSizeRate;
    public bool NeedTraslate;

    static readonly ResettableValue<HashSet<string>> _reported = new();

    /// <summary>Returns the text of a registered type. Both have the same key.</summary>
    public static ClientTextInfo? GetTextInfoByType(Type type) => DataStorage.GetObject<ClientTextInfo>(ObjectType.GetTypeInfo(type)?.Key);

    /// <summary>Returns the text of a type with the given values, or an empty text if there is none.</summary>
    public static string GetTextFormatByType(Type type, params object?[] arguments)
    {
        if (GetTextInfoByType(type) is not { } text) return "";
        return arguments.Length > 0 ? text.GetTextFormat(arguments) : text.Text ?? "";
    }

    public static ClientTextInfo? GetTextInfoByEnumValue(Enum? value) =>
        value == null ? null : DataStorage.GetObject<ClientTextInfo>($"{value.GetType().FullName}.{value}");

    /// <summary>Returns the text of an enumeration's value, or its name if there is no text.</summary>
    public static string GetTextByEnumValue(Enum value) => GetTextInfoByEnumValue(value)?.Text ?? value.ToString();

    /// <summary>Returns the name of a record, which is the text with the same key. The record itself needn't exist.</summary>
    public static string GetNameOf<T>(string? key) where T : class => GetName(DataStorage.GetKey(DataStorage.GetObject<T>(key)) ?? key);

    internal static string GetName(string? key) => DataStorage.GetObject<ClientTextInfo>(key)?.Text ?? "miss-text:" + ReportMissing(key);

    public string GetTextFormat(params object?[] arguments) => Format(Text, arguments);
    public string GetDescriptionFormat(params object?[] arguments) => Format(Description, arguments);
    public string GetBriefFormat(params object?[] arguments) => Format(Brief, arguments);

    // Missing texts and wrong placeholders must not stop the game. The key, or the text without values, is shown
    // instead, and the mistake is logged once.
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

    /// <summary>Logs a missing text once, and returns its key to show instead.</summary>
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
