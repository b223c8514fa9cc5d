namespace Tavrik;

/// <summary>
/// A window whose sender waits for an answer. Other windows don't close it, and further records wait until the player
/// has answered. The sender is called back once, after the window has closed.
/// </summary>
public abstract class AnswerWindow<TVo>(WindowLayers layer) : PopUpWindow<TVo>(layer) where TVo : class
{
    readonly Queue<TVo> _waiting = [];
    TVo? _shown;

    public override bool AwaitsAnswer => _shown != null;

    protected sealed override void Open(TVo vo)
    {
        _waiting.Enqueue(vo);
        if (_shown is { } shown && CanBeReplaced(shown)) _shown = null;
        ShowNext();
    }

    /// <summary>Fills the window from the record and opens it.</summary>
    protected abstract void Ask(TVo vo);

    /// <summary>Whether the player can't answer the record that is shown. The next record then replaces it immediately.</summary>
    protected virtual bool CanBeReplaced(TVo shown) => false;

    /// <summary>Returns the sender's callback for a window that was closed without an answer, or that can't be filled.</summary>
    protected virtual Action? GetUnanswered(TVo vo) => null;

    protected override void OnCreate()
    {
        base.OnCreate();
        WindowClosed += () => Answer(GetUnanswered);
    }

    /// <summary>Closes the window and runs the sender's callback for this answer.</summary>
    protected void Answer(Func<TVo, Action?> callback)
    {
        if (_shown is not { } vo) return;
        _shown = null;
        Close();
        try
        {
            // If the callback opens this window again, its record comes after those that are already waiting.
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
