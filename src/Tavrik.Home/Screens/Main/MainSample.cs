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
        // Otherwise, a message about a stolen hotpot could cover the screen.
        Rexes.DisableHotpotLostNotice.Value = true;
        Rexes.IsInProtectTime.Value = DataCache.IsInBattleProtectingTime(DataCache.Now);
        Make<Gui_MainUIBehavior>().PerformDisplay(DataCache.Data);
    }
}

/// <summary>The main screen with an open sub-page.</summary>
abstract class SubPageSample<TPage>(string name) : MainSample where TPage : SubPage
{
    public override string Name => name;

    public override void Show()
    {
        base.Show();
        VuzMapper.Global.Get<TPage>()!.Open();
    }
}
