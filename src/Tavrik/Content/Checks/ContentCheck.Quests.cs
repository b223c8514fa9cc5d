/*
 * Looks for quests that are well formed but can't be received, finished or rewarded. CheckQuests
 * collects them once and passes the same array to CheckArrivals, CheckPlaces and CheckWaits, which
 * compare quests with each other, with sites and with the map. Then it looks at each quest alone,
 * and FindReasonItNeverCounts judges the conditions of its items. Errors are reported for the
 * entry that holds the quest, while missing pictures of side levels are only warnings.
 */
using System.Xml.Linq;

namespace Tavrik.Data;

partial class ContentCheck
{
    void CheckQuests()
    {
        var quests = All<QuestInfo>().ToArray();
        // This check concludes from the absence of a name that a quest never comes. With partial
        // content, the quest or site that names it could simply be absent, so it depends on
        // IsComplete.
        if (IsComplete) CheckArrivals(quests);
        CheckPlaces(quests);
        CheckWaits(quests);
        foreach (var (entry, quest) in quests)
        {
            if (quest.Items.Count == 0) Report(entry, "without Items, it is complete from the start");
            if (string.IsNullOrEmpty(quest.OwnerSite) && !quest.AutoClaim)
                Report(entry, "nobody can collect its reward: it needs an OwnerSite or AutoClaim");
            foreach (var (index, item) in quest.Items.Index())
            {
                if (item.ValueMax < 1)
                    Report(entry, $"Items[{index}]: it needs a ValueMax, which says how often the condition must be met");
                // The first matching reason wins, and the game mode is tested before the condition
                // itself. For pieces, the key is compared with the first member of its group: if a
                // group lists a, b and c, then b is reported as counting as a, while a passes. A
                // piece outside such groups passes too.
                foreach (var condition in item.ClientConditions)
                    if (FindReasonItNeverCounts(item, condition) is { } reason)
                        Report(entry, $"Items[{index}]: {condition.GetType().Name} never counts: {reason}");
            }
        }
        foreach (var (entry, player) in All<GameData>())
            foreach (var site in player.OpenedSites)
                Report(entry, $"OpenedSites: new players would miss the first quest of {site}. Open it with a quest or a script");
    }

    /// <summary>Reports quests that wait for an offer. Players can get offers again, so the game doesn't store that one is done.</summary>
    void CheckWaits((Entry Entry, QuestInfo Quest)[] quests)
    {
        // A quest with ShouldStoreInCompletedList off leaves no trace once it is done, so whatever
        // waits for it waits forever. There are two ways to wait: InputConditionQuests and a
        // ServerCondition_QuestClaimed in an item. A quest that uses both for the same key is
        // reported twice.
        var forgotten = quests.Where(static item => !item.Quest.ShouldStoreInCompletedList).Select(static item => item.Entry.Key).ToHashSet();
        foreach (var (entry, quest) in quests)
            foreach (var other in quest.InputConditionQuests.Concat(quest.Items.SelectMany(static item => item.ServerConditions)
                .OfType<ServerCondition_QuestClaimed>().Select(static condition => condition.Quest)).Where(forgotten.Contains))
                Report(entry, $"it waits for {other}, which never counts as done, because it is offered again and again");
    }

    /// <summary>
    /// Reports quests that players never get. Offers and adventures appear at random, but all others have to follow
    /// another quest or come with a site.
    /// </summary>
    void CheckArrivals((Entry Entry, QuestInfo Quest)[] quests)
    {
        // A completion of this kind names a type instead of keys. One that unlocks type X
        // therefore clears all quests of type X from the check below.
        var opened = quests.SelectMany(static item => item.Quest.Completions).OfType<QuestCompletion_UnlockQuestByTypes>()
            .Select(static completion => completion.QuestType).ToHashSet();
        var next = quests.SelectMany(static item => item.Quest.NextQuests)
            .Concat(All<SiteInfo>().SelectMany(static item => item.Record.InitialQuests)).ToHashSet(StringComparer.Ordinal);
        // A quest is reported only if all three ways fail: it isn't a random one, no list names
        // its key, and its type isn't unlocked. The keys are compared exactly, including case.
        foreach (var (entry, quest) in quests)
            if (quest.ShouldStoreInCompletedList && !next.Contains(entry.Key) && !opened.Contains(quest.Type))
                Report(entry, "it never comes: neither NextQuests of another quest nor InitialQuests of a site name it");
    }

    /// <summary>Reports quests whose place on the map doesn't exist or belongs to another quest.</summary>
    void CheckPlaces((Entry Entry, QuestInfo Quest)[] quests)
    {
        // Quests without a location are left out, or they would all seem to share the empty place.
        // A group has at least one quest, so First always finds one.
        foreach (var place in quests.Where(static item => !string.IsNullOrEmpty(item.Quest.BindingLocation))
            .ToLookup(static item => item.Quest.BindingLocation, static item => item.Entry))
        {
            if (!_content.Places.Contains(place.Key))
                Report(place.First(), $"the map has no place {place.Key}{Choices.Of(_content.Places)}");
            // The first quest in the order of the array keeps the place, and the others are
            // reported against it. Three quests at one place give two findings.
            foreach (var other in place.Skip(1)) Report(other, $"{place.Key} is the place of {place.First().Key}");
        }
        foreach (var (_, quest) in quests)
            if (!string.IsNullOrEmpty(quest.BindingSideLevel)) WarnUnlessDrawn(CardPictures.OfLevel(quest.BindingSideLevel));
    }

    /// <summary>Returns the reason why a condition can never be met on the board, or null.</summary>
    string? FindReasonItNeverCounts(QuestConditionItem item, ClientQuestCondition condition) => condition switch
    {
        _ when item.GameMode is GameModeConditions.SoloAdventure or GameModeConditions.BlackIronActivity =>
            $"the board's events don't count in games of the kind {item.GameMode}",
        _ when !condition.EventKeys.Any() => "nothing happens with its Intent",
        ClientCondition_PopFood { Food: PetFoodType.EnergyBall } or ClientCondition_CreateDish { Food: PetFoodType.EnergyBall } =>
            "it needs a Food",
        ClientCondition_OneStepPopPiece { PieceKey: null or "" } => "it needs a PieceKey",
        ClientCondition_OneStepPopPiece { PieceKey: var piece } when FindThinnest(piece) is { } thinnest && thinnest != piece =>
            $"{piece} counts as {thinnest}",
        _ => null,
    };

    /// <summary>Returns the thinnest piece of a kind with several thicknesses, or null for all other kinds.</summary>
    string? FindThinnest(string piece) => _content.Board.Elements("PieceGroup").Elements().Elements("Pieces")
        .Select(static pieces => pieces.Elements().Select(static member => member.Value).ToArray())
        .FirstOrDefault(members => members.Contains(piece))?[0];
}
