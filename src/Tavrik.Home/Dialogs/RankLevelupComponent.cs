/*
 * Shows a castle growing for the player's rank and then lets the player continue. SetupRankWindow
 * stores the callback, pops up the window and starts the growth; closing the window passes the
 * callback to CardLevelupComponent.Finish.
 */
namespace Tavrik;

/// <summary>Celebrates the player's new rank with a new stall. The game doesn't do so yet: this handler isn't registered.</summary>
public sealed class RankLevelupComponent() : PopUpWindowComponent(WindowLayers.Dialog), IVuzHandler<CharacterRankUpVo>
{
    CastleLevelupComponent _castle = null!;
    Button _next = null!;
    Action? _callBack;

    protected override float Dimming => 0.84f;

    void IVuzHandler<CharacterRankUpVo>.Handle(CharacterRankUpVo value) => SetupRankWindow(value.CallBack);

    /// <param name="callBack">Called once, when the window has closed.</param>
    public void SetupRankWindow(Action? callBack)
    {
        EnsureBuilt();
        Rexes.RequireCharacterRankUpPop.Value = false;
        // Adds instead of replacing, so two requests before the window closes both keep their
        // callback.
        _callBack += callBack;
        PopUp(forceClearOthers: true);
        RankLevelUP();
    }

    void RankLevelUP()
    {
        // The button appears only after the castle reports that it has grown.
        _next.Active = false;
        _castle.SetupWindows(DataCache.GetRankLevel(), grown: () => _next.Active = true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        WindowClosed += () =>
        {
            var callBack = _callBack;
            // Cleared before the callback is passed on, so that a new request made by it is kept
            // for the next closing.
            _callBack = null;
            CardLevelupComponent.Finish(callBack);
        };
    }

    protected override SceneObject BuildWindow()
    {
        _next = Button(ClientText.ButtonText_OK, Close, width: 240, height: 74).Id("Levelup_Next", "NormalButton");
        EscapeButton = _next;
        return Box(PageWidth, PageHeight, _castle = Make<CastleLevelupComponent>().Center(down: -60), _next.Bottom(160));
    }
}
