/*
 * Fills the battle list and the replays of the cache with made-up battles between stored players.
 * AddTo picks the opponents and times by index, and Create turns them into battle items. Stored
 * data is read in a fixed order, so the same data gives the same pairs.
 */
namespace Tavrik.Samples;

/// <summary>Adds past battles to a sample player: attacks and defences, won and lost, and battles between other players.</summary>
static class SampleBattles
{
    /// <summary>
    /// Stars belong to the attacker, so a defence with stars is a lost one and its gains are zero
    /// or negative. The position of an entry also decides its time, its players and its hotpot.
    /// </summary>
    static readonly (BattleNotifyTypes Type, int Star, int Rank, int Gold, int Ring, int Diamond)[] _ends =
    [
        (BattleNotifyTypes.Attack, 0, 0, 0, 0, 0), (BattleNotifyTypes.Defend, 0, 0, 0, 0, 5),
        (BattleNotifyTypes.RevengeDefend, 1, -3, -12, 0, 0), (BattleNotifyTypes.Attack, 3, 14, 380, 6, 0),
        (BattleNotifyTypes.Defend, 2, -8, -2400, -31, 0), (BattleNotifyTypes.Defend, 3, 0, -123_456, -4321, 0),
    ];

    public static void AddTo(ClientGameDataCache cache, DateTime now)
    {
        var neighbours = DataStorage.GetObjects<PlayerBattleData>().OrderBy(static neighbour => neighbour.Id).ToArray();
        if (neighbours.Length == 0) return;
        var hotpots = DataStorage.GetKeys<HotpotInfo>().Order(StringComparer.Ordinal).ToArray();
        cache.RebuildBattleNotifyItems(_ends.Select((end, i) =>
        {
            // The battles are nine hours apart, from 54 hours ago to 9 hours ago. The attacker
            // index goes up to 15, so at least 16 neighbours are needed.
            var battle = Create(end.Type, end.Star, now.AddHours(9 * (i - _ends.Length)), neighbours[3 * i], neighbours[^(i + 1)]);
            (battle.RankMod, battle.GoldMod, battle.RingMod, battle.DiamondMod) = (end.Rank, end.Gold, end.Ring, end.Diamond);
            // Only the last three entries have more than one star, so the indices 3 to 5 are used.
            if (end.Star > 1) battle.Hotpot = new() { Hotpot = hotpots[i] };
            return battle;
        }));
        cache.TVReplays.Clear();
        // The replays have zero to three stars and are 80, 60, 40 and 20 minutes old.
        cache.SetTVReplays(Enumerable.Range(0, 4).Select(i =>
            Create(BattleNotifyTypes.None, i, now.AddMinutes(-20 * (4 - i)), neighbours[^(2 * i + 1)], neighbours[i])));
    }

    static BattleNotifyItem Create(BattleNotifyTypes type, int star, DateTime time, PlayerBattleData attacker,
        PlayerBattleData defender) =>
        new()
        {
            Time = time, BattleType = type, Level = "Level_B_01", AttackerWin = star > 0,
            Replay = new()
            {
                PlayerId = attacker.Id, PlayerName = attacker.PlayerName, PlayerCharLevel = attacker.CharacterLevel,
                PlayerRank = attacker.BattleRank, PlayerPets = attacker.Pets, PlayerProfession = attacker.Profession,
                DefenderId = defender.Id, DefenderName = defender.PlayerName, DefenderCharLevel = defender.CharacterLevel,
                DefenderRank = defender.BattleRank, DefenderPets = defender.Pets, TowerCount = 6 + 3 * star, Star = star,
            },
        };
}
