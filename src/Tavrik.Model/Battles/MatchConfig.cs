/*
 * Holds tuning values as plain data and applies none of them itself. PlayerBattleData reads it
 * through MatchConfig.Default and falls back to 0 when that is null.
 */
namespace Tavrik.Model;

/// <summary>The settings for finding opponents, and for computer opponents.</summary>
[Record("6c470fd7-9af5-4239-bc41-172a20dae634"), Singleton]
public partial class MatchConfig
{
    public const bool Option_ShowNpcSuffix = true;

    public int AssessmentTimeLimit;
    public int InitBattleTimeLimit;
    public int ProlongBattleTimeLimit;
    public int ProlongTimeSpan;
    public int RefreshBattleResetTimeSpan;
    public int ChallengeKeepTime;
    [Key<ValueLevelUpInfo>] public string RefreshingBattlePrices;
    public int NotifyItemMax;
    public int MatchRetryCount;
    public int PlayerDefenseLevelCount;
    /// <summary>
    /// GetRandomDefenseInfo uses this both as the minimum number of defences and as the size of the
    /// pool: with 3, a player with 5 defences gets one of the 3 with the most towers, a player with
    /// 2 gets null.
    /// </summary>
    public int PlayerDefenseLevelCountElected;
    public int CandidateStoreMax;
    public int CandidateRefreshVal;
    public float NpcLevelHotpotRate;
    public int NpcTowerInitial;
    public int NpcTowerIncrement;
    public int NpcTowerDecrement;
    public int NpcTowerIncrementMax;
    [Key<ValueLevelUpInfo>] public string NpcRankModRateUp;
    [Key<ValueLevelUpInfo>] public string NpcScoreRateUp;
    [Key<ValueLevelUpInfo>] public string NpcScoreRateDown;
    public int NpcDifficaltyDecreaseByHours;
    public int NpcScoreRandomOffset;
    public int NpcRewardMaxTime;
    public HotpotRareConfig NpcHotpotConfig;
    public float DefendScoreIsolationRate;

    /// <summary>
    /// Next excludes its upper bound, so the name is a number from 0 to 9999 without leading zeros,
    /// and two calls can return the same one.
    /// </summary>
    public static string GetRandomFakePlayerName(Random rnd) => rnd.Next(10000).ToString();
}
