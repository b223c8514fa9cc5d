using System.Globalization;

namespace Tavrik.Helpers;

public static class TextHelper
{
    /// <summary>Names of computer opponents are stored as numbers.</summary>
    public static string GetNpcName(int number)
    {
        var names = TextInfoManager.NpcName;
        if (names.Count > 0) number %= names.Count;
        var text = number.ToString(CultureInfo.InvariantCulture);
        return names.GetInfo("NPC_Name" + text)?.Text ?? text;
    }

    /// <summary>Resolves a stored name: a number is an index into the names above.</summary>
    public static string GetOpponentName(string name) =>
        int.TryParse(name, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? GetNpcName(number) : name;
}
