/*
 * Finds the texts of an enumeration member by a key made from its type and name. The plain getters
 * read one field of the record, and the format getters pass their arguments on to the record. Both
 * kinds fall back to a marker if the record or the field is null, so a text that is present but
 * empty stays empty.
 */
namespace Tavrik.Data;

/// <summary>
/// The texts for the members of enumerations, for example <c>ChestQuality.Gold.GetText()</c>. A missing text is replaced
/// by the member's name.
/// </summary>
public static class EnumerationTexts
{
    /// <summary>
    /// A value without a named member ends the key with its number, and combined flags end it with
    /// their names separated by commas. Renaming or moving an enumeration changes its keys.
    /// </summary>
    public static string GetKey(this Enum value) => $"{value.GetType().FullName}.{value}";

    public static string GetText(this Enum value) => Find(value)?.Text ?? MissingText(value);
    public static string GetDescription(this Enum value) => Find(value)?.Description ?? MissingDescription(value);
    public static string GetBrief(this Enum value) => Find(value)?.Brief ?? MissingBrief(value);

    /// <summary>
    /// The pattern tests the field before the record formats it. In the fallback, the arguments are
    /// dropped.
    /// </summary>
    public static string GetTextFormat(this Enum value, params object?[] arguments) =>
        Find(value) is { Text: not null } info ? info.GetTextFormat(arguments) : MissingText(value);

    public static string GetDescriptionFormat(this Enum value, params object?[] arguments) =>
        Find(value) is { Description: not null } info ? info.GetDescriptionFormat(arguments) : MissingDescription(value);

    public static string GetBriefFormat(this Enum value, params object?[] arguments) =>
        Find(value) is { Brief: not null } info ? info.GetBriefFormat(arguments) : MissingBrief(value);

    static ClientTextInfo? Find(Enum value) => DataStorage.GetObject<ClientTextInfo>(value.GetKey());

    /// <summary>
    /// For a member Gold this gives "miss-text:Gold". The three prefixes differ, so the screen
    /// shows which field is missing.
    /// </summary>
    static string MissingText(Enum value) => "miss-text:" + value;
    static string MissingDescription(Enum value) => "miss-desc:" + value;
    static string MissingBrief(Enum value) => "miss-brf:" + value;
}
