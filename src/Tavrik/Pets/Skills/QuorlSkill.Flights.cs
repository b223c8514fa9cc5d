namespace Tavrik.Game;

// Everything that a cast starts and waits for.
partial class QuorlSkill
{
    protected const float MoveTime = 0.75f;

    readonly List<Func<bool>> _awaited = [];
    BoardFlights? _flights;

    bool IsAtWork => _flights?.IsAnyInTheAir == true || _awaited.Exists(static isOver => !isOver());

    /// <summary>The place where the casting card is shown and its effects start.</summary>
    public static OriginPositionTypes FocusPosition => OriginPositionTypes.SkillFocus;

    /// <summary>
    /// The flight time in seconds for skills that leave it to the card, and how much the path of all flights is curved.
    /// </summary>
    public float Duration => MainEmitter?.LifeSpan ?? MoveTime;
    public float CurvePower => MainEmitter?.CurvePower ?? 3;

    /// <summary>The time between the effects of a cast, in seconds.</summary>
    public float DelayTimeSpan => MainEmitter?.DelayTimeSpan ?? 0;

    EffectActorInfo? GetEffectActorInfo() =>
        Side == PlayerSides.MySide ? Info.GetAttackEffectActorObject() : Info.GetDefendEffectActorObject();

    protected void BeginWork(QuorlBoard board)
    {
        _flights = new(board);
        _awaited.Clear();
    }

    /// <summary>Keeps the cast running until a condition is met.</summary>
    protected void WaitUntil(Func<bool> isOver) => _awaited.Add(isOver);
    protected void WaitFor(PieceAction action) => WaitUntil(() => action.IsFinished);

    /// <summary>Starts an action and keeps the cast running until the action has finished.</summary>
    protected void Start(PieceAction? action)
    {
        if (action == null) return;
        action.Start();
        WaitFor(action);
    }

    /// <summary>Keeps the cast running for at least the given number of seconds. The board waits, too.</summary>
    protected void DelayFinishSkill(QuorlBoard board, float duration) =>
        WaitFor(board.CreatePopperTimer(PositionType, Side, duration, null));

    protected void After(QuorlBoard board, float delay, Action action) => _flights!.After(board.BoardView.Object, delay, action);

    /// <summary>Creates the card's effect at the place where it starts.</summary>
    protected SceneObject CreateEffect(QuorlBoard board) =>
        EffectHelper.CreateProjectileAtOriginPosition(board, Info.AttackEffectActor, FocusPosition, Side, true);

    /// <summary>Lets the card's effect fly to a cell, and calls an action when it lands.</summary>
    /// <param name="index">The number of this effect in the cast, from 0. Each effect starts a little later than the one before.</param>
    protected void FlyEffectTo(QuorlBoard board, Int2 cell, Action land, float duration = MoveTime, int index = 0) =>
        After(board, DelayTimeSpan * index, () =>
        {
            var effect = CreateEffect(board);
            Launch(board, effect, (landed, lost) =>
                EffectHelper.CurveMoveToUV(board, effect, cell, 1, duration, CurvePower, landed, lost), land);
        });

    /// <summary>Lets the card's effect follow a piece, and calls an action when it lands if the piece is still on the board.</summary>
    protected void FlyEffectTo(QuorlBoard board, QuorlPiece piece, Action land, float duration = MoveTime, int index = 0) =>
        After(board, DelayTimeSpan * index, () =>
        {
            var effect = CreateEffect(board);
            Launch(board, effect, (landed, lost) =>
                EffectHelper.CurveMoveToPiece(board, effect, piece, 1, duration, CurvePower, landed, lost), () =>
            {
                if (piece.IsInBoard) land();
            });
        });

    void Launch(QuorlBoard board, SceneObject effect, BoardFlights.Flight fly, Action land) => _flights!.Launch(effect, fly, () =>
    {
        EffectHelper.Impact(effect);
        land();
    });

    /// <summary>Creates a piece at the place where the casting card is shown.</summary>
    protected QuorlPiece? CreatePieceAtFocus(QuorlBoard board, string? key) => ShowAtFocus(board, board.CreatePiece(key));

    protected QuorlPiece? ShowAtFocus(QuorlBoard board, QuorlPiece? piece)
    {
        if (piece == null) return null;
        board.BoardView.SetPiecePosition(piece, board.BoardView.GetOriginPosition(FocusPosition, Side, false), false);
        return piece;
    }

    /// <summary>
    /// Lets a piece that isn't on the board fly to a cell of the Main layer. It replaces the piece that is there when it lands.
    /// </summary>
    protected void MoveTo(QuorlBoard board, QuorlPiece piece, Int2 cell, Action? land = null, float duration = MoveTime)
    {
        var layer = board.LayerMain;
        Fly(board, piece, layer.GetPiecePosition(cell.U, cell.V), 1, duration, () =>
        {
            RemoveForGood(board, layer.GetPiece(cell.U, cell.V));
            layer.SetPiece(cell.U, cell.V, piece, ease: Ease.OutBack);
            piece.PieceView.SetRenderOrderNormal();
            piece.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
            land?.Invoke();
        });
    }

    /// <summary>Removes a piece from the board. It flies to a place in the scene and disappears.</summary>
    protected void TakeAway(QuorlBoard board, QuorlPiece piece, OriginPositionTypes place, float duration = 1)
    {
        piece.Pickup(board);
        Fly(board, piece, board.BoardView.GetOriginPosition(place, Side, false), 0.5f, duration, () => RemoveForGood(board, piece));
    }

    // Foods are refilled, so they can simply be destroyed. All other pieces have to pop, because they can count for the level's goal.
    static void RemoveForGood(QuorlBoard board, QuorlPiece? piece)
    {
        if (piece is { IsFood: false }) board.PopWholeStack(piece);
        else piece?.Destroy(board);
    }

    protected void Fly(QuorlBoard board, QuorlPiece piece, Vector3 goal, float scale, float duration, Action land)
    {
        var flyer = piece.PieceView.Object;
        flyer.SetParent(board.BoardView.Object, true);
        piece.PieceView.SetRenderOrderFlying();
        _flights!.Launch(flyer, (landed, lost) =>
            EffectHelper.CurveMoveToGoal(board, flyer, goal, scale, duration, CurvePower, landed, lost), land);
    }
}
