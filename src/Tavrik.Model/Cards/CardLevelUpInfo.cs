namespace Tavrik.Model;

/// <summary>The settings of all pet cards of one rarity, such as the price of each level.</summary>
[Record("39967be8-b868-4e37-b02d-e770b46d14a2")]
public partial class CardLevelUpInfo
{
    public RareValue Rare;
    public List<CardLevelUpItem> LevelUps = [];
    public int ArrayStartIndex;
    public int CardPeriodic;
    public int HotpotPeriodic;
    public int CardHotpotPoints;
    public int SocialShareRewardCountNew;
    public int SocialInviteRewardCount;
}

/// <summary>The price of one level, and the experience that it brings.</summary>
[Record]
public partial class CardLevelUpItem
{
    public int CardNum;
    public int Gold;
    public int Ring;
    public int Experience;
}
