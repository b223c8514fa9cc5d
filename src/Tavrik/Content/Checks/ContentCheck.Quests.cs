using Tavrik.QuestModel;

namespace Tavrik.Data;

public sealed partial class ContentCheck
{
    void CheckQuests()
    {
        var quests = All<QuestInfo>().ToArray();
        var opened = quests.SelectMany(static item => item.Record.Completions).OfType<QuestCompletion_UnlockQuestByTypes>()
            .Select(static completion => completion.QuestType).ToHashSet();
        var next = quests.SelectMany(static item => item.Record.NextQuests)
            .Concat(All<SiteInfo>().SelectMany(static item => item.Record.InitialQuests)).ToHashSet(StringComparer.Ordinal);
        foreach (var (entry, quest) in quests)
        {
            if (quest.ShouldStoreInCompletedList && !next.Contains(entry.Key) && !opened.Contains(quest.Type))
                Report(entry, "it never comes: neither NextQuests of another quest nor InitialQuests of a site name it");
            if (!string.IsNullOrEmpty(quest.BindingLocation) && !_content.Places.Contains(quest.BindingLocation))
                Report(entry, $"the map has no place {quest.BindingLocation}{Choices.Of(_content.Places)}");
            if (!string.IsNullOrEmpty(quest.BindingSideLevel)) WarnUnlessDrawn(CardPictures.OfLevel(quest.BindingSideLevel));
            foreach (var (index, item) in quest.Items.Index())
                foreach (var condition in item.ClientConditions)
                    if (FindObstacle(item, condition) is { } obstacle)
                        Report(entry, $"Items[{index}]: {condition.GetType().Name} never counts: {obstacle}");
        }
    }

    /// <summary>Why a condition can never count on the board.</summary>
    static string? FindObstacle(QuestConditionItem item, ClientQuestCondition condition) => condition switch
    {
        _ when item.GameMode is GameModeConditions.SoloAdventure or GameModeConditions.BlackIronActivity =>
            $"the board's events don't count in games of the kind {item.GameMode}",
        _ when !condition.EventKeys.Any() => "nothing happens with its Intent",
        ClientCondition_PopFood { Food: PetFoodType.EnergyBall } or ClientCondition_CreateDish { Food: PetFoodType.EnergyBall } =>
            "it needs a Food",
        ClientCondition_OneStepPopPiece { PieceKey: null or "" } => "it needs a PieceKey",
        _ => null,
    };
}
