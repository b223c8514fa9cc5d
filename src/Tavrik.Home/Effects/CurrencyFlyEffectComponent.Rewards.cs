namespace Tavrik;

/// <summary>The home page, which shows the player's stored hotpots.</summary>
public interface IHotpotTarget
{
    /// <summary>Lets the hotpot of a slot appear at a position in the world and fly to the slot.</summary>
    void HotpotFadeIn(int slot, Vector3 from, float delay);
}

// Lets a whole reward fly: the hotpots immediately, everything else one after the other.
partial class CurrencyFlyEffectComponent
{
    const float Pause = 0.2f;

    public float StartRewardFly(RewardInfo? reward, INode? source, float delay = 0)
    {
        if (reward == null || !source.Exists()) return delay;
        var flies = FlyHotpots(reward, source);
        Fly(reward.Gold, StartGoldFly);
        Fly(reward.Diamond, StartDiamondFly);
        Fly(reward.Ring, StartRingFly);
        FlyToRings(reward.Wasabi, "Icons/Wasabi");
        FlyToRings(reward.Ketchup, "Icons/Ketchup");
        FlyToRings(reward.Beer, "Icons/Beer");
        FlyToRings(reward.Sala, "Icons/Sala");
        FlyToRings(reward.SoySauce, "Icons/SoySauce");
        FlyToRings(reward.Jam, "Icons/Jam");
        Fly(reward.Vitality, StartVitalityFly);
        Fly(reward.Experience, StartExperienceFly);
        if (flies) Rexes.PlaySound.Invoke(Sounds.CurrencyFlyStart);
        return delay;

        void FlyToRings(int value, string icon) =>
            Fly(value, (_, from, at) => StartCurrencyFly(value, from, RingTarget, icon, "Currency_Ring", at, 10));

        void Fly(int value, Func<int, INode?, float, float> start)
        {
            if (value <= 0) return;
            delay = start(value, source, delay) + Pause;
            flies = true;
        }
    }

    /// <summary>Lets each hotpot fly to a slot that contains the same hotpot. Returns whether there was any.</summary>
    static bool FlyHotpots(RewardInfo reward, INode source)
    {
        var slots = DataCache.Data?.HotpotSlots ?? [];
        var taken = new HashSet<int>();
        foreach (var hotpot in reward.Hotpots)
        {
            var index = slots.Index().FirstOrDefault(slot => !taken.Contains(slot.Index) && IsSame(hotpot, slot.Item), (-1, null!)).Index;
            if (index < 0) continue;
            taken.Add(index);
            VuzMapper.Global.Get<IHotpotTarget>()?.HotpotFadeIn(index, source.Object.WorldPosition, 0);
        }
        return taken.Count > 0;
    }

    static bool IsSame(HotpotSlotItem reward, HotpotSlotItem slot) => reward.Hotpot == slot.Hotpot && reward.State == slot.State
        && reward.Duration == slot.Duration && (reward.Rank == 0 || reward.Rank == slot.Rank);
}
