namespace Tavrik.Model;

/// <summary>A stove with its hotpot.</summary>
[Record("5d2c047a-9372-4efc-ad7c-1c1cadb2155b")]
public partial class CookingSlotItem
{
    public CookingSlotStates State;
    [Key<HotpotInfo>] public string Hotpot;
    public int Rank;
    public DateTime FinishTime;
    public DateTime ProtectionFinishTime;
    public int ProtectionDuration;

    /// <summary>Returns the whole cooking time. Small hotpots cook faster than others of their kind.</summary>
    public TimeSpan GetCookingTime()
    {
        var usual = TimeSpan.FromSeconds(GetHotpotObject()?.CookingDuration ?? 0);
        // As long as no cat has protected the stove, ProtectionFinishTime is the time when the cooking started.
        return ProtectionDuration == 0 && FinishTime - ProtectionFinishTime < usual ? FinishTime - ProtectionFinishTime : usual;
    }

    /// <summary>Returns the part of the cooking time that has passed, from 0 to 1.</summary>
    public float GetProgress(DateTime now) =>
        GetCookingTime() is var whole && whole > TimeSpan.Zero ? (float)Math.Clamp(1 - (FinishTime - now) / whole, 0, 1) : 0;

    /// <summary>Returns the price in diamonds for finishing the hotpot immediately.</summary>
    public int ConvertDiamondFromRestTime(ShopConfig shopConfig, DateTime now) => shopConfig.ConvertDiamondFromTime(FinishTime - now);
}

/// <summary>The state of a stove. HotpotLost means that its hotpot was stolen.</summary>
[Record("3423606a-4c3a-4761-b9fc-4a0af1f67cae")]
public enum CookingSlotStates
{
    Empty, SlotOpening, HasHotPot, HotpotLost,
}
