using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A reward that is worked out when it is given.</summary>
[Record("9e99346d-3d6a-404c-84fe-7b8673b5b81e")]
public partial class RewardStrategyInfo
{
    public RewardStrategy Strategy;
    public QuestIcon Icon;
}

/// <summary>A way to work out a reward.</summary>
public abstract partial class RewardStrategy
{
    /// <summary>The number that players see beside its picture.</summary>
    public virtual int GetRewardValue() => 0;

    /// <summary>The reward itself; null if only the server knows it.</summary>
    public virtual RewardInfo? RewardCalculate(GameDataCache cache, float rewardRate) => null;
}
