using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>A defence that is too much for one. Everybody has one turn, and takes off what he has torn down.</summary>
static class GuildAdventures
{
    /// <summary>How long neighbours leave the choice to others.</summary>
    static readonly TimeSpan _patience = TimeSpan.FromHours(3);

    const int Defenders = 4;

    public static void Start(GuildData guild, LevelDifficulty difficulty, int seed, DateTime now)
    {
        var config = GuildAdventureConfig.Default!;
        var level = GuildAdventureLevelInfo.GetRandomLevel(difficulty, Seeded(seed))
            ?? throw new TavrikException(TavrikStatusCode.LevelNotFound);
        var towers = DataStorage.GetObject<GuildAdventureLevelInfo>(level)!.TowerCount;
        guild.GuildAdventure = new()
        {
            Level = level,
            Difficulty = difficulty,
            Pets = PickDefenders(config.GetDifficultyConfig(difficulty)?.CardLevel ?? 1, Seeded(seed)),
            Record = new() { Seed = seed, TowerTotal = towers, TowerRest = towers },
            StartTime = now,
            EndTime = now.AddHours(config.AdventureDurationH),
            NextStartTime = now.AddHours(config.AdventureDurationH + config.GameStartDurationH),
        };
    }

    static List<PlayerPetItem> PickDefenders(int level, Random random)
    {
        var pets = DataStorage.GetDataIds<PetInfo>()
            .Where(pet => PetInfo.GetPetKeyIsEnabled(pet) && DataStorage.GetObject<PetInfo>(pet)!.GetLevelMax() >= level).ToArray();
        pets.Shuffle(random);
        return [.. pets.Take(Defenders).Select(pet => new PlayerPetItem { Pet = pet, Level = level })];
    }

    /// <summary>Somebody's turn has begun; his place in the ranking begins with nothing.</summary>
    public static GuildAdventurePlayerInfo Enter(GuildAdventureInfo adventure, GuildMemberInfo member)
    {
        var player = new GuildAdventurePlayerInfo { PlayerId = member.Id, PlayerName = member.PlayerName };
        adventure.Players.Add(player);
        return player;
    }

    /// <summary>Takes off what a player has torn down, and never sets what is left: his board may be older than another's turn.</summary>
    public static void Report(GuildAdventureInfo adventure, GuildAdventurePlayerInfo player, int towers, int score)
    {
        var record = adventure.Record;
        (player.TowerCount, player.Score, player.IsFinished) = (Math.Clamp(towers, 0, record.TowerTotal), score, true);
        record.TowerRest = Math.Max(record.TowerRest - player.TowerCount, 0);
        if (record.Win || record.TowerRest > 0) return;
        record.Win = player.IsFinalWinner = true;
    }

    /// <summary>The neighbours take their turns and, as officers, begin the next adventure.</summary>
    public static bool Pass(GuildData guild, DateTime now)
    {
        var hasChanged = false;
        while (true)
        {
            hasChanged |= TakeTurns(guild, now);
            var next = guild.GuildAdventure.NextStartTime + _patience;
            if (next > now || !guild.Members.Exists(IsOfficer)) return hasChanged;
            var random = Seeded(guild.GuildAdventure.Record.Seed);
            Start(guild, random.Next(3) == 0 ? LevelDifficulty.Normal : LevelDifficulty.Easy, random.Next(), next);
            hasChanged = true;
        }

        static bool IsOfficer(GuildMemberInfo member) =>
            GuildMemberHelper.CanStartGuildAdventure(member.Title) && Neighbours.Find(member.Id) != null;
    }

    static bool TakeTurns(GuildData guild, DateTime now)
    {
        var adventure = guild.GuildAdventure;
        if (adventure.Record.Win || adventure.Level == null) return false;
        var turns = guild.Members.Where(member => Neighbours.Find(member.Id) != null && !adventure.IsPlayerPlayed(member.Id))
            .Select(member => (Member: member, Random: Seeded(unchecked(adventure.Record.Seed + (int)member.Id * 7919))))
            .Select(turn => (turn.Member, turn.Random, Time: GetTurnTime(adventure, turn.Random)))
            .Where(turn => turn.Time <= now && turn.Time >= turn.Member.JoinTime).OrderBy(turn => turn.Time).ToList();
        foreach (var (member, random, _) in turns)
        {
            if (adventure.Record.Win) break;
            // An easy adventure they win alone, a hard one hardly.
            var percent = random.Next(15) + adventure.Difficulty switch
            {
                LevelDifficulty.Easy => 33,
                LevelDifficulty.Normal => 19,
                LevelDifficulty.Hard => 11,
                _ => 4,
            };
            var towers = Math.Max(adventure.Record.TowerTotal * percent / 100, 1);
            Report(adventure, Enter(adventure, member), towers, towers * 300 + random.Next(1000));
        }
        return turns.Count > 0;
    }

#pragma warning disable RS0030 // A plan for a guild, which no game replays.
    static Random Seeded(int seed) => new(seed);
#pragma warning restore RS0030

    static DateTime GetTurnTime(GuildAdventureInfo adventure, Random random) =>
        adventure.StartTime + (0.05 + 0.9 * random.NextDouble()) * (adventure.EndTime - adventure.StartTime);
}
