namespace Tavrik.Server;

// Plans the battles that neighbours start. They are stored with the player at once, so that they also happen if the game
// is closed before it has played them.
partial class Player
{
    const int AttacksAhead = 6, TelevisionAtFirst = 3;
    static readonly (int Min, int Max) _hoursBetweenAttacks = (4, 12);

    /// <summary>See <see cref="NeighbourBattles.CanBePlayed"/>.</summary>
    public bool PlansBattles { get; set; } = true;

    /// <summary>Plans as many battles as are missing. Each has its attacker, its time and both sides, but no result yet.</summary>
    public void PlanBattles()
    {
        if (!PlansBattles || !IsGameSystemOpened(GameSystemEnum.ChallengeMode)) return;
        PlanIslandAttacks();
        if (IsTelevisionDue()) Plan(CreateTelevision());
        var attacks = Battles.Coming.FindAll(coming => coming.Battle.BattleType == BattleNotifyTypes.Defend);
        var time = attacks.Select(coming => coming.Battle.Time).Append(Now).Max();
        for (var count = attacks.Count; count < AttacksAhead; count++)
        {
            time = time.AddMinutes(Random.Next(60 * _hoursBetweenAttacks.Min, 60 * _hoursBetweenAttacks.Max));
            Plan(CreateAttack(time, ChooseTarget(), PickAttacker()));
        }
    }

    void Plan(BattleNotifyItem battle, string? island = null)
    {
        Battles.Coming.Add(new() { Battle = battle, Island = island! });
        HaveBattlesChanged = true;
    }

    /// <summary>Stores the result of a battle until its time comes. A battle that couldn't be played is dropped.</summary>
    public void StoreResult(ComingBattle coming, FinishLevelInfo result)
    {
        HaveBattlesChanged = true;
        if (result.Cancelled || coming.Battle.BattleType == BattleNotifyTypes.None) Battles.Coming.Remove(coming);
        if (result.Cancelled) return;
        var star = result.IsWon ? BattleConfig.Default!.GetScoreStar(result.Score, coming.Battle.Replay.ScoreMax) : 0;
        BattleReports.Finish(coming.Battle, result, star);
        result.Record = null!;
        coming.Result = result;
        if (coming.Battle.BattleType != BattleNotifyTypes.None) return;
        Battles.Television.Add(coming.Battle);
        Battles.Television.RemoveRange(0, Math.Max(Battles.Television.Count - QuorlGameConfig.Default!.TVItemMax, 0));
    }

    /// <summary>
    /// Drops the results of all planned attacks on a level, because its defence has changed. The same neighbours still
    /// attack at the same times, but their battles have to be played again.
    /// </summary>
    public void RepeatAttacks(string level)
    {
        foreach (var coming in Battles.Coming.Where(coming =>
            coming.Battle.BattleType == BattleNotifyTypes.Defend && coming.Battle.Level == level && !IsDecided(coming)))
            Repeat(coming);
    }

    /// <summary>
    /// Drops the recordings of battles on levels that have changed since then, because they can't be watched any more.
    /// Planned attacks on these levels are played again.
    /// </summary>
    public void RepeatOutdatedBattles()
    {
        HaveBattlesChanged |= Battles.Television.RemoveAll(IsOutdated) > 0;
        // An attack that hasn't been played yet doesn't tell for which version of the level it was planned. The defence may be worth more now.
        foreach (var coming in Battles.Coming.Where(coming => coming.Result == null || IsOutdated(coming.Battle) && !IsDecided(coming)))
            Repeat(coming);

        static bool IsOutdated(BattleNotifyItem battle) =>
            battle.Replay.Record is { } record && record.Version != GetVersion(battle.Level);
    }

