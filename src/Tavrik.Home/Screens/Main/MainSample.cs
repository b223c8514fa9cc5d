using Tavrik.Samples;

namespace Tavrik;

/// <summary>The main screen, opened on one of its pages.</summary>
class MainSample : ScreenSample
{
    public override string Name => "main";

    protected virtual PageId Page => PageId.Home;

    public override void Show()
    {
        Rexes.OpenDoorTargetPage.Value = Page;
        // Otherwise a message about a stolen hotpot could cover the screen.
        Rexes.DisableHotpotLostNotice.Value = true;
        Rexes.IsInProtectTime.Value = DataCache.IsInBattleProtectingTime(DataCache.Now);
        Make<Gui_MainUIBehavior>().PerformDisplay(DataCache.Data);
    }
}
