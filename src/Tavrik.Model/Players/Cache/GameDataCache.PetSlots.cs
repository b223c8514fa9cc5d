using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The open slots of the decks. Each slot requires a character level, and some also cost gold.
partial class GameDataCache
{
    public readonly VuzEventHandle<EquipPetOpenSlotNotify> EquipPetOpenSlotUpdated = new();

    public int GetEquipPetSlotCount() => Data?.EquipPetAttackSlots ?? 0;
    public int GetPetSlotOpenLevel(int openIndex) => QuorlGameConfig.Default?.GetOpenEquipPetSlotLevel(openIndex) ?? 0;
    public bool CanPetSlotOpen(int openIndex) => Data?.CharacterLevel >= GetPetSlotOpenLevel(openIndex);

    bool IsOpenPetSlot(int index) => index >= 0 && index < Math.Min(GetEquipPetSlotCount(), MaxEquipPetSlot);

    /// <summary>
    /// Opens slots. Their number never decreases. <paramref name="defend"/> is ignored, because all decks have the same slots.
    /// </summary>
    public void UpdateOpenPetSlot(int attack, int defend) =>
        UpdateOpenPetSlot(new() { EquipPetSlots = Math.Max(attack, GetEquipPetSlotCount()) });

    public void UpdateOpenPetSlot(EquipPetOpenSlotNotify notify)
    {
        if (Data is not { } data) return;
        data.EquipPetAttackSlots = Math.Max(data.EquipPetAttackSlots, notify.EquipPetSlots);
        AnnounceChange(EquipPetOpenSlotUpdated, notify, nameof(data.EquipPetAttackSlots));
    }

    public void AutoOpenPetSlots()
    {
        AutoOpenPetSlots(BattleSides.Attack);
        AutoOpenPetSlots(BattleSides.Defend);
    }

    /// <summary>Opens all slots that the character level allows and that are free of charge.</summary>
    public bool AutoOpenPetSlots(BattleSides side)
    {
        var first = GetEquipPetSlotCount() + 1;
        var target = first;
        while (AutoOpenPetSlots(side, target)) target++;
        return target > first;
    }

    public bool AutoOpenPetSlots(BattleSides side, int targetSlotCount)
    {
        var open = GetEquipPetSlotCount();
        if (targetSlotCount > MaxEquipPetSlot || open >= targetSlotCount || !CanPetSlotOpen(targetSlotCount - 1)) return false;
        if (QuorlGameConfig.Default?.GetOpenEquipPetSlotPrice(open, targetSlotCount - open) > 0) return false;
        UpdateOpenPetSlot(side == BattleSides.Attack ? targetSlotCount : -1, -1);
        AutoEquipPets();
        return true;
    }
}
