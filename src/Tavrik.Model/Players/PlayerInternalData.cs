/*
 * Stores a player's logins, matches, quests, replays, statistics and progress through the tutorial
 * in one record. The lists start empty, but Periodics and Stats get no initial value here. The two
 * tutorial indexes are positions in lists of PlayerConfig, which the Peek methods only read and
 * the Read methods also advance.
 */
using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>Data about a player that the server never sends to clients.</summary>
[Record("fb2ae7fc-0351-4c51-9d72-ef8bafd27155")]
public partial class PlayerInternalData
{
    public long Id;
    public string PlayerName;
    public string Operator;
    public string AppVersion;
    public int DataVersion;
    public DateTime CreateTime;
    public DateTime LastLoginTime;
    public string LastLoginIP;
    public DateTime LastLogoutTime; // or the last minute in which the player was online
    public float Latency;
    public int NewCardDaily;
    public List<HighScoreBriefItem> HighScores = [];
    public List<long> CandidatePlayerIds = [];
    public List<long> ChallengedPlayerIds = [];
    public List<BattleMatchChallengeInfo> MatchChallengedPlayerIds = [];
    public List<DiamondStatItem> DiamondStats = [];
    public List<BattleNotifyItem> RecentChallengeRecord = [];
    public List<BattleNotifyItem> RecentDefenseRecord = [];
    public List<string> CompletedQuests = [];
    public List<PlayerClaimedQuest> ClaimedQuests = [];
    public int NpcDifficulty;
    public int NpcTowerCount;
    public PlayerPeriodicInfo Periodics;
    public List<BattleNotifyItem> BattleNotifyItems = [];
    public List<BattleNotifyItem> TVReplays = [];
    public DateTime NextTVReplayRefreshTime;
    public PlayerStatsInfo Stats;
    public List<PlayerLevelItem> MainLevel = [];
    /// <summary>
    /// HasNpcReward compares this with the limit in the settings: with a limit of 5, counts 0 to 4
    /// still give rewards. Without settings the limit is 0, so there are none.
    /// </summary>
    public int ChallengNpcRewardTimes;
    public bool FinishTutorial;
    public bool OfferQuestInitFlag;
    /// <summary>
    /// The position of the next level. The tutorial's levels are finished once it reaches the
    /// length of their list, so with 3 levels at 3.
    /// </summary>
    public int TutorialChallangeLevelIndex;
    /// <summary>
    /// Also advances past an empty slot, for which ReadTutorialHotpot returns null.
    /// </summary>
    public int TutorialHotpotIndex;
    public float NpcScoreRateInternal;
    public bool BeginnerGiftClaimed;

    /// <summary>Whether the player still gets rewards for attacks on computer opponents.</summary>
    public bool HasNpcReward => ChallengNpcRewardTimes < (MatchConfig.Default?.NpcRewardMaxTime ?? 0);

    /// <summary>
    /// Only raises the count: with a minimum of 5, 3 becomes 5 and 8 stays.
    /// </summary>
    public void VerifyNpcTowerCountByRankConfig(RankConfig rankConfig) => NpcTowerCount = Math.Max(NpcTowerCount, rankConfig.NpcTowerMin);
}
