namespace Tavrik;

// The list of levels opens over the map: there cleared ones are played again.
partial class Gui_LevelIslandPageBehavior
{
    const float OpenListDuration = 0.3f;

    public void OpenLevelList()
    {
        _levels.PerformDisplay(Cache.Data);
        _levels.UpdateState(open: true, animation: true, OpenListDuration);
        _levelsButton.Active = false;
        _dragger.Page = _levels.Dragger;
    }

    /// <summary>From the list to the map, from the map home.</summary>
    public void GoBack()
    {
        if (_levelList.Active) CloseLevelList();
        else Rexes.GuiBackHomePage.Invoke();
    }

    void CloseLevelList()
    {
        _levels.UpdateState(open: false, animation: false, OpenListDuration);
        _levelsButton.Active = true;
        _dragger.Page = _sea;
    }
}
