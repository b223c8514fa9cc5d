using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The main screen, on one of its pages.</summary>
class MainSample : ScreenSample
{
    public override string Name => "main";

    protected virtual PageId Page => PageId.Home;

    public override void Show()
    {
        Rexes.OpenDoorTargetPage.Value = Page;
        // Or a dialog would cover it.
        Rexes.DisableHotpotLostNotice.Value = true;
        Rexes.IsInProtectTime.Value = TavrikClientGlobal.DataCache.IsInBattleProtectingTime(TavrikClientGlobal.DataCache.Now);
        Make<Gui_MainUIBehavior>().PerformDisplay(TavrikClientGlobal.DataCache.Data);
    }
}
