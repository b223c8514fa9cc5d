namespace Tavrik;

// The list of levels, in which the player can play cleared levels again. It opens in front of the map, which can't be
// scrolled in the meantime.
partial class Gui_LevelIslandPageBehavior
{
    const float OpenListDuration = 0.3f;

    SceneObject _levelList = null!;
    Gui_LevelSelectPageBehavior _levels = null!;
    Button _levelsButton = null!;
    readonly Dictionary<LevelSortModes, Button> _filters = [];

    public void OpenLevelList()
    {
        _levels.PerformDisplay(DataCache.Data);
        ShowFilter();
        _levels.UpdateState(open: true, animation: true, OpenListDuration);
        // The list covers the waves, so they needn't be drawn.
        _waves.FadeTo(0, OpenListDuration);
        _levelsButton.Active = false;
        _dragger.Page = _levels.Dragger;
    }

    /// <summary>Returns from the list to the map, or from the map to the home page.</summary>
    public override void GoBack()
    {
        if (_levelList.Active) CloseLevelList();
        else base.GoBack();
    }

    void CloseLevelList()
    {
        _levels.UpdateState(open: false, animation: false, OpenListDuration);
        _waves.StopMotions(MotionKinds.Color);
        _waves.Alpha = 1;
        _levelsButton.Active = true;
        _dragger.Page = _sea;
    }

    SceneObject BuildLevelList()
    {
        // The list starts at the lower edge of the header.
        var list = new SceneObject("Levels") { Position = new(0, PageHeight / 2 - Gui_HeaderBehavior.Height, 0) };
        _levels = list.Add<Gui_LevelSelectPageBehavior>();
        var street = Image("Backgrounds/Street").Center();
        // Lanterns that have been scrolled below the bar can't be pressed.
        var bar = Image("Ui/NavBar", PageWidth * 3, 116).Top(792);
        street.CatchesPointer = bar.CatchesPointer = true;
        return _levelList = Box(PageWidth, PageHeight, street, list, bar, Row(8, Filter(LevelSortModes.All, ClientText.Levels_All),
            Filter(LevelSortModes.Uncleared, ClientText.Levels_Uncleared),
            Filter(LevelSortModes.Not3Star, ClientText.Levels_Not3Star)).At(98, 814)).Hidden();

        Button Filter(LevelSortModes mode, string text) =>
            _filters[mode] = Button(text, () => Select(mode), Skin.Quiet, 124, 52).Id($"LevelSelect_{mode}", "NormalButton");

        void Select(LevelSortModes mode)
        {
            _levels.SelectSortMode(mode);
            ShowFilter();
        }
    }

    void ShowFilter()
    {
        foreach (var (mode, button) in _filters) button.Skin = mode == Rexes.LevelSortMode.Value ? Skin.Confirm : Skin.Quiet;
    }
}
