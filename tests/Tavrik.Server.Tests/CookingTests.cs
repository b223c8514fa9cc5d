/*
 * Plays cooking requests as a new player against the test servers and compares the answers, the
 * refusal codes and the client's data with what is expected. Ask is for requests that must
 * succeed, and Refusal gives the status code of one that must not. Time only passes where a test
 * moves Device.Now, so durations can be checked exactly. Requests without data mean index 0, the
 * first stove and the first hotpot.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Server;

// A new player has one stove and three slots for hotpots. The first slot contains a hotpot that cooks for 30 seconds.
public class CookingTests : ServersTest
{
    [Fact]
    public void AHotpotSimmersAndGivesWhatItsTipPromises()
    {
        Assert.Equal(0, Ask(Sender.SendStartCooking(new())).CookingSlotIndex);
        Assert.Equal(Device.Now.AddSeconds(30), Client.GetCookingSlotAt(0)!.FinishTime);
        // The hotpot has moved from its slot to the stove, so the same request finds nothing left
        // to cook.
        Assert.Equal("SlotIsEmpty", Refusal(Sender.SendStartCooking(new())));
        Assert.Equal("TimeIsNotUp", Refusal(Sender.SendGetCookingReward(new())));
        // The progress is asked for future moments without moving the clock: 15 of 30 seconds give
        // 0.5.
        Assert.Equal([0, 0.5f, 1], new[] { 0, 15, 30 }.Select(seconds =>
            Client.GetCookingSlotAt(0)!.GetProgress(Device.Now.AddSeconds(seconds))));

        Device.Now = Device.Now.AddSeconds(30);
        var reward = Ask(Sender.SendGetCookingReward(new())).Rewards;
        Assert.InRange(reward.Gold, 60, 90);
        Assert.Equal((300 + reward.Gold, 1, 1),
            (Client.Data!.Gold, Client.Data.Stats.HotpotCookTimes, Client.Data.DailyTaskSlots[0].Value));
        Assert.Equal("SlotIsEmpty", Refusal(Sender.SendGetCookingReward(new())));
    }

    [Fact]
    public void DiamondsFinishAtOnce()
    {
        Ask(Sender.SendStartCooking(new()));
        Ask(Sender.SendGetCookingReward(new() { ConsumeDiamond = true }));
        // A new player has 50 diamonds, so skipping the 30 seconds costs one.
        Assert.Equal(49, Client.Data!.Diamond);
    }

    [Fact]
    public void PlacesOpenOneAfterTheOther()
    {
        Assert.Equal("NotEnoughCharacterLevel", Refusal(Sender.SendOpenCookingSlot(new() { Index = 1 })));
        // This takes the level out of the way (100 experience make level 3), so the refusals below
        // only come from the index.
        Change(player => player.Give(new() { Experience = 100 }));
        // Stove 0 is already there, 2 and 4 would skip the next one, and 99 and -1 lie outside the
        // row.
        foreach (var index in new[] { 0, 2, 4, 99, -1 }) Assert.Equal("SlotIsNotOpened",
            Refusal(Sender.SendOpenCookingSlot(new() { Index = index })));
        Ask(Sender.SendOpenCookingSlot(new() { Index = 1 }));
        Ask(Sender.SendOpenHotpotSlot(new() { Index = 3 }));
        Assert.Equal("NotEnoughGold", Refusal(Sender.SendOpenHotpotSlot(new() { Index = 4 })));
        // After 150 and 100, 50 gold are left for a price of 200. The missing 150 cost 4 diamonds
        // at 40 gold each, rounded up, which leaves 46.
        Ask(Sender.SendOpenHotpotSlot(new() { Index = 4, ConsumeDiamond = true }));
        // The prices are 150, 100 and 200 gold. The player has 300, so diamonds pay for the last 150.
        Assert.Equal((0, 46, 2, 5),
            (Client.Data!.Gold, Client.Data.Diamond, Client.Data.CookingSlots.Count, Client.Data.HotpotSlots.Count));
    }

    [Fact]
    public void TheCatGuardsAStoveAndRests()
    {
        // There is nothing to guard until something cooks.
        Assert.Equal("ProtctionFailed", Refusal(Sender.SendProtectCookingSlot(new())));
        Ask(Sender.SendStartCooking(new()));
        Ask(Sender.SendProtectCookingSlot(new()));
        Assert.Equal("ProtectionCatIsInCD", Refusal(Sender.SendProtectCookingSlot(new())));
    }

    [Fact]
    public void ARobberLeavesSomeGold()
    {
        Assert.Equal("SlotIsNotLost", Refusal(Sender.SendClearLostHotpot(new())));
        // The loss is written straight into the player's data, so the test needs no robber.
        Change(player => player.UpdateHotpotSlot(0, new HotpotSlotItem { State = HotpotSlotStates.HotpotLost, Hotpot = "Hotpot_Gold_R" }));
        Assert.Equal(60, Ask(Sender.SendClearLostHotpot(new())).Rewards.Gold);
        Assert.Equal(HotpotSlotStates.Empty, Client.GetHotpotSlotAt(0)!.State);
    }
}
