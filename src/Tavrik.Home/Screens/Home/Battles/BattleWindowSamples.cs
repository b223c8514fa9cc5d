/*
 * Opens one pop-up window for a sample by sending its value object through the global mapper, once
 * the background, the scene's windows and the tips page have been made. A sample passes the value
 * object to the constructor. If its window depends on shared data, the sample overrides `Show` and
 * sets that data before it calls the base method, which opens the window.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>A window about cook-offs, in front of the home page's background.</summary>
abstract class BattleWindowSample<TWindow, TVo>(TVo vo) : ScreenSample where TWindow : PopUpWindow<TVo>, new() where TVo : class
{
    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Home").Center());
        SceneWindows.Make();
        Page("Tips", 88, Make<DetailWindowComponent>());
        VuzMapper.Global.Handle(vo);
    }
}

sealed class RanksSample() : BattleWindowSample<BattleDetalWindowComponent, BattleDetalVo>(BattleDetalVo.Empty)
{
    public override string Name => "window-ranks";
}

sealed class ChallengeTipsSample() : BattleWindowSample<ChallengeTipsWindowComponent, ChallengeTipsVo>(ChallengeTipsVo.Empty)
{
    public override string Name => "window-invitation";
}

sealed class ProtectCatSample() : BattleWindowSample<ProtectCatWindowComponent, ProtectCatVo>(ProtectCatVo.Empty)
{
    public override string Name => "window-guard";
}

sealed class StarChestsSample() : BattleWindowSample<ChallengeCatWindowComponent, ChallengeCatVo>(ChallengeCatVo.Empty)
{
    public override string Name => "window-stars";

    public override void Show()
    {
        DataCache.UpdateChestChallenge(star: 12, times: 1);
        base.Show();
    }
}

sealed class HeldDefencesSample() : BattleWindowSample<PerfectProtectDialog, PerfectProtectVo>(new())
{
    public override string Name => "window-held";

    public override void Show()
    {
        // `PerfectProtectDialog` takes this value and clears it when it opens, so it is set anew
        // on each `Show`. A `LevelCount` above 0 makes the window appear even without losses.
        Rexes.PerfectProtect.Value = new() { LevelCount = 3, DiamondWinned = 5 };
        base.Show();
    }
}
