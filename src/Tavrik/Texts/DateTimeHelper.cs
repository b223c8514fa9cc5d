namespace Tavrik.Helpers;

/// <summary>Turns times and durations into texts for the player.</summary>
public static class DateTimeHelper
{
    public static string GetNowSpanString(DateTime time, DateTime now) => GetTimeAgo(now - time);

    /// <summary>Returns how long ago something happened, for example "5 minutes ago".</summary>
    public static string GetTimeAgo(TimeSpan span) => span switch
    {
        { TotalMinutes: < 1 } => InternalLocalization.GetTimeAgo_Just,
        { TotalDays: >= 366 } => InternalLocalization.GetTimeAgo_Years,
        { Days: 1 } => InternalLocalization.GetYesterday,
        { Days: > 1 } => InternalLocalization.GetTimeAgo_Days(span.Days),
        { Hours: >= 1 } => InternalLocalization.GetTimeAgo_Hours(span.Hours),
        _ => InternalLocalization.GetTimeAgo_Minutes(span.Minutes),
    };

    public static string GetDayAgo(int days) => days switch
    {
        0 => InternalLocalization.GetToday,
        1 => InternalLocalization.GetYesterday,
        > 365 => InternalLocalization.GetTimeAgo_Years,
        _ => InternalLocalization.GetTimeAgo_Days(days),
    };

    /// <summary>Returns how long something still takes, for example "2 hours".</summary>
    public static string GetTimeSpanString(TimeSpan span) => span switch
    {
        { Ticks: < 0 } => InternalLocalization.GetTime_MinuteSecond(0, 0),
        { TotalDays: >= 1 } => InternalLocalization.GetTime_Day((int)Math.Round(span.TotalDays)),
        { TotalHours: >= 1 } => InternalLocalization.GetTime_HourMinuteSecond(span.Hours, span.Minutes, span.Seconds),
        _ => InternalLocalization.GetTime_MinuteSecond(span.Minutes, span.Seconds),
    };

    /// <summary>Returns a countdown, for example "27:05:09".</summary>
    public static string GetFormatString(TimeSpan span) =>
        $"{(int)span.TotalHours}:{span.Minutes:00}:{span.Seconds:00}";
}
