using Tavrik.QuestModel;

namespace Tavrik.Data;

public sealed partial class ContentCheck
{
    void CheckQuests()
    {
        var quests = All<QuestInfo>().ToArray();
        CheckArrivals(quests);
        CheckPlaces(quests);
        foreach (var (entry, quest) in quests)
            foreach (var (index, item) in quest.Items.Index())
                foreach (var condition in item.ClientConditions)
                    if (FindReasonItNeverCounts(item, condition) is { } reason)
                        Report(entry, $"Items[{index}]: {condition.GetType().Name} never counts: {reason}");
    }

    /// <summary>
    /// Reports quests that players never get. Offers and adventures appear at random, but all others have to follow
    /// another quest or come with a site.
    /// </summary>
    void CheckArrivals((Entry Entry, QuestInfo Quest)[] quests)
    {
        var opened = quests.SelectMany(static item => item.Quest.Completions).OfType<QuestCompletion_UnlockQuestByTypes>()
            .Select(static completion => completion.QuestType).ToHashSet();
        var next = quests.SelectMany(static item => item.Quest.NextQuests)
            .Concat(All<SiteInfo>().SelectMany(static item => item.Record.InitialQuests)).ToHashSet(StringComparer.Ordinal);
        foreach (var (entry, quest) in quests)
            if (quest.ShouldStoreInCompletedList && !next.Contains(entry.Key) && !opened.Contains(quest.Type))
                Report(entry, "it never comes: neither NextQuests of another quest nor InitialQuests of a site name it");
    }

    /// <summary>Reports quests whose place on the map doesn't exist or belongs to another quest.</summary>
    void CheckPlaces((Entry Entry, QuestInfo Quest)[] quests)
    {
        foreach (var place in quests.Where(static item => !string.IsNullOrEmpty(item.Quest.BindingLocation))
            .ToLookup(static item => item.Quest.BindingLocation, static item => item.Entry))
        {
            if (!_content.Places.Contains(place.Key))
                Report(place.First(), $"the map has no place {place.Key}{Choices.Of(_content.Places)}");
            foreach (var other in place.Skip(1)) Report(other, $"{place.Key} is the place of {place.First().Key}");
        }
        foreach (var (_, quest) in quests)
            if (!string.IsNullOrEmpty(quest.BindingSideLevel)) WarnUnlessDrawn(CardPictures.OfLevel(quest.BindingSideLevel));
    }

    /// <summary>Returns the reason why a condition can never be met on the board, or null.</summary>
    static string? FindReasonItNeverCounts(QuestConditionItem item, ClientQuestCondition condition) => condition switch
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
