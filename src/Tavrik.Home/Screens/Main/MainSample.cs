using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik;

sealed class MainSample : ScreenSample
{
    public override string Name => "main";
    public override void Show() => Make<Gui_MainUIBehavior>().PerformDisplay(TavrikClientGlobal.DataCache.Data);
}
