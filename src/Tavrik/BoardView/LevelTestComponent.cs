/*
 * Holds the values that describe a test game as plain settable properties, without logic or
 * checks. Unless something sets them, a game has a target of 10000, 30 steps, level 1 for both
 * sides and pets enabled on both. Names and levels of pets are separate properties, matched only
 * by side and number.
 */
namespace Tavrik.Game;

/// <summary>The settings of a test game.</summary>
public sealed class LevelTestComponent : Component
{
    public string DebugLevel { get; set; } = "SideLevel.S_001_01";
    public int TargetScore { get; set; } = 10000;
    public int StepLimit { get; set; } = 30;
    /// <summary>
    /// Without an initializer, both professions start at the enum's zero value.
    /// </summary>
    public CardProfession MyProfession { get; set; }
    public CardProfession DefenderProfession { get; set; }
    public int MyCharacterLevel { get; set; } = 1;
    public int DefenderCharacterLevel { get; set; } = 1;
    public bool MyPetEnabled { get; set; } = true;
    public bool DefenderPetEnabled { get; set; } = true;
    /// <summary>
    /// Each name belongs to the level with the same number, so MyPet1 goes with MyPet1Level; change
    /// or reorder them in pairs.
    /// </summary>
    public string MyPet1 { get; set; } = "";
    public string MyPet2 { get; set; } = "";
    public string MyPet3 { get; set; } = "";
    public string MyPet4 { get; set; } = "";
    public string MyPet5 { get; set; } = "";
    public string MyPet6 { get; set; } = "";
    public string DefenderPet1 { get; set; } = "";
    public string DefenderPet2 { get; set; } = "";
    public string DefenderPet3 { get; set; } = "";
    public string DefenderPet4 { get; set; } = "";
    public string DefenderPet5 { get; set; } = "";
    public string DefenderPet6 { get; set; } = "";
    /// <summary>
    /// Nothing here limits a level, so zero or a negative number is kept as it is.
    /// </summary>
    public int MyPet1Level { get; set; } = 1;
    public int MyPet2Level { get; set; } = 1;
    public int MyPet3Level { get; set; } = 1;
    public int MyPet4Level { get; set; } = 1;
    public int MyPet5Level { get; set; } = 1;
    public int MyPet6Level { get; set; } = 1;
    public int DefenderPet1Level { get; set; } = 1;
    public int DefenderPet2Level { get; set; } = 1;
    public int DefenderPet3Level { get; set; } = 1;
    public int DefenderPet4Level { get; set; } = 1;
    public int DefenderPet5Level { get; set; } = 1;
    public int DefenderPet6Level { get; set; } = 1;
}
