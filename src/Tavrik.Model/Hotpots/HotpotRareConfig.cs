namespace Tavrik.Model;

/// <summary>How likely a hotpot of each rarity is.</summary>
[Record("a5ca196b-85ae-411a-99d6-4b8720a736c3")]
public partial class HotpotRareConfig
{
    public float HotpotRate_N;
    public float HotpotRate_R;
    public float HotpotRate_SR;
    public float HotpotRate_SSR;
}
