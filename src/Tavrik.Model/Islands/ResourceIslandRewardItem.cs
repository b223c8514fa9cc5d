namespace Tavrik.Model;

/// <summary>What an island gives for a battle and for a win, before it is scaled.</summary>
[Record("c8adca20-3e02-4806-8b89-95a3786349d5")]
public partial class ResourceIslandRewardItem
{
    public ChestQuality ChestRare;
    public RareValue RewardRare;
    public float RandomWeight;
    [Key<ValueLevelUpInfo>] public string LevelUps;
    public float BattleGold;
    public float BattleRing;
    public float BattleDiamond;
    public float BattleExp;
    public float WinGold;
    public float WinRing;
    public float WinWasabi;
    public float WinKetchup;
    public float WinBeer;
    public float WinSala;
    public float WinSoySauce;
    public float WinJam;
    public float WinDiamond;
    public float WinExp;
    public float WinCardNormal;
    public float WinCardRare;
    public float WinCardEpic;
    public float WinCardLegend;
}
