/*
 * FinishBattle settles battles that were played as well as those given up, for which
 * LoseRunningBattle makes up a cancelled result. It reads the opponent and the player's cards from
 * Saved.Game, so the saved game must still be there. WinBattle adds rewards and rank only if there
 * are stars; defence, counters and the report follow in either case.
 */
namespace Tavrik.Server;

// Settles the player's battles. A defeat takes away neither currency nor rank points.
partial class Player
{
    /// <summary>
    /// Settles the running battle as lost, if there is one. Called when it times out, is cancelled or gives way to another game.
    /// </summary>
    public void LoseRunningBattle()
    {
        if (!Data.IsBattleStarted || Saved.Game is not { } game) return;
        // IsWon isn't set, so FinishBattle arrives at 0 stars and gives no rewards.
        var info = new FinishLevelInfo { LevelKey = game.Level, Cancelled = true };
        if (game.Mode == GameModeEnum.ChallengeBattle) Settle(game.Mode, info, game.Index, FinishBattle);
        else if (game.Mode == GameModeEnum.ResourceIsland) Settle(game.Mode, info, game.Index, FinishIslandBattle);
    }

    /// <summary>Gives a running battle more time, counted from now.</summary>
    public void ProlongBattle()
    {
        // The start time is kept and only the end moves. The limit replaces the time left instead
        // of adding to it: with a limit of 60 seconds and 50 left, the battle has 60, not 110.
        if (Data.IsBattleStarted) UpdatePlayingState(new LevelPlayingStateNotify
        {
            CurrentLevel = Data.CurrentLevel,
            StartTime = Data.LevelStartTime,
            IsBattleStarted = true,
            PlayingEndTime = Now.AddSeconds(MatchConfig.Default!.ProlongBattleTimeLimit),
        });
    }

    public FinishBattleResult FinishBattle(FinishLevelInfo info)
    {
        var match = Saved.Game.Match;
        // From here on the stars decide, not IsWon. A won game whose score earns no star is
        // treated as a defeat.
        var result = new FinishBattleResult { Duration = GameDuration, Star = info.IsWon ? match.GetScoreStar(info.Score) : 0 };
        // Drawn here rather than in WinBattle, because the report below needs the same hotpot.
        var hotpot = result.Star > 0 ? match.GetRandomHotpots(Random, result.Star) : null;
        if (result.Star > 0) WinBattle(result, match, hotpot);
        (result.OldDefendScore, result.NewDefendScore, result.OldDefendTower, result.NewDefendTower) =
            RaiseDefence(match.Level, result.Star, info.Score);
        CountBattle(result.Star);
        // Comes after WinBattle, which still reads the gold ability from these cards.
        ReduceStrengthening(Saved.Game.Player.Cards);

        // The report names the hotpot only if it is still in the reward that Give returned. After
        // a defeat there is no reward, and comparing null with 0 gives false.
        var isTaken = result.BattleReward?.Hotpots.Count > 0;
        var notify = BattleReports.Create(BattleNotifyTypes.Attack, Now, match.Level, BattleReports.GetReplay(Saved.Game.Player, match));
        BattleReports.Finish(notify, info, result.Star);
        (notify.GoldMod, notify.RingMod, notify.RankMod, notify.Hotpot) =
            (result.BattleReward?.Gold ?? 0, result.BattleReward?.Ring ?? 0, result.RankMod, isTaken ? hotpot! : null!);
        AddBattleNotify(notify);
        return result;
    }

    void WinBattle(FinishBattleResult result, BattleMatchInfo match, HotpotBattleItem? hotpot)
    {
        // The check has to come before ClearLevel, so that the first reward is given for the first
        // win on a level only.
        if (!HasCleared(match.Level))
        {
            ClearLevel(match.Level, result.Star, 0);
            var chapter = DataStorage.GetObject<LevelChallengeInfo>(match.Level)?.GetChapterObject();
            result.FirstReward = Give(Draw(chapter?.GetFirstRewardObject()));
            result.FirstReward.Type = RewardTypes.FirstTime;
        }
        var reward = new RewardInfo
        {
            Type = RewardTypes.Challenge,
            Gold = match.GetGoldByScoreStar(result.Star, GetAbilityRateValue(AttackAbilities.AddGoldRate, Saved.Game.Player.Cards, null)),
            Ring = match.GetRingByScoreStar(result.Star, 1),
            Hotpots = hotpot == null ? [] : [new() { Hotpot = hotpot.Hotpot }],
        };
        DrawLobsters(reward, BattleConfig.Default!.LobsterReward);
        DrawSeasonItems(reward, SeasonConfig.Default?.ChallengeItemReward);
        result.BattleReward = GiveLoot(reward);
        if (result.Star == 3)
        {
            result.Star3Reward = Give(Draw(GetRankConfig()?.GetStar3RewardObject()));
            result.Star3Reward.Type = RewardTypes.Star3;
        }

        // Only the difference up to the maximum is earned. With 990 points, a win of 30 and a
        // maximum of 1000, that is 10, and RankMod takes what Earn returns.
        var rank = Math.Min(Data.BattleRank + match.GetRankWin(Data.CharacterLevel, result.Star), BattleConfig.Default.MaxRank);
        result.RankMod = Earn(CurrencyTypes.Rank, rank - Data.BattleRank);
        // The star cat only comes after the first cook-off, and its stars count, too.
        UpdateChestChallenge(Data.ChallengeChest.Value + result.Star, Data.ChallengeChest.Times);
        HandleDailyTaskEvent(new DTCondition_Challenge().EventKey);
    }

    RewardInfo GiveLoot(RewardInfo loot)
    {
        // The statistics below count what Give returns, not what was drawn.
        var given = Give(loot, areHotpotsGrabbed: true);
        Stats.AttackGoldObtains += given.Gold;
        Stats.AttackRingObtains += given.Ring;
        return given;
    }

    void CountBattle(int star)
    {
        var config = MatchConfig.Default!;
        // No limits apply here; GetOpponentTowers brings the count back into the rank's range when
        // the next match is created.
        Internal.NpcTowerCount += star > 0 ? config.NpcTowerIncrement : -config.NpcTowerDecrement;
        Stats.BattleTimes++;
        if (star > 0) Stats.WinTimes++;
        else Stats.LoseTimes++;
        if (star == 3) Stats.WinStar3Times++;
    }
}
