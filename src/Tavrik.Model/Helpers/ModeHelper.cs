using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>Helpers for unlock modes and quest types.</summary>
public static class ModeHelper
{
    public static bool UnlockInAnyChest(CardUnlockMode mode) =>
        mode is CardUnlockMode.UnlockInCommonChest or CardUnlockMode.UnlockInSpecificChest;

    /// <summary>
    /// Returns the priority of a quest on the map. If a place has several quests, only the one with the highest
    /// priority is shown.
    /// </summary>
    public static int GetQuestDisplayPriority(QuestTypes type) => type switch
    {
        QuestTypes.MainQuest => 100,
        QuestTypes.DailyAdventure => 95,
        QuestTypes.WeeklyOffer => 71,
        QuestTypes.DailyOffer => 70,
        QuestTypes.RewardQuest => 60,
        QuestTypes.SideQuest => 50,
        QuestTypes.Shop => 30,
        QuestTypes.AchivementQuest => 10,
        _ => 0,
    };
}
