/*
 * Shows the window with tasks and the four kinds of chests as separate samples. Each Show method
 * builds its page first, then the windows of the scene, and only then opens or fills what it
 * presents.
 */
using Tavrik.Samples;

namespace Tavrik;

sealed class DailyTaskSample : ScreenSample
{
    public override string Name => "window-tasks";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Home").Center());
        SceneWindows.Make();
        VuzMapper.Global.Handle(AchievementVo.Empty);
    }
}

/// <summary>All subclasses of <see cref="ChestBehavior"/>.</summary>
sealed class ChestsSample : ScreenSample
{
    public override string Name => "home-chests";

    public override void Show()
    {
        var (timer, stars, rings, shop) = (Make<Gui_Chest_TimerBehavior>(), Make<Gui_Chest_ChallengeBehavior>(),
            Make<Gui_Chest_RingBehavior>(), Make<Gui_Chest_GoldBehavior>());
        Page("Chests", Image("Backgrounds/Home").Center(), Grid(2, 60, timer, stars, rings, shop).Center());
        SceneWindows.Make();
        // The sample needs loaded player data: without it, reading the first chest below throws.
        var player = DataCache.Data!;
        timer.PerformDisplay(player.TimerChest);
        stars.PerformDisplay(player.ChallengeChest);
        rings.PerformDisplay(player.RingChest);
        shop.PerformDisplay(player.GoldBuyingChest);
    }
}
