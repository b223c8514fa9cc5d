namespace Tavrik.Game.PieceActions;

/// <summary>Calls an action after a delay. If it was added as a popper, the board waits for it.</summary>
public sealed class TimerAction(QuorlBoard board, PieceActionRequest request, Action? callBack) : PieceAction(board, request)
{
    float _time;

    protected override bool WaitsOnItsOwn => true;

    protected override void OnUpdate()
    {
        if (IsFinished) return;
        _time += Theatre.StepTime;
        if (_time < Request.Delay) return;
        IsFinished = true;
        callBack?.Invoke();
    }
}
