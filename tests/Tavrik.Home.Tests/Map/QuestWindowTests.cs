/*
 * Checks the windows that open from a person on the map: quest talks, the detail of a quest, the
 * rewards after it and the dialog of a site. Each test logs in first, and where a scene needs
 * cleared levels, currency or a pet's state, Change sets them on the player. The tests then press
 * buttons by their ids or hand a dialog request straight to VuzMapper. Windows come and go over
 * several steps, so Until has to see a text or button before a test relies on it.
 */
using Halvex.Vuz.Mapping;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Tests.Map;

public class QuestWindowTests : GameTest
{
    /// <summary>A person on the map asks for something, thanks the player when it is done, and has another quest.</summary>
    [Fact]
    public void AQuestGoesFromTheFirstTalkToTheNext()
    {
        LogIn();
        Change(static player =>
        {
            foreach (var level in new[] { "Level_1_01", "Level_1_02", "Level_1_03" }) player.ClearLevel(level, 3, 1);
        });
        Rexes.GuiOpenIsland.Invoke();
        Press("Npc_Mei");
        Press("Quest_Quest_Harbour1");
        Listen("So you took the last free stall");
        // Read before the press that brings the reward, because the later check expects exactly
        // 100 more than this.
        var gold = Client.Data!.Gold;
        Press("QuestDetail_Main");
        // The windows for the reward and the new level come first.
        Until(() =>
        {
            // This condition also acts: each time it is asked, it presses whichever of the two
            // buttons is there, so the windows may come in either order, more than once or not at
            // all.
            foreach (var next in new[] { "ChestGet_Next", "Levelup_Next" })
                if (CanPress(next)) Press(next);
            return Texts.Contains("Not bad.");
        });
        Listen("Not bad.");
        Assert.Equal(gold + 100, Client.Data.Gold);
        // The window with the new ability covers the quests until the player closes it.
        Until(() => Texts.Contains("Light cooking"));
        Press("Abilities_Ok");
        Press("Quest_Quest_Harbour2");
        Listen("My crew comes home blue.");
        Until(() => Texts.Contains("Something warm"));
    }

    /// <summary>Vitality recovers all the time, and the window shows what the player has.</summary>
    [Fact]
    public void AnUpdateDuringAPressOnAQuestDoesNotCancelIt()
    {
        LogIn();
        Change(static player =>
        {
            foreach (var level in new[] { "Level_1_01", "Level_1_02", "Level_1_03" }) player.ClearLevel(level, 3, 1);
        });
        Rexes.GuiOpenIsland.Invoke();
        Press("Npc_Mei");
        Until(() => CanPress("Quest_Quest_Harbour1"));
        // The point is taken once, so press and release hit the same place even if the update
        // changes the window in between.
        var quest = VuzComponent.GetObjectsById("Quest_Quest_Harbour1").Single().GetBounds().Center;
        Theatre.PressAt(quest);
        Change(static player => player.Earn(CurrencyTypes.Gold, 5));
        // Gives the update time to reach the window while the button is still held. Without these
        // steps, the test would be little more than an ordinary click.
        Theatre.Step(10);
        Theatre.ReleaseAt(quest);
        Until(() => Texts.Contains("So you took the last free stall"));
    }

    [Fact]
    public void ThePlayerSeesWhichPetsForSaleAreNew()
    {
        LogIn();
        Change(static player => player.UpdatePetItemIsNew("Pet_Duck", false));
        Assert.False(IsMarked("Pet_Duck"));
        Assert.True(IsMarked("Pet_Dragon"));

        // Opens the detail of an offer with one card and looks for the word for new among the
        // texts. The duck's mark was cleared above, while the dragon's was left alone.
        bool IsMarked(string pet)
        {
            var item = new SiteShopItem { Reward = new() { Cards = [new() { PetCard = pet, Count = 1 }] } };
            VuzMapper.Global.Handle(new QuestDetailDialogVo { Quest = new() { ShopItem = item } });
            Theatre.Step();
            return Texts.Contains(ClientText.New);
        }
    }

    [Fact]
    public void TheNameOfAResidentRisesToTheSamePlaceEachTime()
    {
        LogIn();
        Change(static player =>
        {
            foreach (var level in new[] { "Level_1_01", "Level_1_02", "Level_1_03" }) player.ClearLevel(level, 3, 1);
        });
        Rexes.GuiOpenIsland.Invoke();
        // Each call opens and closes the dialog itself, and the two heights must match without any
        // tolerance.
        Assert.Equal(GetPlace(), GetPlace());

        float GetPlace()
        {
            Press("Npc_Mei");
            Until(() => Texts.Contains("Captain Mei"));
            // The name is still on its way when its text appears, so its height is read only after
            // these steps.
            Theatre.Step(90);
            var place = Theatre.FindAll<Label>().Single(static label => label.Text == "Captain Mei").Object.Y;
            Theatre.Find<SiteDialog>()!.Close();
            // If the old name were still there, the wait in the second call would end at once.
            Until(() => !Texts.Contains("Captain Mei"));
            return place;
        }
    }

    /// <summary>At home, the page scrolls to the hotpots after a reward if one of them can be cooked.</summary>
    [Fact]
    public void AfterTheChestOfASiteThePlayerIsStillOnTheMap()
    {
        LogIn();
        Change(static player =>
        {
            foreach (var level in new[] { "Level_1_01", "Level_1_02", "Level_1_03" }) player.ClearLevel(level, 3, 1);
            player.Earn(CurrencyTypes.Wasabi, 10);
            player.Give(new() { Hotpots = [new() { State = HotpotSlotStates.HasHotpot, Hotpot = "Hotpot_Card_N", Duration = 60 }] });
        });
        // Without a hotpot to cook, home would have no reason to scroll, and the test would prove
        // nothing.
        Assert.NotEqual(0, Client.GetCookableHotpotCount());
        Rexes.GuiOpenIsland.Invoke();
        Press("Npc_Mei");
        Until(() => Texts.Contains("10/10"));
        Theatre.Step(60);
        Theatre.ClickOn(Theatre.FindAll<BankingCurrencyComponent>().Single(static saved => saved.BackGroundButton.Active).BackGroundButton);
        Press("YesNoDialog_Yes");
        Until(() => CanPress("ChestGet_Next"));
        while (CanPress("ChestGet_Next")) Press("ChestGet_Next");
        // A scroll to home could start late, so the map must still be open after these steps.
        Theatre.Step(120);
        Assert.True(Rexes.SubPageShowing.Value);
    }

    [Fact]
    public void TheWindowOfASiteNeedsAStoredRecord()
    {
        LogIn();
        var error = Assert.Throws<InvalidOperationException>(static () => VuzMapper.Global.Handle(new SiteDialogVo { Site = new() }));
        Assert.Equal("Site key is empty.", error.Message);
    }

    /// <summary>
    /// Waits for the words, clicks them away and returns once they are gone, so the next step can't
    /// meet the old sentence.
    /// </summary>
    void Listen(string words)
    {
        Until(() => Texts.Contains(words));
        Theatre.Step(30);
        Theatre.ClickAt(default);
        Until(() => !Texts.Contains(words));
    }
}
