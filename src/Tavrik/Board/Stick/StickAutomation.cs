namespace Tavrik.Game;

/// <summary>Moves the stick according to commands from the player's taps, a hint or a replay.</summary>
public sealed partial class StickAutomation
{
    enum QueueActions
    {
        None, Pierce, HintPierce, Click, Pop,
    }

    enum AutomationState
    {
        None, Up, Down, Next,
    }

    readonly record struct QueueItem(Int2 Position, QueueActions Action);

    readonly Queue<QueueItem> _queue = [];
    readonly QuorlStick _stick;
    AutomationState _state;

    public StickAutomation(QuorlStick stick)
    {
        ArgumentNullException.ThrowIfNull(stick);
        _stick = stick;
    }

    public bool IsWorking => _state != AutomationState.None || _queue.Count > 0;
    public bool IsInHintMode => NextAction == QueueActions.HintPierce;

    /// <summary>Whether the foods of a hint aren't all on the stick yet.</summary>
    public bool IsShowingHint => IsInHintMode || _hintMode && _state == AutomationState.Up;

    QueueActions NextAction => _queue.TryPeek(out var next) ? next.Action : QueueActions.None;
    QuorlBoard Board => _stick.Board.BoardMain;

    public void AddTarget(int u, int v, bool hintMode) =>
        _queue.Enqueue(new(new(u, v), hintMode ? QueueActions.HintPierce : QueueActions.Pierce));
    public void AddClick(int u, int v) => _queue.Enqueue(new(new(u, v), QueueActions.Click));

    public void AddPopCommand()
    {
        if (!IsInHintMode) _queue.Enqueue(new(Int2.Zero, QueueActions.Pop));
    }

    /// <summary>Drops all commands and leaves the stick where it is.</summary>
    public void Stop()
    {
        _queue.Clear();
        _state = AutomationState.None;
        PierceCount = 0;
    }

    /// <summary>Continues the current command by one step of the stage.</summary>
    public void Update()
    {
        switch (_state)
        {
            case AutomationState.None: HandleNextAction(); break;
            case AutomationState.Up: HandleUp(); break;
            case AutomationState.Down: HandleDown(); break;
            case AutomationState.Next:
                if (!HandleNextAction()) Finish();
                break;
        }
    }

    /// <summary>Starts the next command. Returns false if there is none.</summary>
    bool HandleNextAction()
    {
        if (_queue.Count == 0) return false;
        if (Board.ActionState != BoardActionStates.Idle || Board.IsGoalReached)
        {
            _queue.Clear();
            return false;
        }
        // The next command waits until the effects of the last one are over. A replay does the same, so fast play would
        // otherwise lead to a different game.
        if (Board.IsAnythingUnderWay) return true;

        var (position, action) = _queue.Dequeue();
        switch (action)
        {
            case QueueActions.Pierce or QueueActions.HintPierce: StartMovingUp(position, action == QueueActions.HintPierce); break;
            case QueueActions.Click: Board.DoClickInteraction(position.U, position.V); break;
            case QueueActions.Pop:
                _stick.MatchPop(false);
                _queue.Clear();
                break;
        }
        return true;
    }

    void Finish()
    {
        _state = AutomationState.None;
        Rexes.DoControllerEvent.Invoke(GuiTypes.AutoStickFinished);
        if (!_stick.IsFull && Board.StickHints.TouchHints.Count > 0) Rexes.DoControllerEvent.Invoke(GuiTypes.TouchHintIndicator);
    }
}
