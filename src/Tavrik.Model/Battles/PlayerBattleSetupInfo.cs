namespace Tavrik.Model;

/// <summary>One side of a battle: a player and their deck.</summary>
[Record("3622973f-67d8-40b8-b647-27d68cbbcfb0")]
public partial class PlayerBattleSetupInfo
{
    public long PlayerId;
    public string PlayerName;
    public int CharacterLevel;
    public int Rank;
    public CardProfession Profession;
    public List<PlayerPetItem> Cards = [];

    public string GetDisplayName() => NameHelper.GetDisplayName(PlayerName, PlayerId);
}
