namespace Tavrik.Game;

// Moves many pieces at once, based on a copy of the layer, so that each piece moves exactly once.
partial class BoardLayer
{
    const int MaxShuffles = 10;

    public void CreateMapCache() => _pieceMap.CopyTo(_pieceMapCache, 0);
    public void ClearMapCache() => Array.Clear(_pieceMapCache);

    /// <summary>Shuffles foods and energy pieces until nothing matches, in a limited number of attempts.</summary>
    public void Shuffle(Ease ease, float duration, float delay, bool curved)
    {
        var pieces = FindPieces(static piece => piece.IsFood || piece.IsEnergyPiece).ToArray();
        var cells = Array.ConvertAll(pieces, static piece => new Int2(piece.U, piece.V));
        foreach (var piece in pieces) piece.Pickup(_board);
        for (var attempt = 0; attempt < MaxShuffles; attempt++)
        {
            pieces.Shuffle(Random);
            for (var i = 0; i < cells.Length; i++)
            {
                PickPiece(cells[i].U, cells[i].V);
                SetPiece(cells[i].U, cells[i].V, pieces[i], true, ease, duration, delay, curved);
            }
            if (!CalculateMatches().HasPop) return;
        }
    }

    /// <summary>Moves the pieces on direction chains forward by one cell.</summary>
    /// <param name="autoFill">Whether to put new pieces into the first cell of each chain.</param>
    /// <param name="outOfBoundAction">Called with each piece that a chain pushes off the board or that has nowhere to go.</param>
    public void DoDirectionMove(bool autoFill, Action<QuorlPiece>? outOfBoundAction)
    {
        if (_board.LayerDirection is not { } chains) return;
        outOfBoundAction ??= piece => piece.PieceView.ScaleInPop(_board, true, 0);
        CreateMapCache();
        try
        {
            for (var v = 0; v < SizeV; v++)
                for (var u = 0; u < SizeU; u++)
                    if (chains.GetPiece(u, v) is { IsDirectionChain: true } chain)
                        MoveAlong(chain, u, v, autoFill, outOfBoundAction);
            foreach (var piece in _pieceMapCache)
                if (piece is { IsInBoard: false, Popped: false }) outOfBoundAction(piece);
        }
        finally
        {
            ClearMapCache();
        }
    }

    void MoveAlong(QuorlPiece chain, int u, int v, bool autoFill, Action<QuorlPiece> outOfBoundAction)
    {
        chain.Send_DirectionMove(_board);
        ref var piece = ref _pieceMapCache[IndexOf(u, v)];
        if (piece == null) return;
        if (chain.Info.Direction != DirectionType.None)
        {
            var goal = BoardMathHelper.GetTargetPosition(chain.Info.Direction, u, v);
            if (IsInBoardUV(goal.U, goal.V) && !_board.GetIsAreaClosed(goal.U, goal.V))
                UnsafeMovePiece(piece, goal.U, goal.V, Ease.OutBack, 0);
            else
            {
                var lost = piece;
                piece = null;
                lost.Pickup(_board);
                outOfBoundAction(lost);
            }
        }
        // Only the Main layer gets new pieces.
        if (autoFill && Id == LayerId.Main && chain.SourceDirection == null)
            CreateRandomPiece(u, v, false, false, SpawnLibraryType.Default);
    }

    /// <summary>
    /// Moves a piece, wrapping around the edge. A piece that is already there is only taken off the board, because its
    /// own move comes next.
    /// </summary>
    public void UnsafeMovePiece(QuorlPiece piece, int u, int v, Ease ease, float duration)
    {
        u = u < 0 ? SizeU - 1 : u >= SizeU ? 0 : u;
        v = v < 0 ? SizeV - 1 : v >= SizeV ? 0 : v;
        PickPiece(u, v);
        SetPiece(u, v, piece, true, ease, duration);
    }

    public void DoRotation(RotationModes mode)
    {
        if (mode == RotationModes.None) return;
        CreateMapCache();
        for (var v = 0; v < SizeV; v++)
            for (var u = 0; u < SizeU; u++)
            {
                if (_pieceMapCache[IndexOf(u, v)] is not { } piece) continue;
                var goal = GetRotated(mode, u, v);
                UnsafeMovePiece(piece, goal.U, goal.V, Ease.InOutQuad, 1);
            }
        ClearMapCache();
    }

    Int2 GetRotated(RotationModes mode, int u, int v)
    {
        // The cell's ring, from 1 for the four cells in the middle to 4 for the border.
        var ring = 4 - Math.Min(Math.Min(u, v), Math.Min(7 - u, 7 - v));
        var (left, top) = (u < 4, v < 4);
        return mode switch
        {
            RotationModes.Clockwise => Turn(true),
            RotationModes.CounterClockwise => Turn(false),
            RotationModes.InCCOutC => Turn(ring > 2),
            RotationModes.InCOutCC => Turn(ring <= 2),
            RotationModes.Clockwise13CounterClockwise24 => Turn(ring is 1 or 3),
            RotationModes.Clockwise24CounterClockwise13 => Turn(ring is 2 or 4),
            RotationModes.Clockwise1CounterClockwise3_13 => Turn(ring == 1),
            RotationModes.CounterClockwise1Clockwise3_13 => Turn(ring != 1),
            RotationModes.Clockwise1CounterClockwise3_31 => Turn(ring != 4),
            RotationModes.CounterClockwise1Clockwise3_31 => Turn(ring == 4),
            // Quarters of the board change places without rotating.
            RotationModes.Clockwise4x4 => left == top ? new(left ? u + 4 : u - 4, v) : new(u, top ? v + 4 : v - 4),
            RotationModes.CounterClockwise4x4 => left == top ? new(u, top ? v + 4 : v - 4) : new(left ? u + 4 : u - 4, v),
            RotationModes.UpDown => new(u, 7 - v),
            RotationModes.UpDown4 => new(u, top ? v + 4 : v - 4),
            _ => new(u, v),
        };

        Int2 Turn(bool clockwise) => clockwise ? new(SizeV - 1 - v, u) : new(v, SizeU - 1 - u);
    }
}
