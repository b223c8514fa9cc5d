namespace Tavrik.Game;

// Shows lessons on the board. The page darkens around the pieces that a lesson explains, and a finger shows what to do.
partial class BoardComponent
{
    const float Darkness = 0.6f, DarkeningTime = 0.8f, GestureTime = 0.5f, SmallFinger = 0.7f;

    static FingerTipsComponent? Fingers => VuzMapper.Global.Get<FingerTipsComponent>();

    /// <param name="multiple">Whether each piece gets its own finger. Otherwise, one finger taps them in turn.</param>
    public void TutorialHighLightPieces(IReadOnlyCollection<QuorlPiece> pieces, bool multiple)
    {
        foreach (var piece in pieces.SelectMany(GetSkewered)) Light(piece);
        Vector3[] places = [.. pieces.Select(GetMiddle)];
        if (multiple)
            foreach (var place in places) Fingers?.ShowFingerTips(place, SmallFinger);
        else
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

    public void TutortialShowPieces(IReadOnlyCollection<QuorlPiece> pieces)
    {
        foreach (var piece in pieces) Light(piece);
        Darken();
    }

    public void TutorialCancelHighlight(LayerId layerId)
    {
        foreach (var piece in BoardMain.FindPieces(layerId))
        {
            piece.PieceView.SetRenderOrderNormal();
            piece.PieceView.HideFocus();
        }
        Indicator.HideBlackScreen(DarkeningTime);
        Indicator.SetStickIndicatorHighlight(false);
        Stick.SetHighlight(false);
        Fingers?.Close();
    }

    void Light(QuorlPiece piece)
    {
        // The frame has to exist first, so that it is raised above the darkness together with the piece.
        piece.PieceView.ShowFocus(EffectTypes.LessonNoticeType);
        piece.PieceView.SetRenderOrderHighLight();
    }

    /// <summary>
    /// Returns a piece with the foods below it, which the stick takes on its way up. Floating foods and dishes are taken alone.
    /// </summary>
    IEnumerable<QuorlPiece> GetSkewered(QuorlPiece piece) => piece.IsFloating || piece.IsCompondDish ? [piece]
        : BoardMain.LayerMain.FindPieces(other =>
            other == piece || other is { IsFood: true, IsFloating: false } && other.U == piece.U && other.V > piece.V);

    void Darken()
    {
        Indicator.ShowBlackScreen(Darkness, DarkeningTime);
        Indicator.SetStickIndicatorHighlight(true);
        Stick.SetHighlight(true);
    }

    Vector3 GetMiddle(QuorlPiece piece) => GetPiecePositionCenter(piece.U, piece.V, true);
}
