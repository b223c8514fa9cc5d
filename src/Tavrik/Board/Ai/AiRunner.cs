namespace Tavrik.Game;

/// <summary>
/// Plays a board by itself: whenever the board has rested for a moment, it does the first thing that its behaviour proposes.
/// </summary>
public sealed class AiRunner(AiBehaviour root)
{
    public const float WaitTimeSpan = 0.2f;

    // What it thinks must not change what the board draws.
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

    /// <summary>Tells whether something new has begun.</summary>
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
            VuzMapper.Global.Handle(new OkDialogVo { Message = "AI无法继续行动" });
            return false;
        }
        _plan.Action.DoAction(board);
        return true;
    }
}
