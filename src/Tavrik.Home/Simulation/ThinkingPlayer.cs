namespace Tavrik.Simulation;

/// <summary>The skill of an automatic player.</summary>
/// <param name="Taps">Number of taps planned ahead.</param>
/// <param name="Sequences">Number of tap sequences considered at a time.</param>
/// <param name="Oversight">Share of the possibilities that are overlooked.</param>
/// <param name="Haste">How often a step is ended although more could be done.</param>
/// <param name="SeesOnlyRuns">Whether longer runs, obstacles and dishes are worth nothing to the player.</param>
/// <param name="TapsOnlyStick">Whether the player taps a cell only if taps on the stick do nothing.</param>
public sealed record PlayStyle(
    string Name, int Taps, int Sequences, double Oversight, double Haste, bool SeesOnlyRuns = false, bool TapsOnlyStick = false)
{
    /// <summary>Taps the stick again and again, so that hints play the game if they can.</summary>
    public static readonly PlayStyle Button = new("button", 0, 0, 1, 1, TapsOnlyStick: true);

    /// <summary>Taps almost at random.</summary>
    public static readonly PlayStyle Random = new("random", 1, 1, 0.98, 0.5);

    /// <summary>Plays a run of three from a column or two, then ends the step. Longer runs and dishes only happen by chance.</summary>
    public static readonly PlayStyle Beginner = new("beginner", 2, 6, 0.6, 1, SeesOnlyRuns: true);

    /// <summary>Plays the first run found in a column or two, then ends the step.</summary>
    public static readonly PlayStyle Casual = new("casual", 2, 6, 0.6, 0.5);

    /// <summary>Sees the whole board, and gets the most out of each step.</summary>
    public static readonly PlayStyle Skilled = new("skilled", 7, 16, 0, 0);

    /// <summary>Also finds what is only worth it after several taps.</summary>
    public static readonly PlayStyle Master = new("master", 7, 100, 0, 0);
}

/// <summary>An automatic player who plans taps. Uses the pointer like a real player.</summary>
public sealed class ThinkingPlayer(IPlayedGame game, PlayStyle style, int seed)
{
    static readonly Int2 _stick = new(3, 9);

    readonly Random _random = RandomHelper.Seeded(seed);

    QuorlBoard Board => game.Board;

    public void PlayStep()
    {
        if (style.TapsOnlyStick)
        {
            TapStick();
            return;
        }
        CastSkills();
        var step = Board.StepUsed;
        for (var i = 0; Happens(1 - style.Haste) && i < 8 && FindSwap() is { } swap; i++) Drag(swap.From, swap.To);
        while (IsMyTurn(step))
        {
            var popped = Board.StatsRound.StickPopTimes;
            var forecast = new MoveForecast(Board, style.SeesOnlyRuns);
            var sequence = forecast.Think(style.Taps, style.Sequences, () => Happens(style.Oversight));
            if (RowMove.Find(Board, forecast, () => Happens(style.Oversight)) is { } move && move.Gain > (sequence?.Gain ?? 0))
            {
                Drag(move.From, move.To);
                return;
            }
            var isWorthIt = sequence is { Gain: > 0 } || popped == 0 && (sequence is { Gain: >= 0 } || Board.StickMain.PieceCountStep == 0);
            if (isWorthIt && !Board.StickMain.IsFull && !(popped > 0 && Happens(style.Haste)))
                foreach (var cell in sequence?.Taps ?? [new(_random.Next(8), _random.Next(8))])
                {
                    if (!IsMyTurn(step)) return;
                    Tap(Place(cell));
                    // Plan again after a run has popped, since new dishes are on the board.
                    if (style.Haste == 0 && Board.StatsRound.StickPopTimes > popped) break;
                }
            else Tap(Place(_stick));
        }
    }

    void TapStick()
    {
        var (step, held) = (Board.StepUsed, Board.StickMain.PieceCount);
        Tap(Place(_stick));
        if (IsMyTurn(step) && Board.StickMain.PieceCount == held) Tap(Place(new(_random.Next(8), _random.Next(8))));
    }

