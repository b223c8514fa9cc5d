/*
 * Plays one game at each call of Play, as a pair of requests that start and finish it. Each kind
 * of battle has a method that returns false if it isn't available or the server refuses it, so
 * that the next kind can be tried. Finish draws the outcome with the chance from the player's
 * habits, and also reports quest progress. Games without enough vitality or room for hotpots are
 * added to _totals.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.QuestModel;

namespace Bench.Months;

// Decides what to play next. Two of three games are new levels, as long as there are any; the others are battles.
partial class SimulatedPlayer
{
    /// <summary>
    /// What a player is assumed to achieve in each game, won or lost. CountEvents turns these
    /// numbers into quest progress.
    /// </summary>
    const int DishesInGame = 4, FoodsInGame = 20, StepsWithTwoMatches = 5;
    const double GamesWithRainbow = 0.6;

    int _games;

    void Play()
    {
        // Every third game, such as 3, 6 and 9, tries a battle even if there is a new level. If no
        // battle can be played, that new level is still used.
        _games++;
        if (Cache.IsHotpotSlotFull()) _totals = _totals with { Full = _totals.Full + 1 };
        var level = GetNewLevel();
        if (_games % 3 == 0 || level == null)
        {
            if (PlayBattle()) return;
            // Old levels are the last resort. The later ones cost vitality.
            level ??= Cache.GetMainLevelItems().ElementAt(_luck.Next(ClearedLevels)).Level;
        }
        // A level that is too expensive is replaced by the first one that costs nothing, so the
        // player still plays. First would throw if there were no such level.
        if (Cache.GetLevelVitality(level) > Data.Vitality)
        {
            _totals = _totals with { Tired = _totals.Tired + 1 };
            level = Cache.GetMainLevelItems().First(static item => Cache.GetLevelVitality(item.Level) == 0).Level;
        }
        // A refused start must not be followed by a finish, so the game is then simply left out.
        if (_access.Ask(Sender.SendStartLevel(new() { LevelKey = level })) != null)
            _access.Ask(Sender.SendFinishLevel(new() { Info = Finish(level, GetFullScore(level), _habits.LevelsWon) }));
    }

    /// <summary>
    /// The next main level comes first, if its condition is met. Otherwise, this is the side level
    /// of the first open quest that has one and can begin, or null if there is none.
    /// </summary>
    static string? GetNewLevel()
    {
        var next = Cache.GetLastMainLevel();
        if (next is { State: not LevelPlayState.Cleared } && IsConditionMet(next.Level)) return next.Level;
        return Data.Quests.Where(static quest => !quest.GetIsCompleted() && CanBegin(quest))
            .Select(static quest => quest.GetQuestObject()!.BindingSideLevel).FirstOrDefault(static level => !string.IsNullOrEmpty(level));
    }

    static int GetFullScore(string level) => DataStorage.GetObject<LevelBasicInfo>(level)?.ScoreStar3 ?? 0;

    // Half of the battles are cook-offs, and all of them if the next level asks for wins.
    bool PlayBattle()
    {
        if (!Cache.IsGameSystemOpened(GameSystemEnum.ChallengeMode)) return false;
        if (Cache.GetBattleVitiality() > Data.Vitality) return false;
        // If the next level needs wins, nothing is drawn and the cook-off is tried at once. It
        // also stands at the end of the next line, as the fallback for when the other kinds aren't
        // available.
        if ((IsNextBlockedBy<LvCondition_TimesBattleWin>() || _luck.Next(2) == 0) && PlayCookOff()) return true;
        return PlayAdventure() || PlayIsland() || PlayBlackIron() || PlayCookOff();
    }

    /// <summary>Whether the player doesn't meet the next level's condition, and it is of this kind.</summary>
    static bool IsNextBlockedBy<T>() where T : LevelCondition => Cache.GetLastMainLevel() is { State: not LevelPlayState.Cleared } next
        && DataStorage.GetObject<LevelConditionInfo>(next.Level)?.Condition is T && !IsConditionMet(next.Level);

    bool PlayAdventure()
    {
        // Empty places are skipped, because comparing a missing finish time gives false, as does
        // one that has passed. FindIndex returns -1 if nothing is left.
        var index = Data.SoloAdventureItems.FindIndex(item => item?.FinishTime > _now);
        if (index < 0 || _access.Ask(Sender.SendStartSoloAdventure(new() { Index = index })) == null) return false;
        var level = Data.SoloAdventureItems[index].Level;
        // The rank level is lowered by one for the lookup, so rank level 1 asks for the score at
        // 0.
        var score = DataStorage.GetObject<AdventureLevelInfo>(level)!.GetScore(Cache.GetRankLevel() - 1);
        _access.Ask(Sender.SendFinishSoloAdventure(new() { Index = index, Info = Finish(level, (int)score, _habits.BattlesWon) }));
        return true;
    }

    bool PlayIsland()
    {
        // Only an island that this player is already attacking counts, and only until the time for
        // the attack is up.
        var island = Cache.ResourceIslands.FirstOrDefault(island => island.GetAttackerId() == Data.Id && !island.GetAttackTimeIsUp(_now));
        if (island == null || _access.Ask(Sender.SendStartResIslandBattle(new() { Id = island.Id })) == null) return false;
        _access.Ask(Sender.SendFinishResIslandBattle(new() { Id = island.Id, Info = Finish(island.Level, island.Score, _habits.BattlesWon) }));
        return true;
    }

    bool PlayBlackIron()
    {
        if (!Cache.IsGameSystemOpened(GameSystemEnum.BlackIronActivity)) return false;
        if (_access.Ask(Sender.SendStartBlackIronActivity(new())) is not { } game) return false;
        // The level is known only from the reply to the start. The full score of 0 makes the drawn
        // score 0 as well, so only winning or losing varies.
        _access.Ask(Sender.SendFinishBlackIronActivity(new() { Info = Finish(game.LevelKey, 0, _habits.BattlesWon) }));
        return true;
    }

    bool PlayCookOff()
    {
        // The refresh has to come first, because the opponent is then read from the player's data.
        // The match is kept in a variable, so the result below refers to it whatever the start
        // changes in that data.
        if (_access.Ask(Sender.SendRefreshBattle(new())) == null || Data.CurrentBattleMatch is not { } match) return false;
        if (_access.Ask(Sender.SendStartBattle(new())) == null) return false;
        _access.Ask(Sender.SendFinishBattle(new() { Info = Finish(match.Level, match.Score, _habits.BattlesWon) }));
        return true;
    }

    /// <summary>Draws the result of a game, and reports what quests count on the board.</summary>
    FinishLevelInfo Finish(string level, int fullScore, double chance)
    {
        // The same stats go into the quest progress and the final result, so that both tell of the
        // same game.
        var stats = new LevelStats { LineDishMade = DishesInGame, RainbowMade = _luck.NextDouble() < GamesWithRainbow ? 1 : 0 };
        // Adds up the events for all conditions of a quest item: one that counts popped food and
        // blasted dishes gets 20 + 4 = 24. Items without progress are dropped, and if none remain,
        // no request is sent.
        var progress = Data.Quests.SelectMany(quest => quest.GetQuestObject()!.Items.Select((item, index) => new ModifyQuestProgressItem
        {
            Quest = quest.Quest, ItemIndex = index, ValueIncrement = item.ClientConditions.Sum(condition => CountEvents(condition, stats)),
        })).Where(static item => item.ValueIncrement > 0).ToList();
        // Callers run Finish while they build their finishing request, so this progress reaches
        // the server after the start of the game and before its end.
        if (progress.Count > 0) _access.Ask(Sender.SendModifyQuestProgress(new() { Items = progress }));
        // Winning and the score are drawn independently, so a lost game can have a high score.
        // With a full score of 1,000, the score is between 350 and 1,100.
        return new() { LevelKey = level, TargetCleared = _luck.NextDouble() < chance, Score = DrawScore(fullScore), Stats = stats };
    }

    /// <summary>
    /// An unknown kind of condition throws instead of counting as 0, which would leave its quest
    /// without progress unnoticed. A new kind needs a line here.
    /// </summary>
    static int CountEvents(ClientQuestCondition condition, LevelStats stats) => condition switch
    {
        ClientCondition_PopFood => FoodsInGame,
        ClientCondition_OneStepBoardMatch => StepsWithTwoMatches,
        ClientCondition_BlastDish => stats.LineDishMade,
        ClientCondition_CreateRainbow => stats.RainbowMade,
        _ => throw new NotSupportedException($"How often does {condition.GetType().Name} happen in a game?"),
    };

    // A third of the scores is worth one star, and one in eight three stars. `bench levels` measures about the same.
    int DrawScore(int fullScore) => (int)(fullScore * (0.35 + 0.75 * _luck.NextDouble()));
}
