namespace Tavrik.Game;

// What a cast sets off, and waits for.
partial class QuorlSkill
{
    protected const float MoveTime = 0.75f;

    readonly List<Func<bool>> _awaited = [];
    BoardFlights? _flights;

    bool IsAtWork => _flights?.IsAnyInTheAir == true || _awaited.Exists(static isOver => !isOver());

    /// <summary>Where the casting card is shown, and effects set out.</summary>
    public static OriginPositionTypes FocusPosition => OriginPositionTypes.SkillFocus;

    /// <summary>How long the card's effect flies, and in which bow.</summary>
    public float Duration => MainEmitter?.LifeSpan ?? MoveTime;
    public float CurvePower => MainEmitter?.CurvePower ?? 3;

    /// <summary>How far apart the effects of one cast set out.</summary>
    public float DelayTimeSpan => MainEmitter?.DelayTimeSpan ?? 0;

    EffectActorInfo? GetEffectActorInfo() =>
        Side == PlayerSides.MySide ? Info.GetAttackEffectActorObject() : Info.GetDefendEffectActorObject();

    void BeginWork(QuorlBoard board)
    {
        _flights = new(board);
        _awaited.Clear();
    }

    /// <summary>The cast goes on until this holds.</summary>
    protected void WaitUntil(Func<bool> isOver) => _awaited.Add(isOver);
    protected void WaitFor(PieceAction action) => WaitUntil(() => action.IsFinished);

    /// <summary>Starts an action that is part of the cast, if there is one.</summary>
    protected void Start(PieceAction? action)
    {
        if (action == null) return;
        action.Start();
        WaitFor(action);
    }

    /// <summary>The cast lasts at least that long, and the board waits meanwhile.</summary>
    protected void DelayFinishSkill(QuorlBoard board, float duration) =>
        WaitFor(board.CreatePopperTimer(PositionType, Side, duration, null));

    protected void After(QuorlBoard board, float delay, Action action) => _flights!.After(board.BoardView.Object, delay, action);

    /// <summary>The card's effect at the place where it sets out.</summary>
    protected SceneObject CreateEffect(QuorlBoard board) =>
        EffectHelper.CreateProjectileAtOriginPosition(board, Info.AttackEffectActor, FocusPosition, Side, true);

    /// <summary>Flies the card's effect to a cell, and does something there.</summary>
    /// <param name="index">Which one of the cast it is: each sets out a little later.</param>
    protected void Strike(QuorlBoard board, Int2 cell, Action land, int index = 0) => After(board, DelayTimeSpan * index, () =>
    {
        var effect = CreateEffect(board);
        Launch(board, effect, (landed, lost) =>
            EffectHelper.CurveMoveToUV(board, effect, cell, 1, Duration, CurvePower, landed, lost), land);
    });

    /// <summary>Flies the card's effect onto a piece, wherever that goes, and does something if it is still on the board.</summary>
    protected void Strike(QuorlBoard board, QuorlPiece piece, Action land, int index = 0) => After(board, DelayTimeSpan * index, () =>
    {
        var effect = CreateEffect(board);
        Launch(board, effect, (landed, lost) =>
            EffectHelper.CurveMoveToPiece(board, effect, piece, 1, Duration, CurvePower, landed, lost), () =>
        {
            if (piece.IsInBoard) land();
        });
    });

    void Launch(QuorlBoard board, SceneObject effect, BoardFlights.Flight fly, Action land) => _flights!.Launch(effect, fly, () =>
    {
        EffectHelper.Impact(effect);
        land();
    });

    /// <summary>A new piece where the casting card is, in front of all others.</summary>
    protected QuorlPiece? CreatePieceAtFocus(QuorlBoard board, string? key) => ShowAtFocus(board, board.CreatePiece(key));

    protected QuorlPiece? ShowAtFocus(QuorlBoard board, QuorlPiece? piece)
    {
        if (piece == null) return null;
        board.BoardView.SetPiecePosition(piece, board.BoardView.GetOriginPosition(FocusPosition, Side, false), false);
        return piece;
    }

    /// <summary>Flies a piece that lies nowhere to a cell of the Main layer, where it replaces what lies there by then.</summary>
    protected void MoveTo(QuorlBoard board, QuorlPiece piece, Int2 cell, Action? land = null, float duration = MoveTime)
    {
        var layer = board.LayerMain;
        Fly(board, piece, layer.GetPiecePosition(cell.U, cell.V), 1, duration, () =>
        {
            GiveWay(board, layer.GetPiece(cell.U, cell.V));
            layer.SetPiece(cell.U, cell.V, piece, ease: Ease.OutBack);
            piece.PieceView.SetRenderOrderNormal();
            piece.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
            land?.Invoke();
        });
    }

    /// <summary>Takes a piece off the board; it flies to a place of the scene and is gone.</summary>
    protected void TakeAway(QuorlBoard board, QuorlPiece piece, OriginPositionTypes place, float duration = 1)
    {
        piece.Pickup(board);
        Fly(board, piece, board.BoardView.GetOriginPosition(place, Side, false), 0.5f, duration, () => GiveWay(board, piece));
    }

    // Foods come back, but goals count everything else.
    static void GiveWay(QuorlBoard board, QuorlPiece? piece)
    {
        if (piece is { IsFood: false }) board.PopOff(piece);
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
