/*
 * Uses magic items on a running level, once through their question and the server's refusal, and
 * once with an item that needs a target cell. Both tests make the items visible first and watch
 * channel 1 of the game client to tell whether a request is under way. The first also compares the
 * stock and diamonds from before and after.
 */
using Stage.Hosting;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Results;
using TavrikScripts.Functions;
using MagicItemTypes = Tavrik.Model.MagicItemTypes;

namespace Tavrik.Tests.Battles;

public class MagicItemTests : PlayedGameTest
{
    /// <summary>The servers refuse every item, because items have no effect on the board yet.</summary>
    [Theory]
    [InlineData(MagicItemTypes.ClearStick, "ClearStick_Yes", "Empties the skewer.")]
    [InlineData(MagicItemTypes.AddStep, "YesNoDialog_Yes", "Use it now?")]
    [InlineData(MagicItemTypes.AllPieceRandom, "YesNoDialog_Yes", "for <color=#FB00F0FF>10</color> diamonds?")]
    public void AnItemAsksTheRightQuestionAndARefusalTakesNothing(MagicItemTypes type, string yes, string question)
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        // The buttons can't be pressed at the start of this level until the next line makes them
        // visible.
        Assert.False(CanPress($"MagicItem_{type}"));
        GameFunction.SetMagicItemVisible(null, true);
        var (stock, diamonds) = (Stock, Client.Data!.Diamond);
        var requests = 0;
        // Counts requests, so that the wait below can tell an answered request from one not yet
        // sent.
        TavrikClientGlobal.Sender.Sending += _ => requests++;

        Press($"MagicItem_{type}");
        Until(() => CanPress(yes));
        Assert.Contains(question, Texts);
        Press(yes);
        // A free channel alone isn't enough, since it is free before the request too.
        Until(() => requests == 1 && !TavrikClientGlobal.GameClient!.IsChannelBusy(1));
        // Leaves time for a window to appear, which the refusal must not cause.
        Theatre.Step(30);
        Assert.False(Theatre.Find<WindowManagerComponent>()!.IsAnyWindowPopped);
        Assert.Equal((stock, diamonds), (Stock, Client.Data.Diamond));
        AssertSameData();
    }

    [Fact]
    public void AnItemForACellNeedsAnAim()
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        GameFunction.SetMagicItemVisible(null, true);
        var items = Theatre.Find<GameMagicItemList>()!;
        Theatre.ClickOn(items.ClearOne);
        // Choosing the item sends nothing. Only the call with a cell occupies the channel.
        items.UseMagicItem(MagicItemTypes.ClearOne, anyWindowOpen: false);
        Assert.False(TavrikClientGlobal.GameClient!.IsChannelBusy(1));
        items.ClearOne.UseMagicItem(3, 4);
        Assert.True(TavrikClientGlobal.GameClient.IsChannelBusy(1));
        Assert.Equal(new(3, 4), items.ClearOne.Cell);
    }

    /// <summary>
    /// Written as text, so that one comparison covers the kinds and numbers of all items.
    /// </summary>
    static string Stock => string.Join(' ', Client.Data!.MagicItems.Select(static item => $"{item.MagicItemType} {item.CardNum}"));
}
