/*
 * Work that an automatic player carries out on the board over several updates. The caller starts
 * an action with DoAction and then calls Update until IsFinished is true. A subclass ends itself
 * with FinishAction, after which neither call has an effect.
 */
namespace Tavrik.Game;

/// <summary>An action of an automatic player. It can take several steps.</summary>
public class AiAction
{
    public bool IsFinished { get; private set; }

    public void DoAction(QuorlBoard board)
    {
        if (!IsFinished) OnDoAction(board);
    }

    public void Update(QuorlBoard board)
    {
        if (!IsFinished) OnUpdate(board);
    }

    public void FinishAction() => IsFinished = true;

    protected virtual void OnDoAction(QuorlBoard board) { }
    protected virtual void OnUpdate(QuorlBoard board) { }
}

/// <summary>Runs actions in order, starting each when the board is idle.</summary>
public sealed class AiActionSequence(params AiAction?[] actions) : AiAction
{
    int _index;
    AiAction? _current;

    protected override void OnDoAction(QuorlBoard board)
    {
        _index = 0;
        StartCurrent(board);
    }

    protected override void OnUpdate(QuorlBoard board)
    {
        if (!board.IsInIdleState()) return;
        if (_current == null)
        {
            StartCurrent(board);
            return;
        }
        _current.Update(board);
        if (!_current.IsFinished) return;
        _current = null;
        // The next action waits for a later update, because this one may have set the board
        // moving.
        _index++;
    }

    void StartCurrent(QuorlBoard board)
    {
        _current = actions.ElementAtOrDefault(_index);
        // Null means the end of the list or a null entry: with (a, null, b), b never runs.
        if (_current == null) FinishAction();
        else _current.DoAction(board);
    }
}
