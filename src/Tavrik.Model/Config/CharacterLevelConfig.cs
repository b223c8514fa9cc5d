namespace Tavrik.Model;

/// <summary>The requirements of a character level, and everything that it brings.</summary>
[Record("b35a9736-6678-4f5b-a5ed-c32cffe373ca")]
public partial class CharacterLevelConfig
{
    public int LevelUpExp;
    public int LevelUpGold;
    public int ProtectionCatHours;
    public int VitalityMax;
    public int GameStep;
    public int StepShield;
    public int GoldStorageMax;
    public int GoldCatPerHour;
    public int RingCatPerHour;
    public int ExDefendPetHp;
    public int MaxGrabbedHotpotCount;
    public int CardCount;
    public int CardDeckCount;
}
