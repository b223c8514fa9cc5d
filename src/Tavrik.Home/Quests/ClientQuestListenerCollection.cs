namespace Tavrik.QuestModel;

/// <summary>The conditions of the player's quests, grouped by the events that can change their progress.</summary>
public sealed class ClientQuestListenerCollection
{
    readonly Dictionary<string, List<ClientQuestListener>> _questListeners = new(StringComparer.Ordinal);

    public void AddQuest(PlayerQuest quest)
    {
        ArgumentNullException.ThrowIfNull(quest);
        foreach (var (index, item) in (quest.GetQuestObject()?.Items ?? []).Index())
            foreach (var condition in item.ClientConditions)
            {
                var listener = new ClientQuestListener(quest, index, condition);
                foreach (var key in condition.EventKeys.Distinct())
                    if (_questListeners.TryGetValue(key, out var listeners)) listeners.Add(listener);
                    else _questListeners.Add(key, [listener]);
            }
    }

    /// <summary>Removes the conditions of a quest. It must be the same object that was added.</summary>
    public void RemoveQuest(PlayerQuest quest)
    {
        foreach (var listeners in _questListeners.Values) listeners.RemoveAll(listener => listener.Quest == quest);
    }

    public void Clear() => _questListeners.Clear();

    public void DoAction(FunctionContext context)
    {
        if (context.EventKey is not { } key || !_questListeners.TryGetValue(key, out var listeners)) return;
        foreach (var listener in listeners.ToArray()) Guard.Run(() => listener.DoAction(context));
    }
}
