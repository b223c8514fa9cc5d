/*
 * Draws a rarity in proportion to four rates, which needn't add up to 1 or 100. HotpotInfo checks
 * Exist before it draws, because without any positive rate the draw would fall through to Legend.
 */
namespace Tavrik.Model;

/// <summary>How likely hotpots of each rarity are, in relation to each other.</summary>
[Record("a5ca196b-85ae-411a-99d6-4b8720a736c3")]
public partial class HotpotRareConfig
{
    public float HotpotRate_N;
    public float HotpotRate_R;
    public float HotpotRate_SR;
    public float HotpotRate_SSR;

    public bool Exist => HotpotRate_N > 0 || HotpotRate_R > 0 || HotpotRate_SR > 0 || HotpotRate_SSR > 0;

    /// <summary>
    /// Subtracts each rate that the draw has passed. With rates 70, 20, 8 and 2, a draw of 95
    /// leaves 25, then 5, which is below 8 and gives Epic.
    /// </summary>
    public RareValue GetRandomRareValue(Random rnd)
    {
        var rest = RandomHelper.Range(rnd, 0, HotpotRate_N + HotpotRate_R + HotpotRate_SR + HotpotRate_SSR);
        if (rest < HotpotRate_N) return RareValue.Normal;
        rest -= HotpotRate_N;
        if (rest < HotpotRate_R) return RareValue.Rare;
        rest -= HotpotRate_R;
        return rest < HotpotRate_SR ? RareValue.Epic : RareValue.Legend;
    }
}
