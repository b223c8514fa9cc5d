namespace Tavrik.Helpers;

/// <summary>
/// What an error's code means and what the player reads of it. Codes travel by name, and where several enumerations have a name, it is
/// the last one's.
/// </summary>
public static class StatusCodeHelper
{
    static readonly Dictionary<string, Enum> _byName = (
        from type in new[] { typeof(StatusCodes), typeof(TavrikStatusCode), typeof(AccountStatusCode), typeof(BattlePhase) }
        from value in Enum.GetValues(type).Cast<Enum>()
        select value).GroupBy(value => value.ToString()).ToDictionary(values => values.Key, values => values.Last());

    public static Enum? GetEnumObject(string? code) => code == null ? null : _byName.GetValueOrDefault(code);

    /// <summary>The key of the code's text.</summary>
    public static string? GetKey(string? code) => GetEnumObject(code) switch
    {
        null => null,
        StatusCodes own => GetKey(own),
        var value => $"{value.GetType().FullName}.{value}",
    };

    public static string GetKey(StatusCodes code) => code switch
    {
        StatusCodes.NotLoggedIn => "ClientText.StatusCodes_UnLogin",
        StatusCodes.None or StatusCodes.ServerInternalError or StatusCodes.ServerNoResponse or StatusCodes.ServerNotImplemented
            or StatusCodes.UnknownRequest or StatusCodes.ConnectionClosed or StatusCodes.ClientError or StatusCodes.ChannelNotIdle
            or StatusCodes.NoPermission or StatusCodes.InvalidCast => $"ClientText.StatusCodes_{code}",
        _ => code.ToString(),
    };

    public static string GetText(string? code) => TextHelper.GetText(GetKey(code));
}
