using System.Globalization;

namespace Tavrik.Helpers;

public static class TextHelper
{
    /// <summary>Opponents that nobody plays are named by a number.</summary>
    public static string GetNpcName(int number)
    {
        var names = TextInfoManager.NpcName;
        if (names.Count > 0) number %= names.Count;
        var text = number.ToString(CultureInfo.InvariantCulture);
        return names.GetInfo("NPC_Name" + text)?.Text ?? text;
    }

    /// <summary>The name that a stored name stands for: a number is one of the names above.</summary>
    public static string GetOpponentName(string name) =>
        int.TryParse(name, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? GetNpcName(number) : name;
}
