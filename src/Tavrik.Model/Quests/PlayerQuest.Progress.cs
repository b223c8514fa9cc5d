using Tavrik.Model;

namespace Tavrik.QuestModel;

// The progress of a quest. Each of its requirements has an entry of its own, at the same index.
partial class PlayerQuest
{
    List<QuestConditionItem> Items => GetQuestObject()?.Items ?? [];

    /// <summary>Adds missing entries, and makes sure that each count matches its completion.</summary>
    public void EnsureProgressValid()
    {
        Progress ??= [];
        foreach (var (index, item) in Items.Index())
        {
            if (index == Progress.Count) Progress.Add(new());
            if (item == null) continue;
            var entry = Progress[index] ??= new();
            if (entry.Completed) entry.Progress = Math.Max(entry.Progress, item.ValueMax);
            entry.Progress = Math.Max(entry.Progress, 0);
            entry.Completed |= entry.Progress >= item.ValueMax;
        }
    }

    public float GetProgress(int index) => Progress.GetListItemSafe(index)?.GetRate(Items.GetListItemSafe(index)) ?? 0;

    public float GetTotalProgress()
    {
        var items = Items;
        return items.Count == 0 ? 0 : items.Index().Average(entry => Progress.GetListItemSafe(entry.Index)?.GetRate(entry.Item) ?? 0);
    }

    public bool GetIsCompleted() => GetQuestObject()?.Items is { } items
        && items.Index().All(entry => entry.Item != null && Progress.GetListItemSafe(entry.Index)?.Completed == true);

    /// <summary>
    /// Completes the requirements that the player had already met before getting the quest. Call
    /// <see cref="EnsureProgressValid"/> first.
    /// </summary>
    public void CheckStaticCondition(GameDataCache cache)
    {
        foreach (var (index, item) in Items.Index())
        {
            if (item?.ServerConditions.Any(condition => condition?.CheckIsComplated(cache) == true) != true) continue;
            Progress[index].Progress = 1;
            Progress[index].Completed = true;
        }
    }

    public void DebugForceComplete()
    {
        foreach (var entry in Progress.Take(Items.Count))
            entry?.Completed = true;
    }
}
