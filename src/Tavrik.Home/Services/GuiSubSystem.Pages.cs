namespace Tavrik.SubSystems;

// Scrolls the home page to the part that a script or a finished game wants to show.
partial class GuiSubSystem
{
    static void ListenToPages()
    {
        Rexes.GuiTweenToSeasonActivity.AddActionListener(static () => Scroll(Gui_PageHomeBehavior.ListOffset, 0.8f));
        Rexes.GuiTweenToHotpot.AddActionListener(static () => Scroll(Gui_PageHomeBehavior.HotpotsOffset, 0.3f, then: ShowCookable));
        Rexes.GuiTweenToHotpotSlow.AddActionListener(ScrollSlowly);
        Rexes.GuiCheckTweenToHotpot.AddActionListener(static () =>
        {
            // Otherwise, a chest that is opened on the map would take the player home.
            if (CanCook && !Rexes.SubPageShowing.Value) ScrollSlowly();
        });
    }

    static bool CanCook => DataCache is { Data: not null } cache && cache.GetCookableHotpotCount() > 0;

    static void ScrollSlowly() => Scroll(Gui_PageHomeBehavior.HotpotsOffset, 0.6f, 0.4f, ShowCookable);

    static void ShowCookable()
    {
        if (CanCook) Rexes.GuiScaleUpHotpot.Invoke();
    }

    static void Scroll(float y, float duration, float delay = 0, Action? then = null) =>
        VuzMapper.Global.Get<ScreenDragComponent>()?.ShowHomeAt(y, duration, delay, then);
}
