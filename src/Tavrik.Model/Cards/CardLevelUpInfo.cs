namespace Tavrik.Model;

/// <summary>What the cards of one rarity need to level up.</summary>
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

/// <summary>The price and the yield of one level-up.</summary>
[Record]
public partial class CardLevelUpItem
{
    public int CardNum;
    public int Gold;
    public int Ring;
    public int Experience;
}
