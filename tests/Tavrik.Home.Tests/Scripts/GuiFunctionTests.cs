/*
 * Calls the functions with which scripts guide the player, and checks what they do to the running
 * game. Most tests begin with Listen, which logs in and from then on collects in _told what
 * controllers are told, so that Count can show which events a script would have heard. Many
 * effects need time, so the tests step the theatre or wait with Until between a call and its
 * check. The functions get null as their context, except IsButtonClicked, which needs the recorded
 * click.
 */
using Halvex;
using Stage;
using Stage.Hosting;
using Tavrik.Functions;
using Tavrik.Model;
using Tavrik.SubSystems;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Scripts;

public class GuiFunctionTests : GameTest
{
    /// <summary>
    /// Holds actions and events in the order in which they came. Events arrive as a mere key and
    /// are wrapped in a context, so both kinds can be searched by EventKey. The test framework
    /// creates a new instance for each test, so the list starts empty.
    /// </summary>
    readonly List<FunctionContext> _told = [];

    /// <summary>
    /// Looked up at each use, because loading a scene again can replace the component.
    /// </summary>
    FingerTipsComponent Fingers => Theatre.Find<FingerTipsComponent>()!;

    [Fact]
    public void AScriptLeadsThePlayerThroughTheGame()
    {
        LogIn();
        Assert.True(GuiFunction.CheckPageId(null, PageId.Home));
        Until(static () => GuiFunction.CanPress(null, "NaviBar_Card"));
        GuiFunction.TweenToPage(null, PageId.Card);
        Until(static () => GuiFunction.CheckPageId(null, PageId.Card));
        GuiFunction.TweenToPage(null, PageId.Level);
        Until(static () => GuiFunction.CheckPageId(null, PageId.Level));
        // The map hides the navigation bar.
        Until(static () => !GuiFunction.CanPress(null, "NaviBar_Card"));

        GuiFunction.StartCustomLevel(null, "Level_1_01");
        // Being in the scene isn't enough: the level is only ready once input is enabled too.
        Until(() => Theatre.Scenes.Current == AppSubSystem.GameScene && Rexes.GuiInputEnabledCustom.Value);
        // A level started by a script must not leave a saved game behind.
        Assert.Null(Player.Saved.Game);
        GuiFunction.StartMainUI(null);
        Until(() => Theatre.Scenes.Current == AppSubSystem.MainScene);
        LogIn();
        Assert.True(GuiFunction.CheckPageId(null, PageId.Home));
    }

    /// <summary>The event is only sent for messages that the player has read. A new message replaces the previous one.</summary>
    [Fact]
    public void AScriptHearsWhenItsMessageWasRead()
    {
        Listen();
        GuiFunction.ShowTutorialMessage(null, "stays", Valigns.Top, TutorialDialogModes.TipsNoClose);
        Theatre.Step(60);
        GuiFunction.ShowCharacterMessage(null, TutorialCharacterTypes.Site_FishingVillage, "goes", Valigns.Top,
            TutorialDialogModes.TipsDelayCloseFast, rightSideMode: true);
        Theatre.Step(60);
        Assert.Contains("goes", Texts);
        Assert.DoesNotContain("stays", Texts);
        // The first message was replaced and not read, so it sends nothing. The single event that
        // is counted after the next 60 steps belongs to "goes", which closes without a press.
        Assert.Equal(0, Count(GuiTypes.TutorialOK));
        Theatre.Step(60);
        Assert.Equal(1, Count(GuiTypes.TutorialOK));
    }

    [Fact]
    public void APressOnWordsAtTheBottomOfTheHomePageOnlyClosesThem()
    {
        Listen();
        GuiFunction.ShowCharacterMessage(null, TutorialCharacterTypes.Teacher, TextHelper.GetText("Open_ProtectCat"), Valigns.Bottom,
            TutorialDialogModes.Tips, rightSideMode: false);
        Theatre.Step(60);
        var words = Theatre.Find<GuideDialog>()!.Object.FindBelow<Label>()!;
        var play = VuzComponent.GetObjectsById("NaviBar_Play").First().GetBounds();
        // An overlap of height 0 means that the words don't cover the play button.
        Assert.Equal(0, play.Intersect(words.Object.Parent!.GetBounds()).Height);
        // The centre of the words must belong to the dialog. If the pointer hit nothing there, the
        // result would be null and the check would fail.
        Assert.NotNull(Theatre.Pointer.HitTest(words.Object.GetBounds().Center)?.Object.FindAbove<GuideDialog>());
        Theatre.ClickOn(words);
        Assert.Equal(1, Count(GuiTypes.TutorialOK));
    }

