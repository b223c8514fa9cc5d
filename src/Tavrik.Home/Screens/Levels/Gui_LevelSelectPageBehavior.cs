using Tavrik.CardPages;

namespace Tavrik;

/// <summary>
/// The list of the player's levels, which are lanterns on strings in rows of four. It opens at its end, where the
/// newest level is. Views are only created for rows that become visible.
/// </summary>
public sealed class Gui_LevelSelectPageBehavior : ViewBehaviour<GameData>
{
    const int RowsInSight = 7;
    const float RowHeight = 136, TitleTop = 34, ListHeight = 790, Sag = 48;

    readonly CardPageList _levelPageList = new(4, RowHeight, -TitleTop);
    readonly Dictionary<string, LevelPageItem> _levelPageItems = new(StringComparer.Ordinal);
    int _lastDisplayV = -1;

    // The time in which the next views fade in. Those that appear later are complete at once.
    float _fadeTime;

    /// <summary>Scrolls the list.</summary>
    public LevelScreenDragPageComponent Dragger { get; private set; } = null!;

    /// <summary>The highlighted level, or null.</summary>
    public string? HighlightingLevel
    {
        get;
        set
        {
            FindView(field)?.CancelHighlightLevel();
            field = value;
            FindView(field)?.HighlightLevel();
        }
    }

    /// <summary>Selects which levels the list contains.</summary>
    public void SelectSortMode(LevelSortModes mode)
    {
        Rexes.LevelSortMode.Value = mode;
        UpdateDisplay();
        Rexes.ClosePopupWindows.Invoke();
    }

    /// <summary>
    /// Returns the view of a level, even if it isn't visible at the moment. Returns null if the list doesn't contain the level.
    /// </summary>
    public SceneObject? GetLevelObject(string? levelKey)
    {
        if (_levelPageItems.GetValueOrDefault(levelKey ?? "") is not { } item) return null;
        if (item.GuiItem == null)
        {
            ShowItem(item);
            item.HideItem();
        }
        return item.GuiItem!.Object;
    }

    /// <summary>Opens the list in front of the map, or closes it.</summary>
    public void UpdateState(bool open, bool animation, float duration)
    {
        var frame = Object.Parent!;
        frame.StopMotions(MotionKinds.All);
        frame.Active = open;
        (frame.Scale, frame.Alpha, _fadeTime) = (Vector2.One, 1, 0);
        if (open && animation)
        {
            (frame.Scale, frame.Alpha, _fadeTime) = (new(0.5f), 0, duration);
            frame.FadeTo(1, 0.1f);
            frame.ScaleTo(1, duration, Ease.OutBack).Delay(0.1f);
        }
        foreach (var item in _levelPageItems.Values) item.GuiItem?.SetState(open, animation, duration);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Dragger = Object.Add(new LevelScreenDragPageComponent());
    }

    protected override void OnStart()
    {
        Listeners += DataCache.LevelAdded.AsVuzListener().Subscribe(_ => UpdateDisplay());
        base.OnStart();
    }

    protected override void OnUpdate()
    {
        var first = _levelPageList.GetV(_levelPageList.YOffset - Dragger.Offset);
        if (first == _lastDisplayV) return;
        _lastDisplayV = first;
        for (var v = first; v < first + RowsInSight; v++)
            switch (_levelPageList.GetRow(v))
            {
                case LevelPageTitle title: title.ShowItem(Object); break;
                case CardPageRowContainer row:
                    foreach (var item in row.AllItems.Cast<LevelPageItem>()) ShowItem(item);
                    break;
            }
        _fadeTime = 0;
    }

    void ShowItem(LevelPageItem item)
    {
        if (!item.ShowItem(Object)) return;
        item.GuiItem!.SetState(open: true, animation: _fadeTime > 0, _fadeTime);
        if (item.Data.Level == HighlightingLevel) item.GuiItem.HighlightLevel();
    }

    Gui_LevelSelectItemBehavior? FindView(string? level) => _levelPageItems.GetValueOrDefault(level ?? "")?.GuiItem;

    protected override void UpdateDisplay()
    {
        foreach (var child in Object.Children) child.Destroy();
        _levelPageList.Clear();
        _levelPageItems.Clear();
        if (DataCache.MainLevelCount > 0) _levelPageList.AddRow(new LevelPageTitle());
        foreach (var level in DataCache.GetMainLevelItems().Where(IsShown))
        {
            var item = new LevelPageItem(level);
            _levelPageItems[level.Level] = item;
            _levelPageList.AutoAppend(item);
        }
        foreach (var row in _levelPageList.OfType<CardPageRowContainer>()) HangString(row.V);
        if (_levelPageItems.Count == 0) SayNothingIsLeft();
        Dragger.End = MathF.Max(0, _levelPageList.MaxY - ListHeight);
        Dragger.Offset = Dragger.End;
        _lastDisplayV = -1;
    }

    static bool IsShown(PlayerLevelItem level) => Rexes.LevelSortMode.Value switch
    {
        LevelSortModes.Uncleared => level.State != LevelPlayState.Cleared,
        LevelSortModes.Not3Star => level is { State: LevelPlayState.Cleared, Star: < 3 },
        _ => true,
    };

    void SayNothingIsLeft()
    {
        var text = Label(ClientText.Site_NothingToDo, 26, width: 360).Outlined(4);
        Object.With(text);
        text.Object.Position = new(0, _levelPageList.GetY(2), 0);
    }

    void HangString(int v)
    {
        var garland = Image("Home/Garland", PageWidth * 3, 165);
        Object.With(garland);
        garland.Object.Position = new(0, _levelPageList.GetY(v) + Sag + 60, 0);
    }
}