    /// <summary>Casts the skills that are ready and have a target.</summary>
    void CastSkills()
    {
        for (var i = 0; i < QuorlPetList.NumMaxPetInBoard; i++)
        {
            if (game.IsOver || Board.MyPetList.GetQuorlPet(i) is not { } pet || pet.CheckSkill() != SkillStatusCode.Success)
                continue;
            if (Happens(style.Oversight) || !Board.CastMyPetSkill(i, false).CanSkillCast()) continue;
            game.RunUntil(() => game.IsOver || Board.CanUserMove());
        }
    }

    bool IsMyTurn(int step) => !game.IsOver && Board.CanUserMove() && Board.StepUsed == step;
    bool Happens(double chance) => _random.NextDouble() < chance;

    /// <summary>Finds the swap of two neighbouring pieces that pops the most pieces.</summary>
    (Int2 From, Int2 To)? FindSwap()
    {
        (Int2, Int2)? best = null;
        var most = 0;
        for (var u = 0; u < 8; u++)
            for (var v = 0; v < 8; v++)
                foreach (var (to, other) in (ReadOnlySpan<(Int2, Int2)>)[(new(u + 1, v), new(u, v)), (new(u, v + 1), new(u, v))])
                {
                    if (!CanSwap(new(u, v)) || !CanSwap(to)) continue;
                    var length = Math.Max(GetRun(to, other), GetRun(other, to));
                    if (length > most && !Happens(style.Oversight)) (most, best) = (length, (other, to));
                }
        return best;
    }

    bool CanSwap(Int2 cell) =>
        Board.LayerArea.GetSpecialPieceType(cell.U, cell.V) == SpecialPieceType.SwapArea && Board.GetCanDrag(cell.U, cell.V, false);

    /// <summary>Returns the length of the run that a piece would complete in another cell, or 0 if there is none.</summary>
    int GetRun(Int2 from, Int2 to)
    {
        var food = Board.LayerMain.GetPieceTypeId(from.U, from.V);
        var longest = Math.Max(Count(1, 0) + Count(-1, 0), Count(0, 1) + Count(0, -1)) + 1;
        return longest >= 3 ? longest : 0;

        int Count(int stepU, int stepV)
        {
            var count = 0;
            for (Int2 cell = new(to.U + stepU, to.V + stepV); cell != from
                && Board.LayerMain.GetPieceTypeId(cell.U, cell.V) == food; count++)
                cell = new(cell.U + stepU, cell.V + stepV);
            return count;
        }
    }

    Vector2 Place(Int2 cell)
    {
        var place = Board.BoardView.GetPiecePositionCenter(cell.U, cell.V, true);
        return game.Theatre.Camera.ToScreen(new(place.X, place.Y));
    }

    void Tap(Vector2 place) => Drag(place, place);
    void Drag(Int2 from, Int2 to) => Drag(Place(from), Place(to), Math.Abs(to.U - from.U) + Math.Abs(to.V - from.V));

    /// <summary>Drags the pointer in a straight line, by one cell in each step. Otherwise, a pushed row wouldn't follow.</summary>
    void Drag(Vector2 from, Vector2 to, int cells = 1)
    {
        var input = game.Theatre.Input;
        input.PointerMoved(from.X, from.Y);
        input.PointerPressed(from.X, from.Y);
        game.Theatre.Step();
        for (var cell = 1; cell <= cells; cell++)
        {
            var place = Vector2.Lerp(from, to, (float)cell / cells);
            if (from != to) input.PointerMoved(place.X, place.Y);
            game.Theatre.Step();
        }
        input.PointerReleased(to.X, to.Y);
        game.Theatre.Step();
        game.RunUntil(() => game.IsOver || Board.ActionState != BoardActionStates.Idle
            || Board.CanUserMove() && !Board.StickMain.IsAutomationWorking);
        if (from != to) game.RunUntil(() => game.IsOver || Board.CanUserMove());
    }
}
