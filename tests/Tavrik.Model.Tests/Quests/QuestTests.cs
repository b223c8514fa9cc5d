/*
 * Quests are checked against settings that each test loads itself: progress and its repair, the
 * time limit, the offers of a site, the texts of conditions and the chests of rewards. A
 * PlayerQuest holds only a key and its progress, and finds goals and limits through its QuestInfo.
 * Several cases therefore use a key without a record, which must give a fallback and not an
 * exception.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Tests.Quests;

public class QuestTests : ModelTest
{
    static readonly DateTime _noon = new(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    static void LoadQuest(params int[] targets) =>
        Load(("quest", new QuestInfo { Items = [.. targets.Select(target => new QuestConditionItem { ValueMax = target })] }));

    /// <summary>
    /// The goal is 5, so a count of 7 gives a raw rate of 1.4, while the rate for display stays
    /// between 0 and 1. The repair lifts -3 to 0 and completes an entry that has reached its goal,
    /// but keeps the 7. An entry marked as completed at 2 is raised to 5.
    /// </summary>
    [Theory]
    [InlineData(3, false, 0.6f, 0.6f, 3, false)]
    [InlineData(7, false, 1.4f, 1f, 7, true)]
    [InlineData(-3, false, -0.6f, 0f, 0, false)]
    [InlineData(2, true, 1f, 1f, 5, true)]
    public void ProgressIsBroughtInLine(int count, bool completed, float rate, float shown, int countAfter, bool completedAfter)
    {
        LoadQuest(5);
        var entry = new PlayerQuestProgress { Progress = count, Completed = completed };
        var quest = new PlayerQuest { Quest = "quest", Progress = [entry] };

        Assert.Equal((rate, rate, shown),
            (quest.GetProgress(0), quest.GetTotalProgress(), entry.GetProgress(quest.GetQuestObject()!.Items[0])));
        quest.EnsureProgressValid();
        Assert.Equal((countAfter, completedAfter, completedAfter), (entry.Progress, entry.Completed, quest.GetIsCompleted()));
    }

    [Fact]
    public void MissingProgressCountsAsNoneAndIsAdded()
    {
        LoadQuest(5, 0, 5);
        var quest = new PlayerQuest { Quest = "quest", Progress = [new() { Completed = true }] };

        // The total is the average over the quest's three items, and the two without an entry
        // count as 0. The repair adds them, and the one with a goal of 0 is completed at once.
        Assert.Equal((1 / 3f, false), (quest.GetTotalProgress(), quest.GetIsCompleted()));
        quest.EnsureProgressValid();
        Assert.Equal([true, true, false], quest.Progress.Select(entry => entry.Completed));
    }

    [Fact]
    public void QuestEndsByTheServersClock()
    {
        Load(("quest", new QuestInfo { TimeLimitDays = 1.5f }));
        ModelClock.ServerClock = new RemoteDateTime(_noon);

        var quest = PlayerQuest.Create("quest");
        var end = quest.StartTime.AddHours(36);
        // The end is calculated from the quest's own start, so the time at which Create ran
        // doesn't matter. The quest is still valid at the exact end and expires one tick later.
        Assert.Equal((end, true), (quest.EndTime, quest.StartTime >= _noon));
        Assert.Equal((false, true), (quest.GetIsOutOfTime(end), quest.GetIsOutOfTime(end.AddTicks(1))));
        Assert.True(new PlayerQuest { Quest = "gone" }.GetIsOutOfTime(_noon));
    }

    [Fact]
    public void SitesKnowTheQuestsThatTheyOffer()
    {
        Load(
            ("a", new QuestInfo { OwnerSite = "harbour", Type = QuestTypes.DailyOffer }),
            ("b", new QuestInfo { OwnerSite = "harbour", Type = QuestTypes.WeeklyOffer }),
            ("c", new QuestInfo { OwnerSite = "harbour", Type = QuestTypes.DailyAdventure }),
            ("d", new QuestInfo { Type = QuestTypes.DailyOffer }));
        // The second layer repeats quest "a", which must still be listed once.
        DataStorage.PushDataLayer();
        Load(("a", new QuestInfo { OwnerSite = "harbour", Type = QuestTypes.DailyOffer }));

        Assert.Equal(["a"], QuestInfo.GetDailyOfferQuests("harbour"));
        Assert.Equal(["b"], QuestInfo.GetWeeklyOfferQuests("harbour"));
        Assert.Single(SiteInfo.GetDailyAdventures("harbour")!);
        Assert.Null(SiteInfo.GetDailyAdventures("nowhere"));
    }

    /// <summary>
    /// Each condition has its own order of arguments: the number passed to GetText is {0} for the
    /// island but {1} for the floor, so texts depend on these positions. The format "small" turns
    /// Splendid into lower case. An unknown quest empties the whole text, while an unknown site
    /// leaves a visible marker.
    /// </summary>
    public static TheoryData<ServerQuestCondition, string, string> Texts => new()
    {
        { new ServerCondition_CardLevelUp(), "Level up {0}", "Level up {0}" },
        { new ServerCondition_Challenge(), "Fight {0}", "Fight 7" },
        { new ServerCondition_ResourceIslandBattleClaimRound { Round = 3 }, "{0} {1}", "7 3" },
        { new ServerCondition_BlackIronActivityWithFloor { Floor = 3 }, "{0} {1}", "3 7" },
        { new ServerCondition_WinWithRareCard { Rare = RareValue.Epic, CardCount = 2 },
            "{0}: {1} {2:small}, {3} times", "Any: 2 splendid, 7 times" },
        { new ServerCondition_WinWithFoodCard { CardCount = 2 }, "{0}: {1} {2}, {3} times", "Any: 2 , 7 times" },
        { new ServerCondition_QuestClaimed { Quest = "quest" }, "After {0}", "After Storm(2)" },
        { new ServerCondition_QuestClaimed { Quest = "gone" }, "After {0}", "" },
        { new ServerCondition_FinishSiteDailyOfferQuest { Site = "gone" }, "{1} at {0}", "7 at miss-text:gone" },
    };

    [Theory, MemberData(nameof(Texts))]
    public void ConditionsDescribeThemselves(ServerQuestCondition condition, string text, string shown)
    {
        Load(
            (ObjectType.GetTypeInfo(condition.GetType())!.Key!, new ClientTextInfo { Text = text }),
            ("Tavrik.Model.RareValue.Epic", new ClientTextInfo { Text = "Splendid" }),
            ("quest", new QuestInfo { Text = "storm", QuestStep = 2 }), ("storm", new ClientTextInfo { Text = "Storm" }));
        Assert.Equal(shown, condition.GetText(7));
    }

    [Fact]
    public void RewardsComeInChestsOfTheirRarity()
    {
        Load(("cat", new PetInfo { Rare = RareValue.Legend }));
        RewardItem[] items =
        [
            new RewardItemCurrency { Currency = CurrencyTypes.Gold }, new RewardItemCurrency { Currency = CurrencyTypes.Diamond },
            new RewardItemCard { Card = "cat" }, new RewardItemCard { Card = "gone" }, new RewardItemRareCard { Rare = RareValue.Rare },
        ];
        // A card takes its chest from the rarity of its pet, so the legend cat gives Quality5. The
        // card without a record gets the lowest, Quality1.
        Assert.Equal([ChestQuality.Quality3, ChestQuality.Quality4, ChestQuality.Quality5, ChestQuality.Quality1, ChestQuality.Quality3],
            items.Select(item => item.GetChestQuality()));
    }
}
