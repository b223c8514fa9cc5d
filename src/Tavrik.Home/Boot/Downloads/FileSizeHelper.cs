namespace Tavrik;

public static class FileSizeHelper
{
    /// <summary>Returns the text for a size in megabytes, such as "250K" or "1.5M".</summary>
    public static string GetFileSizeString(float sizeM) =>
        sizeM < 1 ? Write(sizeM * 1000) + "K" : Write(sizeM) + "M";

    static string Write(float number) => number.ToString("G7");
}
