namespace Tavrik.Functions;

/// <summary>A talk. Its lines are shown one after the other.</summary>
[Record("0e901ac1-65f3-4333-8fad-6c65b1b4d137")]
public partial class DialogSequenceInfo
{
    public List<DialogItem> Dialogs = [];
}

/// <summary>A line of a talk.</summary>
[Record("254c306c-7c47-44a8-87a5-2732d970dc8c")]
public partial class DialogItem
{
    public TutorialCharacterTypes Character;

    /// <summary>The text itself, not a key.</summary>
    public string? Dialog;

    public Valigns VAlign;

    /// <summary>Whether the speaker is on the right.</summary>
    public bool RightSideMode;
}

/// <summary>The speakers of talks and lessons.</summary>
[Record("16d2e704-5e04-4dbc-9663-b8179df90cb5")]
public enum TutorialCharacterTypes
{
    Teacher, TeacherScared, TeacherHappy,
    NinjaHigh, NinjaLow, WesternSword, TenMillion, ForestBower, Shrewmouse, ChiefCook, Witch, Traveler, Shield, Cleaner, Clown,
    Bad_01, Bad_02, Bad_Boss,
    Owl, Priest, Kabuki, BlackIronSword, BlackIronShield,
    Site_FishingVillage, Site_MeatballIsland, Site_PirateBoat, Site_TribalIsland, Site_Lighthouse, Site_MagicSchool, Site_IronCastle,
    Site_MistBusinessman,
}
