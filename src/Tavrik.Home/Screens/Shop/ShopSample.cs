using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik;

sealed class ShopSample : ScreenSample
{
    public override string Name => "shop";

    public override void Show()
    {
        var main = Make<Gui_MainUIBehavior>();
        main.PerformDisplay(TavrikClientGlobal.DataCache.Data);
        main.AddStartedAction(() => main.After(0.1f, static () => Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Shop))));
    }
}
