namespace Tavrik.Game;

// The sign beside the stick that shows what a tap does now.
partial class IndicatorComponent
{
    bool _fullIndicatorShown, _undoShown, _isHighlighted;

    SceneObject[] StickSigns =>
        field ??= [PierceIndicator, StickTouchIndicator, PopIndicator, FullIndicator, FinishIndicator, FasterIndicator];

    /// <summary>The sign that shows what a tap on the stick does now, or null.</summary>
    public SceneObject? ShownStickSign => Array.Find(StickSigns, static sign => sign.Active);

    public bool IsOnStickSign(Vector2 world) => ShownStickSign != null && StickSign.GetBounds().Contains(world);

    /// <summary>
    /// Shows the signs in front of the darkness of a lesson. Only "End step" stays behind it, because it would distract the
    /// player from the cells to tap.
    /// </summary>
    public void SetStickIndicatorHighlight(bool highLight)
    {
        _isHighlighted = highLight;
        OrderStickSide();
    }

    void OrderStickSide() =>
        _stickSide.Get<Page>()!.Order = _isHighlighted && !FinishIndicator.Active ? HighlightOrder : StickSideOrder;

    public void HideStickIndicators()
    {
        foreach (var sign in StickSigns) Hide(sign);
        Hide(PopRotator);
        Hide(MatchCountIndicator.Object);
        StickOperationText.Active = false;
        _fullIndicatorShown = false;
        OrderStickSide();
    }

    public void ShowStickHintIndicator() => PopIn(PierceIndicator, breathes: true);
    public void HideStickHintIndicators() => Hide(PierceIndicator);
    public void ShowBuffAttack() => PopIn(StickTouchIndicator, breathes: true);

    public void ShowClickToMoveDown()
    {
        if (FinishIndicator.Active) return;
        PopIn(FinishIndicator, breathes: true);
        ShowOperation(ClientText.StickOp_ClickFinishStep);
    }

    /// <summary>Shows that a tap on the stick pops its match.</summary>
    public void ShowStickReadyToPop(int count)
    {
        PopIn(PopIndicator, breathes: true);
        PopRotator.Active = true;
        if (Theatre.IsWatched) PopRotator.RotateBy(-360, 2, Ease.Linear).Loop();
        ShowOperation(ClientText.StickOp_ClickPop);
        if (count > 0) ShowMatchCount(count);
        Rexes.DoControllerEvent.Invoke(GuiTypes.StickCanPopIndicator);
    }

    public void ShowStickFull(bool matched, bool showText)
    {
        if (_fullIndicatorShown) return;
        PopIn(FullIndicator, breathes: false);
        _fullIndicatorShown = true;
        if (showText) ShowOperation(matched ? ClientText.StickOp_ClickPop : ClientText.StickOp_StickFull);
        Rexes.DoControllerEvent.Invoke(GuiTypes.StickFullIndicator);
    }

    /// <summary>Shows the length of the match that would pop, if it is longer than three.</summary>
    public void ShowMatchCount(int count)
    {
        var badge = MatchCountIndicator.Object;
        if (count == 3) Hide(badge);
        if (count <= 3) return;
        badge.Active = true;
        MatchCountIndicator.UpdateIndex(Math.Min(count - 4, 3));
        Pulse(badge, 1.5f, 0.1f);
    }

    public void HideMatchCount() => MatchCountIndicator.Object.Active = false;

    public void ShowStickDownRing(float duration)
    {
        if (!Theatre.IsWatched) return;
        DownIndicator.StopMotions(MotionKinds.All);
        DownIndicator.Active = true;
        DownIndicator.Object.Scale = new(0.7f);
        DownIndicator.Material = Color.Transparent;
        DownIndicator.MaterialTo(Color.White with { A = 0.5f }, duration / 2)
            .Then(() => DownIndicator.MaterialTo(Color.Transparent, duration / 2));
        DownIndicator.ScaleTo(1, duration + 0.01f).Then(() => DownIndicator.Active = false);
    }

    public void ShowUndo()
    {
        if (_undoShown) return;
        _undoShown = true;
        UndoButton.Active = true;
        if (!Theatre.IsWatched) return;
        UndoButton.StopMotions();
        UndoButton.Object.Scale = new(0.3f);
        UndoButton.ScaleTo(1, 0.25f, Ease.OutBack);
    }

    public void HideUndo()
    {
        if (!_undoShown) return;
        _undoShown = false;
        UndoButton.Active = false;
    }

    /// <summary>Shows that a tap on the stick speeds up the show after a won game.</summary>
    void ShowFaster()
    {
        PopIn(FasterIndicator, breathes: true);
        ShowOperation(ClientText.Game_Faster);
    }

    void ShowOperation(string text)
    {
        StickOperationText.Text = text;
        StickOperationText.Active = true;
        if (!Theatre.IsWatched) return;
        StickOperationText.StopMotions();
        StickOperationText.Object.Scale = default;
        StickOperationText.ScaleTo(1, 0.25f, Ease.OutBack);
    }

    void PopIn(SceneObject sign, bool breathes)
    {
        HideStickIndicators();
        sign.Active = true;
        OrderStickSide();
        if (!Theatre.IsWatched) return;
        sign.Scale = default;
        var popIn = sign.ScaleTo(1, 0.2f, Ease.OutBack);
        if (breathes) popIn.Then(() => sign.ScaleTo(1.1f, 0.5f, Ease.InOutQuad).Delay(0.4f).Loop(repeat: Repeat.BackAndForth));
    }

    static void Hide(SceneObject sign)
    {
        if (!sign.Active) return;
        sign.StopMotions();
        sign.Active = false;
    }
}
