namespace Tavrik.Server;

// Whom the player may attack. An offer lasts as long as he may look at the opponent's kitchen.
partial class Player
{
    public void OfferBattle(BattleMatchInfo match)
    {
        LoseRunningBattle();
        UpdateBattleMatch(match);
        UpdatePlayingState(match.Level, isLevelStarted: false, isBattleStarted: false,
            Now.AddSeconds(MatchConfig.Default!.AssessmentTimeLimit));
    }

    /// <summary>A neighbour near the player's rank whom he hasn't met lately; if he has met them all, the first of them again.</summary>
    public BattleMatchInfo FindOpponent()
    {
        var met = Internal.MatchChallengedPlayerIds;
        met.RemoveAll(other => other.ClearTime <= Now);
        var near = Neighbours.Near(Data.BattleRank, BattleConfig.Default!.RankRangeDown, BattleConfig.Default.RankRangeUp);
        var strangers = near.Where(neighbour => IndexOf(neighbour) < 0).ToList();
        var lesson = Internal.PeekTutorialChallengeLevel();
        // The first opponent is no better than the player.
        var opponent = (lesson != null ? strangers.MinBy(neighbour => Math.Abs(neighbour.BattleRank - Data.BattleRank))
            : strangers.GetRandomListItem(Random)) ?? near.MinBy(IndexOf)!;
        met.RemoveAll(other => other.PlayerId == opponent.Id);
        met.Add(new() { PlayerId = opponent.Id, ClearTime = Now.AddSeconds(MatchConfig.Default!.ChallengeKeepTime) });
        var level = lesson ?? BattleConfig.Default.GetRandomLevel(Data.BattleRank, Random)!;
        return CreateMatch(opponent, level, BattleTypes.Challenge);

        int IndexOf(PlayerBattleData neighbour) => met.FindIndex(other => other.PlayerId == neighbour.Id);
    }

    public BattleMatchInfo CreateMatch(PlayerBattleData opponent, string level, BattleTypes type)
    {
        var (battle, config, side) = (BattleConfig.Default!, MatchConfig.Default!, Neighbours.GetSetup(opponent));
        var purse = battle.GetRankConfig(opponent.BattleRank)!.NpcGoldMax;
        var gold = Between(purse / 2, purse);
        var hotpots = Enumerable.Range(0, 3).Where(_ => HasLuck(config.NpcLevelHotpotRate))
            .Select(_ => HotpotBattleItem.CreateRandomHotpot(Random, config.NpcHotpotConfig, Now, randomDuration: true));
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
            Seed = Random.Next(),
            Score = GetLevelScore(level, side.Cards),
            TowerCount = GetOpponentTowers(),
            Gold = (int)(gold * OfLevel(battle.GetGoldLevelOffsetUpObject(), battle.GetGoldLevelOffsetDownObject())),
            // A ring is worth about twenty coins.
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

    /// <summary>The score to beat where nobody has set one: the better the pets that defend, the higher.</summary>
    static int GetLevelScore(string level, IEnumerable<PlayerPetItem> pets) =>
        (int)((DataStorage.GetObject<LevelChallengeInfo>(level)?.GetChapterObject()?.InitialScore ?? 0) * GetScoreRate(pets));

    // Opponents follow the player's luck, within a few towers above what his rank begins with.
    int GetOpponentTowers()
    {
        var rank = GetRankConfig()!;
        Internal.VerifyNpcTowerCountByRankConfig(rank);
        return Internal.NpcTowerCount = Math.Min(Internal.NpcTowerCount, rank.NpcTowerMin + MatchConfig.Default!.NpcTowerIncrementMax);
    }
}
