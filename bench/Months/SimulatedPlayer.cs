using Halvex;
using Tavrik;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.QuestModel;

namespace Bench.Months;

/// <summary>
/// Plays like a person with these habits, but luck decides the games. Does everything that brings rewards, except for
/// buying with diamonds, watching advertisements and the adventures of guilds.
/// </summary>
sealed partial class SimulatedPlayer : IDisposable
{
    const int GamesBetweenPurchases = 3;

    static readonly TimeSpan _gameTime = TimeSpan.FromMinutes(4);

    readonly PlayHabits _habits;
    readonly ServerAccess _access;
    readonly Random _luck = new(1);
    DateTime _now = new(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc);
    Totals _totals = new();

    /// <summary>What has happened since the last report: the gold earned and spent, and the games that didn't go as planned.</summary>
    public sealed record Totals(int Earned = 0, int Spent = 0, int Tired = 0, int Full = 0);

    public SimulatedPlayer(PlayHabits habits)
    {
        _habits = habits;
        _access = new(habits.Name, () => _now);
        Cache.CurrencyUpdated.AddListener(Count);
    }

    public static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;
    public static GameData Data => Cache.Data!;
    public static int ClearedLevels => Cache.GetMainLevelItems().Count(static item => item.State == LevelPlayState.Cleared);

    static ProtocolSender Sender => TavrikClientGlobal.Sender;

    /// <summary>Whether the player meets the condition of a main level or of one of the story's rewards.</summary>
    public static bool IsConditionMet(string key) => DataStorage.GetObject<LevelConditionInfo>(key)?.IsMet(Cache) != false;

    /// <summary>Whether the player meets the conditions under which a quest can be done.</summary>
    public static bool CanBegin(PlayerQuest quest) =>
        quest.GetQuestObject()!.PreConditions.TrueForAll(static condition => condition.TestCondition(Cache));

    public Totals TakeTotals()
    {
        var totals = _totals;
        _totals = new();
        return totals;
    }

    /// <summary>Starts the program and plays some games. The next visit follows after a regular interval.</summary>
    public void Visit()
    {
        var end = _now + TimeSpan.FromDays(1) / _habits.Visits;
        _access.LogIn();
        for (var game = 1; game <= _habits.Games; game++)
        {
            PassTime();
            Collect();
            Play();
            _now += _gameTime;
            if (game % GamesBetweenPurchases == 0 || game == _habits.Games) Spend();
        }
        Collect();
        _now = end;
    }

    void PassTime()
    {
        _access.Ask(Sender.SendHeartBeat(new()));
        _access.Ask(Sender.SendDailyResetTime(new()));
        _access.Ask(Sender.SendVitalityRecover(new()));
        OpenGameSystems();
        if (Cache.Guild == null && Data.CharacterLevel >= GuildLevel) JoinGuild();
        // The neighbours win half of their attacks.
        while (_access.Servers.NeighbourBattles.Next is { } battle)
            _access.Servers.NeighbourBattles.Finish(battle, new() { TowerCleared = _luck.Next(2) == 0, Score = DrawScore(battle.Replay.ScoreMax) });
    }

    void JoinGuild()
    {
        if (_access.Ask(Sender.SendGetRecommendedGuilds(new()))?.Guilds.FirstOrDefault() is { } guild)
            _access.Ask(Sender.SendJoinGuild(new() { GuildId = guild.Id }));
    }

    void Count(CurrencyUpdateNotify notify)
    {
        if (notify.CurrencyType != CurrencyTypes.Gold) return;
        if (notify.Increment > 0) _totals = _totals with { Earned = _totals.Earned + notify.Increment };
        else _totals = _totals with { Spent = _totals.Spent - notify.Increment };
    }

    public void Dispose()
    {
        Cache.CurrencyUpdated.RemoveListener(Count);
        _access.Dispose();
    }
}
