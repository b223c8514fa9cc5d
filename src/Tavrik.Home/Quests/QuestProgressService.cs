namespace Tavrik;

/// <summary>Lets what happens in games count for the player's quests, and tells the screens what becomes of them.</summary>
sealed class QuestProgressService : IVuzHandler<ModifyQuestProgressItem>
{
    readonly ClientQuestListenerCollection _questListeners = new();

    public QuestProgressService(GameDataCache cache)
    {
        // All quests of the new data are added anew.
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

    public void Handle(ModifyQuestProgressItem item) => TavrikClientGlobal.QuestProgress.Add(item);
}
