namespace Tavrik;

/// <summary>The types of quests that the screens show. Scripts hide some types until the player needs them.</summary>
public interface IQuestTypeVisibility
{
    void SetQuestTypeVisible(QuestTypes type, bool visible);
    bool GetQuestTypeVisible(QuestTypes type);
}

/// <summary>Remembers the hidden types until another player logs in.</summary>
sealed class QuestTypeVisibility : IQuestTypeVisibility
{
    readonly HashSet<QuestTypes> _hidden = [];
    long _player;

    public void SetQuestTypeVisible(QuestTypes type, bool visible)
    {
        ForgetOthers();
        if (visible) _hidden.Remove(type);
        else _hidden.Add(type);
    }

    public bool GetQuestTypeVisible(QuestTypes type)
    {
        ForgetOthers();
        return !_hidden.Contains(type);
    }

    void ForgetOthers()
    {
        var player = DataCache.PlayerId;
        if (player == _player) return;
        _player = player;
        _hidden.Clear();
    }
}
