/*
 * Takes rewards by pressing buttons by their ids, and compares the client's data before and after.
 * The player's progress is given directly through Change, and time passes through Wait, so nothing
 * has to be played. For the season, Shown reads one value from each level on the visible page, in
 * the order in which the views are found.
 */
using Stage.Hosting;
using Tavrik.Model;

namespace Tavrik.Tests;

/// <summary>Tests the rewards on the main screen: those of the season, the daily tasks and the free chest.</summary>
public class SeasonPanelTests : MainScreenTest
{
    Gui_Group_SeasonBehavior Season => Theatre.Find<Gui_Group_SeasonBehavior>()!;

    [Fact]
    public void RewardsAreTakenLevelAfterLevel()
    {
        Change(player => player.Give(new() { Experience = 210 }));
        Press("HomePage_Season");
        RunScreen(1);
        // A page has five levels. CanNotClaim doesn't mean that a level is out of reach: the
        // second one turns to CanClaim below as soon as the first is claimed, though the test
        // gives no more experience.
        Assert.Equal([RewardClaimState.CanClaim, .. Enumerable.Repeat(RewardClaimState.CanNotClaim, 4)],
            Shown(static level => level.ClaimState));
        // The first extra reward belongs to level 5.
        Assert.Equal(RewardClaimState.CanClaim, Shown(static level => level.ClaimStateEx).Last());

        var gold = Client.Data!.Gold;
        Press("Season_Claim_1");
        Assert.Equal((gold + 100, 1), (Client.Data.Gold, Client.Data.SeasonData.ClaimedLevel));
        Assert.True(Theatre.Find<ChestGetWindowComponent>()!.IsPoppedUp());
        Assert.Equal([RewardClaimState.Claimed, RewardClaimState.CanClaim], Shown(static level => level.ClaimState).Take(2));
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheLastLevelsAreReachedAndNothingBehindThem()
    {
        // This shortens the list of the shared configuration itself, so it must happen before the
        // panel is opened. The configuration needs at least 18 levels, or RemoveRange throws.
        var levels = SeasonConfig.Default!.ExpRewards;
        // With 18 levels, the last page isn't full.
        levels.RemoveRange(18, levels.Count - 18);
        Press("HomePage_Season");
        RunScreen(1);
        // Ten tries are more than enough: 18 levels at five a page make four pages, so the button
        // works three times.
        for (var i = 0; i < 10; i++)
            if (CanPress("Season_Next")) Press("Season_Next");
        Assert.Equal(Enumerable.Range(16, 3), Shown(static level => level.Level));
        // Everything is claimed, so the page with the next reward would be after the last one.
        Season.GotoLevel(levels.Count + 2);
        // Pages count from zero. Levels 1 to 15 fill the pages 0 to 2, and page 3 holds the other
        // three, so the jump to 20 must end there.
        Assert.Equal(3, Season.PageIndex);
    }

    [Fact]
    public void ATaskIsPaidOnceAndANewDayBringsOthers()
    {
        Press("HomePage_RingCat");
        // The test doesn't rely on the order of the tasks, but it needs one for levelling up a
        // card among them.
        var index = Client.Data!.DailyTaskSlots.FindIndex(static slot =>
            slot.GetDailyTaskObject()!.TextType == DailyTaskTextType.LevelUpCard);
        // The task isn't done yet, so this press must not claim it.
        Press($"DailyTask_{index}");
        Assert.False(Client.Data.DailyTaskSlots[index].IsClaimed);

        // Raises the event of the task directly, so no card has to be levelled up.
        Change(static player => player.HandleDailyTaskEvent(new DTCondition_LevelUpCard().EventKey));
        Press($"DailyTask_{index}");
        // The second press must do nothing. If it paid again, the experience below would be more
        // than 20.
        Press($"DailyTask_{index}");
        Assert.True(Client.Data.DailyTaskSlots[index].IsClaimed);
        Assert.Equal(20, Client.Data.SeasonData.Experience);

        Wait(TimeSpan.FromDays(1));
        RunScreen(0.5f);
        // The same place holds an unclaimed task after a day, and its row must be fully opaque
        // again.
        Assert.False(Client.Data.DailyTaskSlots[index].IsClaimed);
        Assert.All(Theatre.FindAll<DayWorkBoxComponent>(), static row => Assert.Equal(1, row.Object.Alpha));
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheFreeChestTellsWhatItHoldsUntilItOpens()
    {
        Press("HomePage_RingCat");
        Press("DailyTask_TimerChest");
        var detail = Theatre.Find<DetailWindowComponent>()!;
        Assert.True(detail.Active);
        // A click on the bubble itself closes the details.
        Theatre.ClickAt(Theatre.Find<Bubble>()!.Object.GetBounds().Center);
        Assert.False(detail.Active);
        Wait(TimeSpan.FromHours(4));
        var gold = Client.Data!.Gold;
        Press("DailyTask_TimerChest");
        // The amount isn't fixed, so the test accepts 30 to 60 gold, both included.
        Assert.InRange(Client.Data.Gold, gold + 30, gold + 60);
        // Opening the chest starts its time again. The two clocks may differ by up to five
        // seconds.
        Assert.Equal(Now, Client.Data.TimerChest.StartTime, TimeSpan.FromSeconds(5));
        // The player can still collect the rewards of the tasks below the chest.
        Assert.True(Theatre.Find<ChestGetWindowComponent>()!.IsPoppedUp());
        Assert.True(Theatre.Find<DailyTaskWindow>()!.IsPoppedUp());
    }

    /// <summary>
    /// Levels that are hidden, or lie in something hidden, are left out. Otherwise the counts and
    /// the use of Last above would be wrong.
    /// </summary>
    List<T> Shown<T>(Func<Gui_Item_SeasonLevelRewardBehavior, T> value) =>
        [.. Theatre.FindAll<Gui_Item_SeasonLevelRewardBehavior>().Where(static level => level.Object.ActiveInTree).Select(value)];
}
