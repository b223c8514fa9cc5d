namespace Tavrik.Model;

/// <summary>The pets that defend a level and, with MyCardOverride, those that replace the player's deck.</summary>
[Record("e1ea9a45-8caf-414f-a3df-ed02e2f94bcc")]
public partial class LevelPetSetupInfo
{
    public CardProfession DefenderProfession;
    public List<PlayerPetItem> DefendCards = [];
    public bool DefenderEnergyBallDisabled;
    public bool MyCardOverride;
    public CardProfession MyProfession;
    public List<PlayerPetItem> MyCards = [];
    public bool HideDefenseCards;
}
