/*
 * Plays through the main screen as a player would: stoves and hotpots, mails, daily tasks,
 * protection, the gold cat and the windows that may cover each other. Most tests first bring the
 * player into a state with Change, then press buttons by their ids, and finally compare the
 * client's data with what the screen shows. Wait moves the clock, while RunScreen only plays
 * frames and lets requests finish, so tests choose between them depending on whether hours or
 * animations must pass.
 */
using Halvex;
using Halvex.Vuz.Mapping;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Model;

namespace Tavrik.Tests;

public class HomePageTests : MainScreenTest
{
    [Fact]
    public void AHotpotIsPutOnAndTakenLater()
    {
        Press("HomePage_HotpotSlot_0_Item_Select");
        Press("HotpotMenu_Cook");
        Assert.Equal(CookingSlotStates.HasHotPot, Client.GetCookingSlotAt(0)!.State);
        // By now, the hotpot has hopped from its slot to the stove.
        RunScreen(1);
        // The stove is looked up once and kept, so the later checks also show that the same object
        // is updated when the cooking ends.
        var stove = Theatre.Find<Gui_Slot_CookingBehavior>()!;
        Assert.Equal(stove.HotpotHolder.WorldPosition, stove.HotpotItem!.Object.WorldPosition);
        Assert.NotEmpty(Puffs());
        Assert.False(stove.FinishCookingIcon.Active);

        Wait(TimeSpan.FromHours(8));
        // The clock has jumped, but the screen has hardly moved. These four seconds give the puffs
        // that are still visible time to disappear.
        RunScreen(4);
        Assert.Empty(Puffs());
        Assert.True(stove.FinishCookingIcon.Active);
        Press("HomePage_CookingSlot_0_Chest");
        Assert.Equal(CookingSlotStates.Empty, Client.GetCookingSlotAt(0)!.State);
        // The content is drawn at random, hence a range. A new player has 300 gold, so this hotpot
        // brings 60 to 90.
        Assert.InRange(Client.Data!.Gold, 360, 390);
        Assert.Empty(Errors);

        IEnumerable<Image> Puffs() => stove.Object.FindAll<Image>().Where(static image => image.Object.Name == "Puff");
    }

    [Fact]
    public void TheNextOpponentBecomesFreeWhileThePlayerWaits()
    {
        Change(player => player.UpdateRefreshBattleTimes(4, Now, 60));
        Open();
        var button = Theatre.Find<Gui_PageHomeBehavior>()!.ChallengeBtn;
        Assert.Equal("60", button.Text);
        // Two hours are enough to bring the number on the button from 60 down to 0, without a new
        // load of the screen.
        Wait(TimeSpan.FromHours(2));
        Assert.Equal("0", button.Text);
    }

    /// <summary>
    /// The last button of a chest is in front of the one that opens the map. There, the shop's button appears below the way back.
    /// </summary>
    [Fact]
    public void ADoubleClickOnlyClosesAChestOrTheMap()
    {
        VuzMapper.Global.Handle(new ChestGetVo { Reward = new() { Gold = 5 }, IsQuick = true });
        RunScreen(1);
        DoubleClick("ChestGet_Next");
        Assert.False(CanPress("ChestGet_Next"));
        Assert.False(Rexes.SubPageShowing.Value);

        Press("NaviBar_Play");
        Assert.True(Rexes.SubPageShowing.Value);
        DoubleClick("LevelIslandPage_Back");
        Assert.False(Rexes.SubPageShowing.Value);
        // The second click fell on the place where the shop's button had appeared, but the page
        // must still be the home page.
        Assert.Equal(PageId.Home, Theatre.Find<Gui_MainUIBehavior>()!.CurrentPage);

        void DoubleClick(string id)
        {
            // The place is remembered before the first click, because the button may be gone by
            // the second one. That one must hit whatever lies there 0.35 seconds later, which a
            // press by id couldn't do.
            var place = VuzComponent.GetObjectsById(id).Single().GetBounds().Center;
            Theatre.ClickAt(place);
            Theatre.Run(0.35);
            Theatre.ClickAt(place);
            RunScreen(1);
        }
    }

