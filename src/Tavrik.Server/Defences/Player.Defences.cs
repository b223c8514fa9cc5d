using Tavrik.Data;

namespace Tavrik.Server;

// The player's defences, one for each level, in the order in which they were last saved.
partial class Player
{
    /// <summary>Returns the player's defence of a level, or the level's original layout if they have never changed it.</summary>
    public PlayerDefenseInfo GetDefence(string level) => Saved.Defences.Find(defence => defence.Level == level)
        ?? new() { Level = level, Score = GetLevelScore(level, []), TowerCount = DefenceRules.CountStoreys(level) };

    /// <summary>
    /// Adapts the defences whose levels have changed. If a layout no longer fits its level, the player gets the original one,
    /// but keeps all storeys.
    /// </summary>
    public void UpdateOutdatedDefences()
    {
        foreach (var defence in Saved.Defences.Where(static defence => defence.LevelVersion != GetVersion(defence.Level)))
        {
            defence.LevelVersion = GetVersion(defence.Level);
            // If attackers now score more points than before, the old score would no longer slow them down.
            defence.Score = Math.Max(defence.Score, GetLevelScore(defence.Level, []));
            if (DefenceRules.AreValid(defence.Level, defence.Towers, defence.TowerCount)) continue;
            (defence.Towers, defence.TowerModified) = ([], false);
            defence.TowerCount = Math.Max(defence.TowerCount, DefenceRules.CountStoreys(defence.Level));
        }
    }

    public void SaveDefence(PlayerDefenseInfo defence)
    {
        defence.LevelVersion = GetVersion(defence.Level);
        Saved.Defences.RemoveAll(other => other.Level == defence.Level);
        Saved.Defences.Add(defence);
        SendDefence(defence);
        var counts = Saved.Defences.ConvertAll(other => other.TowerCount);
        UpdateAverageDefendTowerCount((int)counts.Average(), counts.Min(), counts.Max());
    }

    public static int GetVersion(string level) => LevelInfoManager.Global.GetInfo(level)?.GetChallengeLevelVersion() ?? 0;

    /// <summary>Sends all defences to the client, which doesn't store them and needs them after each login.</summary>
    public void SendDefences() => Saved.Defences.ForEach(SendDefence);

    void SendDefence(PlayerDefenseInfo defence)
    {
        defence.Pets = [.. GetDefendPets().Select(pet => ObjectType.Clone(pet)!)];
        UpdateDefense(new() { DefenseInfo = defence });
    }

    /// <summary>After a win, raises the score of the player's own defence of that level and grants it a storey for each star.</summary>
    (int OldScore, int NewScore, int OldTowers, int NewTowers) RaiseDefence(string level, int star, int score)
    {
        var defence = GetDefence(level);
        var (oldScore, oldTowers) = (defence.Score, defence.TowerCount);
        if (star > 0)
        {
            // Higher towers would hold off nearly all attackers, and players could never take revenge.
            var limit = GetTowerLimit(level) / 2;
            defence.Score = Math.Max(defence.Score, BattleConfig.Default!.LimitScore(score));
            defence.TowerCount = Math.Max(defence.TowerCount, Math.Min(defence.TowerCount + star, limit));
            SaveDefence(defence);
        }
        return (oldScore, defence.Score, oldTowers, defence.TowerCount);
    }
}
