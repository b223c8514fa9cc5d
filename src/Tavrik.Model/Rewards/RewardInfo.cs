/*
 * Holds the content of a reward, with one field per currency and lists for the rest. A new
 * currency field also needs an entry in Currencies and a case in Amount, or adding, combining and
 * multiplying pass over it.
 */
namespace Tavrik.Model;

/// <summary>The content of a reward.</summary>
[Record("4eab20dc-de12-4b63-a1a8-d679cac25fe3")]
public partial class RewardInfo
{
    public RewardTypes Type;
    public int Gold;
    public int Diamond;
    public int Ring;
    public int Wasabi;
    public int Ketchup;
    public int Beer;
    public int Sala;
    public int SoySauce;
    public int Jam;
    public int Vitality;
    public int Experience;
    public int BlackIronCoin;
    public List<HotpotSlotItem> Hotpots = [];
    /// <summary>
    /// AddCard and Combine raise the count of the first entry with the same PetCard instead of
    /// adding another.
    /// </summary>
    public List<CardInstance> Cards = [];
    public List<PlayerInventoryItem> InventoryItems = [];
}

/// <summary>The reason for a reward.</summary>
[Record("9b4d1ad3-1933-420c-85a4-3b00149fc112")]
public enum RewardTypes
{
    None, FirstTime, Challenge, Star3, Cat, Chest, Hotpot,
}