    void Repeat(ComingBattle coming)
    {
        var (time, level) = (coming.Battle.Time, coming.Battle.Level);
        var battle = coming.Battle.BattleType == BattleNotifyTypes.Defend
            ? CreateAttack(time, level, Neighbours.Find(coming.Battle.Replay.PlayerId) ?? PickAttacker())
            : GetResourceIsland(coming.Island) is { } island ? CreateIslandAttack(time, island) : null;
        if (battle == null) return;
        (coming.Battle, coming.Result) = (battle, null!);
        HaveBattlesChanged = true;
    }

    /// <summary>
    /// Creates a neighbour's game on a main level. The neighbour is near the player's rank and has none of the given wins.
    /// Returns null if there is no such neighbour.
    /// </summary>
    public BattleNotifyItem? CreateLevelGame(string level, List<PlayerReplayItem> wins)
    {
        var config = BattleConfig.Default!;
        var near = Neighbours.Near(Data.BattleRank, config.RankRangeDown, config.RankRangeUp)
            .FindAll(neighbour => !wins.Exists(win => win.PlayerId == neighbour.Id));
        if (near.GetRandomListItem(Random) is not { } neighbour) return null;
        var setup = Neighbours.GetSetup(neighbour);
        UseCardsOfLevel(setup, level);
        return BattleReports.Create(BattleNotifyTypes.None, Now, level, LevelReplays.Create(level, setup));
    }

    PlayerBattleData PickAttacker() =>
        FindRivals(BattleConfig.Default!.RankRangeDown, BattleConfig.Default.RankRangeUp).GetRandomListItem(Random)!;

    /// <summary>
    /// Chooses the level of one of the player's best defences or, if there are only a few, of any of them. After a rise in rank or an
    /// update, the player can have other kitchens. The former ones are still attacked until a new defence is as high. Otherwise, all storeys
    /// that the player has earned would be lost at once.
    /// </summary>
    string ChooseTarget()
    {
        var own = GetRankConfig()!.GetChapterObject();
        var kitchens = Saved.Defences.GroupBy(static defence => DataStorage.GetObject<LevelChallengeInfo>(defence.Level)?.GetChapterObject())
            .Where(static chapter => chapter.Key != null)
            .MaxBy(chapter => (chapter.Max(static defence => defence.TowerCount), chapter.Key == own));
        var defences = new PlayerBattleData { DefenseInfos = kitchens?.ToList() ?? [] };
        var best = defences.GetRandomDefenseInfo(Random) ?? defences.DefenseInfos.GetRandomListItem(Random);
        return best?.Level ?? BattleConfig.Default!.GetRandomLevel(Data.BattleRank, Random)!;
    }

    BattleNotifyItem CreateAttack(DateTime time, string level, PlayerBattleData attacker)
    {
        var defence = GetDefence(level);
        var match = GetOwnDefence(level, defence.Score, defence.TowerCount);
        match.Towers = defence.Towers;
        return BattleReports.Create(BattleNotifyTypes.Defend, time, level,
            ObjectType.Clone(BattleReports.GetReplay(Neighbours.GetSetup(attacker), match))!);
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

    // Only one battle is planned at a time.
    bool IsTelevisionDue() => !Battles.Coming.Exists(coming => coming.Battle.BattleType == BattleNotifyTypes.None)
        && (Battles.Television.Count < TelevisionAtFirst
            || Now - Battles.Television[^1].Time > TimeSpan.FromSeconds(QuorlGameConfig.Default!.TVRefreshTimeSpan));

    BattleNotifyItem CreateTelevision()
    {
        var near = FindRivals(BattleConfig.Default!.RankRangeDown, BattleConfig.Default.RankRangeUp).ToArray();
        near.Shuffle(Random);
        var match = CreateMatch(near[^1], BattleConfig.Default.GetRandomLevel(Data.BattleRank, Random)!,
            BattleTypes.Challenge, Random);
        var replay = BattleReports.GetReplay(Neighbours.GetSetup(near[0]), match);
        return BattleReports.Create(BattleNotifyTypes.None, Now, match.Level, replay);
    }
}
