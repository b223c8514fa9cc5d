namespace Tavrik.Model;

/// <summary>A list of possible rewards, one of which is drawn.</summary>
[Record("fff9a77e-2508-494f-81ba-49d38673a472")]
public partial class RewardPool
{
    public List<RewardPoolItem> PoolItems = [];

    // The lowest minimum and the highest maximum of all rows. If a row's maximum is below its minimum, its minimum counts.
    public int GetGoldMin() => PoolItems.Min(row => row.GoldMin);
    public int GetGoldMax() => PoolItems.Max(row => Math.Max(row.GoldMin, row.GoldMax));
    public int GetDiamondMin() => PoolItems.Min(row => row.DiamondMin);
    public int GetDiamondMax() => PoolItems.Max(row => Math.Max(row.DiamondMin, row.DiamondMax));
    public int GetRingMin() => PoolItems.Min(row => row.RingMin);
    public int GetRingMax() => PoolItems.Max(row => Math.Max(row.RingMin, row.RingMax));
    public int GetVitalityMin() => PoolItems.Min(row => row.VitalityMin);
    public int GetVitalityMax() => PoolItems.Max(row => Math.Max(row.VitalityMin, row.VitalityMax));
    public int GetHotpotMin() => PoolItems.Min(row => row.HotpotMin);
    public int GetHotpotMax() => PoolItems.Max(row => Math.Max(row.HotpotMin, row.HotpotMax));
}

/// <summary>A possible reward, with the range of each amount.</summary>
[Record("1c93c1e3-f76a-433d-ba8c-ea53acc8bf7e")]
public partial class RewardPoolItem
{
    public float PoolRate;
    public int GoldMin;
    public int GoldMax;
    public int DiamondMin;
    public int DiamondMax;
    public int RingMin;
    public int RingMax;
    public int VitalityMin;
    public int VitalityMax;
    public int MagicItemMin;
    public int MagicItemMax;
    public int HotpotMin;
    public int HotpotMax;
    public HotpotRareConfig HotpotRare;
    public List<RewardPoolCard> Cards = [];
    public List<RewardPoolLevel> Levels = [];
}

/// <summary>The number of cards of one rarity, as a range.</summary>
[Record("06389136-6331-4710-a0d4-dd8344bce482")]
public partial class RewardPoolCard
{
    public RareValue Rare;
    public int Min;
    public int Max;
    public float Percentage;
}

/// <summary>The levels of cards of one rarity, as a range.</summary>
[Record("2145001a-72b6-4fbb-8663-cda6021aff28")]
public partial class RewardPoolLevel
{
    public RareValue Rare;
    public int Min;
    public int Max;
}

[Record("73c195ab-6c7f-4044-a484-141e4e77732f")]
public partial class RewardPoolMagicItem;
