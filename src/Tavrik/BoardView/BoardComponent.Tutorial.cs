namespace Tavrik.Game;

// Shows lessons on the board. The page darkens around the pieces that a lesson explains, and a finger shows what to do.
partial class BoardComponent
{
    const float Darkness = 0.6f, DarkeningTime = 0.8f, GestureTime = 0.5f, SmallFinger = 0.7f;

    static FingerTipsComponent? Fingers => VuzMapper.Global.Get<FingerTipsComponent>();

    /// <summary>Whether a finger points at anything, on the board or beside it.</summary>
    public bool HasFinger => Fingers?.Count > 0;

    /// <param name="multiple">Whether each piece gets its own finger. Otherwise, one finger taps them in turn.</param>
    public void TutorialHighLightPieces(IReadOnlyCollection<QuorlPiece> pieces, bool multiple)
    {
        foreach (var piece in pieces)
        {
            var skewered = GetSkewered(piece).ToArray();
            foreach (var lit in skewered) lit.PieceView.SetRenderOrderHighLight();
            Light(piece);
            if (skewered.Length > 0 && pieces.Count == 1) Stick.ShowWay(new(piece.U, piece.V));
        }
        Vector3[] places = [.. pieces.Select(GetMiddle)];
        if (multiple)
            foreach (var place in places) Fingers?.ShowFingerTips(place, SmallFinger);
        else
            Fingers?.ShowFingerTips(places[0], 1).Add(new TutorialMultipleClickBehaviour()).Show(places, GestureTime, GestureTime);
        MyPetList.SetHighlight(pieces.Any(piece => MyPetListMain.ContainsFavorateFood(piece.TypeId)));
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
            piece.PieceView.HideLessonFrame();
        }
        Indicator.HideBlackScreen(DarkeningTime);
        Indicator.SetStickIndicatorHighlight(false);
        Stick.SetHighlight(false);
        MyPetList.SetHighlight(false);
        Fingers?.Close();
    }

    static void Light(QuorlPiece piece)
    {
        piece.PieceView.SetRenderOrderHighLight();
        piece.PieceView.ShowLessonFrame();
    }

    /// <summary>
    /// Returns a piece with the foods below it, which the stick takes on its way up. Pieces that react to a tap need no stick.
    /// </summary>
    IEnumerable<QuorlPiece> GetSkewered(QuorlPiece piece) => BoardMain.GetClickInteractionPiece(piece.U, piece.V) != null ? []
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
