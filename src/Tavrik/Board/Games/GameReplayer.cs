namespace Tavrik.Game;

/// <summary>
/// Replays a recorded game. It repeats the player's actions and checks that the board reacts as it did in the original game.
/// </summary>
public sealed partial class GameReplayer
{
    /// <summary>The time between two actions, in seconds.</summary>
    public const float TimeSpan_Short = 0.1f, TimeSpan_Mid = 0.1f;

    const float TimeSpan_End = 1;

    int _index;
    int _exIndex;
    float _wait;
    bool _isOver, _isReported;
    Int2 _dragStart;

    public GameReplayer(ReplayInfo record)
    {
        ArgumentNullException.ThrowIfNull(record);
        Record = record;
    }

    public ReplayInfo Record { get; }
    public ReplayStep? CurrentStep { get; private set; }
    public ReplayStep? PreviousStep => Record.Steps.GetListItemSafe(_index - 2);

    /// <summary>The next step, without consuming it.</summary>
    public ReplayStep? NextStep => Record.Steps.GetListItemSafe(_index);
    public ReplayExInfo? PeekExInfo => CurrentStep?.ExInfos?.GetListItemSafe(_exIndex);

    /// <summary>Whether the replay has stopped because the game differs from the record.</summary>
    public bool IsBroken { get; private set; }

    /// <summary>Whether all recorded actions were repeated and the board has come to rest.</summary>
    public bool IsFinished { get; private set; }

    /// <summary>The message that tells the player why the replay broke, or null.</summary>
    public string? BreakMessage { get; private set; }

    public string GetCurrentActionName() => CurrentStep is { } step ? ((ReplayActionType)step.Action).ToString() : "";

    string ActionText => CurrentStep is { } step && (ReplayActionType)step.Action is var action && Enum.IsDefined(action)
        ? action.GetText() : GetCurrentActionName();

    public ReplayStep? ReadStep()
    {
        CurrentStep = NextStep;
        _exIndex = 0;
        if (CurrentStep != null) _index++;
        _isReported = false;
        return CurrentStep;
    }

    public ReplayExInfo? ReadExInfo()
    {
        var info = PeekExInfo;
        if (info != null) _exIndex++;
        return info;
    }

    /// <summary>Runs the next action. The board calls this while it is idle.</summary>
    public void DoNextStep(QuorlBoard board)
    {
        if (IsBroken || IsFinished) return;
        if (_wait > 0)
        {
            _wait -= Theatre.StepTime;
            return;
        }
        if (Record.ExInfoEnabled && NextStep != null && PeekExInfo is { } extra)
        {
            Break(ClientText.GetReplayBroken_Extra.GetTextFormat(
                TextMarks.Plain(extra.Name), CurrentStep!.ExInfos.Count - _exIndex - 1));
            return;
        }
        if (ReadStep() is not { } step)
        {
            Finish(board);
            return;
        }
        if (!CheckSeed(board.Random.Seed)) return;
        Logs.LogDebug(GetCurrentActionName());
        if (!board.LayerMain.IsInBoardUV(step.U, step.V)) BreakAction(ClientText.ReplayBroken_Cell);
        else if (DoAction(board, (ReplayActionType)step.Action, step.U, step.V) is { } reason) BreakAction(reason);
    }

    /// <summary>
    /// Compares an action that the board reports with the record. It is either the one that was just repeated, or the
    /// next one if the board has carried that out automatically.
    /// </summary>
    public void ValidateAction(ReplayActionType action, int u, int v, int seed)
    {
        if (IsBroken) return;
        // If the same action is reported again, it is a new one: a script has done the same as the player.
        if (!_isReported && Matches(CurrentStep))
        {
            _isReported = true;
            return;
        }
        // The player has left the original game here, so the record doesn't contain what the board does next.
        if (NextStep == null)
        {
            ReadStep();
            return;
        }
        if (!Matches(NextStep)) return;
        ReadStep();
        _isReported = true;
        CheckSeed(seed);

        bool Matches(ReplayStep? step) =>
            step != null && step.Action == (byte)action && step.U == unchecked((byte)u) && step.V == unchecked((byte)v);
    }

    /// <summary>Compares a detail with the recorded one.</summary>
    public void ValidateExInfo(string name, int u, int v, int value, string? text)
    {
        if (IsBroken || !Record.ExInfoEnabled || CurrentStep == null) return;
        if (Compare(ReadExInfo(), name, unchecked((byte)u), unchecked((byte)v), value, text) is { } difference)
            Break(difference);
    }

    string? Compare(ReplayExInfo? info, string name, byte u, byte v, int value, string? text)
    {
        if (info == null) return ClientText.GetReplayBroken_NoDetail.GetTextFormat(ActionText);
        if (info.Name != name) return ClientText.GetReplayBroken_Name.GetTextFormat(name, TextMarks.Plain(info.Name), ActionText);
        if (info.U != u || info.V != v) return ClientText.GetReplayBroken_Place.GetTextFormat(name, u, v, info.U, info.V);
        if (info.Value != value) return ClientText.GetReplayBroken_Value.GetTextFormat(name, value, info.Value);
        return !string.IsNullOrEmpty(text) && !string.IsNullOrEmpty(info.Message) && info.Message != text
            ? ClientText.GetReplayBroken_Text.GetTextFormat(name, text, TextMarks.Plain(info.Message)) : null;
    }

    bool CheckSeed(int seed)
    {
        if (!Record.ExInfoEnabled) return true;
        if (ReadExInfo() is not { Name: "init" } info) Break(ClientText.ReplayBroken_NoSeed);
        else if (info.Value != seed) Break(ClientText.ReplayBroken_Seed);
        return !IsBroken;
    }

    // Without further actions, nothing else would end the game. Pieces that are still flying may reach the goal, and
    // then the game ends as usual.
    void Finish(QuorlBoard board)
    {
        if (!_isOver)
        {
            _isOver = true;
            _wait = TimeSpan_End;
            return;
        }
        if (board.BoardView.IsCollecting) return;
        IsFinished = true;
        board.BoardView.HandleReplayFinal();
    }

    void BreakAction(string reason) => Break(ClientText.GetReplayBroken.GetTextFormat(_index, ActionText, reason));

    void Break(string message)
    {
        IsBroken = true;
        BreakMessage = message;
        Logs.LogWarning("The replay broke. " + message);
        VuzMapper.Global.Handle(new OkDialogVo
        {
            Message = message,
            OnOk = () => Rexes.CloseDoorToMainScene.Invoke(PageId.Home),
        });
    }
}
