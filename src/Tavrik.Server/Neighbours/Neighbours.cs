using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>The computer-controlled neighbours. They are defined in the content and never change.</summary>
static class Neighbours
{
    const int AtLeast = 8;

    public static IEnumerable<PlayerBattleData> All => DataStorage.GetObjects<PlayerBattleData>();

    public static PlayerBattleData? Find(long id) => All.FirstOrDefault(neighbour => neighbour.Id == id);

    /// <summary>
    /// Returns the neighbours within a range of rank points, or the nearest eight if there are fewer: many neighbours can be
    /// in the player's guild, and only a few have the highest ranks. Otherwise, the player would always meet the same opponents.
    /// </summary>
    /// <param name="except">A guild whose members are left out.</param>
    public static List<PlayerBattleData> Near(int rank, int below, int above, GuildData? except = null)
    {
        var others = All.Where(neighbour => except?.ContainsPlayer(neighbour.Id) != true).ToList();
        var near = others.FindAll(neighbour => neighbour.BattleRank >= rank - below && neighbour.BattleRank <= rank + above);
        return near.Count >= AtLeast ? near : [.. others.OrderBy(neighbour => Math.Abs(neighbour.BattleRank - rank)).Take(AtLeast)];
    }

    public static PlayerBattleSetupInfo GetSetup(PlayerBattleData neighbour) => new()
    {
        PlayerId = neighbour.Id,
        PlayerName = neighbour.PlayerName,
        CharacterLevel = neighbour.CharacterLevel,
        Rank = neighbour.BattleRank,
        Profession = neighbour.Profession,
        Cards = [.. neighbour.Pets.Select(pet => ObjectType.Clone(pet)!)],
    };

    public static PlayerPublicInfo GetPublicInfo(PlayerBattleData neighbour)
    {
        var rank = BattleConfig.Default!.GetRankConfig(neighbour.BattleRank)!;
        return new()
        {
            PlayerId = neighbour.Id,
            PlayerName = neighbour.PlayerName,
            CharacterLevel = neighbour.CharacterLevel,
            BattleRank = neighbour.BattleRank,
            AverageDefendTowerCount = rank.NpcTowerMin,
            AttackPets = neighbour.Pets,
            Brief = new()
            {
                BattleTimes = rank.NpcBattleTimes,
                WinTimes = rank.NpcBattleWinTimes,
                WinStar3Times = rank.NpcBattleWin3StarTimes,
                LoseTimes = rank.NpcBattleTimes - rank.NpcBattleWinTimes,
                ProtectedTimes = rank.NpcBattleProtectedTimes,
                HighestRank = neighbour.BattleRank,
            },
        };
    }
}
