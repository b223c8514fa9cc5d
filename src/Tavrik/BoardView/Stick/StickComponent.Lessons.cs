namespace Tavrik.Game;

// In lessons, the stick is in front of the darkness, and a second one shows its way.
partial class StickComponent
{
    // The distance from the upper edge of a cell to the position of a stick whose tip looks out of it.
    const float TipHeight = 0.3f;

    SceneObject? _example;

    /// <summary>Shows the stick and its pieces in front of the darkness of a lesson.</summary>
    public void SetHighlight(bool isOn)
    {
        Shape.Object.Parent!.Get<Page>()!.Order = isOn ? PieceComponent.PieceHighlightRenderOrder : 0;
        if (!isOn) HideWay();
        foreach (var piece in StickMain.Pieces)
            if (isOn) piece.PieceView.SetRenderOrderHighLight();
            else piece.PieceView.SetRenderOrderNormal();
    }

    /// <summary>Shows again and again how the stick rises from below the board to a cell, until the highlight ends.</summary>
    public void ShowWay(Int2 cell)
    {
        HideWay();
        if (!Theatre.IsWatched) return;
        var shaft = Shape.Object.Parent!;
        var example = _example = shaft.CopyLook(Board.Object);
        example.Get<Page>()!.Order = PieceComponent.PieceHighlightRenderOrder;
        Rise();

        void Rise()
        {
            // Behind the pieces, so that it goes through them.
            example.Position = new(Cells.GetMidX(cell.U), GetStickInitialY + shaft.Y, 0);
            example.Alpha = 0;
            example.FadeTo(1, 0.2f);
            example.MoveY(Cells.GetY(cell.V) - TipHeight + shaft.Y, 0.6f, Ease.InOutQuad).Delay(0.2f)
                .Then(() => example.FadeTo(0, 0.3f).Delay(0.7f).Then(Rise));
        }
    }

    void HideWay()
    {
        _example?.Destroy();
        _example = null;
    }
}
