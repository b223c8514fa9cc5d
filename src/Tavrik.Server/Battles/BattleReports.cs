namespace Tavrik.Server;

/// <summary>Creates the reports of battles, which players can read and watch again.</summary>
static class BattleReports
{
    /// <summary>
    /// Creates a report without a result, which <see cref="Finish"/> adds later. Until then, the replay only contains
    /// both sides as they were at the start.
    /// </summary>
    public static BattleNotifyItem Create(BattleNotifyTypes type, DateTime time, string level, PlayerReplayItem replay) =>
        new() { Time = time, BattleType = type, Level = level, Replay = replay };

    public static PlayerReplayItem GetReplay(PlayerBattleSetupInfo attacker, BattleMatchInfo match) => new()
    {
        PlayerId = attacker.PlayerId,
        PlayerName = attacker.PlayerName,
        PlayerCharLevel = attacker.CharacterLevel,
        PlayerRank = attacker.Rank,
        PlayerPets = attacker.Cards,
        PlayerProfession = attacker.Profession,
        DefenderId = match.PlayerId,
        DefenderName = match.PlayerName,
        DefenderCharLevel = match.PlayerCharLevel,
        DefenderRank = match.Rank,
        DefenderPets = match.PlayerPets,
        DefenderProfession = match.Profession,
        Towers = match.Towers,
        TowerCount = match.TowerCount,
        ScoreMax = match.Score,
    };

    /// <summary>Adds the result, the recorded game and the pets that took part.</summary>
    public static void Finish(BattleNotifyItem battle, FinishLevelInfo info, int star)
    {
        battle.AttackerWin = star > 0;
        (battle.Replay.Score, battle.Replay.Star, battle.Replay.Cleared) = (info.Score, star, info.IsWon);
        battle.Replay.Record = info.Record;
        (battle.OnStageAttackPets, battle.DefeatedAttackPets) = (info.OnStageAttackPets, info.DefeatedAttackPets);
        (battle.OnStageDefendPets, battle.DefeatedDefendPets) = (info.OnStageDefendPets, info.DefeatedDefendPets);
    }
}
