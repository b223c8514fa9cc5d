namespace Tavrik.Model;

/// <summary>What a profession grants to the player's character.</summary>
[Record]
public partial class ProfessionInfo
{
    public CardProfession Profession;
    public List<ProfessionAbilityInfo> Abilities = [];
    [Key<StickInfo>] public string Stick;
}

/// <summary>One ability of a profession, and where the character's page shows it.</summary>
[Record]
public partial class ProfessionAbilityInfo
{
    public ProfessionSlots Slot;
    public CharacterAbilities Ability;
    public int Value;
    public int ValueAlt;
    public int Power;
    public bool DisplayValue;
}

/// <summary>The places of the abilities on the character's page.</summary>
[Record]
public enum ProfessionSlots
{
    Top, LeftSide, RightSide, Match45, Match6, StickLength, DishLength, Step, Defend,
}
