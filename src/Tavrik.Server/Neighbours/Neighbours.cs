namespace Tavrik.Server;

/// <summary>Who else cooks on the islands. They come with the content; nothing is stored about them.</summary>
static class Neighbours
{
    public static IEnumerable<PlayerBattleData> All => DataStorage.GetObjects<PlayerBattleData>();

    public static PlayerBattleData? Find(long id) => All.FirstOrDefault(neighbour => neighbour.Id == id);

    /// <summary>Those whose rank points differ by no more than that; if there are none, the nearest few.</summary>
    public static List<PlayerBattleData> Near(int rank, int below, int above)
    {
        var near = All.Where(neighbour => neighbour.BattleRank >= rank - below && neighbour.BattleRank <= rank + above).ToList();
        return near.Count > 0 ? near : [.. All.OrderBy(neighbour => Math.Abs(neighbour.BattleRank - rank)).Take(3)];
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
