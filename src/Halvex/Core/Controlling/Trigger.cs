namespace Halvex.Controlling;

/// <summary>Calls an action when one of its events happens. New triggers are disabled.</summary>
public class Trigger : ResourceObject
{
    readonly string _name;
    readonly Action<FunctionContext>? _action;
    readonly HashSet<string> _events = new(StringComparer.Ordinal);

    public Trigger(string name, Action<FunctionContext>? action) : this(name, null, action) { }

    public Trigger(string name, string? key, Action<FunctionContext>? action)
    {
        ObjectType.ThrowIfEmpty(name, nameof(name));
        (_name, Key, _action) = (name, key, action);
    }

    public bool IsEnabled { get; set; }
    public TriggerCollection? Collection { get; internal set; }
    public IEnumerable<string> Events => _events.Pass();

    public override string GetName() => _name;

    /// <summary>Adds an event. Only possible before the trigger is added to a collection.</summary>
    public void AddEvent(string key)
    {
        ObjectType.ThrowIfEmpty(key, nameof(key));
        if (Collection != null) throw new InvalidOperationException($"{_name} has joined a collection: its events are fixed.");
        _events.Add(key);
    }

    public void DoAction(FunctionContext context)
    {
        if (!IsEnabled) return;
        MarkAccess("Trigger do action : " + _name);
        _action?.Invoke(context);
    }
}

/// <summary>A collection of triggers that finds them by their names and their events.</summary>
public class TriggerCollection : Object
{
    readonly Dictionary<string, Trigger> _triggers = new(StringComparer.Ordinal);
    // The triggers of each event, in the order in which they were added.
    readonly Dictionary<string, OrderedDictionary<Trigger, bool>> _triggersByEvent = new(StringComparer.Ordinal);

    public IEnumerable<string> HandledEvents => _triggersByEvent.Keys.Pass();

    public void AddTrigger(Trigger trigger)
    {
        ArgumentNullException.ThrowIfNull(trigger);
        if (!_triggers.TryAdd(trigger.GetName(), trigger))
            throw new InvalidOperationException("Name exists : " + trigger.GetName());
        trigger.Collection = this;
        foreach (var key in trigger.Events) EnsureTriggerSet(key)[trigger] = true;
    }

    public Trigger? GetTrigger(string? key) => key == null ? null : _triggers.GetValueOrDefault(key);

    public void DoAction(FunctionContext context)
    {
        ArgumentNullException.ThrowIfNull(context);
        if (string.IsNullOrEmpty(context.EventKey) || !_triggersByEvent.TryGetValue(context.EventKey, out var triggers)) return;
        foreach (var trigger in triggers.Keys.ToArray()) trigger.DoAction(context);
    }

    OrderedDictionary<Trigger, bool> EnsureTriggerSet(string eventKey)
    {
        if (!_triggersByEvent.TryGetValue(eventKey, out var triggers)) _triggersByEvent[eventKey] = triggers = [];
        return triggers;
    }
}
