namespace Halvex;

/// <summary>The delayed actions of an entity manager. So far, nothing adds any.</summary>
public sealed class DelayedActionQueue
{
    sealed class ActionItem;

    readonly LinkedList<ActionItem> _queue = [];

    public void Clear() => _queue.Clear();
}
