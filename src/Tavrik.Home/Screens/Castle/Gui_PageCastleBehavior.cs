namespace Tavrik;

/// <summary>Shows the stalls of all levels, from a cart to a palace. While it is open, it takes the place of the home page.</summary>
public sealed class Gui_PageCastleBehavior : SubPage
{
    const int MaxRankLevel = 12;
    const float Top = 20, Spacing = 12, BackHeight = 90;

    /// <summary>How much of the previous stall stays visible, so that the player notices that there are more.</summary>
    const float SeenBefore = 110;

    readonly List<Gui_Item_CastleBehavior> _ranks = [];
    SceneObject _container = null!;
    LevelScreenDragPageComponent _list = null!;

    public override bool CoversHeader => true;

    public override void OnEntered() => ScrollToCurrentRankLevel();

    /// <summary>Scrolls to the player's own stall.</summary>
    public void ScrollToCurrentRankLevel()
    {
        if (DisplayedData == null) return;
        var above = Enumerable.Range(1, Math.Clamp(Data.CharacterLevel, 1, MaxRankLevel) - 1)
            .Sum(static level => Gui_Item_CastleBehavior.GetItemSpace(level) + Spacing);
        _list.Offset = above - SeenBefore;
    }

    protected override void Build()
    {
        Object.Size = new(PageWidth, PageHeight);
        var background = Image("Backgrounds/Market").Center();
        background.CatchesPointer = true;
        _container = new SceneObject("Stalls") { Size = Object.Size };
        _list = _container.Add(new LevelScreenDragPageComponent());
        var dragger = new SceneObject("Dragger") { Size = Object.Size }.Add(new LevelScreenDragComponent { Page = _list });
        _container.Add<OffscreenCuller>();
        Object.With(background, _container, dragger,
            IconButton("Icons/Back", GoBack, Skin.Round).Sized(68, 72).At(16, 802)
                .Id("CastlePage_Back", "NormalButton"));
    }

    protected override void UpdateDisplay()
    {
        var y = Top;
        for (var level = 1; level <= MaxRankLevel; level++)
        {
            if (_ranks.Count < level)
            {
                var added = Produce<Gui_Item_CastleBehavior>()!;
                added.RankLevel = level;
                _ranks.Add(added);
                _container.With(added);
            }
            _ranks[level - 1].At(14, y).PerformDisplay(Data);
            y += Gui_Item_CastleBehavior.GetItemSpace(level) + Spacing;
        }
        _list.End = MathF.Max(0, y + BackHeight - PageHeight);
    }
}
