/*
 * Ranks things such as pets and inventory items by rarity, and pairs a rarity with a rate.
 */
namespace Tavrik.Model;

[Record("023653bb-73a5-49a4-9388-796d8457cf87")]
public enum RareValue
{
    Normal, Rare, Epic, Legend,
}

[Record("bef98bbf-a27a-4cdb-a846-1f0382d749e7")]
public partial class RareRate
{
    public RareValue Rare;
    public float Rate;
}
