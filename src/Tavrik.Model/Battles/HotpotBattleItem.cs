namespace Tavrik.Model;

/// <summary>A hotpot that an attacker can take.</summary>
[Record("d14d8457-a780-4693-93fc-3c2db61c9674")]
public partial class HotpotBattleItem
{
    public bool IsCookingHotpot;
    public int Index;
    [Key<HotpotInfo>] public string Hotpot;
    public bool HasFinishTime;
    public DateTime FinishTime;
    public int Duration;

    public HotpotBattleItem() { }

    /// <summary>Creates the item of a stored hotpot.</summary>
    public HotpotBattleItem(HotpotSlotItem slot, int index)
    {
        Index = index;
        Hotpot = slot.Hotpot;
        Duration = slot.Duration;
    }

    /// <summary>Creates the item of a hotpot on a stove. Its duration is the remaining time in whole seconds.</summary>
    public HotpotBattleItem(CookingSlotItem slot, int index)
    {
        IsCookingHotpot = true;
        Index = index;
        Hotpot = slot.Hotpot;
        HasFinishTime = true;
        FinishTime = slot.FinishTime;
        Duration = Math.Max(0, (int)(slot.FinishTime - ModelClock.Now).TotalSeconds);
    }

    public RareValue GetRare() => GetHotpotObject()?.Rare ?? RareValue.Normal;

    /// <summary>Whether both items stand for the same hotpot in the same slot.</summary>
    internal bool IsSameHotpot(HotpotBattleItem? other) =>
        other != null && other.IsCookingHotpot == IsCookingHotpot && other.Index == Index && other.Hotpot == Hotpot;
}
