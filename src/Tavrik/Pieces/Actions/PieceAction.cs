namespace Tavrik.Game.PieceActions;

/// <summary>Something on the board that takes time. It ends when it says so.</summary>
public abstract partial class PieceAction(QuorlBoard board, PieceActionRequest request)
{
    public const float DefaultDishPlaceDuration = 1;
    public QuorlBoard Board { get; } = board ?? throw new ArgumentNullException(nameof(board));
    public PieceActionRequest Request { get; } = request ?? throw new ArgumentNullException(nameof(request));
    public bool IsStarted { get; private set; }
    public bool IsFinished { get; protected internal set; }
    public MultiplePieceActionRequest? MultipleRequest { get; set; }
    public void Start() => throw new NotImplementedException();
    public void Update() => throw new NotImplementedException();
    public void Kill() => throw new NotImplementedException();
    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnKill() { }
    protected virtual void OnPiecePlaced(QuorlPiece piece) { }
    protected virtual void OnPiecePlaceNoResult() { }
}
