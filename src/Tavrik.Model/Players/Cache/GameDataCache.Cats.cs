using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// Two cats produce gold and rings until the player collects them. A third one protects a stove.
partial class GameDataCache
{
    public readonly VuzEventHandle<GoldCatStateNotify> GoldCatStateUpdated = new();
    public readonly VuzEventHandle<RingCatStateNotify> RingCatStateUpdated = new();
    public readonly VuzEventHandle<ProtectionCatStateNotify> ProtectionCatStateUpdated = new();

    public int GetMaxGoldCat() => (NearestLevelConfig?.GoldCatPerHour ?? 0) * (PlayerConfig.Default?.GoldCatStorageMaxTimes ?? 0);
    public int GetMaxRingCat() => (NearestLevelConfig?.RingCatPerHour ?? 0) * (PlayerConfig.Default?.RingCatStorageMaxTimes ?? 0);

    public int GetGoldCatReceive(DateTime now) =>
        Data is { } data ? GetProducedAmount(now - data.GoldCat, NearestLevelConfig?.GoldCatPerHour, GetMaxGoldCat()) : 0;
    public int GetRingCatReceive(DateTime now) =>
        Data is { } data ? GetProducedAmount(now - data.RingCat, NearestLevelConfig?.RingCatPerHour, GetMaxRingCat()) : 0;

    // The limit is applied before the conversion, because after years of waiting the amount wouldn't fit into an int.
    static int GetProducedAmount(TimeSpan elapsed, float? perHour, int max) =>
        (int)Math.Clamp((QuorlGameConfig.Default?.TimeScale ?? 1) * (perHour ?? 0) * ((float)elapsed.TotalSeconds / 3600), 0, max);

    public void UpdateGoldCatState(GoldCatStateNotify notify)
    {
        if (Data is not { } data) return;
        data.GoldCat = notify.LastReceiveTime;
        AnnounceChange(GoldCatStateUpdated, notify, nameof(data.GoldCat));
    }

    public void UpdateRingCatState(RingCatStateNotify notify)
    {
        if (Data is not { } data) return;
        data.RingCat = notify.LastReceiveTime;
        AnnounceChange(RingCatStateUpdated, notify, nameof(data.RingCat));
    }

    public void UpdateProtectionCatState(ProtectionCatStateNotify notify)
    {
        if (Data is not { } data) return;
        data.ProtectionCat = notify.State ?? new();
        AnnounceChange(ProtectionCatStateUpdated, notify, nameof(data.ProtectionCat));
    }

    /// <summary>
    /// Lets the cat protect a stove until one hour after its hotpot is done. Returns false if the cat is resting or
    /// there is no hotpot.
    /// </summary>
    public bool ProtectCooking(int slotIndex)
    {
        var now = Now;
        if (Data?.ProtectionCat is not { } cat || now < cat.CoolDownFinishTime || QuorlGameConfig.Default is not { } config)
            return false;
        if (GetCookingSlotAt(slotIndex) is not { State: CookingSlotStates.HasHotPot } slot || string.IsNullOrEmpty(slot.Hotpot))
            return false;

        var seconds = (float)(slot.FinishTime - now + TimeSpan.FromHours(1)).TotalHours * 3600;
        slot.ProtectionFinishTime = now + config.GetTimeSpan(TimeSpan.FromSeconds(seconds));
        slot.ProtectionDuration = (int)config.GetTimeSpan(seconds);
        cat.CoolDownFinishTime = now + config.GetTimeSpan(TimeSpan.FromHours(PlayerConfig.Default?.ProtectionCatCdHour ?? 0));
        UpdateProtectionCatState(new() { State = cat });
        UpdateCookingSlot(new() { Index = slotIndex, Slot = slot });
        return true;
    }
}
