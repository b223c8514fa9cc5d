namespace Tavrik;

/// <summary>The speakers in talks and lessons, by the names of their drawings.</summary>
public static class Speakers
{
    static readonly Dictionary<string, TutorialCharacterTypes> _byName = new(StringComparer.Ordinal)
    {
        ["Teacher"] = TutorialCharacterTypes.Teacher,
        ["TeacherScared"] = TutorialCharacterTypes.TeacherScared,
        ["TeacherHappy"] = TutorialCharacterTypes.TeacherHappy,
        ["Mei"] = TutorialCharacterTypes.Site_FishingVillage,
        ["MeiHappy"] = TutorialCharacterTypes.Site_PirateBoat,
        ["MeiScared"] = TutorialCharacterTypes.Site_Lighthouse,
        ["Gong"] = TutorialCharacterTypes.Site_TribalIsland,
        ["GongHappy"] = TutorialCharacterTypes.Site_MagicSchool,
        ["GongScared"] = TutorialCharacterTypes.Site_IronCastle,
        ["Yun"] = TutorialCharacterTypes.Site_MistBusinessman,
        ["YunHappy"] = TutorialCharacterTypes.Traveler,
        ["Ember"] = TutorialCharacterTypes.Site_MeatballIsland,
        ["EmberHappy"] = TutorialCharacterTypes.ChiefCook,
    };

    static readonly Dictionary<TutorialCharacterTypes, string> _names =
        _byName.ToDictionary(speaker => speaker.Value, speaker => speaker.Key);

    /// <summary>Returns the speaker with this name, or null.</summary>
    public static TutorialCharacterTypes? Find(string? name) =>
        name != null && _byName.TryGetValue(name, out var speaker) ? speaker : null;

    /// <summary>Returns the speaker's drawing, or the teacher's if there is none.</summary>
    public static string GetPicture(TutorialCharacterTypes speaker) =>
        "Speakers/" + _names.GetValueOrDefault(speaker, nameof(TutorialCharacterTypes.Teacher));

    /// <summary>Returns the person's name without the mood: "Mei" for "MeiHappy".</summary>
    public static string GetPerson(string name) =>
        new[] { "Happy", "Scared" }.FirstOrDefault(name.EndsWith) is { } mood ? name[..^mood.Length] : name;
}
