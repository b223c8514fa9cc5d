namespace Tavrik.Server;

// How the player defends the levels of his rank. The one saved last stands last.
partial class Player
{
    /// <summary>A level that he has never touched is defended as it is.</summary>
    public PlayerDefenseInfo GetDefence(string level)
    {
        var version = DataStorage.GetObject<LevelChallengeInfo>(level)?.Version ?? 0;
        var saved = Saved.Defences.Find(defence => defence.Level == level);
        // When the level itself has changed, its pieces stand where they stood before.
        return saved?.LevelVersion == version ? saved : new()
        {
            Level = level,
            LevelVersion = version,
            Score = saved?.Score ?? GetLevelScore(level, []),
            TowerCount = Math.Max(saved?.TowerCount ?? 0, DefenceRules.CountStoreys(level)),
        };
    }

    public void SaveDefence(PlayerDefenseInfo defence)
    {
        Saved.Defences.RemoveAll(other => other.Level == defence.Level);
        Saved.Defences.Add(defence);
        TellDefence(defence);
        var counts = Saved.Defences.ConvertAll(other => other.TowerCount);
        UpdateAverageDefendTowerCount((int)counts.Average(), counts.Min(), counts.Max());
    }

    /// <summary>His client keeps none of them, so it is told of all after each login.</summary>
    public void TellDefences() => Saved.Defences.ConvertAll(defence => GetDefence(defence.Level)).ForEach(TellDefence);

    void TellDefence(PlayerDefenseInfo defence)
    {
        defence.Pets = [.. GetDefendPets().Select(pet => ObjectType.Clone(pet)!)];
        UpdateDefense(new() { DefenseInfo = defence });
    }

    /// <summary>A win lifts the score of the player's own defence there, and gives it a tower for each star.</summary>
    (int OldScore, int NewScore, int OldTowers, int NewTowers) RaiseDefence(string level, int star, int score)
    {
        var defence = GetDefence(level);
        var (oldScore, oldTowers) = (defence.Score, defence.TowerCount);
        if (star > 0)
        {
            var limit = DataStorage.GetObject<LevelChallengeInfo>(level)?.GetChapterObject()?.TowerLimit ?? 0;
            defence.Score = Math.Max(defence.Score, Math.Min(score, BattleConfig.Default!.LevelMaxScore));
            defence.TowerCount = Math.Max(defence.TowerCount, Math.Min(defence.TowerCount + star, limit));
            SaveDefence(defence);
        }
        return (oldScore, defence.Score, oldTowers, defence.TowerCount);
    }
}
