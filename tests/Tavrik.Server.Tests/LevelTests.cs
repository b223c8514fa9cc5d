/*
 * Tests how levels, solo adventures and the black iron activity are started, finished and paid
 * for. Each test sends a start request, then a finish request that Won fills with a score for the
 * wanted stars, and compares the answer with the client's own data. A finish counts only for the
 * game that was started last, so the order of the two requests matters. Where a player needs more
 * than the start gives, Change edits the player on the server.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

public class LevelTests : ServersTest
{
    [Fact]
    public void TheFirstClearGivesMostAndOpensTheNextLevel()
    {
        Start("Level_1_01");
        var first = Ask(Sender.SendFinishLevel(Won("Level_1_01", star: 2)));
        // Star is the result of this game, and StarAdd is what it adds to the player's total.
        Assert.Equal((2, 2, 20), (first.Star, first.StarAdd, first.Rewards.Experience));
        Assert.InRange(first.Rewards.Gold, 180, 220);
        Assert.True(first.Rewards.Cards.Exists(card => card.PetCard == "Pet_Duck" && card.Count >= 2));
        Assert.Equal(["Level_1_01", "Level_1_02"], Client.GetMainLevelItems().Select(item => item.Level));

        Start("Level_1_01");
        var second = Ask(Sender.SendFinishLevel(Won("Level_1_01", star: 3)));
        // Three stars after two add only one, which makes 2 + 1 = 3 in total, and a repeated clear
        // gives no experience.
        Assert.Equal((3, 1, 0), (second.Star, second.StarAdd, second.Rewards.Experience));
        Assert.InRange(second.Rewards.Gold, 25, 60);
        Assert.Equal(3, Client.Data!.Star);
    }

    [Fact]
    public void TheFurthestWonMainLevelIsKnown()
    {
        Assert.Empty(Client.Data!.TopMainLevel);
        // The first level is played again at the end, to show that winning an earlier level
        // doesn't move the furthest one back.
        foreach (var level in new[] { "Level_1_01", "Level_1_02", "Level_1_01" })
        {
            Start(level);
            Ask(Sender.SendFinishLevel(Won(level)));
        }
        Assert.Equal(("Level_1_02", "Level_1_03"), (Client.Data.TopMainLevel, Client.GetLastMainLevel()!.Level));
    }

    [Fact]
    public void AGameIsSettledOnce()
    {
        Start("Level_1_01");
        var answer = Ask(Sender.SendFinishLevel(Won("Level_1_01")));
        var gold = Client.Data!.Gold;
        // The same finish is sent twice. The second answer repeats the rewards, but the gold stays
        // as it was.
        var again = Ask(Sender.SendFinishLevel(Won("Level_1_01")));
        Assert.True(ObjectType.ObjectEquals(answer.Rewards, again.Rewards));
        Assert.Equal(gold, Client.Data.Gold);

        // Starting another level replaces the settled game, so a finish for the first level is now
        // refused instead of being answered again.
        Start("Level_1_02");
        Assert.Equal("LevelNotStarted", Refusal(Sender.SendFinishLevel(Won("Level_1_01"))));
        Assert.True(RewardInfo.IsNullOrEmpty(
            Ask(Sender.SendFinishLevel(new() { Info = new() { LevelKey = "Level_1_02", Cancelled = true } })).Rewards));
        // Cancelling has already settled this game, so the win that is reported afterwards brings
        // no stars.
        Assert.Equal(0, Ask(Sender.SendFinishLevel(Won("Level_1_02"))).Star);
    }

    [Fact]
    public void APetIsNewUntilItHasPlayed()
    {
        Change(static player => player.UpdatePetItemIsNew("Pet_Duck", true));
        // The player plays the first level without pets.
        Start("Level_1_01");
        Assert.True(Client.GetPetItem("Pet_Duck")!.IsNew);
        // Unlike the first level, this activity is played with the duck, which ends its being new.
        Ask(Sender.SendStartBlackIronActivity(new()));
        Assert.False(Client.GetPetItem("Pet_Duck")!.IsNew);
    }

    [Fact]
    public void AHighScoreHasALimit()
    {
        Start("Level_1_01");
        // The highest possible int shows that the score is cut to the limit rather than refused.
        Ask(Sender.SendFinishLevel(new() { Info = new() { LevelKey = "Level_1_01", TargetCleared = true, Score = int.MaxValue } }));
        Assert.Equal(200_000, Client.GetMainLevel("Level_1_01")!.HighScore);
    }

    /// <summary>
    /// The second level exists but waits for the first to be cleared. An unknown key and a null key
    /// are both answered as not found.
    /// </summary>
    [Theory]
    [InlineData("Level_1_02", "LevelNotOpened")]
    [InlineData("Level_9_99", "LevelNotFound")]
    [InlineData(null, "LevelNotFound")]
    public void ClosedLevelsStayClosed(string? level, string refusal) =>
        Assert.Equal(refusal, Refusal(Sender.SendStartLevel(new() { LevelKey = level! })));

    [Fact]
    public void ALevelOfAQuestWaitsForWhatTheQuestAsks()
    {
        // The quest alone isn't enough. The same request succeeds once the player has gained 210
        // experience.
        Change(static player => player.GiveQuest("Quest_Harbour5"));
        Assert.Equal("LevelNotOpened", Refusal(Sender.SendStartLevel(new() { LevelKey = "Level_S_01" })));
        Change(static player => player.Give(new() { Experience = 210 }));
        Start("Level_S_01");
    }

    [Fact]
    public void OnlyDevelopersWinByDebugging()
    {
        Start("Level_1_01");
        var request = Won("Level_1_01");
        // Only this flag differs from a win that the other tests have accepted.
        request.Info.IsDebugging = true;
        Assert.Equal("NotAllowed", Refusal(Sender.SendFinishLevel(request)));
    }

    [Fact]
    public void TheWholeMainLineCanBePlayed()
    {
        // Some levels require more experience, better pets and won battles, which the levels before them don't give.
        Change(player =>
        {
            player.Give(new()
            {
                Experience = 3500, Cards = [new() { PetCard = "Pet_Frog", Count = 1 }, new() { PetCard = "Pet_Cat", Count = 1 }],
            });
            player.Stats.WinTimes = 2;
            player.GetPetItem("Pet_Duck")!.Level = 8;
            player.UpdatePetItem("Pet_Duck");
        });
        // Counts the levels whose finish also brings a reward for a series.
        var series = 0;
        foreach (var level in DataStorage.GetCollection("MainLevel")!.DataIds)
        {
            // Given before each level, so that the cost of starting can't stop the run halfway.
            Change(player => player.Earn(CurrencyTypes.Vitality, 100));
            Start(level!);
            if (!RewardInfo.IsNullOrEmpty(Ask(Sender.SendFinishLevel(Won(level!))).SeriesRewards)) series++;
        }
        // Thirty levels with three stars each make 90 stars, and the battle rank ends at 90 too.
        Assert.Equal((30, 90, 5, 90), (Client.MainLevelCount, Client.Data!.Star, series, Client.Data.BattleRank));
    }

    [Fact]
    public void AdventuresComeAndGo()
    {
        // Kept in a variable because its place in the list is null after the finish, while its
        // level is still needed for the request.
        var adventure = Client.Data!.SoloAdventureItems[1];
        Ask(Sender.SendStartSoloAdventure(new() { Index = 1 }));
        var finish = new FinishSoloAdventure { Index = 1, Info = Won(adventure.Level).Info };
        var result = Ask(Sender.SendFinishSoloAdventure(finish));
        Assert.Equal((3, 80, 4), (result.Star, result.Reward.Gold, result.Reward.Cards.Sum(card => card.Count)));
        Assert.Null(Client.Data.SoloAdventureItems[1]);
        Assert.Equal("DataNotFound", Refusal(Sender.SendStartSoloAdventure(new() { Index = 1 })));

        // Four hours later, the next heartbeat fills the empty place with an adventure that lasts
        // 12 hours from then.
        Device.Now = Device.Now.AddHours(4);
        Ask(Sender.SendHeartBeat(new()));
        Assert.Equal(Device.Now.AddHours(12), Client.Data.SoloAdventureItems[1].FinishTime);
    }

    [Fact]
    public void TreasureIslandsAreThereAsSoonAsTheyAreUnlocked()
    {
        Assert.Empty(Client.ResourceIslands);
        // No heartbeat follows, so the islands must have arrived by the time this request is
        // answered.
        Ask(Sender.SendOpenGameSystem(new() { GameSystem = GameSystemEnum.ResourceIsland }));
        Assert.NotEmpty(Client.ResourceIslands);
    }

    [Fact]
    public void AnAdventureThatCameDuringTheGameStays()
    {
        var adventure = Client.Data!.SoloAdventureItems[0];
        // The game starts one minute before the adventure ends and is finished after its end. The
        // heartbeat in between puts the next adventure in the same place.
        Device.Now = adventure.FinishTime.AddMinutes(-1);
        Ask(Sender.SendStartSoloAdventure(new()));
        Device.Now = adventure.FinishTime.AddMinutes(1);
        Ask(Sender.SendHeartBeat(new()));
        var next = Client.Data.SoloAdventureItems[0];
        Assert.True(next.FinishTime > Device.Now);

        // The old adventure still pays its reward, and finishing it must not remove the new one
        // that has taken its place.
        Assert.NotNull(Ask(Sender.SendFinishSoloAdventure(new() { Info = Won(adventure.Level).Info })).Reward);
        Assert.Equal(next.FinishTime, Client.Data.SoloAdventureItems[0]?.FinishTime);
    }

    [Fact]
    public void BlackIronTakesVitalityOrDiamonds()
    {
        var cost = Client.GetBattleVitiality();
        var level = Ask(Sender.SendStartBlackIronActivity(new())).LevelKey;
        Assert.Equal(60 - cost, Client.Data!.Vitality);
        Assert.Equal(10, Ask(Sender.SendFinishBlackIronActivity(new() { Info = Won(level).Info })).Rewards.BlackIronCoin);

        // Pays away all that is left, so the next start can't be covered by vitality.
        Change(player => player.Pay(CurrencyTypes.Vitality, player.Data.Vitality));
        Assert.Equal("NotEnoughVitality", Refusal(Sender.SendStartBlackIronActivity(new())));
        Ask(Sender.SendStartBlackIronActivity(new() { ConsumeDiamond = true }));
        // Five vitality cost one diamond, rounded up by adding 4 before the integer division. A
        // cost of 6 would take (6 + 4) / 5 = 2 diamonds, and a cost of 5 would take 1.
        Assert.Equal(50 - (cost + 4) / 5, Client.Data.Diamond);
    }

    void Start(string level) => Ask(Sender.SendStartLevel(new() { LevelKey = level }));

    /// <summary>
    /// Builds the report of a won game. The level must exist in the data, and star must be from 0
    /// to 3, because it is the index into the scores.
    /// </summary>
    static FinishLevel Won(string level, int star = 3)
    {
        var info = DataStorage.GetObject<LevelBasicInfo>(level)!;
        // One and two stars use exactly the score that they require. Three stars use twice the
        // required score, which leaves room above the threshold.
        int[] scores = [0, info.ScoreStar1, info.ScoreStar2, 2 * info.ScoreStar3];
        return new() { Info = new() { LevelKey = level, TargetCleared = true, Score = scores[star] } };
    }
}
