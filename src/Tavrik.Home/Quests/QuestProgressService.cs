namespace Tavrik;

/// <summary>Counts the events of games for the player's quests, and notifies the screens when a quest changes.</summary>
sealed class QuestProgressService : IVuzHandler<ModifyQuestProgressItem>
{
    readonly ClientQuestListenerCollection _questListeners = new();

    public QuestProgressService(GameDataCache cache)
    {
        // All quests in the new data are added again.
        cache.DataReplacing.AddListener(_ => _questListeners.Clear());
        cache.QuestAdded += (quest, isInitial) =>
        {
            _questListeners.AddQuest(quest);
            if (!isInitial) Rexes.QuestAdded.Invoke(quest.Quest);
        };
        cache.QuestRemoved += quest =>
        {
            _questListeners.RemoveQuest(quest);
            Rexes.QuestRemoved.Invoke(quest.Quest);
        };
        cache.QuestCompleted += static quest => Rexes.QuestCompleted.Invoke(quest.Quest);
        cache.QuestProgress += static quest => Rexes.QuestProgress.Invoke(quest.Quest);
    }

    public void DoAction(FunctionContext context) => _questListeners.DoAction(context);

    public void Handle(ModifyQuestProgressItem item) => QuestProgress.Add(item);
}
