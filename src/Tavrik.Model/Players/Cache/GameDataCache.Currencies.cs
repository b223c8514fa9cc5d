/*
 * Maps each currency type to a field of the player's record, so that one getter and one setter
 * serve them all. Both ask HasBalance before they call Balance, which throws for a type without a
 * field. UpdateCurrency limits the value, writes it through the reference that Balance returns,
 * and announces the new value with its signed difference.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

partial class GameDataCache
{
    public readonly VuzEventHandle<CurrencyUpdateNotify> CurrencyUpdated = new();

    public int GetMaxVitality() => NearestLevelConfig?.VitalityMax ?? 0;
    public int GetMaxGold() => NearestLevelConfig?.GoldStorageMax ?? 0;
    /// <summary>
    /// Without a record the comparison with null is false. Without a level config the limit is 0,
    /// so a balance of 0 already counts as full.
    /// </summary>
    public bool IsGoldFull() => Data?.Gold >= GetMaxGold();

    public int GetCurrency(CurrencyTypes type) => Data != null && HasBalance(type) ? Balance(Data, type) : 0;

    /// <summary>Sets a balance, within its limits.</summary>
    public void UpdateCurrency(CurrencyTypes type, int value)
    {
        if (Data == null || !HasBalance(type)) return;
        value = Math.Max(value, 0);
        // Only vitality has an upper limit here: with a maximum of 50, a request for 70 stores 50.
        // Without a config the maximum would read as 0 and wipe the balance, so the limit is
        // skipped.
        if (type == CurrencyTypes.Vitality && NearestLevelConfig != null) value = Math.Min(value, GetMaxVitality());

        ref var balance = ref Balance(Data, type);
        // Uses the limited value: with 30 stored, a request for -5 gives a value of 0 and an
        // increment of -30.
        var increment = value - balance;
        if (increment == 0) return;
        balance = value;
        // Rank is the one type whose field has a different name, so its name can't come from the
        // enum.
        AnnounceChange(CurrencyUpdated, new() { CurrencyType = type, Value = value, Increment = increment }, type == CurrencyTypes.Rank
            ? nameof(Data.BattleRank) : type.ToString());
    }

    static bool HasBalance(CurrencyTypes type) => type != CurrencyTypes.None && Enum.IsDefined(type);

    static ref int Balance(GameData data, CurrencyTypes type)
    {
        switch (type)
        {
            case CurrencyTypes.Experience: return ref data.Experience;
            case CurrencyTypes.Vitality: return ref data.Vitality;
            case CurrencyTypes.Gold: return ref data.Gold;
            case CurrencyTypes.Diamond: return ref data.Diamond;
            case CurrencyTypes.Star: return ref data.Star;
            case CurrencyTypes.Ring: return ref data.Ring;
            case CurrencyTypes.Rank: return ref data.BattleRank;
            case CurrencyTypes.Wasabi: return ref data.Wasabi;
            case CurrencyTypes.Ketchup: return ref data.Ketchup;
            case CurrencyTypes.Beer: return ref data.Beer;
            case CurrencyTypes.Sala: return ref data.Sala;
            case CurrencyTypes.SoySauce: return ref data.SoySauce;
            case CurrencyTypes.Jam: return ref data.Jam;
            case CurrencyTypes.BlackIronCoin: return ref data.BlackIronCoin;
            default: throw new ArgumentOutOfRangeException(nameof(type));
        }
    }
}
