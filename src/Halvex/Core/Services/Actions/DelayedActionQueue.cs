namespace Halvex;

/// <summary>What an entity manager holds back until later. Nothing is held back so far; the manager empties it when it stops.</summary>
public sealed class DelayedActionQueue
{
    sealed class ActionItem;

    readonly LinkedList<ActionItem> _queue = [];

    public void Clear() => _queue.Clear();
}
