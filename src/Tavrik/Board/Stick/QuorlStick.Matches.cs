namespace Tavrik.Game;

// Finds the pieces on the stick that pop together.
partial class QuorlStick
{
    const int MatchCountMin = 3;

    /// <summary>The minimum length of a run in a lesson, or 0 for the usual length.</summary>
    public int TutorialStickPopCountMin { get; set; }

    int MinRun => TutorialStickPopCountMin > 0 ? TutorialStickPopCountMin : MatchCountMin;

    /// <summary>The matching pieces, in the order in which they pop. Their kind is null if each of them matches any food.</summary>
    readonly record struct StickMatch(PieceRef[] Pieces, string? TypeId);

    /// <summary>Highlights the match that would pop next. Returns whether there is one.</summary>
    public bool CheckMatch()
    {
        if (Match(false)) return true;
        Board.CheckShowTouchHint(true);
        Board.ShowClickToMoveDown();
        return false;
    }

    /// <summary>Finds the first match, and pops or highlights it. Returns whether there was one.</summary>
    bool Match(bool pop)
    {
        if (FindMatch() is not { } match) return false;
        if (pop) return Pop(match);
        Indicate(match);
        return true;
    }

    StickMatch? FindMatch() => Match_UniversalPiece() ?? Match_PowerPiece() ?? Match_Standard();

    /// <summary>Returns the first run from the top that is long enough.</summary>
    StickMatch? Match_Standard()
    {
        for (int first = 0, end; first < PieceCount; first = end)
        {
            var typeId = GetPieceTypeIdAt(first)!;
            for (end = first + 1; GetPieceTypeIdAt(end) == typeId;) end++;
            if (end - first >= MinRun) return GetRange(first, end - first, typeId);
        }
        return null;
    }

    /// <summary>
    /// A piece that matches any food connects the runs above and below it if both are of the same kind. Otherwise, it
    /// joins the upper one, or the lower one if the upper one is too short.
    /// </summary>
    StickMatch? Match_UniversalPiece()
    {
        for (var i = 0; i < PieceCount; i++)
        {
            if (!_pieces[i].Piece.CanMatchAll) continue;
            var (above, typeAbove) = GetRun(i, -1);
            var (below, typeBelow) = GetRun(i, 1);
            if (typeAbove == null || typeBelow == null || typeAbove == typeBelow)
            {
                if (above + below + 1 >= MatchCountMin) return GetRange(i - above, above + below + 1, typeAbove ?? typeBelow);
            }
            else if (above + 1 >= MinRun) return GetRange(i - above, above + 1, typeAbove);
            else if (below + 1 >= MinRun) return GetRange(i, below + 1, typeBelow);
        }
        return null;
    }

    (int Count, string? TypeId) GetRun(int from, int step)
    {
        string? typeId = null;
        var count = 0;
        for (var i = from + step; GetPieceAt(i) is { } piece; i += step, count++)
        {
            if (piece.CanMatchAll) continue;
            typeId ??= piece.TypeId;
            if (piece.TypeId != typeId) break;
        }
        return (count, typeId);
    }

    /// <summary>A power piece pops all pieces of its kind, wherever they are on the stick, from the bottom up.</summary>
    StickMatch? Match_PowerPiece()
    {
        foreach (var power in _pieces)
        {
            if (!power.Piece.IsPowerPiece) continue;
            var typeId = power.Piece.TypeId;
            var same = _pieces.FindAll(held => held.Piece.TypeId == typeId);
            if (same.Count < MinRun) continue;
            same.Reverse();
            return new([.. same], typeId);
        }
        return null;
    }

    StickMatch GetRange(int first, int count, string? typeId) => new([.. _pieces.GetRange(first, count)], typeId);

    void Indicate(StickMatch match)
    {
        var count = match.Pieces.Length;
        foreach (var held in match.Pieces) held.Piece.PieceView.ShowMatchNotice(count);
        Board.CheckShowTouchHint(true);
        Rexes.DoControllerEvent.Invoke(GuiTypes.StickMatched);
        if (!AutoMatchPop && count >= TutorialStickPopCountMin) Indicator.ShowStickReadyToPop(count);
    }
}
