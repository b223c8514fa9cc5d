/*
 * Records which story rewards the player has and whether they are claimed. UpdateStoryRewardChest
 * adds or changes an entry, announces it and then updates the mapped rewards, whereas
 * AddStoryRewardChest leaves an existing entry alone, so a claimed reward stays claimed.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

partial class GameDataCache
{
    public readonly VuzEventHandle<StoryRewardUpdateNotify> StoryRewardUpdated = new();

    public PlayerStoryRewardItem? GetStoryRewardChest(string? key) =>
        string.IsNullOrEmpty(key) ? null : Data?.StoryRewards.FindLast(item => item?.Reward == key);

    public void AddStoryRewardChest(string? key)
    {
        // An empty key also gets past this check, but UpdateStoryRewardChest ignores it.
        if (GetStoryRewardChest(key) == null) UpdateStoryRewardChest(key, false);
    }

    public void UpdateStoryRewardChest(string? key, bool isClaimed)
    {
        if (Data == null || string.IsNullOrEmpty(key)) return;
        var item = GetStoryRewardChest(key);
        if (item == null) Data.StoryRewards.Add(item = new() { Reward = key });
        item.IsClaimed = isClaimed;
        AnnounceChange(StoryRewardUpdated, new() { RewardKey = key, IsClaimed = isClaimed });
        _mappedStoryRewards.Set(ModelTree, key, item);
    }
}
