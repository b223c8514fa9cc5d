/*
 * Connects the home page with game events, its buttons and the server. OnInitialize makes the
 * subscriptions: data changes redraw the page, animation requests go on to the level island page,
 * and the challenge button and RequestStartChallenge both enter the battle steps at
 * HandleBattleMatch1. ListenToLists adds the handling of the tabs. HandleCookHotpot sends a
 * request and animates after the reply, while HighlightGameSystem works without the server.
 */
using Tavrik;

namespace TavrikScripts.GuiComponent;

/// <summary>Sends the requests of the home page, and updates the page when the player's data changes.</summary>
public sealed partial class Gui_PageHomeMediator : VuzMediator<Gui_PageHomeBehavior>
{
    const float CookingDelay = 0.2f;

    protected override void OnInitialize()
    {
        if (Target is not { } page) return;
        Listeners += DataCache.CharacterLevelUp.AsVuzListener().Subscribe(_ => page.PerformDisplay(DataCache.Data));
        Listeners += DataCache.DefenseUpdated.AsVuzListener().Subscribe(_ => page.PerformDisplay(DataCache.Data));
        // The island page is looked up at the time of each event, so an event is dropped while
        // that page doesn't exist.
        Listeners += Rexes.DoLevelUnlockAnimation.AddActionListener(static level =>
            VuzMapper.Global.Get<Gui_LevelIslandPageBehavior>()?.DoLevelUnlockAnimation(level));
        Listeners += Rexes.DoSiteUnlockAnimation.AddActionListener(static site =>
            VuzMapper.Global.Get<Gui_LevelIslandPageBehavior>()?.DoSiteUnlockAnimation(site));
        Listeners += Rexes.DoSiteHighlightAnimation.AddActionListener(static site =>
            VuzMapper.Global.Get<Gui_LevelIslandPageBehavior>()?.DoSiteHighlightAnimation(site));
        Listeners += Rexes.GuiCookHotpot.AddActionListener(HandleCookHotpot);
        Listeners += Rexes.GuiHighlightGameSystem.AddActionListener(HighlightGameSystem);
        Listeners += Rexes.RequestStartChallenge.AddActionListener(HandleBattleMatch1);
        page.ChallengeBtn.Clicked += HandleBattleMatch1;
        page.Profile.FunctionBtn.Clicked += () => VuzMapper.Global.Get<IGuiService>()?.PopUp<DebugWindowComponent>();
        ListenToLists(page);
    }

    /// <summary>Puts a stored hotpot on a stove. It hops there after the server's reply.</summary>
    public void HandleCookHotpot(int index)
    {
        // An index out of range or a slot without a hotpot ends here, before anything is sent.
        if (Target?.HotpotSlots.GetSlotAt(index)?.HotpotItem is not { } hotpot) return;
        // Taken before the request, because the slot may be redrawn without its hotpot by the time
        // the reply arrives.
        var from = hotpot.Object.WorldPosition;
        Sender.SendStartCooking(new() { Index = index }).OnResult(result =>
        {
            Rexes.DoControllerEvent.Invoke(GuiTypes.HotpotCooked);
            Rexes.AddStat.Invoke("StartCooking", null);
            // The reply names the stove. The target is looked up again because the page may have
            // gone in the meantime.
            Target?.StoveSlots.GetSlotAt(result.CookingSlotIndex)?.HotpotFadeIn(from, CookingDelay);
        }).OnError(VuzMapper.Global.Handle);
    }

    /// <summary>Returns to the home page and highlights a part of the game there.</summary>
    void HighlightGameSystem(GameSystemEnum system)
    {
        // FindGameSystem knows five parts of the game. For the others no window is closed and the
        // page stays where it is.
        if (Target?.FindGameSystem(system) is not { } place) return;
        var windows = VuzMapper.Global.Get<WindowManagerComponent>();
        windows?.ClearPopUpWindows(WindowLayers.Assist);
        windows?.ClearPopUpWindows(WindowLayers.Normal);
        Rexes.GuiBackHomePage.Invoke();
        // The page may still be moving, and the player has to find the place.
        for (var i = 0; i < 12; i++) SendWave(place, i * 0.4f);
        Rexes.PlaySound.Invoke(Tavrik.Sounds.UI_QuestComplete);
    }

    /// <summary>
    /// Shows one ring that grows to five times its size, from 60 to 300, while it fades, and then
    /// destroys itself. The twelve rings of a highlight start 0.4 apart, the last one with a delay
    /// of 4.4.
    /// </summary>
    static void SendWave(INode place, float delay)
    {
        var wave = Image("Effects/Ring", 60, 60).Center();
        wave.Color = Palette.Lantern;
        // A scale of zero keeps the ring invisible until its delay is over.
        wave.Object.Scale = default;
        // As a child of the place, the ring moves along with it while the page scrolls.
        place.Object.With(wave);
        wave.ScaleTo(5, 1).Delay(delay);
        wave.FadeTo(0, 1).Delay(delay).Then(wave.Object.Destroy);
    }
}
