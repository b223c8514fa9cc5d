namespace Tavrik.Game.PieceActions;

/// <summary>
/// An action on the board that takes time. It ends when its last flight has landed. An exception in it never blocks the game.
/// </summary>
public abstract partial class PieceAction
{
    public const float DefaultDishPlaceDuration = 1;

    readonly BoardFlights _flights;

    protected PieceAction(QuorlBoard board, PieceActionRequest request)
    {
        ArgumentNullException.ThrowIfNull(board);
        ArgumentNullException.ThrowIfNull(request);
        Board = board;
        Request = request;
        _flights = new(board);
        _flights.AllLanded += () => IsFinished = true;
    }

    public QuorlBoard Board { get; }

    /// <summary>The caller's own object, not a copy. Changes affect both.</summary>
    public PieceActionRequest Request { get; }

    /// <summary>Cells that were chosen in advance. If this is set, the action doesn't search for any.</summary>
    public MultiplePieceActionRequest? MultipleRequest { get; set; }

    public bool IsStarted { get; private set; }
    public bool IsFinished { get; protected set; }

    protected static GameConfigInfo Rules => GameConfigInfo.Default;

    /// <summary>Whether the action can continue without a flight. Otherwise, it ends immediately if it doesn't start one.</summary>
    protected virtual bool WaitsOnItsOwn => false;

    public void Start()
    {
        if (IsStarted) return;
        IsStarted = true;
        Run(OnStart);
        if (!_flights.IsAnyInTheAir && !WaitsOnItsOwn) IsFinished = true;
    }

    public void Update()
    {
        if (IsStarted) Run(OnUpdate);
    }

    /// <summary>Ends the action, so that the board no longer waits for it. Its flights still land.</summary>
    public void Kill()
    {
        Run(OnKill);
        IsFinished = true;
    }

    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnKill() { }

    /// <summary>Called when a new piece is on the board.</summary>
    protected virtual void OnPiecePlaced(QuorlPiece piece) { }

    /// <summary>Called when a new piece can't be placed.</summary>
    protected virtual void OnPiecePlaceNoResult() { }

    void Run(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            e.LogError();
            IsFinished = true;
        }
    }
}
