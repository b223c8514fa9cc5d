namespace Tavrik.Server;

partial class Player
{
    /// <summary>
    /// Whether the player can play a level. Main levels open one after the other. A side level is open while the player
    /// has its quest and meets the quest's preconditions.
    /// </summary>
    public bool IsLevelOpen(string level) => GetPlayableLevel(level) != null || Data.Quests.Exists(quest =>
        quest.GetQuestObject() is { } info && info.BindingSideLevel == level
        && info.PreConditions.TrueForAll(condition => condition.TestCondition(this)));

    public bool HasCleared(string level) => IsLevelCleared(level) || Saved.ClearedSideLevels.Contains(level);

    /// <summary>Stores the result and returns how many stars it adds to the player's best one. Only main levels have stars.</summary>
    public int ClearLevel(string level, int star, int score)
    {
        if (GetPlayableLevel(level) is not { } item)
        {
            if (!Saved.ClearedSideLevels.Contains(level)) Saved.ClearedSideLevels.Add(level);
            return 0;
        }
        var more = Math.Max(star - item.Star, 0);
        UpdateLevelState(level, star, BattleConfig.Default!.LimitScore(score));
        return Earn(CurrencyTypes.Star, more);
    }

    /// <summary>
    /// Whether a replay leads to the same game. A record doesn't name the player's abilities, so replays use all that the
    /// profession has.
    /// </summary>
    public bool CanBeReplayed(FinishLevelInfo info) => !info.IsDebugging && Data.CharacterAbility is { Enabled: true } character
        && ProfessionInfo.GetProfessionAbilities(Saved.Game.Player.Profession).All(character.Abilities.Contains);

    /// <summary>Opens the next main level if the player has cleared all open ones.</summary>
    public void OpenNextLevel()
    {
        if (!IsMainLevelCleared()) return;
        var levels = DataStorage.GetCollection("MainLevel")?.DataIds.OfType<string>() ?? [];
        if (levels.FirstOrDefault(level => GetMainLevel(level) == null) is { } next) AddLevel(next, notify: true);
    }

    public RewardInfo DrawFirstReward(string key, LevelBasicInfo level)
    {
        var reward = Draw(level.GetFirstTimeExtraRewardObject()).Combine(level.FirstTimeRewards);
        reward.Type = RewardTypes.FirstTime;
        var condition = DataStorage.GetObject<LevelConditionInfo>(key);
        if (condition != null) reward.AddCurrency(condition.RewardType, condition.RewardValue);
        return reward;
    }
}
