/*
 * Keeps the daily tasks in numbered slots of the player's record. An event raises the progress of
 * matching tasks one by one, and each raised slot goes through UpdateDailyTask, which stores and
 * announces it. A reward can be claimed once the progress reaches the task's maximum.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

partial class GameDataCache
{
    public readonly VuzEventHandle<DailyTaskNotify> DailyTaskUpdated = new();
    public readonly VuzEventHandle<DailyTaskClearNotify> DailyTaskCleared = new();

    public void UpdateDailyTask(int index, DailyTaskSlotItem? item)
    {
        if (Data == null || item == null || !CheckIndex(index, MaxListSize, nameof(Data.DailyTaskSlots))) return;
        Store(Data.DailyTaskSlots, index, item);
        AnnounceChange(DailyTaskUpdated, new() { Index = index, Item = item }, nameof(Data.DailyTaskSlots));
    }

    public void ClearDailyTask()
    {
        if (Data == null) return;
        Data.DailyTaskSlots.Clear();
        AnnounceChange(DailyTaskCleared, DailyTaskClearNotify.Empty, nameof(Data.DailyTaskSlots));
    }

    /// <summary>Advances each task that counts the event.</summary>
    public void HandleDailyTaskEvent(string key)
    {
        // Loops over a copy, because UpdateDailyTask writes to the list during the loop. Without a
        // record there is nothing to loop over.
        foreach (var (index, slot) in Data?.DailyTaskSlots.ToArray().Index() ?? [])
        {
            // A finished task is skipped, so progress stops at the maximum: with a maximum of 3,
            // an event takes 2 to 3 and the next one changes nothing.
            if (slot?.GetDailyTaskObject() is not { } task || string.IsNullOrEmpty(key)
                || task.Type?.EventKey != key || slot.Value >= task.MaxValue) continue;
            slot.Value++;
            UpdateDailyTask(index, slot);
        }
    }

    /// <summary>Returns the number of rewards that the player can claim. Daily tasks are unlocked together with the ring cat.</summary>
    public int CountDailyTaskReward() => !IsGameSystemOpened(GameSystemEnum.RingCat) ? 0
        : Data!.DailyTaskSlots.Count(slot => slot is { IsClaimed: false }
            && slot.GetDailyTaskObject() is { } task && slot.Value >= task.MaxValue);
}
