namespace Tavrik.Model;

/// <summary>
/// The rewards of an island, before they are scaled. There is one for each won battle and one for holding the island
/// until its time is up.
/// </summary>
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

    static readonly ResettableValue<List<(string Id, ResourceIslandRewardItem Reward)>> _rewards = new();

    public static void CreateCache() => _rewards.Value = [.. CurrentRecords.Of<ResourceIslandRewardItem>()];

    /// <summary>Returns a random kind of island. The weights decide how likely each kind is.</summary>
    public static string? GetRandomIslandKey(Random rnd) => WeightedPick.Draw(rnd, _rewards.Value ?? [], reward => reward.RandomWeight);

    /// <summary>Scales an amount with the table's value at an index.</summary>
    public int GetLevelUpValueInt(int index, float value) => (int)((GetLevelUpsObject()?.GetValue(index) ?? 1) * value);

    public int GetBattleGold(int index) => GetLevelUpValueInt(index, BattleGold);
    public int GetBattleRing(int index) => GetLevelUpValueInt(index, BattleRing);
    public int GetBattleDiamond(int index) => GetLevelUpValueInt(index, BattleDiamond);
    public int GetBattleExp(int index) => GetLevelUpValueInt(index, BattleExp);

    public int GetWinCurrency(CurrencyTypes type, int index) => GetLevelUpValueInt(index, type switch
    {
        CurrencyTypes.Experience => WinExp,
        CurrencyTypes.Gold => WinGold,
        CurrencyTypes.Diamond => WinDiamond,
        CurrencyTypes.Ring => WinRing,
        CurrencyTypes.Wasabi => WinWasabi,
        CurrencyTypes.Ketchup => WinKetchup,
        CurrencyTypes.Beer => WinBeer,
        CurrencyTypes.Sala => WinSala,
        CurrencyTypes.SoySauce => WinSoySauce,
        CurrencyTypes.Jam => WinJam,
        _ => 0,
    });

    public int GetWinCard(RareValue rare, int index) => GetLevelUpValueInt(index, rare switch
    {
        RareValue.Normal => WinCardNormal,
        RareValue.Rare => WinCardRare,
        RareValue.Epic => WinCardEpic,
        RareValue.Legend => WinCardLegend,
        _ => 0,
    });
}
