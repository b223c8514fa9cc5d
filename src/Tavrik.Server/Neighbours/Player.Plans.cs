namespace Tavrik.Server;

// Plans the battles that neighbours start. They are played in advance and stored with the player until they are due.
partial class Player
{
    const int AttacksAhead = 6, TelevisionAtFirst = 3;
    static readonly (int Min, int Max) _hoursBetweenAttacks = (4, 12);

    /// <summary>Plans the battle that is needed most; null if there are enough.</summary>
    public ComingBattle? PlanBattle()
    {
        if (!IsGameSystemOpened(GameSystemEnum.ChallengeMode)) return null;
        if (PlanIslandAttack() is { } island) return island;
        if (IsTelevisionDue()) return PlanTelevision();
        var attacks = Battles.Coming.Where(coming => coming.Battle.BattleType == BattleNotifyTypes.Defend).ToList();
        return attacks.Count < AttacksAhead ? PlanAttack(attacks.Select(coming => coming.Battle.Time).Append(Now).Max()) : null;
    }

    public void StoreBattle(ComingBattle coming)
    {
        var star = coming.Result.IsWon
            ? BattleConfig.Default!.GetScoreStar(coming.Result.Score, coming.Battle.Replay.ScoreMax) : 0;
        BattleReports.Finish(coming.Battle, coming.Result, star);
        coming.Result.Record = null!;
        HaveBattlesChanged = true;
        if (coming.Battle.BattleType != BattleNotifyTypes.None)
        {
            Battles.Coming.Add(coming);
            if (coming.Island != null) Saved.AttackedIslands.Add(coming.Island);
            return;
        }
        Battles.Television.Add(coming.Battle);
        Battles.Television.RemoveRange(0, Math.Max(Battles.Television.Count - QuorlGameConfig.Default!.TVItemMax, 0));
    }

    /// <summary>Drops all planned attacks on a level, because its defence has changed.</summary>
    public void ForgetPlannedAttacks(string level)
    {
        Battles.Coming.RemoveAll(coming => coming.Battle.BattleType == BattleNotifyTypes.Defend && coming.Battle.Level == level);
        HaveBattlesChanged = true;
    }

    ComingBattle PlanAttack(DateTime after)
    {
        var attacker = Neighbours.Near(Data.BattleRank, BattleConfig.Default!.RankRangeDown, BattleConfig.Default.RankRangeUp)
            .GetRandomListItem(Random)!;
        var defences = new PlayerBattleData
        {
            DefenseInfos = [.. Saved.Defences.Where(defence => GetRankConfig()!.ContainsLevel(defence.Level))],
        };
        // Attacks one of the player's best defences or, if there are only a few, any of them.
        var best = defences.GetRandomDefenseInfo(Random) ?? defences.DefenseInfos.GetRandomListItem(Random);
        var defence = GetDefence(best?.Level ?? BattleConfig.Default.GetRandomLevel(Data.BattleRank, Random)!);
        var time = after.AddHours(_hoursBetweenAttacks.Min + Random.NextDouble() * (_hoursBetweenAttacks.Max - _hoursBetweenAttacks.Min));
        var match = GetOwnDefence(defence.Level, defence.Score, defence.TowerCount);
        match.Towers = defence.Towers;
        return new()
        {
            Battle = BattleReports.Create(BattleNotifyTypes.Defend, time, defence.Level,
                ObjectType.Clone(BattleReports.GetReplay(Neighbours.GetSetup(attacker), match))!),
        };
    }

    /// <summary>Describes the player as the opponent of a neighbour.</summary>
    BattleMatchInfo GetOwnDefence(string level, int score, int towerCount) => new()
    {
        PlayerId = PlayerId,
        PlayerName = PlayerName,
        PlayerCharLevel = Data.CharacterLevel,
        PlayerPets = [.. GetDefendPets()],
        Profession = GetDefendProfession(),
        Rank = Data.BattleRank,
        Level = level,
        Score = score,
        TowerCount = towerCount,
    };

    bool IsTelevisionDue() => Battles.Television.Count < TelevisionAtFirst
        || Now - Battles.Television[^1].Time > TimeSpan.FromSeconds(QuorlGameConfig.Default!.TVRefreshTimeSpan);

    ComingBattle PlanTelevision()
    {
        var near = Neighbours.Near(Data.BattleRank, BattleConfig.Default!.RankRangeDown, BattleConfig.Default.RankRangeUp).ToArray();
        near.Shuffle(Random);
        var match = CreateMatch(near[^1], BattleConfig.Default.GetRandomLevel(Data.BattleRank, Random)!, BattleTypes.Challenge);
        var replay = BattleReports.GetReplay(Neighbours.GetSetup(near[0]), match);
        return new() { Battle = BattleReports.Create(BattleNotifyTypes.None, Now, match.Level, replay) };
    }
}
