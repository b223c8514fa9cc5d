namespace Tavrik.Server;

partial class Player
{
    /// <summary>Draws the reward of a hotpot, once from each of its pools.</summary>
    /// <param name="rank">The player's rank points when the hotpot was won.</param>
    public RewardInfo DrawHotpot(HotpotInfo hotpot, int rank)
    {
        var level = BattleConfig.Default!.GetRankIndex(rank) + 1;
        RewardPoolEx?[] pools = [hotpot.GetRewardPoolA(level - 1), hotpot.GetRewardPoolB(level - 1),
            hotpot.GetRewardPoolC(level - 1), hotpot.GetRewardPoolD(level - 1)];
        var reward = pools.Aggregate(new RewardInfo(), (sum, pool) => sum.Combine(Draw(pool, level))).Combine(hotpot.FixedReward);
        reward.Type = RewardTypes.Hotpot;
        reward.Gold = (int)(QuorlGameConfig.Default!.HotpotGoldRate * reward.Gold);
        AddDueCard(reward, hotpot.Rare);
        return reward;
    }

    /// <summary>Replaces a common card by a rarer one if the player hasn't received any for a long time.</summary>
    void AddDueCard(RewardInfo reward, RareValue hotpotRare)
    {
        var common = reward.Cards.Find(card => card.GetPetCardObject()?.Rare == RareValue.Normal);
        if (common == null) return;
        var due = Internal.Periodics.IncreaseCardPeriodic(hotpotRare);
        if (due == RareValue.Normal) return;
        Internal.Periodics.ResetCardPeriodic(due);
        if (PickPet(due, reward, null) is not { } pet) return;
        if (--common.Count == 0) reward.Cards.Remove(common);
        reward.AddCard(pet, 1);
    }
}
