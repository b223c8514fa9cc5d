using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>
/// The adventures of guilds. The members attack the same defence one after the other, each only once, and destroyed
/// towers stay destroyed.
/// </summary>
static class GuildAdventures
{
    /// <summary>How long neighbours wait for a player to start the next adventure before they do it themselves.</summary>
    static readonly TimeSpan _startDelay = TimeSpan.FromHours(3);

    /// <summary>How soon neighbours start the next adventure if no player has the title for it.</summary>
    static readonly TimeSpan _startDelayWithoutPlayers = TimeSpan.FromMinutes(5);

    const int Defenders = 4;

    /// <summary>The time from the start of an adventure until the next one can start.</summary>
    public static TimeSpan Cycle =>
        TimeSpan.FromHours(GuildAdventureConfig.Default!.AdventureDurationH + GuildAdventureConfig.Default.GameStartDurationH);

    /// <summary>
    /// Whether the adventure has a level. Before a new guild starts its first adventure, there is none, which the database
    /// returns as an empty text.
    /// </summary>
    public static bool HasLevel(GuildAdventureInfo adventure) => !string.IsNullOrEmpty(adventure.Level);

    public static void Start(GuildData guild, LevelDifficulty difficulty, int seed, DateTime now)
    {
        var config = GuildAdventureConfig.Default!;
        var level = GuildAdventureLevelInfo.GetRandomLevel(difficulty, RandomHelper.Seeded(seed))
            ?? throw new TavrikException(TavrikStatusCode.LevelNotFound);
        var towers = DataStorage.GetObject<GuildAdventureLevelInfo>(level)!.TowerCount;
        guild.GuildAdventure = new()
        {
            Level = level,
            Difficulty = difficulty,
            Pets = PickDefenders(config.GetDifficultyConfig(difficulty)?.CardLevel ?? 1, RandomHelper.Seeded(seed)),
            Record = new() { Seed = seed, TowerTotal = towers, TowerRest = towers },
            StartTime = now,
            EndTime = now.AddHours(config.AdventureDurationH),
            NextStartTime = now + Cycle,
        };
    }

    /// <summary>Draws the pets that defend an adventure. All have the same level.</summary>
    public static List<PlayerPetItem> PickDefenders(int level, Random random)
    {
        var pets = DataStorage.GetDataIds<PetInfo>()
            .Where(pet => PetInfo.GetPetKeyIsEnabled(pet) && DataStorage.GetObject<PetInfo>(pet)!.GetLevelMax() >= level).ToArray();
        pets.Shuffle(random);
        return [.. pets.Take(Defenders).Select(pet => new PlayerPetItem { Pet = pet, Level = level })];
    }

    /// <summary>Adds a member to the ranking when their turn starts.</summary>
    public static GuildAdventurePlayerInfo Enter(GuildAdventureInfo adventure, GuildMemberInfo member)
    {
        var player = new GuildAdventurePlayerInfo { PlayerId = member.Id, PlayerName = member.PlayerName };
        adventure.Players.Add(player);
        return player;
    }

    /// <summary>
    /// Subtracts the towers that a player has destroyed. The number left on the player's board isn't used, because
    /// others may have destroyed more in the meantime.
    /// </summary>
    public static void Report(GuildAdventureInfo adventure, GuildAdventurePlayerInfo player, int towers, int score)
    {
        var record = adventure.Record;
        (player.TowerCount, player.Score, player.IsFinished) = (Math.Clamp(towers, 0, record.TowerTotal), score, true);
        record.TowerRest = Math.Max(record.TowerRest - player.TowerCount, 0);
        if (record.Win || record.TowerRest > 0) return;
        record.Win = player.IsFinalWinner = true;
    }

    /// <summary>
    /// Lets neighbours take their turns and, if they are officers, start the next adventure. Returns whether anything has changed.
    /// </summary>
    public static bool Update(GuildData guild, DateTime now)
    {
        var hasChanged = false;
        while (true)
        {
            hasChanged |= TakeTurns(guild, now);
            var officers = guild.Members.FindAll(static member => GuildMemberHelper.CanStartGuildAdventure(member.Title));
            var neighbours = officers.Count(static officer => Neighbours.Find(officer.Id) != null);
            var next = guild.GuildAdventure.NextStartTime + (neighbours == officers.Count ? _startDelayWithoutPlayers : _startDelay);
            if (next > now || neighbours == 0) return hasChanged;
            var random = RandomHelper.Seeded(guild.GuildAdventure.Record.Seed);
            Start(guild, random.Next(3) == 0 ? LevelDifficulty.Normal : LevelDifficulty.Easy, random.Next(), next);
            hasChanged = true;
        }
    }

    static bool TakeTurns(GuildData guild, DateTime now)
    {
        var adventure = guild.GuildAdventure;
        if (adventure.Record.Win || !HasLevel(adventure)) return false;
        var turns = guild.Members.Where(member => Neighbours.Find(member.Id) != null && !adventure.IsPlayerPlayed(member.Id))
            .Select(member => (Member: member, Random: RandomHelper.Seeded(unchecked(adventure.Record.Seed + (int)member.Id * 7919))))
            .Select(turn => (turn.Member, turn.Random, Time: GetTurnTime(adventure, turn.Random)))
            .Where(turn => turn.Time <= now && turn.Time >= turn.Member.JoinTime).OrderBy(turn => turn.Time).ToList();
        foreach (var (member, random, _) in turns)
        {
            if (adventure.Record.Win) break;
            // Neighbours win an easy adventure without the player's help, but hardly ever a hard one.
            var percent = random.Next(15) + adventure.Difficulty switch
            {
                LevelDifficulty.Easy => 33,
                LevelDifficulty.Normal => 19,
                LevelDifficulty.Hard => 11,
                _ => 4,
            };
            var towers = Math.Clamp(adventure.Record.TowerTotal * percent / 100, 1, adventure.Record.TowerRest);
            Report(adventure, Enter(adventure, member), towers, towers * 300 + random.Next(1000));
        }
        return turns.Count > 0;
    }

    static DateTime GetTurnTime(GuildAdventureInfo adventure, Random random) =>
        adventure.StartTime + (0.05 + 0.9 * random.NextDouble()) * (adventure.EndTime - adventure.StartTime);
}
