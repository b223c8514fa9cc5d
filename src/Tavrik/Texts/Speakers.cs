namespace Tavrik;

/// <summary>The speakers in talks and lessons, by the names of their drawings.</summary>
public static class Speakers
{
    // All other speakers have the same name in the enumeration.
    static readonly Dictionary<TutorialCharacterTypes, string> _otherNames = new()
    {
        [TutorialCharacterTypes.Site_FishingVillage] = "Mei",
        [TutorialCharacterTypes.Site_PirateBoat] = "MeiHappy",
        [TutorialCharacterTypes.Site_Lighthouse] = "MeiScared",
        [TutorialCharacterTypes.Site_TribalIsland] = "Gong",
        [TutorialCharacterTypes.Site_MagicSchool] = "GongHappy",
        [TutorialCharacterTypes.Site_IronCastle] = "GongScared",
        [TutorialCharacterTypes.Site_MistBusinessman] = "Yun",
        [TutorialCharacterTypes.Traveler] = "YunHappy",
        [TutorialCharacterTypes.Site_MeatballIsland] = "Ember",
        [TutorialCharacterTypes.ChiefCook] = "EmberHappy",
    };

    static readonly Dictionary<TutorialCharacterTypes, string> _names = Enum.GetValues<TutorialCharacterTypes>()
        .ToDictionary(static speaker => speaker, static speaker => _otherNames.GetValueOrDefault(speaker) ?? speaker.ToString());

    static readonly Dictionary<string, TutorialCharacterTypes> _byName =
        _names.ToDictionary(static speaker => speaker.Value, static speaker => speaker.Key, StringComparer.Ordinal);

    /// <summary>Returns the speaker with this name, or null.</summary>
    public static TutorialCharacterTypes? Find(string? name) =>
        name != null && _byName.TryGetValue(name, out var speaker) ? speaker : null;

    /// <summary>Returns the speaker's drawing, or the teacher's if the value isn't in the enumeration.</summary>
    public static string GetPicture(TutorialCharacterTypes speaker) =>
        "Speakers/" + _names.GetValueOrDefault(speaker, nameof(TutorialCharacterTypes.Teacher));

    /// <summary>Returns the person's name without the mood: "Mei" for "MeiHappy".</summary>
    public static string GetPerson(string name) =>
        new[] { "Happy", "Scared" }.FirstOrDefault(name.EndsWith) is { } mood ? name[..^mood.Length] : name;
}
