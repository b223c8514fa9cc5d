namespace Tavrik.Server;

// Finds opponents for the player, who then has MatchConfig.AssessmentTimeLimit seconds to start the battle.
partial class Player
{
    public void OfferBattle(BattleMatchInfo match)
    {
        LoseRunningBattle();
        // The next searches find other opponents.
        var met = Internal.MatchChallengedPlayerIds;
        met.RemoveAll(other => other.PlayerId == match.PlayerId);
        met.Add(new() { PlayerId = match.PlayerId, ClearTime = Now.AddSeconds(MatchConfig.Default!.ChallengeKeepTime) });
        UpdateBattleMatch(match);
        UpdatePlayingState(match.Level, isLevelStarted: false, isBattleStarted: false,
            Now.AddSeconds(MatchConfig.Default.AssessmentTimeLimit));
    }

    /// <summary>
    /// Picks a neighbour near the player's rank whom the player hasn't met recently. If there is none, picks the one
    /// met longest ago.
    /// </summary>
    public BattleMatchInfo FindOpponent()
    {
        var met = Internal.MatchChallengedPlayerIds;
        met.RemoveAll(other => other.ClearTime <= Now);
        var near = FindRivals(BattleConfig.Default!.RankRangeDown, BattleConfig.Default.RankRangeUp);
        var strangers = near.Where(neighbour => IndexOf(neighbour) < 0).ToList();
        var lesson = Internal.PeekTutorialChallengeLevel();
        // In the tutorial's battles, the opponent is the one closest to the player's rank.
        var opponent = (lesson != null ? strangers.MinBy(neighbour => Math.Abs(neighbour.BattleRank - Data.BattleRank))
            : strangers.GetRandomListItem(Random)) ?? near.MinBy(IndexOf)!;
        return CreateMatch(opponent, lesson ?? FindKitchen(), BattleTypes.Challenge, Random);

        int IndexOf(PlayerBattleData neighbour) => met.FindIndex(other => other.PlayerId == neighbour.Id);
    }

    /// <summary>Picks one of the rank's levels, but none of those that the player has seen last.</summary>
    string FindKitchen()
    {
        var levels = GetRankConfig()!.GetLevels().ToList();
        var last = GetBattleNotifyItemsList().Where(static battle => battle.BattleType == BattleNotifyTypes.Attack)
            .Select(static battle => battle.Level).Append(Data.CurrentBattleMatch?.Level).Reverse()
            .Intersect(levels).Take(levels.Count / 2);
        return levels.Except(last).ToList().GetRandomListItem(Random)!;
    }

    /// <summary>Returns the neighbours whom the player can fight. Members of a guild don't rob each other.</summary>
    List<PlayerBattleData> FindRivals(int below, int above) => Neighbours.Near(Data.BattleRank, below, above, except: Guild);

    /// <param name="random">Draws the spoils and the board.</param>
    public BattleMatchInfo CreateMatch(PlayerBattleData opponent, string level, BattleTypes type, Random random)
    {
        var (battle, config, side) = (BattleConfig.Default!, MatchConfig.Default!, Neighbours.GetSetup(opponent));
        var purse = battle.GetRankConfig(opponent.BattleRank)!.NpcGoldMax;
        var gold = random.Next(purse / 2, purse + 1);
        var hotpots = Enumerable.Range(0, 3).Where(_ => random.NextDouble() < config.NpcLevelHotpotRate)
            .Select(_ => HotpotBattleItem.CreateRandomHotpot(random, config.NpcHotpotConfig, Now, randomDuration: true));
        return new()
        {
            BattleType = type,
            PlayerId = side.PlayerId,
            PlayerName = side.PlayerName,
            PlayerCharLevel = side.CharacterLevel,
            PlayerPets = side.Cards,
            Profession = side.Profession,
            Rank = side.Rank,
            Level = level,
            Seed = random.Next(),
            Score = GetLevelScore(level, side.Cards),
            TowerCount = GetOpponentTowers(),
            Gold = (int)(gold * OfLevel(battle.GetGoldLevelOffsetUpObject(), battle.GetGoldLevelOffsetDownObject())),
            // A ring is worth about 20 gold.
            Ring = (int)(gold / 20 * OfLevel(battle.GetRingLevelOffsetUpObject(), battle.GetRingLevelOffsetDownObject())),
            Hotpots = [.. hotpots.OfType<HotpotBattleItem>()],
            MyDefendScore = GetDefence(level).Score,
            RankMod = battle.GetRankWin(side.CharacterLevel, Data.CharacterLevel, star: 3),
        };

        float OfLevel(ValueLevelUpInfo? higher, ValueLevelUpInfo? lower)
        {
            var gap = side.CharacterLevel - Data.CharacterLevel;
            return (gap >= 0 ? higher : lower)?.GetValue(Math.Abs(gap)) ?? 1;
        }
    }

    /// <summary>The initial score to beat on a level. It rises with the strength of the defending pets.</summary>
    static int GetLevelScore(string level, IEnumerable<PlayerPetItem> pets) =>
        (int)((DataStorage.GetObject<LevelChallengeInfo>(level)?.GetChapterObject()?.InitialScore ?? 0) * GetScoreRate(pets));

    // Opponents get more towers after each win and fewer after each defeat, within limits that depend on the player's rank.
    int GetOpponentTowers()
    {
        var rank = GetRankConfig()!;
        Internal.VerifyNpcTowerCountByRankConfig(rank);
        return Internal.NpcTowerCount = Math.Min(Internal.NpcTowerCount, rank.NpcTowerMin + MatchConfig.Default!.NpcTowerIncrementMax);
    }
}
