namespace Tavrik.Game.PieceActions;

// These methods find the targets of an action. All random choices use the board's random source.
partial class PieceAction
{
    /// <summary>Returns the pieces that become special ones. A lesson or the request can name them, otherwise they are random.</summary>
    protected QuorlPiece[] FindPiecesToReplaceEnergy(params Predicate<QuorlPiece>[] conditions) =>
        FindGivenPieces() ?? [.. Board.FindPiecesToReplaceEnergy(Board.Random,
            Request.Count, Request.AreaMode, Request.TypeHint, conditions)];

    protected QuorlPiece[] FindPiecesToReplaceEnergyDefend() =>
        FindGivenPieces() ?? [.. Board.FindPiecesToReplaceEnergyDefend(Board.Random, Request.Count, Request.AreaMode, Request.TypeHint)];

    QuorlPiece[]? FindGivenPieces()
    {
        IEnumerable<Int2>? cells =
            Board.TutorialLockedDishPosition is { } locked && !IsTaken(Board.LayerMain.GetPiece(locked.U, locked.V)) ? [locked]
            : Request.FindOption == PieceFindOptions.FixedPosition ? [Request.FixedPosition]
            : MultipleRequest?.Positions;
        return cells == null ? null : [.. cells.Select(cell => Board.LayerMain.GetPiece(cell.U, cell.V)).OfType<QuorlPiece>()];

        // A second special piece would replace the first one.
        static bool IsTaken(QuorlPiece? piece) => piece is { IsOperating: true } or { IsEnergyPiece: true };
    }

    protected Int2? FindPositionByRequest() =>
        Request.FindOption == PieceFindOptions.FixedPosition
            ? Request.FixedPosition : Board.FindRandomPosition(MeetsRequest, Request.AreaMode);

    protected Int2[] FindPositionsByRequest()
    {
        if (Request.FindOption == PieceFindOptions.FixedPosition) return [Request.FixedPosition];
        return MultipleRequest?.Positions ?? [.. Board.FindPositions(Request.Count, Board.Random, Request.AreaMode, MeetsRequest)];
    }

    // Returns a random dish, unless the request names a cell. Dishes are energy pieces themselves, so the flag that
    // excludes energy pieces is ignored.
    protected QuorlPiece? FindPieceByRequest() =>
        Request.FindOption == PieceFindOptions.FixedPosition
            ? Board.LayerMain.GetPiece(Request.FixedPosition.U, Request.FixedPosition.V)
            : FindMainPiece(null, PieceFindOptions.Dish, Request.AdditionalFlag & ~PieceFindAdditonalFlags.NotEnergy);

    protected QuorlPiece? FindMainPiece(Predicate<QuorlPiece>? condition, PieceFindOptions option, PieceFindAdditonalFlags flag) =>
        Board.FindMainPieceRandom(piece => condition?.Invoke(piece) != false
            && PieceActionHelper.PieceFindFilter(Board, new(piece.U, piece.V), option, flag), Request.AreaMode);

    bool MeetsRequest(Int2 cell) => PieceActionHelper.PieceFindFilter(Board, cell, Request.FindOption, Request.AdditionalFlag);
}
