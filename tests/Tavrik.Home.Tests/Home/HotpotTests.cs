/*
 * Shows a single hotpot outside the main screen, and checks that its amount, its kind and its icon
 * are visible whether it's cooking or not, and even when it was stolen.
 */
using Stage;
using Tavrik.Model;
using static Stage.Widgets;

namespace Tavrik.Tests;

public class HotpotTests : StageTest
{
    [Theory]
    [InlineData(HotpotSlotStates.HasHotpot, false)]
    [InlineData(HotpotSlotStates.HasHotpot, true)]
    [InlineData(HotpotSlotStates.HotpotLost, false)]
    [InlineData(HotpotSlotStates.HotpotLost, true)]
    public void AHotpotAlwaysSaysWhatItHolds(HotpotSlotStates state, bool isCooking)
    {
        Content.LoadWorld();
        var hotpot = Make<Gui_Item_HotpotBehavior>();
        hotpot.IsCooking = isCooking;
        hotpot.PerformDisplay(new() { Hotpot = "Hotpot_Gold_N", State = state });
        Theatre.Step(2);
        // Empty labels are skipped, so exactly these two texts may be visible, in this order.
        Assert.Equal(["1", "Gold"], hotpot.Object.FindAll<Label>().Select(static label => label.Text).Where(static text => text != ""));
        Assert.True(hotpot.TypeIcon.Active);
    }
}
