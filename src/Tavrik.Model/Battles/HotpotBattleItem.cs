namespace Tavrik.Model;

/// <summary>A hotpot that an attacker can grab.</summary>
[Record("d14d8457-a780-4693-93fc-3c2db61c9674")]
public partial class HotpotBattleItem
{
    public bool IsCookingHotpot;
    public int Index;
    [Key<HotpotInfo>] public string Hotpot;
    public bool HasFinishTime;
    public DateTime FinishTime;
    public int Duration;
}
