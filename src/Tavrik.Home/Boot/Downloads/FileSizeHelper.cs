using System.Globalization;

namespace Tavrik;

public static class FileSizeHelper
{
    /// <summary>A size in megabytes as the player reads it: "250K", "1.5M".</summary>
    public static string GetFileSizeString(float sizeM) =>
        sizeM < 1 ? Write(sizeM * 1000) + "K" : Write(sizeM) + "M";

    static string Write(float number) => number.ToString("G7", CultureInfo.InvariantCulture);
}
