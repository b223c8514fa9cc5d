namespace Tavrik;

/// <summary>
/// Shows the possible content of a chest or a hotpot beside it, until the player presses anywhere. It is in front of all windows.
/// </summary>
public sealed class DetailWindowComponent : VuzBehaviour, IVuzHandler<ChestDetailVo>, IVuzHandler<HotpotDetailVo>
{
    // Keeps the bubble away from the chest or the hotpot, so that it stays visible.
    const float Distance = 30;

    Bubble _bubble = null!;
    RewardRanges _ranges = null!;

    void IVuzHandler<ChestDetailVo>.Handle(ChestDetailVo chest) =>
        Open(RewardAssessmentVo.CreateChest(chest), chest.Pos, chest.OffSetPos.X);

    void IVuzHandler<HotpotDetailVo>.Handle(HotpotDetailVo hotpot) =>
        Open(RewardAssessmentVo.CreateHotpot(hotpot), hotpot.Pos, hotpot.OffSetPos.X);

    /// <summary>Also closes the bubble when a window is closed, or when the player presses Escape.</summary>
    public void CloseWith(WindowManagerComponent windows)
    {
        windows.PopUpRemoved += _ => Close();
        windows.EscapeHandlers.Add(Close);
    }

    protected override void Build()
    {
        _bubble = Make<Bubble>();
        _bubble.Object.With(_ranges = Make<RewardRanges>());
        Frame(PageWidth, PageHeight, null, _bubble);
    }

    /// <summary>A press closes the bubble and still has its normal effect.</summary>
    protected override void OnUpdate()
    {
        if (Theatre.Pointer.WasPressed) Close();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler<ChestDetailVo>(this);
        ProvideHandler<HotpotDetailVo>(this);
        Active = false;
    }

    bool Close()
    {
        var wasOpen = Active;
        Active = false;
        return wasOpen;
    }

    void Open(RewardAssessmentVo ranges, Vector3 place, float right)
    {
        // If there is nothing to show, the bubble stays closed.
        Active = _ranges.Show(ranges);
        if (!Active) return;
        var point = Object.ToLocal(new(place.X, place.Y)) + new Vector2(right, 0);
        _bubble.Open(Rect.Between(point - new Vector2(Distance), point + new Vector2(Distance)), Object.Box.Top);
    }
}
