namespace Tavrik.Model;

/// <summary>A stove: what cooks on it and until when.</summary>
[Record("5d2c047a-9372-4efc-ad7c-1c1cadb2155b")]
public partial class CookingSlotItem
{
    public CookingSlotStates State;
    [Key<HotpotInfo>] public string Hotpot;
    public int Rank;
    public DateTime FinishTime;
    public DateTime ProtectionFinishTime;
    public int ProtectionDuration;

    /// <summary>How far the hotpot is, from 0 to 1.</summary>
    public float GetProgress(DateTime now)
    {
        var whole = TimeSpan.FromSeconds(GetHotpotObject()?.CookingDuration ?? 0);
        // Some take less time than others of their kind. Until a cat guards the stove, its protection has ended when the cooking began.
        if (ProtectionDuration == 0 && FinishTime - ProtectionFinishTime < whole) whole = FinishTime - ProtectionFinishTime;
        return whole > TimeSpan.Zero ? (float)Math.Clamp(1 - (FinishTime - now) / whole, 0, 1) : 0;
    }

    /// <summary>What finishing at once costs.</summary>
    public int ConvertDiamondFromRestTime(ShopConfig shopConfig, DateTime now) => shopConfig.ConvertDiamondFromTime(FinishTime - now);
}

/// <summary>What is on a stove.</summary>
[Record("3423606a-4c3a-4761-b9fc-4a0af1f67cae")]
public enum CookingSlotStates
{
    Empty, SlotOpening, HasHotPot, HotpotLost,
}
