namespace Tavrik.Game;

/// <summary>Replays a recorded game: feeds the board the same actions and checks that it reacts as it did then.</summary>
public sealed partial class GameReplayer
{
    /// <summary>Seconds between two actions.</summary>
    public const float TimeSpan_Short = 0.1f, TimeSpan_Mid = 0.1f;

    readonly ReplayInfo _record;
    int _index;
    int _exIndex;
    float _wait;
    Int2 _dragStart;

    public GameReplayer(ReplayInfo record)
    {
        ArgumentNullException.ThrowIfNull(record);
        _record = record;
    }

    public ReplayInfo Record => _record;
    public ReplayStep? CurrentStep { get; private set; }
    public ReplayStep? PreviousStep => _record.Steps.GetListItemSafe(_index - 2);

    /// <summary>The next step, without consuming it.</summary>
    public ReplayStep? NextStep => _record.Steps.GetListItemSafe(_index);
    public ReplayExInfo? PeekExInfo => CurrentStep?.ExInfos?.GetListItemSafe(_exIndex);

    /// <summary>The game has diverged from the record; the board gets no further actions.</summary>
    public bool IsBroken { get; private set; }

    /// <summary>Why the replay stopped.</summary>
    public string? BreakMessage { get; private set; }

    public string GetCurrentActionName() => CurrentStep is { } step ? ((ReplayActionType)step.Action).ToString() : "";

    public ReplayStep? ReadStep()
    {
        CurrentStep = NextStep;
        _exIndex = 0;
        if (CurrentStep != null) _index++;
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
        if (IsBroken) return;
        if (_wait > 0)
        {
            _wait -= Theatre.StepTime;
            return;
        }
        // Pieces may still be flying to the goal after the last action.
        if (_record.ExInfoEnabled && NextStep != null && PeekExInfo is { } extra)
        {
            Break($"回放出现多余的额外信息 {extra.Name} 后续:{CurrentStep!.ExInfos.Count - _exIndex - 1}");
            return;
        }
        if (ReadStep() is not { } step || !CheckSeed(board.Random.Seed)) return;
        Logs.LogDebug(GetCurrentActionName());
        if (!board.LayerMain.IsInBoardUV(step.U, step.V)) BreakAction("位置不在棋盘内");
        else if (DoAction(board, (ReplayActionType)step.Action, step.U, step.V) is { } reason) BreakAction(reason);
    }

    /// <summary>
    /// The board reports an action: either the one that was just replayed, or the next one in the record.
    /// </summary>
    public void ValidateAction(ReplayActionType action, int u, int v, int seed)
    {
        if (IsBroken || Matches(CurrentStep)) return;
        if (NextStep == null)
        {
            Logs.LogWarning("缺少下一步动作。");
            Break("缺少下一步动作。");
            return;
        }
        if (!Matches(NextStep)) return;
        ReadStep();
        CheckSeed(seed);

        bool Matches(ReplayStep? step) =>
            step != null && step.Action == (byte)action && step.U == unchecked((byte)u) && step.V == unchecked((byte)v);
    }

    /// <summary>Compares a detail with the recorded one.</summary>
    public void ValidateExInfo(string name, int u, int v, int value, string? text)
    {
        if (IsBroken || !_record.ExInfoEnabled || CurrentStep == null) return;
        var message = Compare(ReadExInfo(), name, unchecked((byte)u), unchecked((byte)v), value, text);
        if (message == null) return;
        Logs.LogWarning(message);
        Break(message);
    }

    string? Compare(ReplayExInfo? info, string name, byte u, byte v, int value, string? text)
    {
        if (info == null) return $"缺少回放额外信息 {name} [{u},{v}]。 动作:{GetCurrentActionName()}";
        if (info.Name != name) return $"回放额外名字不匹配 {name}:{info.Name}。 动作:{GetCurrentActionName()}";
        if (info.U != u || info.V != v) return $"{name}的回放额外位置不匹配 [{u},{v}]:[{info.U},{info.V}]";
        if (info.Value != value) return $"{name}的回放额外值不匹配 {value}:{info.Value}";
        return !string.IsNullOrEmpty(text) && !string.IsNullOrEmpty(info.Message) && info.Message != text
            ? $"{name}的回放额外字符串不匹配 {text}:{info.Message}" : null;
    }

    bool CheckSeed(int seed)
    {
        if (!_record.ExInfoEnabled) return true;
        if (ReadExInfo() is not { Name: "init" } info) Break("缺少回放每步初始额外信息");
        else if (info.Value != seed) Break("回放种子信息不一致");
        return !IsBroken;
    }

    void BreakAction(string reason) => Break($"回放损坏 {_index}步 {GetCurrentActionName()}动作 {reason}");

    void Break(string message)
    {
        IsBroken = true;
        BreakMessage = message;
        VuzMapper.Global.Handle(new OkDialogVo { Message = message });
    }
}