    [Fact]
    public void NoticesOfQuestsMakeRoomForWindows()
    {
        // Nothing is announced while the screen opens.
        RunScreen(1);
        Rexes.QuestAdded.Invoke("Quest_Harbour1");
        var notice = Theatre.Find<QuestNoticeTips>()!.Object;
        RunScreen(1);
        // The resting place is read after a second, when the notice has arrived. It's compared
        // again once the window has closed.
        var usual = notice.Y;
        VuzMapper.Global.Handle(SettingVo.Empty);
        RunScreen(0.1f);
        Assert.True(notice.Y < usual);
        Rexes.ClosePopupWindows.Invoke();
        RunScreen(0.1f);
        Assert.Equal(usual, notice.Y);
    }

    /// <summary>Without anything to cook, an empty stove has no such button.</summary>
    [Fact]
    public void AnEmptyStoveOffersTheFirstStoredHotpot()
    {
        Press("HomePage_CookingSlot_0_Next");
        Press("HotpotMenu_Cook");
        Assert.Equal(CookingSlotStates.HasHotPot, Client.GetCookingSlotAt(0)!.State);
        Assert.False(CanPress("HomePage_CookingSlot_0_Next"));
    }

    [Fact]
    public void AnEmptyStoveWithoutAHotpotTellsWhereToGetOne()
    {
        // Overwrites the first slot with an empty one, so that nothing is left to cook and the
        // press on the stove can only give advice.
        Change(static player => player.UpdateHotpotSlot(0, new()));
        Press("HomePage_CookingSlot_0_Chest");
        Assert.True(ToolTipComponent.Instance!.IsActive);
        Assert.Equal(ClientText.Stove_NoHotpot, ToolTipComponent.Instance.TooltipText.Text);
    }

    [Fact]
    public void APressBesideTheMenuClosesIt()
    {
        Press("HomePage_HotpotSlot_0_Item_Select");
        Assert.True(CanPress("HotpotMenu_Cook"));
        var slots = Theatre.Find<Gui_Group_HotpotSlotBehavior>()!.Object.GetBounds();
        // The point is in the middle of the slots' width and a tenth of a unit from their bottom
        // edge, away from the button of the menu.
        Theatre.ClickAt(new(slots.Center.X, slots.Bottom - 0.1f));
        RunScreen(0.1f);
        Assert.False(CanPress("HotpotMenu_Cook"));
    }

