/*
 * Names the currencies and pairs one with an amount, for example in the prices of a quest.
 */
namespace Tavrik.Model;

[Record("3d5cc6ca-2e6f-4584-86ef-e0971d093962")]
public enum CurrencyTypes
{
    None, Experience, Vitality, Gold, Diamond, Star, Ring, Rank, Wasabi, Ketchup, Beer, Sala, SoySauce, Jam,
    BlackIronCoin,
}

/// <summary>An amount of one currency.</summary>
[Record("de9f14a3-105f-4975-92b3-268ac7101561")]
public partial class CurrencyValue
{
    public CurrencyTypes CurrencyType;
    public int Value;
}
