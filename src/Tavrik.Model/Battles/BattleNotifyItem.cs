namespace Tavrik.Model;

/// <summary>The report of a past battle, for one of its players.</summary>
[Record("fcc21344-5944-4b2f-bbb1-027e80a43888")]
public partial class BattleNotifyItem
{
    public DateTime Time;
    public BattleNotifyTypes BattleType;
    [Key<LevelBasicInfo>] public string Level;
    public bool AttackerWin;
    public int GoldMod;
    public int RingMod;
    public int DiamondMod;
    public int RankMod;
    public int ProtectedTimesInARow;
    public HotpotBattleItem Hotpot;
    public PlayerReplayItem Replay;
    public bool RevengeStarted;
    public DateTime RevengeEndTime;
    public List<string> OnStageAttackPets = [];
    public List<string> OnStageDefendPets = [];
    public List<string> DefeatedAttackPets = [];
    public List<string> DefeatedDefendPets = [];

    /// <summary>Whether the player can take revenge for a lost defence. A revenge that has already started must be over first.</summary>
    public bool CanRevenge(DateTime now) =>
        BattleType == BattleNotifyTypes.Defend && AttackerWin && (!RevengeStarted || now > RevengeEndTime);

    /// <summary>Marks the slot of the stolen hotpot as robbed, if the hotpot is still there.</summary>
    public void GrabHotpot(GameDataCache cache)
    {
        if (Hotpot == null) return;
        if (Hotpot.IsCookingHotpot)
        {
            if (cache.GetCookingSlotAt(Hotpot.Index) is not { State: CookingSlotStates.HasHotPot } stove || stove.Hotpot != Hotpot.Hotpot)
                return;
            stove.State = CookingSlotStates.HotpotLost;
            cache.UpdateCookingSlot(Hotpot.Index, stove);
        }
        else if (cache.GetHotpotSlotAt(Hotpot.Index) is { State: HotpotSlotStates.HasHotpot } slot && slot.Hotpot == Hotpot.Hotpot)
        {
            slot.State = HotpotSlotStates.HotpotLost;
            cache.UpdateHotpotSlot(Hotpot.Index, slot);
        }
    }

    /// <summary>Removes the stolen hotpot from those that other attackers can take.</summary>
    public void RemoveHotpot(PlayerBattleData battleData)
    {
        if (Hotpot != null) battleData.Hotpots.RemoveAll(Hotpot.IsSameHotpot);
    }
}

/// <summary>The kind of battle, and the player's role in it.</summary>
[Record("a557b37f-3b6e-4022-84de-df0b3a1246fe")]
public enum BattleNotifyTypes
{
    None, Attack, Defend, RevengeDefend, ResourceIslandAttack, ResourceIslandDefend,
}
