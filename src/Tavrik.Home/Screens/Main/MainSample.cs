using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik;

sealed class MainSample : ScreenSample
{
    public override string Name => "main";

    public override void Show()
    {
        // Or a dialog would cover it.
        Rexes.DisableHotpotLostNotice.Value = true;
        Rexes.IsInProtectTime.Value = TavrikClientGlobal.DataCache.IsInBattleProtectingTime(TavrikClientGlobal.DataCache.Now);
        Make<Gui_MainUIBehavior>().PerformDisplay(TavrikClientGlobal.DataCache.Data);
    }
}
