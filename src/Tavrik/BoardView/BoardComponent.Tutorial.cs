namespace Tavrik.Game;

// What a lesson shows on the board: it darkens the page around the pieces that it talks about, and a finger shows what to do.
partial class BoardComponent
{
    const float Darkness = 0.6f, DarkeningTime = 0.8f, GestureTime = 0.5f, SmallFinger = 0.7f;

    static FingerTipsComponent? Fingers => VuzMapper.Global.Get<FingerTipsComponent>();

    /// <param name="multiple">A finger for each piece; otherwise one taps them in turn.</param>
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
        // Its frame, too, lies above the darkness.
        piece.PieceView.ShowFocus(EffectTypes.LessonNoticeType);
        piece.PieceView.SetRenderOrderHighLight();
    }

    /// <summary>A piece with the foods below it, which the stick takes on its way.</summary>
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
