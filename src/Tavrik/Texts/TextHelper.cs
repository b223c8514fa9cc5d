namespace Tavrik;

/// <summary>Finds the game's texts by their keys, or by the records that they belong to. A missing text is replaced by its key.</summary>
public static partial class TextHelper
{
    static ClientTextInfo? Find(string? key) => DataStorage.GetObject<ClientTextInfo>(key);

    public static string GetText(string? key) => Find(key)?.Text ?? "miss-text:" + key;
    public static string GetDescription(string? key) => Find(key)?.Description ?? "miss-desc:" + key;
    public static string GetPreview(string? key) => Find(key)?.Brief ?? "miss-prev:" + key;

    public static string GetTextFormat(string? key, params object?[] arguments) =>
        Find(key)?.GetTextFormat(arguments) ?? "miss-text:" + key;

    public static string GetDescriptionFormat(string? key, params object?[] arguments) =>
        Find(key)?.GetDescriptionFormat(arguments) ?? "miss-desc:" + key;

    public static string GetPreviewFormat(string? key, params object?[] arguments) =>
        Find(key)?.GetBriefFormat(arguments) ?? "miss-prev:" + key;

    /// <summary>Returns the texts of a record, which have the same key as the record.</summary>
    public static ClientTextInfo? GetTextInfo<T>(T? record) where T : class => Find(DataStorage.GetKey(record));

    /// <summary>Returns the name of a record, which is given by its id or key.</summary>
    public static string GetText<T>(string? idOrKey) where T : class => GetText(KeyOf<T>(idOrKey) ?? idOrKey);

    public static string GetText<T>(T? record) where T : class =>
        DataStorage.GetKey(record) is { } key ? GetText(key) : "miss-text";

    static string? KeyOf<T>(string? idOrKey) where T : class => DataStorage.GetKey(DataStorage.GetObject<T>(idOrKey));
}
