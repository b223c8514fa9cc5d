/*
 * Turns a speaker into the key of a picture by looking up a drawing's name and putting "Speakers/"
 * before it. The fallback is the enum member's own name, so renaming Teacher would also change
 * that key.
 */
namespace Tavrik;

/// <summary>Who speaks in talks and lessons, by the name of his drawing.</summary>
static class Speakers
{
    /// <summary>
    /// The drawing can't be derived from the enum name: Site_PirateBoat, for example, gives
    /// "Speakers/MeiHappy". A new value needs its own entry here, or it gets the teacher's picture.
    /// </summary>
    static readonly Dictionary<TutorialCharacterTypes, string> _names = new()
    {
        [TutorialCharacterTypes.Teacher] = "Teacher",
        [TutorialCharacterTypes.TeacherScared] = "TeacherScared",
        [TutorialCharacterTypes.TeacherHappy] = "TeacherHappy",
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

    /// <summary>Somebody without a drawing speaks through the teacher.</summary>
    public static string GetPicture(TutorialCharacterTypes speaker) =>
        "Speakers/" + _names.GetValueOrDefault(speaker, nameof(TutorialCharacterTypes.Teacher));
}
