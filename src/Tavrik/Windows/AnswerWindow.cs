namespace Tavrik;

/// <summary>
/// A window whose sender waits for the player: other windows don't close it, and the next record waits its turn. So each record is
/// answered exactly once, after the window has closed.
/// </summary>
public abstract class AnswerWindow<TVo>(WindowLayers layer) : PopUpWindow<TVo>(layer) where TVo : class
{
    readonly Queue<TVo> _waiting = [];
    TVo? _shown;

    public override bool AwaitsAnswer => _shown != null;

    protected sealed override void Open(TVo vo)
    {
        _waiting.Enqueue(vo);
        if (_shown is { } shown && GivesWay(shown)) _shown = null;
        ShowNext();
    }

    /// <summary>Fills the window from the record and opens it.</summary>
    protected abstract void Ask(TVo vo);

    /// <summary>Whether a record can't be answered, so that the next one takes its place at once.</summary>
    protected virtual bool GivesWay(TVo shown) => false;

    /// <summary>What its sender wants done when the window is closed without an answer, or can't be filled.</summary>
    protected virtual Action? GetUnanswered(TVo vo) => null;

    protected override void OnCreate()
    {
        base.OnCreate();
        WindowClosed += () => Answer(GetUnanswered);
    }

    /// <summary>Closes the window and runs what its sender wants done after this answer.</summary>
    protected void Answer(Func<TVo, Action?> callback)
    {
        if (_shown is not { } vo) return;
        _shown = null;
        Close();
        try
        {
            // Whatever this asks comes after those who wait already.
            callback(vo)?.Invoke();
        }
        finally
        {
            ShowNext();
        }
    }

    void ShowNext()
    {
        if (_shown != null || Object.IsDestroyed || !_waiting.TryDequeue(out var next)) return;
        _shown = next;
        try
        {
            Ask(next);
        }
        catch (Exception e)
        {
            e.LogError($"{GetType().Name} can't be filled.");
            Answer(GetUnanswered);
        }
    }
}
