namespace Tavrik.Game.PieceActions;

/// <summary>
/// Something on the board that takes time. It is over when the last of what it set flying has landed; no error of it can hold up the game.
/// </summary>
public abstract partial class PieceAction
{
    public const float DefaultDishPlaceDuration = 1;

    readonly int _game;

    protected PieceAction(QuorlBoard board, PieceActionRequest request)
    {
        ArgumentNullException.ThrowIfNull(board);
        ArgumentNullException.ThrowIfNull(request);
        Board = board;
        Request = request;
        _game = board.GameNumber;
    }

    public QuorlBoard Board { get; }

    /// <summary>Shared with whoever made it.</summary>
    public PieceActionRequest Request { get; }

    /// <summary>Cells that were chosen before, in place of a search.</summary>
    public MultiplePieceActionRequest? MultipleRequest { get; set; }

    public bool IsStarted { get; private set; }
    public bool IsFinished { get; protected set; }

    protected static GameConfigInfo Rules => GameConfigInfo.Default;

    /// <summary>Whether it also waits when nothing of it flies.</summary>
    protected virtual bool WaitsOnItsOwn => false;

    public void Start()
    {
        if (IsStarted) return;
        IsStarted = true;
        Run(OnStart);
        if (_flights == 0 && !WaitsOnItsOwn) IsFinished = true;
    }

    public void Update()
    {
        if (IsStarted) Run(OnUpdate);
    }

    /// <summary>Ends it for the board. What is flying still lands.</summary>
    public void Kill()
    {
        Run(OnKill);
        IsFinished = true;
    }

    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnKill() { }

    /// <summary>A new piece has come to stand on the board.</summary>
    protected virtual void OnPiecePlaced(QuorlPiece piece) { }

    /// <summary>There is no place for a new piece, or no longer.</summary>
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
