using System.Globalization;

namespace Tavrik;

// Who and what has a name.
public static partial class TextHelper
{
    public static string GetPetName(string? pet) => GetText(KeyOf<PetInfo>(pet) ?? pet);
    public static string GetPetName(PetInfo? pet) => GetText(DataStorage.GetKey(pet) ?? "???");
    public static string GetPetDescription(string? pet) => GetDescription(KeyOf<PetInfo>(pet) ?? pet);

    public static string GetStickName(string? stick) => GetText(KeyOf<StickInfo>(stick) ?? stick);

    /// <summary>What a skewer does for a side.</summary>
    public static string GetStickDescription(PlayerSides side, string? stick, params object?[] arguments) => side switch
    {
        PlayerSides.MySide => GetDescriptionFormat(KeyOf<StickInfo>(stick) ?? stick, arguments),
        PlayerSides.DefenderSide => GetPreviewFormat(KeyOf<StickInfo>(stick) ?? stick, arguments),
        _ => "",
    };

    public static string GetQuestName(QuestInfo? quest) => quest?.GetTextObject()?.Text ?? "";
    public static string GetQuestDescription(QuestInfo? quest) => quest?.GetTextObject()?.Description ?? "";

    /// <summary>Names of computer opponents are stored as numbers.</summary>
    public static string GetNpcName(int number)
    {
        var names = TextInfoManager.NpcName;
        if (names.Count > 0) number %= names.Count;
        return GetNpcName(number.ToString(CultureInfo.InvariantCulture));
    }

    public static string GetNpcName(string key) => TextInfoManager.NpcName.GetInfo("NPC_Name" + key)?.Text ?? key;

    /// <summary>Resolves a stored name: a number is an index into the names above.</summary>
    public static string GetOpponentName(string name) =>
        int.TryParse(name, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? GetNpcName(number) : name;
}
