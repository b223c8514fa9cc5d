using Tavrik.Data;

namespace Tavrik.Server;

// The player's defences, one for each level, in the order in which they were last saved.
partial class Player
{
    /// <summary>Returns the player's defence of a level, or the level's original layout if they have never changed it.</summary>
    public PlayerDefenseInfo GetDefence(string level)
    {
        var saved = Saved.Defences.Find(defence => defence.Level == level);
        // Attackers may score more in another version of the level.
        if (saved != null && saved.LevelVersion != GetVersion(level)) saved.Score = Math.Max(saved.Score, GetLevelScore(level, []));
        if (saved != null && (saved.LevelVersion == GetVersion(level) || DefenceRules.AreValid(level, saved.Towers, saved.TowerCount)))
            return saved;
        // If the level has changed and the layout no longer fits it, only the score and the number of storeys remain.
        return new()
        {
            Level = level,
            Score = saved?.Score ?? GetLevelScore(level, []),
            TowerCount = Math.Max(saved?.TowerCount ?? 0, DefenceRules.CountStoreys(level)),
        };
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
    public void SendDefences() => Saved.Defences.ConvertAll(defence => GetDefence(defence.Level)).ForEach(SendDefence);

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
