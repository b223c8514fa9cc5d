namespace Tavrik.Game;

// What a lesson shows on the board: it darkens the page around the pieces that it talks about.
partial class BoardComponent
{
    const float Darkness = 0.6f, DarkeningTime = 0.8f;

    static readonly LayerId[] _pieceLayers = [LayerId.Main, LayerId.Down, LayerId.Up];

    public void TutorialHighLightPieces(IReadOnlyCollection<UVPosition> positions, BoardLayer layer, bool multiple)
    {
        foreach (var position in positions) layer.GetPiece(position.U, position.V)?.PieceView.SetRenderOrderHighLight();
        Darken();
    }

    public void TutorialShowPieceDrag(QuorlPiece from, QuorlPiece to)
    {
        from.PieceView.SetRenderOrderHighLight();
        to.PieceView.SetRenderOrderHighLight();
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
    }

    void Darken() => Indicator.ShowBlackScreen(Darkness, DarkeningTime);

    /// <summary>The pieces of a layer, or of all that hold pieces.</summary>
    IEnumerable<QuorlPiece> FindPieces(LayerId layerId) =>
        (BoardMain.GetLayer(layerId) is { } layer ? [layer] : _pieceLayers.Select(id => BoardMain.GetLayer(id)!))
        .SelectMany(static layer => layer.FindPieces());
}
