namespace Tavrik.Helpers;

/// <summary>Colours texts and measures their width.</summary>
public static class StringHelper
{
    /// <param name="color">Red, green, blue and alpha, in eight hexadecimal digits.</param>
    public static string StringColor(string color, string? text) => $"<color=#{color}>{text}</color>";

    public static string StringRed(string? text) => StringColor("FF0000FF", text);
    public static string StringGreen(string? text) => StringColor("00FF00FF", text);
    public static string StringDarkGreen(string? text) => StringColor("008800FF", text);
    public static string StringYellow(string? text) => StringColor("FFF800FF", text);
    public static string StringGold(string? text) => StringColor("FFA100FF", text);
    public static string StringDiamond(string? text) => StringColor("FB00F0FF", text);

    /// <summary>Rings have no colour of their own.</summary>
    public static string? StringRing(string? text) => text;

    /// <summary>Returns the width of a text in letters. A Chinese character counts twice.</summary>
    public static int GetWideCharCount(string? text) => text?.Sum(letter => letter > 255 ? 2 : 1) ?? 0;
}
