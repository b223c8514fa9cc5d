namespace Tavrik.Helpers;

/// <summary>
/// The meanings and texts of error codes. Codes are sent by their names. If several enumerations contain the same name,
/// the last of them counts.
/// </summary>
public static class StatusCodeHelper
{
    static readonly Dictionary<string, Enum> _byName = (
        from type in new[] { typeof(StatusCodes), typeof(TavrikStatusCode), typeof(AccountStatusCode), typeof(BattlePhase) }
        from value in Enum.GetValues(type).Cast<Enum>()
        select value).GroupBy(value => value.ToString()).ToDictionary(values => values.Key, values => values.Last());

    public static Enum? GetEnumObject(string? code) => code == null ? null : _byName.GetValueOrDefault(code);

    /// <summary>Returns the key of the code's text.</summary>
    public static string? GetKey(string? code) => GetEnumObject(code) switch
    {
        null => null,
        StatusCodes own => GetKey(own),
        var value => value.GetKey(),
    };

    public static string GetKey(StatusCodes code) =>
        "ClientText.StatusCodes_" + (code == StatusCodes.NotLoggedIn ? "UnLogin" : code.ToString());

    public static string GetText(string? code) => TextHelper.GetText(GetKey(code));
}