    [Fact]
    public void ARobbedStoveIsClearedForTheCoinsThatAreLeft()
    {
        // The loss is written straight into the stove, so no battle has to be played.
        Change(player => player.UpdateCookingSlot(0, new() { State = CookingSlotStates.HotpotLost, Hotpot = "Hotpot_Gold_N" }));
        RunScreen(0.1f);
        Press("HomePage_CookingSlot_0_Next");
        Assert.Equal(CookingSlotStates.Empty, Client.GetCookingSlotAt(0)!.State);
        // The 300 are the gold of a new player. The rest is taken from the configuration for a
        // normal hotpot, so the test still holds when that amount is changed.
        Assert.Equal(300 + QuorlGameConfig.Default!.GetHotpotLostRemainGold(RareValue.Normal), Client.Data!.Gold);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMailIsReadAndItsPresentTakenOnce(bool isOnMap)
    {
        // The header can also be used while the map is open, so the same steps must work there.
        if (isOnMap) Rexes.GuiOpenIsland.Invoke();
        RunScreen(1);
        Press("Header_Mail");
        RunScreen(1);
        // Opening the list already clears the flag, before any present is taken.
        Assert.False(Client.Data!.NewMailFlag);
        Press("HomePage_Mail_0_Get");
        Assert.Equal((400, 60), (Client.Data.Gold, Client.Data.Diamond));
        // A second press on the same mail must not pay again, so the gold stays at 400.
        Press("HomePage_Mail_0_Get");
        Assert.Equal(400, Client.Data.Gold);
    }

    [Fact]
    public void OneMenuIsOpenAndARedrawClosesIt()
    {
        // A second hotpot is needed to see that opening one menu closes the other.
        var won = new HotpotSlotItem { State = HotpotSlotStates.HasHotpot, Hotpot = "Hotpot_Card_N", Duration = 60 };
        Change(player => player.Give(new() { Hotpots = [won] }));
        RunScreen(0.1f);
        var hotpots = Theatre.FindAll<Gui_Item_HotpotBehavior>();
        hotpots[0].SetMenuShow(true);
        hotpots[1].SetMenuShow(true);
        Assert.Equal([false, true], hotpots.Select(hotpot => hotpot.IsMenuShowing));

        // A redraw must remove both the menu and the mark of the selection. If one of them stayed,
        // the slot would look chosen without offering anything.
        Rexes.PerformGuiDisplay.Invoke();
        Assert.DoesNotContain(hotpots, hotpot => hotpot.IsMenuShowing || hotpot.Selected.Active);
        // The next press opens the menu again.
        Press("HomePage_HotpotSlot_1_Item_Select");
        Assert.True(hotpots[1].IsMenuShowing);
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(3, 4)]
    [InlineData(4, 4)]
    public void TheStovesOfThePlayerAreFollowedByTheNextOne(int owned, int shown)
    {
        // Writing to the slot at owned - 1 gives the player that many stoves. One more is shown
        // after them, but never more than four: 1 gives 2, 3 gives 4, and 4 stays 4.
        Change(player => player.UpdateCookingSlot(owned - 1, new()));
        RunScreen(0.1f);
        Assert.Equal(shown, Theatre.FindAll<Gui_Slot_CookingBehavior>().Count);
    }

    /// <summary>An attack that is only played after the login protects the player, too.</summary>
    [Fact]
    public void ThePlayerSeesHowLongTheirStallIsProtected()
    {
        Change(player => player.UpdateProtectionEndTime(Now.AddHours(3)));
        Wait(TimeSpan.FromHours(1));
        // Slightly less than two of the three hours are left, because the clock also runs during
        // the steps of the test. The seconds aren't compared for the same reason.
        Assert.Contains("\n1:59:", Texts);
        Wait(TimeSpan.FromHours(2));
        Assert.False(Rexes.IsInProtectTime.Value);
    }

    /// <summary>Attacks that weren't played before the program ended only take effect after the next login.</summary>
    [Fact]
    public void ALossAfterTheLoginIsReportedOnce()
    {
        Change(player =>
        {
            player.AddBattleNotify(
                new() { BattleType = BattleNotifyTypes.Defend, AttackerWin = true, GoldMod = -7, Time = Now, Replay = new() });
            player.Saved.HeldDefences = new();
        });
        Open();
        // The line breaks on both sides make sure that the whole line is -7 and not just the start
        // of a longer number.
        Assert.Contains("\n-7\n", Texts);
        Press("PerfectProtect_Ok");
        // The server still has the news for the next login.
        LogInAgain();
        Assert.Null(Rexes.PerfectProtect.Value);
        Assert.False(CanPress("PerfectProtect_Ok"));
    }

    /// <summary>The player has finished a task, but not claimed its 20 points of experience.</summary>
    [Fact]
    public void ALevelFromYesterdaysTasksIsCelebrated()
    {
        Change(static player => player.HandleDailyTaskEvent(new DTCondition_LevelUpCard().EventKey));
        QuitGame();
        // The day changes while the game is closed, so the finished task already belongs to
        // yesterday when the player returns.
        AdvanceClock(TimeSpan.FromDays(1));
        StartGame();
        base.Press("Levelup_Next");
        Assert.Equal(2, Client.Data!.CharacterLevel);
        AssertSameData();
    }

    [Fact]
    public void AFullPurseLeavesTheGoldWithTheCat()
    {
        Wait(TimeSpan.FromHours(8));
        // Giving the maximum on top of what the player has fills the purse whatever it held
        // before.
        Change(player => player.Give(new() { Gold = player.GetMaxGold() }));
        // Both values are read when the purse is already full. If the cat's own value also stays
        // the same, its gold hasn't been lost and can be fetched later.
        var (gold, since) = (Client.Data!.Gold, Client.Data.GoldCat);
        Press("HomePage_GoldCat");
        Assert.Equal((gold, since), (Client.Data.Gold, Client.Data.GoldCat));
        Assert.True(Theatre.Find<OkDialog>()!.IsPoppedUp());
    }

    [Fact]
    public void ANewLevelFromATaskIsCelebratedWhenTheTasksAreClosed()
    {
        // The window with the tasks must be open before the experience arrives, since it's the one
        // that holds the celebration back.
        VuzMapper.Global.Handle(AchievementVo.Empty);
        Change(static player => player.Give(new() { Experience = 100 }));
        RunScreen(0.5f);
        Assert.False(CanPress("Levelup_Next"));
        Theatre.Find<DailyTaskWindow>()!.Close();
        RunScreen(0.5f);
        Assert.True(CanPress("Levelup_Next"));
    }

    [Theory]
    [InlineData(40, true)]
    [InlineData(0, false)]
    public void ATaskSaysThatVitalityWaitsForRoom(int missing, bool hasRoom)
    {
        // The position of the task that pays vitality is looked up, because the test needs it for
        // the change, the button's id and the final check.
        var index = Client.Data!.DailyTaskSlots.FindIndex(static slot => slot.GetDailyTaskObject()!.RewardType == CurrencyTypes.Vitality);
        Change(player =>
        {
            // Leaves room for exactly the missing points. With 40, the reward fits and no hint
            // appears; with 0, the player is full and must be told that it waits.
            player.UpdateCurrency(CurrencyTypes.Vitality, player.GetMaxVitality() - missing);
            var task = player.Data.DailyTaskSlots[index];
            task.Value = task.GetDailyTaskObject()!.MaxValue;
            player.UpdateDailyTask(index, task);
        });
        VuzMapper.Global.Handle(AchievementVo.Empty);
        Press($"DailyTask_{index}");
        // The task counts as claimed in both cases, so the hint is the only difference.
        Assert.True(Client.Data.DailyTaskSlots[index].IsClaimed);
        Assert.Equal(!hasRoom, Texts.Contains(ClientText.VitalityWaits));
    }

    /// <summary>
    /// At every rank, a hotpot must contain what its tip promises. For cards, the tip only names the minimum of each rarity.
    /// </summary>
    [Fact]
    public void HotpotsKeepThePromiseOfTheirTips()
    {
        foreach (var key in DataStorage.GetKeys<HotpotInfo>())
            foreach (var (index, rank) in BattleConfig.Default!.RankConfigs.Index())
            {
                var hotpot = DataStorage.GetObject<HotpotInfo>(key)!;
                // The tip wants the rank as a number from 1, while the index starts at 0. The draw
                // below takes the rank's own value from the configuration.
                var tip = RewardAssessmentVo.CreateHotpot((int)hotpot.Rare, index + 1, hotpot.Type);
                // The content is random, so each hotpot is drawn 20 times at each rank to make a
                // broken promise likely to show.
                for (var i = 0; i < 20; i++)
                {
                    var reward = Player.DrawHotpot(hotpot, rank.Rank);
                    var what = $"{key} at rank {index + 1}";
                    AssertIn(tip.GoldMin, reward.Gold, tip.GoldMax, "gold");
                    AssertIn(tip.RingMin, reward.Ring, tip.RingMax, "rings");
                    AssertIn(tip.DiamondMin, reward.Diamond, tip.DiamondMax, "diamonds");
                    AssertIn(tip.VitalityMin, reward.Vitality, tip.VitalityMax, "vitality");
                    AssertIn(tip.ExperienceMin, reward.Experience, tip.ExperienceMax, "experience");
                    Assert.True(reward.Cards.Sum(card => card.Count) >= tip.CardMin, $"{what}: {reward.Cards.Count} cards");
                    Assert.True(Count(RareValue.Rare) >= tip.RCardMin && Count(RareValue.Epic) >= tip.SRCardMin
                        && Count(RareValue.Legend) >= tip.SSRCardMin, $"{what}: too common cards");

                    void AssertIn(int least, int amount, int most, string currency) =>
                        Assert.True(amount >= least && amount <= most, $"{what}: {amount} {currency}, not {least} to {most}");

                    // Counts cards of this rarity or a higher one, so one epic and one rare card
                    // together fulfil a minimum of two rare ones. A card without a known pet isn't
                    // counted.
                    int Count(RareValue rare) => reward.Cards.Where(card => card.GetPetCardObject()?.Rare >= rare).Sum(card => card.Count);
                }
            }
    }
}
