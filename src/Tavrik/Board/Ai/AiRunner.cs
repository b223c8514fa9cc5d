namespace Tavrik.Game;

/// <summary>
/// Plays a board automatically: whenever the board has been idle for a moment, it runs the first plan that its behaviour proposes.
/// </summary>
public sealed class AiRunner(AiBehaviour root)
{
    public const float WaitTimeSpan = 0.2f;

    // A separate random source, because planning must not change the board's random numbers.
    readonly Random _random = RandomHelper.Unseeded;
    AiPlan? _plan;
    bool _failed;
    float _timer;

    public void Update(QuorlBoard board)
    {
        if (_failed) return;
        if (board.IsInIdleState())
        {
            if (_timer > 0)
            {
                _timer -= Theatre.StepTime;
                return;
            }
            if (!GoOn(board)) return;
        }
        _timer = WaitTimeSpan;
    }

    /// <summary>Continues the current action or starts the next one. Returns whether a new action has started.</summary>
    bool GoOn(QuorlBoard board)
    {
        if (_plan?.Action is { } action)
        {
            action.Update(board);
            if (!action.IsFinished) return false;
        }
        _plan = root.Calculate(board, _random).FirstOrDefault();
        if (_plan?.Action == null)
        {
            _failed = true;
            VuzMapper.Global.Handle(new OkDialogVo { Message = ClientText.Game_AutoplayStuck });
            return false;
        }
        _plan.Action.DoAction(board);
        return true;
    }
}
