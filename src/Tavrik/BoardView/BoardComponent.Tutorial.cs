namespace Tavrik.Game;

// What a lesson shows on the board: it darkens the page around the pieces that it talks about, and a finger shows what to do.
partial class BoardComponent
{
    const float Darkness = 0.6f, DarkeningTime = 0.8f, GestureTime = 0.5f, SmallFinger = 0.7f;

    static readonly LayerId[] _pieceLayers = [LayerId.Main, LayerId.Down, LayerId.Up];

    static FingerTipsComponent? Fingers => VuzMapper.Global.Get<FingerTipsComponent>();

    /// <param name="multiple">A finger for each piece; otherwise one taps them in turn.</param>
    public void TutorialHighLightPieces(IReadOnlyCollection<UVPosition> positions, BoardLayer layer, bool multiple)
    {
        QuorlPiece[] pieces = [.. positions.Select(position => layer.GetPiece(position.U, position.V)).OfType<QuorlPiece>()];
        foreach (var piece in pieces) piece.PieceView.SetRenderOrderHighLight();
        Vector3[] places = [.. pieces.Select(GetMiddle)];
        if (multiple)
            foreach (var place in places) Fingers?.ShowFingerTips(place, SmallFinger);
        else if (places.Length > 0)
            Fingers?.ShowFingerTips(places[0], 1).Add(new TutorialMultipleClickBehaviour()).Show(places, GestureTime, GestureTime);
        Darken();
    }

    public void TutorialShowPieceDrag(QuorlPiece from, QuorlPiece to)
    {
        from.PieceView.SetRenderOrderHighLight();
        to.PieceView.SetRenderOrderHighLight();
        Fingers?.ShowFingerTips(GetMiddle(from), 1).Add(new TutorialDragBehaviour())
            .Show(GetMiddle(from), GetMiddle(to), GestureTime, GestureTime);
        Darken();
    }

    public void TutortialShowPiecesByTypeId(string typeId, LayerId layerId)
    {
        foreach (var piece in FindPieces(layerId).Where(piece => piece.TypeId == typeId))
        {
            piece.PieceView.SetRenderOrderHighLight();
            piece.PieceView.ShowFocus();
        }
        Darken();
    }

    public void TutorialCancelHighlight(LayerId layerId)
    {
        foreach (var piece in FindPieces(layerId))
        {
            piece.PieceView.SetRenderOrderNormal();
            piece.PieceView.HideFocus();
        }
        Indicator.HideBlackScreen(DarkeningTime);
        Indicator.SetStickIndicatorHighlight(false);
        Fingers?.Close();
    }

    void Darken()
    {
        Indicator.ShowBlackScreen(Darkness, DarkeningTime);
        Indicator.SetStickIndicatorHighlight(true);
    }

    Vector3 GetMiddle(QuorlPiece piece) => GetPiecePositionCenter(piece.U, piece.V, true);

    /// <summary>The pieces of a layer, or of all that hold pieces.</summary>
    IEnumerable<QuorlPiece> FindPieces(LayerId layerId) =>
        (BoardMain.GetLayer(layerId) is { } layer ? [layer] : _pieceLayers.Select(id => BoardMain.GetLayer(id)!))
        .SelectMany(static layer => layer.FindPieces());
}