    [Fact]
    public void FingersFollowWhatTheyPointAtUntilTheyAreTakenAway()
    {
        Listen();
        GuiFunction.SetButtonFlicker(null, "VuzId.HomePage_HotpotSlot_0", true);
        GuiFunction.FingerTips(null, FingerDir.Up, "HomePage_CookingSlot_0", 0, 0);
        GuiFunction.FingerTips(null, FingerDir.Up, "Nobody", 0, 0);
        // Three calls give two fingers, because there is nothing with the id "Nobody" to point at.
        Assert.Equal(2, Fingers.Count);
        // The id works with and without "VuzId.". Switching off the one button also takes away the
        // finger at the cooking slot.
        GuiFunction.SetButtonFlicker(null, "HomePage_HotpotSlot_0", false);
        Assert.Equal(0, Fingers.Count);

        // The finger is shown above the guide, whose words explain it, but below questions.
        GuiFunction.FingerTips(null, FingerDir.Up, "HomePage_CookingSlot_0", 0, 0);
        var windows = Theatre.Find<WindowManagerComponent>()!;
        // Listed from the lowest layer to the highest. The orders must equal their sorted copy and
        // also be distinct, since two equal orders would pass the first check alone.
        INode[] layers =
            [windows.GetWindowComponent<GuideDialog>()!, Theatre.Find("Finger")!, windows.GetWindowComponent<ReconnectDialog>()!];
        var orders = layers.Select(static layer => layer.Object.FindAbove<Page>()!.Order).ToArray();
        Assert.Equal(orders.Order(), orders);
        Assert.Distinct(orders);
        GuiFunction.CloseFinger(null);

        // Repeated hints show a single finger. It stays until the hint is taken back or the scene ends.
        GuiFunction.HotpotSlotHint(null, true);
        GuiFunction.HotpotSlotHint(null, true);
        Assert.Equal(1, Fingers.Count);
        // The scene ends while the hint is still on. Afterwards the same hint must show a finger
        // again, so nothing remembered from the old scene may hold it back.
        Theatre.Scenes.Load(AppSubSystem.MainScene);
        Theatre.Step(2);
        GuiFunction.CloseFinger(null);
        GuiFunction.HotpotSlotHint(null, true);
        Assert.Equal(1, Fingers.Count);
        GuiFunction.HotpotSlotHint(null, false);
        Assert.Equal(0, Fingers.Count);
    }

    [Fact]
    public void TheOldSkewerTurnsIntoABetterOneOnTheScreen()
    {
        Listen();
        GuiFunction.ShowStickUpgrade(null);
        Theatre.Step(60);
        // The object is kept here because the last check needs it after it has disappeared from
        // the stage.
        var skewer = Theatre.Find<StickUpgradeComponent>()!.Object;
        // The scaled height must be visible but still fit into the camera's view.
        Assert.InRange(skewer.Height * skewer.WorldScale.Y, 1, Camera.View.Height);
        Theatre.Step(240);
        Assert.True(skewer.IsDestroyed);
    }

    /// <summary>The previous ring is still shrinking when the next position is highlighted.</summary>
    [Fact]
    public void OneRingAtATimeHighlightsAPosition()
    {
        Listen();
        var rings = Theatre.Find<HighlightCircleComponent>()!.Object;
        // Highlights the positions 0, 1 and 2 and takes back only the first two. In the end, one
        // ring must be left, at X = 2.
        for (var x = 0; x < 3; x++)
        {
            GuiFunction.HighlightPosition(null, x, 0, 0);
            Theatre.Step(10);
            if (x < 2) GuiFunction.UnhighlightPosition(null);
        }
        Theatre.Step(120);
        Assert.Equal((1, 2f), (rings.ChildCount, rings.Child("Highlight")!.WorldPosition.X));
        GuiFunction.UnhighlightPosition(null);
        Theatre.Step(120);
        Assert.Equal(0, rings.ChildCount);
    }

