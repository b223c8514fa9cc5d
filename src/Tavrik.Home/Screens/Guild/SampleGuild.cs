/*
 * Creates a full guild and an adventure for the samples. Join writes both the player's weekly
 * points and the guild with its 30 members into the shared data, with the player as captain.
 * Adventure returns a new object on each call, so callers may change theirs freely.
 */
namespace Tavrik;

/// <summary>A guild with as many members as possible, and with a long name and description.</summary>
static class SampleGuild
{
    /// <summary>
    /// Longer than the 150 characters from which GuildDetailDialog uses its smaller font.
    /// </summary>
    const string Words = "We cook when the moon is up, and share what is left with the cats of the harbour. They never thank us, "
        + "but they come back every evening. Everybody takes a turn in the adventure, and nobody shouts at beginners. "
        + "Whoever sleeps for three weeks washes the big wok. Soup is free. Bring your own spoon!";

    /// <summary>
    /// Names repeat after seven entries, so index 9 is "Ragna the Red" again, like index 2.
    /// </summary>
    static readonly string[] _names =
        ["Granny from the Dumplings", "月光下的小炒鍋", "Ragna the Red", "Wolfgang Wimmerwickler", "Tilda", "Uncle Oskar", "Pancake Pia"];

    public static void Join(GameData data)
    {
        // Set before the guild, so that whatever reacts to the guild's update already finds the
        // points.
        data.Guild = new()
        {
            ChallengePoint = 30, ChallengeClaimable = true, ResIslandPoint = 12, AdventurePoint = 30,
            RewardEndTime = LocalTime.UtcNow.AddDays(4),
        };
        DataCache.UpdateGuild(new()
        {
            Id = "4f7k29ab", Name = "The Midnight Wok Warmers", Description = Words, IconKey = "Fox", GuildLevel = 3, Experience = 860,
            MinRank = 4000, GuildAdventure = Adventure(0), Members =
            [
                .. Enumerable.Range(0, 30).Select(i => new GuildMemberInfo
                {
                    Id = i == 0 ? data.Id : 10100 + i, PlayerName = i == 0 ? data.PlayerName : _names[i % _names.Length],
                    Rank = 4500 - 40 * i, Contribution = 1200 - 12 * i,
                    Title = i == 0 ? GuildMemberTitle.Captain : i < 3 ? GuildMemberTitle.ViceCaptain
                        : i < 6 ? GuildMemberTitle.Manager : GuildMemberTitle.Member,
                }),
            ],
        });
    }

    /// <summary>Returns a running adventure with ten players. One of them has the given id.</summary>
    public static GuildAdventureInfo Adventure(long playerId)
    {
        // Now lies midway between start and end. Index 2 gets the given id and a fixed name. From
        // the first to the last player, towers fall from 14 to 5 and scores from 148,200 to
        // 30,300.
        var now = LocalTime.UtcNow;
        return new()
        {
            Level = "Level_B_01", Difficulty = LevelDifficulty.Normal, StartTime = now.AddHours(-14), EndTime = now.AddHours(14),
            NextStartTime = now.AddHours(40),
            Record = new() { TowerTotal = 12, TowerRest = 3 },
            Players = [.. Enumerable.Range(0, 10).Select(i => new GuildAdventurePlayerInfo
            {
                PlayerId = i == 2 ? playerId : 10103 + i, PlayerName = i == 2 ? "Wilhelmina Wagner" : _names[i % _names.Length],
                TowerCount = 14 - i, Score = 148200 - 13100 * i,
            })],
        };
    }
}
