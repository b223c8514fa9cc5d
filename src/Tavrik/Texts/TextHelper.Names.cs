namespace Tavrik;

// Names and descriptions of pets, sticks, quests and opponents.
partial class TextHelper
{
    public static string GetPetName(string? pet) => GetText(KeyOf<PetInfo>(pet) ?? pet);
    public static string GetPetName(PetInfo? pet) => GetText(DataStorage.GetKey(pet) ?? "???");
    public static string GetPetDescription(string? pet) => GetDescription(KeyOf<PetInfo>(pet) ?? pet);

    public static string GetStickName(string? stick) => GetText(KeyOf<StickInfo>(stick) ?? stick);

    /// <summary>Returns the description of what a stick does for one of the sides.</summary>
    public static string GetStickDescription(PlayerSides side, string? stick, params object?[] arguments) => side switch
    {
        PlayerSides.MySide => GetDescriptionFormat(KeyOf<StickInfo>(stick) ?? stick, arguments),
        PlayerSides.DefenderSide => GetPreviewFormat(KeyOf<StickInfo>(stick) ?? stick, arguments),
        _ => "",
    };

    public static string GetQuestName(QuestInfo? quest) => quest?.GetTextObject()?.Text ?? "";
    public static string GetQuestDescription(QuestInfo? quest) => quest?.GetTextObject()?.Description ?? "";

    /// <summary>Returns the name of a computer opponent. Only its number is stored.</summary>
    public static string GetNpcName(int number)
    {
        var names = TextInfoManager.NpcName;
        if (names.Count > 0) number %= names.Count;
        return GetNpcName(number.ToString());
    }

    public static string GetNpcName(string key) => TextInfoManager.NpcName.GetInfo("NPC_Name" + key)?.Text ?? key;

    /// <summary>
    /// Returns an opponent's name from the stored one. Computer opponents have the id 0, and a number in place of their name.
    /// </summary>
    public static string GetOpponentName(string name, long id) =>
        id == 0 && int.TryParse(name, out var number) ? GetNpcName(number) : name;
}
