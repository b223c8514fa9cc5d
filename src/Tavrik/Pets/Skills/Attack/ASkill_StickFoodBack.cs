namespace Tavrik.Game;

/// <summary>
/// Moves foods from the stick to the board, preferably to cells where they complete a run. If the stick is empty, new
/// foods are created.
/// </summary>
public sealed class ASkill_StickFoodBack : QuorlSkill
{
    const float FlightTime = 1.2f;
    const int Draws = 6;

    static readonly Int2[] _directions = [new(1, 0), new(0, 1)];

    public override bool RequireUndoStickAction => false;

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        board.FillFoods();
        var taken = new HashSet<Int2>();
        var sent = 0;
        while (sent < SkillValue && SendBack(board, taken)) sent++;
        return sent > 0 ? SkillStatusCode.Success : SkillStatusCode.PlaceNotFound;
    }

    /// <summary>Replaces random foods with those on the stick, without a cast. Returns false if there are none.</summary>
    public bool RandomPlaceBack(QuorlBoard board)
    {
        var stick = board.StickMain;
        var replaced = board.FindMainPieces(static piece => piece is { IsFood: true, IsEnergyPiece: false }, AreaModes.All).ToArray();
        if (stick.PieceCount == 0 || replaced.Length == 0) return false;
        replaced.Shuffle(Random);
        if (!IsSkillCasting) BeginWork(board);
        foreach (var food in replaced.Take(stick.PieceCount).ToArray())
            MoveOnto(board, stick.TakeTop()!, new(food.U, food.V), board.BoardView.PlaySound_Compo, FlightTime);
        stick.StickView.UpdatePiecesPosition(true);
        DelayFinishSkill(board, FlightTime);
        FinishSkill();
        return true;
    }

    /// <summary>Moves one food to a cell that isn't taken yet. Returns false if there is no food or no such cell.</summary>
    bool SendBack(QuorlBoard board, HashSet<Int2> taken)
    {
        var kind = board.StickMain.GetPieceTypeIdAt(0);
        var isFromStick = kind != null;
        var place = isFromStick ? FindRun(board, kind!, taken) : DrawKind(board, taken, out kind);
        if (kind == null || (place ?? FindFood(board, kind, taken)) is not { } cell) return false;
        if ((isFromStick ? board.StickMain.TakeTop() : CreateAtStick(board, kind)) is not { } food) return false;
        taken.Add(cell);
        MoveOnto(board, food, cell, board.BoardView.PlaySound_Compo, FlightTime);
        return true;
    }

    /// <summary>
    /// Draws random kinds of food until one completes a run, and returns the cell for it. If none does after a few
    /// draws, keeps the last kind and returns null.
    /// </summary>
    Int2? DrawKind(QuorlBoard board, HashSet<Int2> taken, out string? kind)
    {
        kind = null;
        for (var draws = Draws; draws > 0; draws--)
        {
            kind = board.PlayingLevel?.GetRandomPieceTypeId(SpawnLibraryType.Default, Random);
            if (kind != null && FindRun(board, kind, taken) is { } cell) return cell;
        }
        return null;
    }

    static QuorlPiece? CreateAtStick(QuorlBoard board, string kind)
    {
        if (board.CreatePiece(kind) is not { } food) return null;
        var place = board.BoardView.GetOriginPosition(OriginPositionTypes.Stick, PlayerSides.MySide, false);
        board.BoardView.SetPiecePosition(food, place, false);
        return food;
    }

    /// <summary>
    /// Returns a random cell where a food of the given kind completes a run of three, or null. All three cells count as
    /// taken from then on.
    /// </summary>
    Int2? FindRun(QuorlBoard board, string kind, HashSet<Int2> taken)
    {
        var runs = FindRuns(board, kind).Where(run => !taken.Overlaps(run)).ToArray();
        if (runs.Length == 0) return null;
        var chosen = runs[Random.Range(0, runs.Length)];
        taken.UnionWith(chosen);
        return chosen[0];
    }

    /// <summary>Returns all runs that one more food would complete, row by row. The missing cell is the first of each run.</summary>
    static IEnumerable<Int2[]> FindRuns(QuorlBoard board, string kind)
    {
        var layer = board.LayerMain;
        for (var v = 0; v < layer.SizeV; v++)
            for (var u = 0; u < layer.SizeU; u++)
                foreach (var step in _directions)
                {
                    Int2[] line = [new(u, v), new(u + step.U, v + step.V), new(u + 2 * step.U, v + 2 * step.V)];
                    if (!layer.IsInBoardUV(line[2].U, line[2].V)) continue;
                    for (var gap = 2; gap >= 0; gap--)
                    {
                        Int2[] run = [line[gap], line[gap == 0 ? 1 : 0], line[gap == 2 ? 1 : 2]];
                        if (CanComeBack(board, run[0]) && Holds(run[1]) && Holds(run[2])) yield return run;
                    }
                }

        bool Holds(Int2 cell) => layer.GetPieceTypeId(cell.U, cell.V) == kind;
    }

    static bool CanComeBack(QuorlBoard board, Int2 cell) => board.LayerMain.GetPiece(cell.U, cell.V) is { } piece
        ? piece.IsFood || piece.IsGarbage || piece.IsStone || piece.IsBubble
        : !board.LayerDown.GetBlockPiece(cell.U, cell.V);

    /// <summary>Returns the cell of a food beside one of the given kind, or else of any food.</summary>
    Int2? FindFood(QuorlBoard board, string kind, HashSet<Int2> taken) => board.FindMainPieces(1, Random, AreaMode,
        food => IsFree(food, taken) && food.TypeId != kind && board.LayerMain.GetIsBesidePiece(food.U, food.V, kind),
        food => IsFree(food, taken)).Select(static food => (Int2?)new Int2(food.U, food.V)).FirstOrDefault();

    static bool IsFree(QuorlPiece food, HashSet<Int2> taken) => food.IsFood && !taken.Contains(new(food.U, food.V));
}
