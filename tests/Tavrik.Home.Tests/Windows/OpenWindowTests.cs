/*
 * Opens windows on a running main screen, alters the player's record behind them and reads the
 * screen again. The first test goes through the two-argument `Check`, which compares the texts of
 * a window that stayed open through a lost connection with those of one opened afresh. The other
 * tests alter the record with `Change` or press buttons, then look at whether a window is up,
 * whether a button is grey or what was paid. `Client` is the player's view of the data and
 * `Player` the server's, and the tests depend on keeping the two apart.
 */
using Halvex;
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik.ClientModel;
using Tavrik.Model;
using Tavrik.QuestModel;
using Tavrik.Server;

namespace Tavrik.Tests.Windows;

/// <summary>Tests windows that are open while the player's data changes.</summary>
public class OpenWindowTests : MainScreenTest
{
    const string Pet = "Pet_Duck", Quest = "Quest_Harbour2";

    static PlayerPetItem Duck => Client.GetPetItem(Pet)!;

    /// <summary>
    /// If only the answer to a request is lost, the data has changed nevertheless. An open window then has to show the same
    /// as if it were opened anew.
    /// </summary>
    [Fact]
    public void AfterALostConnectionEachWindowShowsWhatIsTrue()
    {
        // Puts in place what the checks below alter: an island, the pet at level 2, a card for
        // sale and a quest. The checks build on one another, so their order matters: the level
        // goes from 2 to 3 and then 4, the quest's progress to 1 and then 2. A repeated value
        // would leave the texts equal and fail `Check`.
        Change(static player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
            player.RefreshIslands();
            player.UpdateCardPet(Pet, 500, 0, 2, default, default);
            player.Data.ShopCardItems[0].Card = Pet;
            var quest = PlayerQuest.Create(Quest);
            quest.IsNew = false;
            player.Data.Quests.Add(quest);
        });
        LogInAgain();
        var harbour = DataStorage.GetObject<SiteInfo>("Site_Harbour");
        Check(static () => Handle(new CardInfoVo { Pet = Duck, State = CardUseState.UnEquip }), static player => SetLevel(player, 3));
        Check(static () => Handle(new StrengthenVo { PlayerPet = Duck }), static player => SetLevel(player, 4));
        Check(static () => Handle(new BuyingCardVo { Card = new() { Card = Pet } }), static player => player.Data.ShopCardItems[0].Times++);
        Check(static () => Handle(MyPlayerInfoVo.Empty), static player => player.UpdateCurrency(CurrencyTypes.Rank, 700));
        Check(static () => Handle(AchievementVo.Empty), static player => player.Data.DailyTaskSlots[0].Value++);
        Check(static () => Handle(ChallengeCatVo.Empty), static player => player.UpdateChestChallenge(2, 0));
        Check(() => Handle(new SiteDialogVo { Site = harbour }), static player => SetProgress(player, 1));
        Check(static () => Handle(new QuestDetailDialogVo { Quest = Client.GetQuest(Quest) }), static player => SetProgress(player, 2));
        Check(static () => Handle(new ResourceIslandVo { Data = Client.ResourceIslands.First() }), static player =>
        {
            // The score is raised on a clone, so the stored island stays as it is until
            // `UpdateResourceIsland` receives the new one.
            var island = ObjectType.Clone(player.GetResourceIsland(0))!;
            island.Score += 100;
            player.UpdateResourceIsland(0, island);
        });
        Check(OpenLevel, static player => player.GetMainLevelItems().First().HighScore += 100);
    }

    [Fact]
    public void WhatIsGoneIsNoLongerOffered()
    {
        Change(static player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
            player.RefreshIslands();
            player.UpdateSiteItem(Trader("Pet_Duck"), opened: true);
        });
        var windows = Theatre.Find<WindowManagerComponent>()!;
        Handle(new ResourceIslandVo { Data = Client.GetResourceIsland(0) });
        Assert.True(windows.IsAnyWindowPopped);
        // Passing null removes island 0, which is the one the open window shows.
        Change(static player => player.UpdateResourceIsland(0, null));
        Assert.False(windows.IsAnyWindowPopped);

        // `Single` demands that the site has exactly one item for sale, which is the duck put
        // there by the set-up.
        Handle(new QuestDetailDialogVo { Quest = new() { ShopItem = Client.GetSiteShopItems("Site_Mist").Single() } });
        Assert.True(windows.IsAnyWindowPopped);
        // The site itself stays open. Its goods are replaced by a cat, so the duck in the open
        // window is no longer for sale.
        Change(static player => player.UpdateSiteItem(Trader("Pet_Cat"), opened: true));
        Assert.False(windows.IsAnyWindowPopped);

        static PlayerSiteItem Trader(string pet) => new() { Site = "Site_Mist", ShopItems = [new() { Key = pet }] };
    }

    /// <summary>His goods for the next visit are already known, but nobody can buy them yet.</summary>
    [Fact]
    public void TheTradersWindowsCloseWhenHeLeaves()
    {
        var windows = Theatre.Find<WindowManagerComponent>()!;
        Check(static () => Handle(new SiteDialogVo { Site = DataStorage.GetObject<SiteInfo>("Site_Mist") }));
        Check(static () => Handle(new QuestDetailDialogVo { Quest = new() { ShopItem = Client.GetSiteShopItems("Site_Mist").Single() } }));

        // Within this test the local function hides the class's method of the same name. It opens
        // the window during a visit and then moves the visit to tomorrow with the same goods, so
        // the window has to close because of the time and not because an item is gone.
        void Check(Action open)
        {
            // A visit lasts six hours, so one that began an hour ago has five left.
            SetVisit(Client.Now.AddHours(-1));
            open();
            Theatre.Run(2);
            Assert.True(windows.IsAnyWindowPopped);
            SetVisit(Client.Now.AddDays(1));
            Until(() => !windows.IsAnyWindowPopped);
        }

        void SetVisit(DateTime start) => Change(player => player.UpdateSiteItem(Trader(start), opened: true));

        static PlayerSiteItem Trader(DateTime start) => new()
        {
            Site = "Site_Mist", TimeEnabled = true, StartTime = start, EndTime = start.AddHours(6), ShopItems = [new() { Key = Pet }],
        };
    }

    [Fact]
    public void TheStartButtonShowsWhenThereIsEnoughVitalityAgain()
    {
        // The activity costs 5, so 4 is one too few and 5 is just enough. The button is looked up
        // once, so the same open dialog has to turn it from grey to active.
        SetVitality(4);
        Handle(new ActivityStartVo { Vitality = 5 });
        var start = Theatre.Find<ActivityStartDialog>()!.Object.FindBelow<StartButton>()!.Button;
        Assert.True(start.Grey);
        SetVitality(5);
        Assert.False(start.Grey);

        void SetVitality(int vitality) => Change(player => player.UpdateCurrency(CurrencyTypes.Vitality, vitality));
    }

    /// <summary>The answer to "Level up" is lost, and the player presses it again before the next login.</summary>
    [Fact]
    public void AQuestionNeverCostsMoreThanItSays()
    {
        // Without gold the level-up has to be paid in diamonds. One payment of 3 leaves 4997 of
        // the 5000, and a second would show in both the level and the diamonds at the end.
        Change(static player =>
        {
            SetLevel(player, 2);
            player.UpdateCurrency(CurrencyTypes.Gold, 0);
            player.UpdateCurrency(CurrencyTypes.Diamond, 5000);
        });
        Handle(new CardInfoVo { Pet = Duck, State = CardUseState.UnEquip });
        Press("CardInfo_LevelUp");
        var client = TavrikClientGlobal.GameClient!;
        // Returns early while the server still has the pet at level 2, so the connection is closed
        // after the level-up is done but before the client learns of it. The hook removes itself
        // first, so that later requests go through.
        Served = () =>
        {
            if (Player.GetPetItem(Pet)!.Level == 2) return;
            Served = null;
            // If the server closed the connection, the answer could still arrive.
            client.Close("The answer is lost.");
        };
        Press("YesNoDialog_Yes");
        Press("OkDialog_Ok"); // "The connection was lost. Please try again."
        // The client still believes in level 2 here, so it asks the same question again.
        Press("CardInfo_LevelUp");
        // Kept to notice the new login: once `Client.Data` is another object, the client knows
        // about level 3 while the old question may still be answered.
        var data = Client.Data;
        client.Reconnect();
        Until(() => Client.Data != data);
        Press("YesNoDialog_Yes"); // "Pay 3 diamonds for the missing 120 gold?"
        Assert.Equal((3, 4997), (Player.GetPetItem(Pet)!.Level, Player.Data.Diamond));
    }

    /// <summary>
    /// `meanwhile` has to change something the window or the navigation bar shows as text.
    /// Otherwise the comparison of before and after fails.
    /// </summary>
    void Check(Action open, Action<Player> meanwhile)
    {
        // The tuple is evaluated from left to right, so the window is open before the current data
        // is remembered.
        var (before, data) = (Open(open), Client.Data);
        // The connection is cut before the server's player changes, so the open window can learn
        // of the change only through the new login.
        Cut();
        meanwhile(Player);
        Until(() =>
        {
            // The clock is moved by hand with each poll, so that waiting times on the way to the
            // new login can run out.
            AdvanceClock(TimeSpan.FromSeconds(0.1));
            return Client.Data != data;
        });
        // The message about the lost connection disappears.
        Wait(TimeSpan.FromSeconds(1));
        RunScreen(0.5f);
        var after = Shown();
        Assert.NotEqual(before, after);
        // `Open` closes the old window, so its texts must have been read before this.
        Assert.Equal(Open(open), after);
    }

    /// <summary>
    /// Closes what is open first and gives the screen half a second, so that no texts of an earlier
    /// window are read along with the new ones.
    /// </summary>
    string Open(Action open)
    {
        Rexes.ClosePopupWindows.Invoke();
        RunScreen(0.5f);
        open();
        RunScreen(0.5f);
        return Shown();
    }

    /// <summary>Returns the texts of the open window and the badges on the navigation bar.</summary>
    string Shown() => string.Join('\n', new[] { Theatre.Find<WindowManagerComponent>()!.Object, Theatre.Find<Gui_NaviBarBehavior>()!.Object }
        .SelectMany(static part => part.FindAll<Label>()).Select(static label => label.Text));

    static void Handle<T>(T record) => VuzMapper.Global.Handle(record);

    static void SetLevel(Player player, int level) => player.UpdateCardPet(Pet, 500, 0, level, default, default);

    static void SetProgress(Player player, int progress) => player.GetQuest(Quest)!.Progress[0].Progress = progress;

    /// <summary>
    /// This window is filled by hand instead of through a record. It shows the first main level,
    /// the same one whose high score the check raises.
    /// </summary>
    void OpenLevel()
    {
        var window = Theatre.Find<WindowManagerComponent>()!.GetWindowComponent<GameBeginWindowComponent>()!;
        window.SetupWindow(Client.GetMainLevelItems().First().Level);
        window.PopUp();
    }
}
