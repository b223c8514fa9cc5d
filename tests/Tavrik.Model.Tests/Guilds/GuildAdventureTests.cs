/*
 * Checks what guild members see during an adventure, what reward they get, and how a level is
 * drawn. The status is computed from the adventure, a time, a player and a title, so those tests
 * need no records. Rewards and levels come from the data store, and the reward also needs the
 * character level from a player cache. Draws replaces chance with known numbers.
 */
using Tavrik.GuildModel;
using Tavrik.Model;

namespace Tavrik.Tests.Guilds;

public class GuildAdventureTests : ModelTest
{
    sealed class Cache : GameDataCache;

    static readonly DateTime _start = new(2030, 1, 1);

    // The adventure lasts from hour 0 to hour 10, and the next one can start at hour 20. Player 1 has played, player 2
    // has also claimed the reward, and player 3 is playing until hour 5.
    static GuildAdventureInfo Adventure(bool won) => new()
    {
        StartTime = _start, EndTime = _start.AddHours(10), NextStartTime = _start.AddHours(20),
        CurrentPlayerId = 3, CurrentPlayerName = "Mia", CurrentEndTime = _start.AddHours(5),
        Players = [new() { PlayerId = 1 }, new() { PlayerId = 2, IsRewardClaimed = true }, new() { PlayerId = 3 }],
        Record = won ? new() { Win = true } : null!,
    };

    /// <summary>
    /// Starts are included and ends are not: player 3 is playing at hour 0 but no longer at hour 5,
    /// and hour 10 is already too late to enter. From hour 20 a new adventure can be chosen, even
    /// if player 1 hasn't claimed the old reward.
    /// </summary>
    [Theory]
    [InlineData(false, -1, 4, GuildAdventurePlayerStatus.None)]
    [InlineData(false, 0, 4, GuildAdventurePlayerStatus.StartedInAction)]
    [InlineData(false, 5, 4, GuildAdventurePlayerStatus.Started)]
    [InlineData(false, 5, 1, GuildAdventurePlayerStatus.StartedEntered)]
    [InlineData(false, 10, 1, GuildAdventurePlayerStatus.None)]
    [InlineData(false, 20, 1, GuildAdventurePlayerStatus.ModeSelect)]
    [InlineData(true, 5, 1, GuildAdventurePlayerStatus.Claim)] // possible while the adventure is still running
    [InlineData(true, 19, 2, GuildAdventurePlayerStatus.WaitForNextAdventure)]
    [InlineData(true, 19, 4, GuildAdventurePlayerStatus.WaitForNextAdventure)]
    [InlineData(true, 20, 1, GuildAdventurePlayerStatus.ModeSelect)]
    public void MembersSeeWhatTheyCanDo(bool won, int hour, long player, GuildAdventurePlayerStatus status) =>
        Assert.Equal(status, Adventure(won).GetStatus(_start.AddHours(hour), player, GuildMemberTitle.Manager));

    /// <summary>
    /// At the same hour a manager gets ModeSelect.
    /// </summary>
    [Fact]
    public void OnlyOfficersStartAnAdventure() =>
        Assert.Equal(GuildAdventurePlayerStatus.ModeSelectWaiting,
            Adventure(false).GetStatus(_start.AddHours(20), 1, GuildMemberTitle.Member));

    [Fact]
    public void RewardGrowsWithThePlaceAndTheLevel()
    {
        Load([.. World.Records,
            ("places", Values(2, 1.5f)), ("levels", Values(1, 0.5f)),
            ("adventure", new GuildAdventureConfig
            {
                RewardAmountByRanking = "places", GoldRewardRate = "levels",
                ConfigHard = new() { GoldReward = 101, DiamondReward = 3, CardNormalReward = 2, CardEpicReward = 1 },
            })]);
        var cache = new Cache();
        cache.SetData(new GameData { CharacterLevel = 2 });

        // Place 1 and level 2 both read the second entry of their tables. Gold is 101 * 1.5 * 0.5
        // = 75.75, cut to 75. Diamonds grow by the place only: 3 * 1.5 = 4.5 comes to 4.
        var reward = GuildAdventureConfig.Default.GetReward(cache, playRanking: 1, LevelDifficulty.Hard)!.PoolItems[0];
        Assert.Equal((75, 4), (reward.GoldMin, reward.DiamondMax));
        // Cards grow by the place too, from 3 to 4, and PetCardMinSR keeps one of them for the
        // epic card.
        Assert.Equal((4, 0, 1, 2), (reward.PetCardCount, reward.PetCardMinR, reward.PetCardMinSR, reward.PetCardTypeMax));
        // Easy has no configuration here, so there is no reward.
        Assert.Null(GuildAdventureConfig.Default.GetReward(cache, 1, LevelDifficulty.Easy));
    }

    [Fact]
    public void LevelsAreDrawnByDifficulty()
    {
        // The two records under "fort" form one object, which ties the level to its difficulty.
        // "lost" has no difficulty and must not be drawn.
        Load(
            ("fort", new GuildAdventureLevelInfo()), ("fort", new LevelBasicInfo { Diffculty = LevelDifficulty.Hard }),
            ("lost", new GuildAdventureLevelInfo()));
        // A draw of 0.99 would pick the last of several candidates.
        Assert.Equal("fort", GuildAdventureLevelInfo.GetRandomLevel(LevelDifficulty.Hard, new Draws(0.99)));
        // An empty Draws throws when a number is taken, so null has to be returned before drawing.
        Assert.Null(GuildAdventureLevelInfo.GetRandomLevel(LevelDifficulty.Easy, new Draws()));
    }
}
