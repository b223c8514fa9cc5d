/*
 * Turns the game's stat calls into events for Statistics. Both entry points write a debug line and
 * pass on to Add, which gets plain stats under the channel "default".
 */
namespace Tavrik;

/// <summary>Sends the game's statistics to the server.</summary>
static class StatisticsRelay
{
    public static void AddStat(string eventCode, Dictionary<string, object>? properties)
    {
        Logs.LogDebug("AddStat : " + eventCode);
        Add("default", eventCode, properties);
    }

    public static void AddCustomStat(string channel, string eventCode, Dictionary<string, object>? properties)
    {
        Logs.LogDebug($"AddCustomStat : {channel} {eventCode} props:{properties?.Count ?? 0}");
        Add(channel, eventCode, properties);
    }

    /// <summary>
    /// Null properties give an empty list, and a null value stays null. Other values become text in
    /// the current culture, so 1.5 can become "1,5".
    /// </summary>
    static void Add(string channel, string eventCode, Dictionary<string, object>? properties) => Statistics.Add(new()
    {
        Channel = channel,
        EventKey = eventCode,
        Parameters = [.. (properties ?? []).Select(static property => new StatEventParameter
        {
            Name = property.Key, Value = property.Value == null ? null! : Convert.ToString(property.Value)!,
        })],
    });
}
