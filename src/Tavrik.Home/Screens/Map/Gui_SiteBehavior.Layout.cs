/*
 * Builds the picture of a site and switches it between open and covered by fog. Build creates the
 * parts that UpdateDisplay fills: it calls ShowIsland for the picture and sets the tooltip, the
 * portrait and the press area. DoSiteUnlockAnimation shares _animating with UpdateDisplay, which
 * does nothing while that flag is set.
 */
namespace Tavrik;

partial class Gui_SiteBehavior
{
    const float Width = 180, Height = 144;

    Image _background = null!, _hidden = null!;
    SceneObject _fog = null!;
    Control _press = null!;
    TooltipTrigger _fogTip = null!;

    public Gui_NpcIconBehavior Npc { get; private set; } = null!;

    /// <summary>The position of the player's ship at this site.</summary>
    public SceneObject ShipPosition { get; private set; } = null!;

    public void DoSiteHighlightAnimation() => Npc.HighlightEffect();

    /// <summary>Lets the fog lift from a site that has just been unlocked.</summary>
    public void DoSiteUnlockAnimation()
    {
        // UpdateDisplay returns early while this is set, so it is cleared for one refresh. It is
        // then set again, so that data events during the fade can't reset the alphas through
        // ShowIsland.
        _animating = false;
        Refresh();
        _animating = true;
        _background.Active = _fog.Active = true;
        // Fades left from an earlier call would otherwise go on changing the alphas set below.
        _background.StopMotions(MotionKinds.Color);
        _fog.StopMotions(MotionKinds.Color);
        (_background.Object.Alpha, _fog.Alpha) = (0, 1);
        Rexes.PlaySound.Invoke(Sounds.UI_SiteUnlock);
        _background.FadeTo(1, 1, Ease.Linear).Delay(0.5f);
        // The refresh at the end catches up on updates skipped during the fade and sets both
        // alphas back to 1.
        _fog.FadeTo(0, 1, Ease.Linear).Delay(0.5f).Then(() =>
        {
            _animating = false;
            Refresh();
        });
    }

    void ShowIsland(bool isSeen)
    {
        _background.Key = _hidden.Key = CardPictures.OfSite(SiteId);
        (_background.Active, _fog.Active) = (isSeen, !isSeen);
        (_background.Object.Alpha, _fog.Alpha) = (1, 1);
    }

    protected override void Build()
    {
        _hidden = Image(null, Width, Height).Center();
        _hidden.Object.Alpha = 0.55f;
        var mist = Image("Map/Fog", 200, 118).Center(down: 22);
        mist.Object.Add(new EndlessMotion { Way = new(6, 0), Seconds = 8 });
        _fogTip = mist.Object.AddTip();
        Frame(Width, Height, null, _background = Image(null, Width, Height).Center(),
            _fog = Box(Width, Height, _hidden, mist).Hidden(),
            // The whole site leads to the person, not only the portrait.
            _press = PressArea(Enter).Center(down: 10).Sized(150, 100),
            Npc = Make<Gui_NpcIconBehavior>().Center(-58, -54).Hidden(),
            ShipPosition = new SceneObject("ShipPosition") { Position = new(34, -60, 0) });
    }
}