    [Fact]
    public void AHotpotIsCookedAndTakenByScript()
    {
        Listen();
        var hotpot = Client.Data!.HotpotSlots[0].Hotpot!;
        Assert.True(GuiFunction.CheckHotpotSlot(null, hotpot));
        // The script has to listen before the hotpot is done, as the event is awaited further
        // down.
        GuiFunction.ListenHotpotCanChest(null, hotpot);
        GuiFunction.HotpotCookPressed(null, hotpot);
        // Cooking moves the hotpot from its own slot to a cooking slot. Waiting for both
        // conditions makes sure that it isn't found in two places.
        Until(() => GuiFunction.CheckCookingHotpotSlot(null, hotpot) && !GuiFunction.CheckHotpotSlot(null, hotpot));
        Assert.False(GuiFunction.CheckHotpotCooked(null, hotpot));
        // One minute is enough for this hotpot. Before that, it must not count as cooked.
        AdvanceClock(TimeSpan.FromMinutes(1));
        Until(() => Count(GuiTypes.HotpotCanChest) > 0);
        Assert.True(GuiFunction.CheckHotpotCooked(null, hotpot));
        GuiFunction.PressOpenHotpot(null, hotpot);
        Until(() => !GuiFunction.CheckCookingHotpotSlot(null, hotpot));
    }

    [Fact]
    public void AScriptDecidesWhatCanBePressed()
    {
        Listen();
        var play = VuzComponent.GetObjectsById("NaviBar_Play").First().Get<Control>()!;
        GuiFunction.LockButton(null, "NaviBar_Play");
        // A lock stops the control itself, while SetAllButtonEnabled below changes whether it is
        // interactable.
        Assert.False(play.IsRunning);
        GuiFunction.UnLockButton(null, "NaviBar_Play");
        GuiFunction.SetAllButtonEnabled(null, false);
        Assert.False(play.Interactable);
        GuiFunction.SetAllButtonEnabled(null, true);
        GuiFunction.SetActiveById(null, "VuzId.NaviBar_Play", false);
        Assert.False(CanPress("NaviBar_Play"));
        GuiFunction.SetActiveById(null, "NaviBar_Play", true);
        GuiFunction.UnsetActiveById(null, "NaviBar_Play");
        GuiFunction.DoButtonClick(null, "NaviBar_Play");
        var click = _told.Find(static context => context.EventKey == GuiTypes.ButtonClick);
        Assert.True(GuiFunction.IsButtonClicked(click, "VuzId.NaviBar_Play"));
        // The functions above take the id with or without its prefix, but a click is only
        // recognised by the full id "VuzId.NaviBar_Play".
        Assert.False(GuiFunction.IsButtonClicked(click, "NaviBar_Play"));
    }

    [Fact]
    public void WhatAScriptRemembersLiesWithTheServer()
    {
        Listen();
        GuiFunction.SetCustomData(null, "Learnt", "Skewer");
        // A second key shows that a new entry doesn't replace the earlier one. Both are read again
        // after the restart.
        GuiFunction.SetCustomData(null, "Seen", "Map");
        GuiFunction.OpenGameSystem(null, GameSystemEnum.ResourceIsland);
        Until(static () => Client.IsGameSystemOpened(GameSystemEnum.ResourceIsland));
        QuitGame();
        StartGame();
        LogIn();
        Assert.Equal("Skewer Map", $"{GuiFunction.GetCustomData(null, "Learnt")} {GuiFunction.GetCustomData(null, "Seen")}");
        Assert.False(GuiFunction.HasCustomData(null, "Other"));
    }

    void Listen()
    {
        // The login comes first, so that its own events aren't recorded and can't disturb the
        // counts.
        LogIn();
        Rexes.DoControllerAction.AddActionListener(_told.Add);
        Rexes.DoControllerEvent.AddActionListener(key => _told.Add(new(key)));
    }

    int Count(string key) => _told.Count(context => context.EventKey == key);
}
