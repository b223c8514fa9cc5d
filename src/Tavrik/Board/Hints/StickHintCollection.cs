namespace Tavrik.Game;

/// <summary>
/// Suggestions for the use of the stick, best first. The searches only read the board and have their own random source,
/// so they never change a game.
/// </summary>
public sealed partial class StickHintCollection(QuorlBoard board)
{
    readonly Random _random = RandomHelper.Unseeded;

    public List<StickFoodHint> FoodHints { get; } = [];
    public List<StickTouchHint> TouchHints { get; } = [];

    public StickFoodHint? GetBestFoodHint() => FoodHints.GetListItemSafe(0);
    public StickTouchHint? GetBestTouchHint() => TouchHints.GetListItemSafe(0);

    public void Clear()
    {
        FoodHints.Clear();
        TouchHints.Clear();
    }

    /// <summary>Finds pieces that the stick can hit.</summary>
    /// <param name="redundent">The maximum number of foods that it may take on its way.</param>
    public void CalculateTouch(int redundent)
    {
        TouchHints.Clear();
        var stick = board.StickMain;
        if (board.IsReplaying || stick.IsFull) return;
        for (var u = 0; u < board.LayerMain.SizeU; u++)
            TouchHints.AddRange(GetTouchablePiece(u, Math.Min(redundent, stick.RestSpace))
                .TakeWhile(found => found.Redundent < stick.RestSpace)
                .Select(static found => new StickTouchHint(found.Piece.Info, new(found.Piece.U, found.Piece.V), found.Redundent)));
        TouchHints.Shuffle(_random);
        TouchHints.Sort(static (a, b) => b.Score.CompareTo(a.Score));
    }

    /// <summary>Whether the stick can hit something, maybe after taking some foods on its way.</summary>
    public bool CanTouch()
    {
        var space = board.StickMain.RestSpace;
        return Enumerable.Range(0, board.LayerMain.SizeU).Any(u => GetTouchablePiece(u, space).Any(found => found.Redundent < space));
    }

    /// <summary>
    /// Returns the piece that the stick would hit on its way to a cell, or null, and the number of foods that it takes before.
    /// </summary>
    public (QuorlPiece? Piece, int Redundent) FindTouched(int u, int v) =>
        board.Config.StickTouchDisabled ? default : GetTouchablePiece(u, int.MaxValue, underCovers: true).FirstOrDefault(found =>
            found.Piece.V == v || found.Piece.V > v && found.Piece.StickTouchPop && !GamePlays.Ability.Attack_SkipObstacle);

    /// <summary>
    /// Returns the pieces that the stick would hit in a column, from the bottom up, each with the number of foods that
    /// it takes before.
    /// </summary>
    /// <param name="underCovers">Whether to include pieces under vines and hatches. The stick hits them, but they aren't suggested.</param>
    IEnumerable<(QuorlPiece Piece, int Redundent)> GetTouchablePiece(int u, int budget, bool underCovers = false)
    {
        var taken = 0;
        for (var v = board.LayerMain.SizeV - 1; v >= 0; v--)
        {
            var piece = board.LayerMain.GetPiece(u, v);
            if (taken < budget && piece?.CanPutInStick == true && !board.GetIsLocked(u, v))
            {
                taken++;
                continue;
            }
            if (board.LayerUp.GetPiece(u, v) is { } cover)
            {
                if (cover.StickTouchPop) yield return (cover, taken);
                else if (cover.Info.IsBlockingStickUp) yield break;
                if (!underCovers || cover.StickTouchPop || cover.IsLock) continue;
            }
            piece ??= board.LayerDown.GetPiece(u, v);
            if (piece == null) continue;
            if (piece.StickTouchPop || piece.StickTouchPopExactly) yield return (piece, taken);
            if (piece.StickTouchPop || !piece.StickTouchPopExactly && (piece.Info.CanPutInStick || piece.IsBlockingStickUp))
                yield break;
        }
    }

    /// <summary>Flashes the cells of the best food hint, one after the other. Returns false if there is nothing to show.</summary>
    public bool ShowHints()
    {
        if (board.BoardView.IsSkillPanelOpened || board.StickMain.PieceCountStep > 0 || GetBestFoodHint() is not { } hint)
            return false;
        for (var i = 0; i < hint.Positions.Count; i++)
            board.LayerMain.GetPiece(hint.Positions[i].U, hint.Positions[i].V)?.PieceView.ShowFocusShort(0.2f * i);
        return true;
    }
}
