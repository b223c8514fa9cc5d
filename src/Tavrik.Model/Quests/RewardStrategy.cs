using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A reward that is calculated when it is given.</summary>
[Record("9e99346d-3d6a-404c-84fe-7b8673b5b81e")]
public partial class RewardStrategyInfo
{
    public RewardStrategy Strategy;
    public QuestIcon Icon;
}

/// <summary>A way to calculate a reward.</summary>
public abstract partial class RewardStrategy
{
    /// <summary>Returns the number that is shown beside the reward's picture.</summary>
    public virtual int GetRewardValue() => 0;

    /// <summary>Returns the reward, or null if only the server can calculate it.</summary>
    public virtual RewardInfo? RewardCalculate(GameDataCache cache, float rewardRate) => null;
}
