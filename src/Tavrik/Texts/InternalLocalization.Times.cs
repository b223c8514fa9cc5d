/*
 * Supplies the wording for DateTimeHelper, which chooses the unit and splits the duration before
 * it calls these methods. The numbers are inserted as they come, without range checks or carrying,
 * so 90 minutes stay 90 minutes. Chinese needs no plural, so only the English versions go through
 * Count.
 */
namespace Tavrik.Helpers;

partial class InternalLocalization
{
    public static string GetTimeAgo_Just => In("刚刚", "剛剛", "Just");
    public static string GetTimeAgo_Years => In("多年前", "多年前", "many years ago");
    public static string GetYesterday => In("昨天", "昨天", "Yesterday");
    public static string GetToday => In("今天", "今天", "Today");

    public static string GetTimeAgo_Days(int days) => In($"{days}天前", $"{days}天前", Count(days, "day") + " ago");
    public static string GetTimeAgo_Hours(int hours) => In($"{hours}小时前", $"{hours}小時前", Count(hours, "hour") + " ago");
    public static string GetTimeAgo_Minutes(int minutes) => In($"{minutes}分钟前", $"{minutes}分鐘前", Count(minutes, "minute") + " ago");
    /// <summary>
    /// DateTimeHelper passes rounded days: 1 day and 18 hours arrive as 2 and give "2 days".
    /// </summary>
    public static string GetTime_Day(int days) => In($"{days}天", $"{days}天", Count(days, "day"));

    // English only shows the largest unit.
    public static string GetTime_HourMinuteSecond(int hours, int minutes, int seconds) =>
        In($"{hours}时{minutes}分{seconds}秒", $"{hours}時{minutes}分{seconds}秒", Count(hours, "hour"));

    /// <summary>
    /// For 0 minutes and 45 seconds, Chinese shows both numbers, while English gives "0 minutes".
    /// </summary>
    public static string GetTime_MinuteSecond(int minutes, int seconds) =>
        In($"{minutes}分{seconds}秒", $"{minutes}分{seconds}秒", Count(minutes, "minute"));

    /// <summary>
    /// Only exactly 1 is singular: "1 day", but "0 days" and "2 days".
    /// </summary>
    static string Count(int number, string word) => $"{number} {word}{(number == 1 ? "" : "s")}";
}
