/*
 * Turns the arrows of a layer's links into ordered lists of cells, then moves the main layer's
 * pieces along some of them. Collect has to run first: it scans for links, follows each one to the
 * neighbour it points to and skips cells that are already in a list. The lists hold positions
 * only, so later changes to the pieces don't affect them. NeedFill and DoSlide use just the
 * sliders, while chains are handed out to callers.
 */
namespace Tavrik.Game;

/// <summary>The chains and sliders of the Direction layer, in their positions at the start of the game.</summary>
public sealed class DirectionGroup
{
    readonly List<DirectionList> _chains = [], _sliders = [];
    /// <summary>
    /// Cells that are already in a list. They keep a cell out of a second list and end the walk
    /// along a ring of links, which would otherwise never stop.
    /// </summary>
    readonly HashSet<Int2> _marks = [];

    public int ChainCount => _chains.Count;
    public IEnumerable<DirectionList> GetChains() => _chains;
    public DirectionList GetChain(int index) => _chains[index];

    public void Clear()
    {
        _chains.Clear();
        _sliders.Clear();
    }

    public void Collect(BoardLayer layer)
    {
        Clear();
        _marks.Clear();
        Collect(layer, SpecialPieceType.DirectionChain, _chains);
        Collect(layer, SpecialPieceType.DirectionSlider, _sliders);
    }

    void Collect(BoardLayer layer, SpecialPieceType type, List<DirectionList> lists)
    {
        for (var v = 0; v < layer.SizeV; v++)
            for (var u = 0; u < layer.SizeU; u++)
            {
                if (GetFreeLink(layer, type, u, v) is not { } first) continue;
                var list = new DirectionList();
                list.AppendPosition(new(u, v));
                _marks.Add(new(u, v));
                MarkSourceDirection(layer, u, v, first.Info.Direction);
                FollowDown(layer, type, first, list);
                if (type == SpecialPieceType.DirectionSlider) FollowUp(layer, first, list);
                lists.Add(list);
            }
    }

    void FollowDown(BoardLayer layer, SpecialPieceType type, QuorlPiece link, DirectionList list)
    {
        while (true)
        {
            var next = BoardMathHelper.GetTargetPosition(link.Info.Direction, link.U, link.V);
            if (GetFreeLink(layer, type, next.U, next.V) is not { } follower) return;
            list.AppendPosition(next);
            _marks.Add(next);
            if (type == SpecialPieceType.DirectionChain) MarkSourceDirection(layer, next.U, next.V, follower.Info.Direction);
            link = follower;
        }
    }

    // The search often finds a slider in its middle, so the cells before that one are added here.
    void FollowUp(BoardLayer layer, QuorlPiece link, DirectionList list)
    {
        while (true)
        {
            // DirectionSource is the direction of travel into this link, so the cell before it
            // lies the opposite way: with Dir_Right at (3, 2) it is (2, 2). With None the offset
            // is zero and gives the link's own cell, which is already marked, so the walk ends.
            var previous = BoardMathHelper.GetTargetPosition(BoardMathHelper.GetOpposite(link.Info.DirectionSource), link.U, link.V);
            if (GetFreeLink(layer, SpecialPieceType.DirectionSlider, previous.U, previous.V) is not { } leader) return;
            list.PreppendPosition(previous);
            _marks.Add(previous);
            link = leader;
        }
    }

    QuorlPiece? GetFreeLink(BoardLayer layer, SpecialPieceType type, int u, int v) =>
        layer.GetPiece(u, v) is { } piece && piece.Info.SpecialType == type
            && piece.Info.Direction != DirectionType.None && !_marks.Contains(new(u, v))
            ? piece : null;

    /// <summary>Stores in the next cell that its pieces come from this one.</summary>
    static void MarkSourceDirection(BoardLayer layer, int u, int v, DirectionType direction)
    {
        var target = BoardMathHelper.GetTargetPosition(direction, u, v);
        if (layer.GetPiece(target.U, target.V) is { } piece) piece.SourceDirection = new(u, v);
    }

    /// <summary>Whether any cell of the sliders is free.</summary>
    public bool NeedFill(QuorlBoard board)
    {
        // Closed cells count too, although DoSlide leaves them empty. This can therefore stay true
        // while DoSlide has nothing to change, so a loop also needs the result of DoSlide to end.
        foreach (var slider in _sliders)
            for (var i = 0; i < slider.Count; i++)
                if (board.LayerMain.GetPiece(slider[i].U, slider[i].V) == null) return true;
        return false;
    }

    /// <summary>Moves the pieces on sliders forward by one cell and adds new ones. Returns true if nothing has changed.</summary>
    public bool DoSlide(QuorlBoard board)
    {
        var changed = false;
        // Going from the last cell to the first lets a gap pass back through the whole slider in
        // one call. With cells 0 and 1 full and 2 empty, 1 moves to 2, 0 moves to 1 and a new
        // piece enters at 0. In the other order, one piece could move several cells at once.
        foreach (var slider in _sliders)
            for (var i = slider.Count - 1; i >= 0; i--)
            {
                var cell = slider[i];
                if (board.LayerMain.GetPiece(cell.U, cell.V) != null || IsClosed(board, cell)) continue;
                // The right side of |= runs even if changed is already true. With || the first
                // change would stop all further moves.
                changed |= i == 0 ? Feed(board, cell) : SlideOn(board, slider[i - 1], cell);
            }
        return !changed;
    }

    static bool IsClosed(QuorlBoard board, Int2 cell) => IsClosed(board.LayerDown, cell) || IsClosed(board.LayerUp, cell);
    static bool IsClosed(BoardLayer layer, Int2 cell) => layer.GetBlockPiece(cell.U, cell.V) || layer.GetIsHolding(cell.U, cell.V);

    static bool SlideOn(QuorlBoard board, Int2 from, Int2 to)
    {
        // The source is checked before PickPiece, so nothing is taken from a closed cell.
        if (IsClosed(board, from) || board.LayerMain.PickPiece(from.U, from.V) is not { } piece) return false;
        board.LayerMain.SetPiece(to.U, to.V, piece, true, Ease.OutQuad, 0.3f);
        return true;
    }

    static bool Feed(QuorlBoard board, Int2 cell)
    {
        var library = board.LayerUp.GetSpawnLibrary(cell.U, cell.V);
        if (library == SpawnLibraryType.None) library = SpawnLibraryType.Default;
        var limited = board.RequestLimitedPiece(library);
        // A limited piece goes to the layer that it names. Without one, or if it can't be created,
        // a random piece fills the cell.
        var piece = (limited == null ? null : board.GetLayer(limited.Layer)?.CreatePiece(cell.U, cell.V, limited.Key))
            ?? board.LayerMain.CreateRandomPiece(cell.U, cell.V, false, false, library);
        piece?.PieceView.ScaleEnterEffect(0.3f, 0);
        return piece != null;
    }
}
