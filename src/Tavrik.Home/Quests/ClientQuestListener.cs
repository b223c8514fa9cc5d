/*
 * Ties one condition to one item of a player's quest. ClientQuestListenerCollection creates the
 * listeners and calls DoAction for matching events; a result other than zero goes through
 * VuzMapper.Global as a progress change.
 */
namespace Tavrik.QuestModel;

/// <summary>Checks one condition of a quest when an event occurs, and reports the progress.</summary>
public sealed class ClientQuestListener
{
    public ClientQuestListener(PlayerQuest quest, int progressIndex, ClientQuestCondition condition)
    {
        ArgumentNullException.ThrowIfNull(quest);
        ArgumentNullException.ThrowIfNull(condition);
        (Quest, ProgressIndex, Condition) = (quest, progressIndex, condition);
        Info = quest.GetQuestObject() ?? throw new InvalidOperationException("QuestInfo not found : " + quest.Quest);
        // The message covers only a null item; an index outside the list throws from the indexer
        // itself.
        ConditionItem = Info.Items[progressIndex] ?? throw new InvalidOperationException("QuestConditionItem is null : " + progressIndex);
    }

    public PlayerQuest Quest { get; }
    public QuestInfo Info { get; }
    public QuestConditionItem ConditionItem { get; }
    public int ProgressIndex { get; }
    public ClientQuestCondition Condition { get; }

    public void DoAction(FunctionContext context)
    {
        // Comparing with true also stops the event when there is no game setup, since null is not
        // true.
        if (Quest.GetIsCompleted() || Quest.GetIsOutOfTime(DataCache.Now)
            || GamePlays.Setup?.SupportGameMode(ConditionItem.GameMode) != true) return;
        if (Condition.CheckCondition(context) is not 0 and var increment)
            VuzMapper.Global.Handle(
                new ModifyQuestProgressItem { Quest = Quest.Quest, ItemIndex = ProgressIndex, ValueIncrement = increment });
    }
}
