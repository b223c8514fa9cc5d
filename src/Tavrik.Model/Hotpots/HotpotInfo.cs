namespace Tavrik.Model;

/// <summary>A kind of hotpot, with its cooking time and its rewards.</summary>
[Record("ac33e5ab-cd03-452c-93ba-22e751f1e234")]
public partial class HotpotInfo
{
    public string Name;
    public string ImageKey;
    public HotpotTypes Type;
    public RareValue Rare;
    public int CookingDuration;
    public float RandomWeight;
    public int OpenedCharacterLevel;
    public RewardInfo FixedReward;
    public List<string> PooledRewardsA = [];
    public List<string> PooledRewardsB = [];
    public List<string> PooledRewardsC = [];
    public List<string> PooledRewardsD = [];

    static readonly ResettableValue<List<(string Id, HotpotInfo Hotpot)>> _hotpots = new();

    static List<(string Id, HotpotInfo Hotpot)> All => _hotpots.Value ?? [];

    public static void CreateCache() => _hotpots.Value = [.. CurrentRecords.Of<HotpotInfo>()];

    /// <summary>Returns the id of a random hotpot. If the configuration contains rates, they decide its rarity first.</summary>
    public static string? GetRandomHotpotKey(Random rnd, HotpotRareConfig? config) =>
        config is { Exist: true }
            ? GetRandomHotpotKey(rnd, config.GetRandomRareValue(rnd)) : Draw(rnd, All.Where(h => h.Hotpot.RandomWeight > 0));

    public static string? GetRandomHotpotKey(Random rnd, RareValue rare) =>
        Draw(rnd, All.Where(h => h.Hotpot.Rare == rare || !Enum.IsDefined(rare)));

    /// <summary>Returns the id of a random hotpot that players of a character level can get.</summary>
    public static string? GetRandomHotpotKey(Random rnd, RareValue rare, int characterLevel) =>
        Draw(rnd, All.Where(h => h.Hotpot.Rare == rare && h.Hotpot.OpenedCharacterLevel <= characterLevel));

    /// <summary>Returns the id of a random hotpot. All that have a weight are equally likely.</summary>
    public static string? GetRandomHotpotKeyNoWeight(Random rnd) =>
        All.Where(h => h.Hotpot.RandomWeight > 0).Select(h => h.Id).ToList().GetRandomListItem(rnd);

    public static HotpotInfo? GetHotpotInfo(HotpotTypes type, RareValue rare) =>
        All.Find(h => h.Hotpot.Type == type && h.Hotpot.Rare == rare).Hotpot;

    // The reward pools for a rank, counted from 0.
    public RewardPoolEx? GetRewardPoolA(int index) => GetRewardPool(PooledRewardsA, index);
    public RewardPoolEx? GetRewardPoolB(int index) => GetRewardPool(PooledRewardsB, index);
    public RewardPoolEx? GetRewardPoolC(int index) => GetRewardPool(PooledRewardsC, index);
    public RewardPoolEx? GetRewardPoolD(int index) => GetRewardPool(PooledRewardsD, index);

    static RewardPoolEx? GetRewardPool(List<string> pools, int index) =>
        DataStorage.GetObject<RewardPoolEx>(pools.GetListItemMinMax(index));

    static string? Draw(Random rnd, IEnumerable<(string Id, HotpotInfo Hotpot)> hotpots) =>
        WeightedPick.Draw(rnd, hotpots, hotpot => hotpot.RandomWeight);
}

/// <summary>The main reward of a hotpot.</summary>
[Record("f2b68131-cdd3-4c5b-aba8-f17214ea5276")]
public enum HotpotTypes
{
    Card, Gold, Experience, Diamond, Ring, Strengthen, Vitality, All,
}
