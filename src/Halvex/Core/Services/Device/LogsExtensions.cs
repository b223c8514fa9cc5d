/*
 * Turns failures into error entries for Logs, including the exceptions that Guard catches from
 * callbacks.
 */
namespace Halvex;

/// <summary>Logs exceptions and error records as errors.</summary>
public static class LogsExtensions
{
    public static void LogError(this Exception exception) => Logs.LogError(exception);

    public static void LogError(this Exception exception, string? message, object? obj = null) =>
        Logs.LogError(new ExceptionLogItem(message, exception, obj));

    /// <summary>
    /// Logged as text, so later changes to the record's fields don't affect the entry.
    /// </summary>
    public static void LogError(this ErrorResult error) => Logs.LogError(error.ToString());
}
